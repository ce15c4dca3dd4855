import { type AppRoute, screen } from "#/foundation/navigation/screens";

export const walletRoutes = [
  {
    name: "withdrawStatus",
    component: screen(() => import("./india/withdrawStatus"), "WithdrawStatus"),
  },
  {
    name: "transactions",
    component: screen(() => import("./transactions/transactions"), "Transactions"),
  },
  { name: "chinaWallet", component: screen(() => import("./china/chinaWallet"), "ChinaWallet") },
  { name: "wallet", component: screen(() => import("./india/wallet"), "Wallet") },
  { name: "withDraw", component: screen(() => import("./india/withDraw"), "WithDraw") },
  { name: "walletHelp", component: screen(() => import("./india/walletHelp"), "WalletHelp") },
  { name: "cashPolicy", component: screen(() => import("./china/cashPolicy"), "CashPolicy") },
] satisfies AppRoute[];
