import type { TabName } from "#/foundation/navigation/routeParams";
import { type AppRoute, screen } from "#/foundation/navigation/screens";

import { Home } from "./main/home";

/** The tabs of the route "HomePage" that belong to this area. */
export const homeAreaTabs: AppRoute<TabName>[] = [
  // Members arrive on it, so it comes with the frame around the tabs.
  { name: "Home", component: Home },
  { name: "myBuddy", component: screen(() => import("./menus/followUs"), "FollowUs") },
  { name: "moreFunction", component: screen(() => import("./menus/allFunctions"), "AllFunctions") },
];
