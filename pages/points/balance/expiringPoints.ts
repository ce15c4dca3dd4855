import type { ExpiringPoints } from "#/foundation/api/points";

/** When a member has closed the notices, by the back end's clock. */
export interface ExpiryDismissals {
  point?: number;
  ambrilPoint?: number;
}

export interface ExpiryNotice {
  kind: keyof ExpiryDismissals;
  expireAmount: number;
  serverTime: number;
}

const kinds = [
  ["POINTS_REWARD", "point"],
  ["AMBRIL_POINTS_REWARD", "ambrilPoint"],
] as const;

/**
 * The notices to show, in their order. A closed one comes back in the next third of the month. If any record of a kind
 * is due, the last one of that kind is shown. `testTime` replaces the back end's clock for testers.
 */
export function noticesOf(
  records: readonly ExpiringPoints[],
  closed: ExpiryDismissals,
  testTime?: number,
): ExpiryNotice[] {
  return kinds.flatMap(([rewardType, kind]) => {
    const own = records.filter((record) => record.rewardType === rewardType);
    const last = own.at(-1);
    if (!last) return [];
    const { expireAmount, serverTime } = last;
    const told = { kind, expireAmount, serverTime: testTime ?? serverTime };
    const isDue = (testTime === undefined ? own : [told]).some((record) =>
      isShowPointPopUp(record, closed[kind]),
    );
    return isDue ? [told] : [];
  });
}

type Expiry = Pick<ExpiringPoints, "expireAmount" | "serverTime">;

const isShowPointPopUp = ({ expireAmount, serverTime }: Expiry, closedAt?: number) =>
  Boolean(expireAmount) && (!closedAt || thirdOfMonth(closedAt) !== thirdOfMonth(serverTime));

/** In the phone's time zone: the days 1 to 10, 11 to 20, and the rest. */
function thirdOfMonth(time: number): string {
  const date = new Date(time);
  const third = Math.min(2, Math.floor((date.getDate() - 1) / 10));
  return [date.getFullYear(), date.getMonth(), third].join("-");
}

/** The time that a copied number stands for: seconds since 1970, or milliseconds from 12 digits on. */
export function timeIn(text: string): number | undefined {
  const digits = /^([+-]?\d+)(?:\.\d{1,3})?$/.exec(text)?.[1];
  if (digits === undefined) return undefined;
  const isInSeconds = digits.replace(/\D/, "").length < 12;
  const time = Number(digits) * (isInSeconds ? 1000 : 1);
  return Number.isNaN(new Date(time).getTime()) ? undefined : time;
}
