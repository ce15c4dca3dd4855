import type { PlainRouteOf } from "#/common/navigation/routeTable";
import type { Pages } from "#/foundation/navigation/routeParams";

type Page = PlainRouteOf<Pages>;

/** Addresses that were handed out before links went by route name. */
const aliases: Readonly<Record<string, Page>> = {
  landing: "loginPage",
  AccountDeletion: "accountDeletion",
};

// Anybody can write a link. So it opens only screens that show something by themselves: none that
// needs params, loads a page of the link's choice, sends something or ends the login.
const openByLink: readonly Page[] = [
  "HomePage",
  "Home",
  "myBuddy",
  "moreFunction",
  "IoT",
  "Setting",
  "GiftList",
  "Point",
  "accountDeletion",
  "chinaWallet",
  "connectivity",
  "coupon",
  "hotDeal",
  "languageSelect",
  "message",
  "myReferral",
  "myTools",
  "pointDetail",
  "productCatalogue",
  "profile",
  "reviewCenter",
  "toolsForYou",
  "transactions",
  "wallet",
];

/** The route that a link leads to, or none for a link that opens the app as usual. */
export function routeOfLink(address: string): Page | undefined {
  const name = /^consumer:\/\/\/*([^/?#]+)\/*(?:[?#].*)?$/.exec(address)?.[1];
  if (name === undefined) return undefined;
  const route = Object.hasOwn(aliases, name) ? aliases[name] : name;
  return openByLink.find((page) => page === route);
}
