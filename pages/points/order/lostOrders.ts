import type { GiftOrderRecord } from "../../../foundation/api/gifts";
import { StorageOpt } from "../../../foundation/text/expiringStorage";

/**
 * Orders that were sent and have had no answer, by what was ordered, each with the numbers of the orders that the member
 * knows of. One with another number is the one that was lost.
 */
type LostOrders = Readonly<Record<string, readonly string[] | undefined>>;

const storedAs = (memberId: number) => `lostGiftOrders${memberId}`;

const load = (key: string) => new Promise<unknown>((resolve) => StorageOpt.loaddata(key, resolve));

export const loadLostOrders = async (memberId: number): Promise<LostOrders> =>
  ((await load(storedAs(memberId))) || {}) as LostOrders;

export const saveLostOrders = (memberId: number, lost: LostOrders): void =>
  StorageOpt.save(storedAs(memberId), lost);

/** A member who has seen an order in the history means another one by the same. */
export async function keepSeenOrders(memberId: number, seen: readonly string[]): Promise<void> {
  const lost = Object.entries(await loadLostOrders(memberId));
  if (lost.length === 0) return;
  saveLostOrders(
    memberId,
    Object.fromEntries(lost.map(([what, known = []]) => [what, [...new Set([...known, ...seen])]])),
  );
}

const day = 86_400_000;

/**
 * Earlier versions kept the time of such an order, by the phone's clock, which may be hours off. Gives the orders that
 * were there before in any case, once.
 */
export async function takeFormerMark(
  memberId: number,
  giftId: number | string,
  orders: readonly GiftOrderRecord[],
): Promise<string[] | undefined> {
  const key = `giftOrder${memberId}/${giftId}`;
  const time = await load(key);
  if (typeof time !== "number") return undefined;
  StorageOpt.delete(key);
  return orders.filter(({ createDatetime }) => createDatetime < time - day).map(({ name }) => name);
}
