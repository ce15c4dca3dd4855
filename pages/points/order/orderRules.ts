import {
  type GiftRow,
  isMembershipDay,
  membershipDayPrice,
  priceOf,
} from "#/foundation/member/gifts";

/** The gift without the price of a membership day that has ended since the catalogue was loaded. */
export const pricedAt = (row: GiftRow, now = Date.now()): GiftRow =>
  membershipDayPrice(row) === undefined || isMembershipDay(row.item, now)
    ? row
    : { ...row, requiredPoints: undefined };

interface Order {
  row: GiftRow;
  count: number;
  hasAddress: boolean;
  /** If a balance is unknown, the back end decides whether it is enough. */
  points?: number;
  ambrilPoints?: number;
}

/** What the member has to change first; nothing when the order can be confirmed. */
export function obstacleTo({ row, count, hasAddress, points, ambrilPoints }: Order) {
  if (count > (row.availableAmount ?? Infinity)) return "stock";
  if (!hasAddress) return "address";
  const price = priceOf(row);
  if (price === undefined) return "price";
  const balance = row.item.giftTypeSubCategory === 1 ? ambrilPoints : points;
  return price * count > (balance ?? Infinity) ? "balance" : undefined;
}
