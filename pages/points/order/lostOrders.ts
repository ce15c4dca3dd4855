import type { GiftOrderRecord } from "#/foundation/api/gifts";
import { StorageOpt } from "#/foundation/text/expiringStorage";

/** An order that was sent and has had no answer. */
interface LostOrder {
  /** The numbers of the orders that the member knows of. One with another number is the one that was lost. */
  known: readonly string[];
  /** By the phone's clock, which only has to tell how long ago that was. */
  sentAt: number;
}

/** By what was ordered. */
type LostOrders = Readonly<Record<string, LostOrder>>;

const day = 86_400_000;

/** Whoever orders the same after so long means another one. */
const kept = 7 * day;

const storedAs = (memberId: number) => `lostGiftOrders${memberId}`;

/** Fails while the phone can't be read: without its marks an order could be paid twice. */
export async function loadLostOrders(memberId: number): Promise<LostOrders> {
  const lost = ((await StorageOpt.read(storedAs(memberId))) || {}) as LostOrders;
  const isRecent = ({ sentAt }: LostOrder) => Math.abs(Date.now() - sentAt) < kept;
  return Object.fromEntries(Object.entries(lost).filter(([, one]) => isRecent(one)));
}

export const saveLostOrders = (memberId: number, lost: LostOrders): void =>
  StorageOpt.save(storedAs(memberId), lost);

/** A member who has seen an order in the history means another one by the same. */
export async function keepSeenOrders(memberId: number, seen: readonly string[]): Promise<void> {
  const lost = Object.entries(await loadLostOrders(memberId));
  if (lost.length === 0) return;
  saveLostOrders(
    memberId,
    Object.fromEntries(
      lost.map(([what, one]) => [what, { ...one, known: [...new Set([...one.known, ...seen])] }]),
    ),
  );
}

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
  const time = await StorageOpt.read(key);
  if (typeof time !== "number") return undefined;
  StorageOpt.delete(key);
  return orders.filter(({ createDatetime }) => createDatetime < time - day).map(({ name }) => name);
}
