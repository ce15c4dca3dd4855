import type { GiftRecord } from "#/foundation/api/gifts";
import {
  type GiftRow,
  isGiftNotInValidTime,
  isMembershipDay,
  priceOf,
} from "#/foundation/member/gifts";

import type { Balances } from "../balance/useBalances";

/** The ways to sort or filter the gifts, in the order of the menu. Each is the key of its text. */
export const sorts = [
  "popular",
  "sort_by_point_desc",
  "sort_by_point_asc",
  "new_arrival",
  "redeem_limit",
] as const;
export type GiftSort = (typeof sorts)[number];

interface Buyer {
  consumerTypeId?: number;
  membershipLevel?: number;
}

/** The gift with its price for this member; nothing if they can't get it now. */
export function giftRowOf(record: GiftRecord, buyer: Buyer, now: number): GiftRow | undefined {
  const { startTime, endTime, totalQuantity, dimensionConsumer } = record;
  if ((startTime && now < startTime) || (endTime && now > endTime)) return undefined;
  if (dimensionConsumer !== 0 && dimensionConsumer !== 6) return undefined;

  const details = record.giftDetails ?? [];
  const price = details.findLast(
    ({ category, subcategory, valueStr1 }) =>
      category === "CONSUMER" &&
      (dimensionConsumer === 0
        ? subcategory === "UNIFORM"
        : subcategory === "TYPE" && Number(valueStr1) === buyer.consumerTypeId),
  );
  if (dimensionConsumer === 6 && !price?.valueInt1) return undefined;
  const picture = details.findLast((detail) => isPicture(detail) && detail.remark === "Y");
  return {
    productName: record.name,
    item: { ...record, unlimitedTime: record.unlimitedTime ?? 1 },
    availableAmount: totalQuantity ? totalQuantity - (record.consumedTimes ?? 0) : undefined,
    requiredPoints: membershipDayPrice(record, buyer, now),
    points: price?.valueInt1 ?? undefined,
    img: picture?.valueStr1 || undefined,
  };
}

type GiftDetail = NonNullable<GiftRecord["giftDetails"]>[number];

const isPicture = ({ category, subcategory }: GiftDetail) =>
  category === "IMAGE" && subcategory === "URL";

export const picturesOf = ({ giftDetails }: GiftRecord): string[] =>
  (giftDetails ?? []).flatMap((detail) =>
    isPicture(detail) && detail.valueStr1 ? [detail.valueStr1] : [],
  );

/** Whether the gift's price depends on the member's level at present. */
export const isPricedByLevel = (record: GiftRecord, now: number): boolean =>
  record.membershipDayFlag === 1 && isMembershipDay(record, now);

function membershipDayPrice(
  record: GiftRecord,
  { membershipLevel }: Buyer,
  now: number,
): number | undefined {
  if (!isPricedByLevel(record, now)) return undefined;
  return record.giftMembershipDayDetails?.findLast(
    (detail) => detail.membershipLevel === membershipLevel,
  )?.requiredPoints;
}

/** Sorts or filters the gifts. Sorted by price, those without one come last. */
export function inOrder(rows: readonly GiftRow[], sort: GiftSort, balances: Balances): GiftRow[] {
  const byPrice = (some: readonly GiftRow[]) =>
    some
      .filter((row) => priceOf(row) !== undefined)
      .sort((a, b) => (priceOf(a) ?? 0) - (priceOf(b) ?? 0));
  const withoutPrice = rows.filter((row) => priceOf(row) === undefined);
  // An unknown balance hides no gift.
  const { points = Infinity, ambrilPoints = Infinity } = balances;
  switch (sort) {
    case "sort_by_point_desc":
      return [...byPrice(rows).toReversed(), ...withoutPrice];
    case "sort_by_point_asc": {
      const age = ({ item }: GiftRow) => item.createDatetime ?? 0;
      return [...byPrice([...rows].sort((a, b) => age(a) - age(b))), ...withoutPrice];
    }
    case "redeem_limit":
      return rows.filter((row) => {
        const isPaidInAmbril = row.item.giftTypeSubCategory === 1;
        const purse = isPaidInAmbril ? ambrilPoints : Math.trunc(points);
        return (priceOf(row) ?? Infinity) <= purse;
      });
    case "popular":
    case "new_arrival":
      return [...rows];
  }
}

/** If the stock is unknown, the back end decides. */
export const isRedeemable = ({ item, availableAmount = 1 }: GiftRow) =>
  !isGiftNotInValidTime(item) && availableAmount > 0;
