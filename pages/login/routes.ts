import { type AppRoute, noBackSwipe, screen } from "../../foundation/navigation/screens";

export const loginRoutes: AppRoute[] = [
  { name: "MigrationPage", component: screen(() => import("./migrationPage"), "MigrationPage") },
  { name: "loginPage", component: screen(() => import("./loginPage"), "LoginPage") },
  { name: "wxLogin", component: screen(() => import("./wxLogin"), "WxLogin") },
  { name: "Register", component: screen(() => import("./firstProfile"), "FirstProfile") },
  { name: "tc", component: screen(() => import("./identityTerms"), "IdentityTerms"), navigationOptions: noBackSwipe },
  { name: "ciam", component: screen(() => import("./accountPages"), "AccountPages"), navigationOptions: noBackSwipe },
  { name: "Select", component: screen(() => import("./select"), "Select") },
  { name: "levelSelect", component: screen(() => import("./levelSelect"), "LevelSelect") },
  { name: "webviewPage", component: screen(() => import("./identityLogin"), "IdentityLogin"), navigationOptions: noBackSwipe },
  { name: "countryList", component: screen(() => import("./countryList"), "CountryList") },
  { name: "binding", component: screen(() => import("./binding"), "Binding") },
  { name: "IpCountry", component: screen(() => import("./ipCountry"), "IpCountry") },
];
