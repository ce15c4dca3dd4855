import type { Language } from "./en";

export const ar: Language = {
  registration: {
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
  },
  ambril: {
    normal: "Tradeloom Points",
    ambril: "AMBRIL Points",
    ambrilSubTitle: "Points for your Ambril tools",
    ambrilPoints: "Ambril pts",
    ambrilPoint: "Ambril pt",
    ambril_detail: "%{amount} AMBRIL Point(s)",
    ambrilAmount: "%{amount} Ambril Point(s)",
    ambrilAmountSingle: "%{amount} Ambril Point",
    date: "Date",
  },
  myTools: { sn_prop: "NS:", sn: "SN: %{serialNum}", bt: "BT: %{baretoolNum}" },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  userRegistration: { be_id: "" },
  wallet: { amount: "₨ %{number}" },
  chinaWallet: {
    profitAmount: {
      CN: "￥%{amount}",
      MY: "￥%{amount}",
      SG: "￥%{amount}",
      TH: "￥%{amount}",
      VN: "￥%{amount}",
      IN: "￥%{amount}",
      TW: "￥%{amount}",
      HK: "￥%{amount}",
      ID: "￥%{amount}",
    },
  },
  hotDeals: { sku: "SKU: %{num}" },
  withdraw: { symbol: "Rs", payment_paytm: "PayTM | %{number}", payment_upi: "UPI | %{number}" },
};
