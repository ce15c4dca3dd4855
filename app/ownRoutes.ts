import { type AppRoute, screen } from "#/foundation/navigation/screens";

import { ConnectedTools } from "./navigation/connectedTools";
import { AuthLoadingScreen } from "./start/AuthLoadingScreen";

/** Screens that belong to no area. */
export const ownRoutes = [
  { name: "AuthLoading", component: AuthLoadingScreen },
  {
    name: "HomePage",
    component: screen(() => import("./navigation/HomePage"), "HomePage"),
  },
  {
    name: "myBuddyView",
    component: screen(() => import("#/foundation/widgets/buddyWebView"), "BuddyWebView"),
  },
  { name: "connectivity", component: ConnectedTools },
  { name: "maintenance", component: screen(() => import("./overlays/maintenance"), "Maintenance") },
] satisfies AppRoute[];
