import { isRecord } from "#/common/store/savedRecord";
import { type Destination, pageNamed, type RouteName } from "#/foundation/navigation/routeParams";
import { isPage } from "#/platform/links/contract";

type Check = (value: unknown) => boolean;

const text: Check = (value) => typeof value === "string";
const number: Check = (value) => typeof value === "number";
const id: Check = (value) => number(value) || (text(value) && value !== "");
const address: Check = (value) => typeof value === "string" && isPage(value);
const listOf =
  (row: Check): Check =>
  (value) =>
    Array.isArray(value) && value.every(row);

/** A value that does no harm, even if the page expects another type: it can be shown and compared. */
const isPlain: Check = (value) => value === null || typeof value !== "object";
const isFlat: Check = (value) => isRecord(value) && Object.values(value).every(isPlain);

/** A record with the fields that its page needs. All others are plain values or lists of plain rows. */
const has =
  (needed: Record<string, Check>): Check =>
  (value) =>
    isRecord(value) &&
    Object.entries(needed).every(([name, check]) => check(value[name])) &&
    Object.entries(value).every(
      ([name, part]) => name in needed || isPlain(part) || listOf(isFlat)(part),
    );

const gift = has({ item: has({ id, name: text }) });

/** What a message has to send along for pages that can't open without it. */
const needs: { readonly [Name in RouteName]?: Check } = {
  availableSellers: has({ id }),
  bannerDetail: has({ compaignId: id }),
  certification: has({ item: has({ id, productName: text }) }),
  featureView: has({ featureType: text, title: text }),
  giftDetail: has({ item: gift }),
  hotDealDetail: has({ item: has({ name: text, campaignDetails: listOf(isFlat) }) }),
  messageContent: has({ id }),
  myBuddyView: has({ link: address }),
  myReview: has({ productId: id }),
  NewERepairWrapper: has({ products: listOf(number) }),
  productDetail: has({ toolData: has({ productName: text }) }),
  productReview: has({ item: has({ productName: text }) }),
  redeemCoupon: has({ id, item: has({ id, couponName: text }) }),
  registerWebview: has({ link: address, title: text }),
  rights: has({ page: text }),
  submitOrder: has({ item: gift }),
  submitReview: has({ productId: id }),
  tc: has({ type: text }),
  video: has({ item: has({}) }),
};

/**
 * The page that a message leads to; nothing if the message lacks what the page needs. A page that can load its own data
 * opens without parameters that it can't use.
 */
export function linkedPage(name: string, params?: unknown): Destination | undefined {
  const check = Object.hasOwn(needs, name) ? needs[name as RouteName] : undefined;
  if (check) return isRecord(params) && check(params) ? pageNamed(name, params) : undefined;
  const alone = pageNamed(name);
  return alone && isRecord(params) && isFlat(params) ? pageNamed(name, params) : alone;
}
