import { ConnectivityNavigator } from "../connectivity-module";
import { type AppRoute, screen } from "../foundation/navigation/screens";
import { AuthLoadingScreen } from "./start/AuthLoadingScreen";

/** Screens that belong to no area. */
export const ownRoutes: AppRoute[] = [
  { name: "AuthLoading", component: AuthLoadingScreen },
  { name: "HomePage", component: screen(() => import("./navigation/HomePage"), "HomePage") },
  {
    name: "myBuddyView",
    component: screen(() => import("../foundation/widgets/buddyWebView"), "BuddyWebView"),
  },
  { name: "connectivity", component: ConnectivityNavigator },
  { name: "maintenance", component: screen(() => import("./overlays/maintenance"), "Maintenance") },
];
