import type { TabName } from "../../foundation/navigation/routeParams";
import { type AppRoute, noBackSwipe, screen } from "../../foundation/navigation/screens";

export const profileRoutes: AppRoute[] = [
  {
    name: "accountDeletionReason",
    component: screen(() => import("./accountDeletionReason"), "AccountDeletionReason"),
    navigationOptions: noBackSwipe,
  },
  {
    name: "status",
    component: screen(() => import("./status"), "Status"),
    navigationOptions: noBackSwipe,
  },
  { name: "profile", component: screen(() => import("./profile"), "Profile") },
  {
    name: "languageSelect",
    component: screen(() => import("./languageSelect"), "LanguageSelect"),
    navigationOptions: noBackSwipe,
  },
  { name: "rights", component: screen(() => import("./rights"), "Rights") },
  { name: "address", component: screen(() => import("./address"), "Address") },
  { name: "clause", component: screen(() => import("./clause"), "Clause") },
  { name: "ossLicense", component: screen(() => import("./ossLicense"), "OssLicense") },
  {
    name: "accountDeletion",
    component: screen(() => import("./accountDeletion"), "AccountDeletion"),
  },
];

/** The tabs of the route "HomePage" that belong to this area. */
export const profileAreaTabs: AppRoute<TabName>[] = [
  { name: "Setting", component: screen(() => import("./setting"), "Setting") },
];
