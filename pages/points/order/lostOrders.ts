import type { GiftOrderRecord } from "#/foundation/api/gifts";
import { StorageOpt } from "#/foundation/text/expiringStorage";

/** An order that was sent and has had no answer. */
interface LostOrder {
  /** The numbers of the orders that were there before. The lost one has another number. */
  known: readonly string[];
  /** By the phone's clock, which only has to tell how long ago that was. */
  sentAt: number;
}

/** By gift, quantity and address. */
type LostOrders = Readonly<Record<string, LostOrder>>;

const day = 86_400_000;

/** After so long, the same order is meant as a further one. */
const kept = 7 * day;

const storedAs = (memberId: number) => `lostGiftOrders${memberId}`;

/** Fails if the phone's storage can't be read: without these records an order could be paid twice. */
export async function loadLostOrders(memberId: number): Promise<LostOrders> {
  const lost = ((await StorageOpt.read(storedAs(memberId))) || {}) as LostOrders;
  const isRecent = ({ sentAt }: LostOrder) => Math.abs(Date.now() - sentAt) < kept;
  return Object.fromEntries(Object.entries(lost).filter(([, one]) => isRecent(one)));
}

export const saveLostOrders = (memberId: number, lost: LostOrders): void =>
  StorageOpt.save(storedAs(memberId), lost);

/** Takes note of the orders that the history has shown: whoever orders the same again wants a further one. */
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
 * Earlier versions of the app stored the time of such an order, by the phone's clock, which may be hours off. Removes
 * that record, and gives the orders that were certainly there before.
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
