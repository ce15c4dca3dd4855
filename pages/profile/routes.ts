import type { TabName } from "#/foundation/navigation/routeParams";
import { type AppRoute, noBackSwipe, screen } from "#/foundation/navigation/screens";

export const profileRoutes = [
  {
    name: "accountDeletionReason",
    component: screen(() => import("./deletion/accountDeletionReason"), "AccountDeletionReason"),
    navigationOptions: noBackSwipe,
  },
  {
    name: "status",
    component: screen(() => import("./deletion/status"), "Status"),
    navigationOptions: noBackSwipe,
  },
  { name: "profile", component: screen(() => import("./member/profile"), "Profile") },
  {
    name: "languageSelect",
    component: screen(() => import("./settings/languageSelect"), "LanguageSelect"),
    navigationOptions: noBackSwipe,
  },
  { name: "rights", component: screen(() => import("./settings/rights"), "Rights") },
  { name: "address", component: screen(() => import("./address/address"), "Address") },
  { name: "clause", component: screen(() => import("./settings/clause"), "Clause") },
  { name: "ossLicense", component: screen(() => import("./settings/ossLicense"), "OssLicense") },
  {
    name: "accountDeletion",
    component: screen(() => import("./deletion/accountDeletion"), "AccountDeletion"),
  },
] satisfies AppRoute[];

/** The tabs of the route "HomePage" that belong to this area. */
export const profileAreaTabs: AppRoute<TabName>[] = [
  { name: "Setting", component: screen(() => import("./settings/setting"), "Setting") },
];
