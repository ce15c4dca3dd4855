import { type RouteName, routeParams } from "#/foundation/navigation/routeParams";
import type { AppRoute } from "#/foundation/navigation/screens";
import { catalogueRoutes } from "#/pages/catalogue/routes";
import { couponsRoutes } from "#/pages/coupons/routes";
import { homeRoutes } from "#/pages/home/routes";
import { loginRoutes } from "#/pages/login/routes";
import { mytoolsRoutes } from "#/pages/mytools/routes";
import { pointsRoutes } from "#/pages/points/routes";
import { profileRoutes } from "#/pages/profile/routes";
import { registrationRoutes } from "#/pages/registration/routes";
import { walletRoutes } from "#/pages/wallet/routes";

import { ownRoutes } from "./ownRoutes";

/** Where the screens are: each list has a route's name beside the file that draws it. */
const screens = [
  ownRoutes, // the start, the frame of the home page's tabs, the smart tools, maintenance
  loginRoutes, // country, login, terms and account pages, first profile
  registrationRoutes, // scan, registration form, invoice, result
  homeRoutes, // messages, referral, surveys; the home page's own tabs
  pointsRoutes, // points, gifts, orders and addresses
  couponsRoutes, // coupons, hot deals, advertisements
  walletRoutes, // cash and its withdrawal
  mytoolsRoutes, // the member's tools, certificate, repair
  catalogueRoutes, // products and their reviews
  profileRoutes, // profile, settings, legal texts, account deletion
].flat();

/** The compiler names each page that no area lists. */
const byName: Readonly<Record<RouteName, AppRoute>> = Object.fromEntries(
  screens.map((screen) => [screen.name, screen]),
) as Record<(typeof screens)[number]["name"], AppRoute>;

/** Every page of the app, in the order of the table of their parameters. */
export const appRoutes: AppRoute[] = (Object.keys(routeParams) as RouteName[]).map(
  (name) => byName[name],
);
