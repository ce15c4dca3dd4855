import { type AppRoute, noBackSwipe, screen } from "#/foundation/navigation/screens";

import { firstConsent } from "./landing/firstConsent";
import { LandingPage } from "./landing/landingPage";

export const loginRoutes = [
  {
    name: "MigrationPage",
    component: screen(() => import("./identity/migrationPage"), "MigrationPage"),
  },
  // Part of the first load, because most visitors see it first.
  {
    name: "loginPage",
    component: Object.assign(LandingPage, { preload: () => firstConsent.read() }),
  },
  { name: "wxLogin", component: screen(() => import("./identity/wxLogin"), "WxLogin") },
  {
    name: "Register",
    component: screen(() => import("./profileForm/firstProfile"), "FirstProfile"),
  },
  {
    name: "tc",
    component: screen(() => import("./identity/identityTerms"), "IdentityTerms"),
    navigationOptions: noBackSwipe,
  },
  {
    name: "ciam",
    component: screen(() => import("./identity/accountPages"), "AccountPages"),
    navigationOptions: noBackSwipe,
  },
  { name: "Select", component: screen(() => import("./profileForm/select"), "Select") },
  {
    name: "levelSelect",
    component: screen(() => import("./profileForm/levelSelect"), "LevelSelect"),
  },
  {
    name: "webviewPage",
    component: screen(() => import("./identity/identityLogin"), "IdentityLogin"),
    navigationOptions: noBackSwipe,
  },
  { name: "countryList", component: screen(() => import("./landing/countryList"), "CountryList") },
  { name: "binding", component: screen(() => import("./identity/binding"), "Binding") },
  {
    name: "IpCountry",
    component: screen(() => import("./identity/phoneNotServed"), "PhoneNotServed"),
  },
] satisfies AppRoute[];
