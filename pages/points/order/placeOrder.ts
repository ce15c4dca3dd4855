import { giftApi, type GiftOrderRecord, type GiftOrderRequest } from "#/foundation/api/gifts";
import { hasAnswered } from "#/foundation/api/http";
import type { ShippingAddress } from "#/foundation/api/shippingAddresses";
import type { GiftRow } from "#/foundation/member/gifts";
import { loginCheck } from "#/foundation/session/memberSession";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

import { loadLostOrders, saveLostOrders, takeFormerMark } from "./lostOrders";

interface Order {
  member: Pick<ConsumerInfo, "id" | "country">;
  row: GiftRow;
  address: ShippingAddress;
  count: number;
}

interface Refusal {
  text: string;
  seconds: number;
}

/**
 * Orders a gift, but never twice. If the reply is lost, the order may exist nevertheless. It is then recognised by its
 * number, which wasn't there before: this looks for it at once and, until it is found, before the same is ordered
 * again, even after a restart of the app. Gives the reason if nothing was ordered, and fails if that is unknown.
 * `signal` is aborted when the page has closed and nobody hears the outcome.
 */
export async function placeOrder(order: Order, signal: AbortSignal): Promise<Refusal | undefined> {
  const checkLogin = loginCheck();
  const { member, row, count, address } = order;
  const what = [row.item.id, count, address.id].join("/");
  const orders = await loadOrders(order);
  const { [what]: lost, ...others } = await loadLostOrders(member.id);
  // Whoever has logged in meanwhile would pay.
  checkLogin();
  const knownBefore = lost?.known ?? (await takeFormerMark(member.id, row.item.id, orders));
  // After several presses without an answer, compare with the orders before the first: any press may have placed one.
  const known = knownBefore ?? orders.map(({ name }) => name);
  const isPlaced = (now: readonly GiftOrderRecord[]) =>
    now.some((one) => !known.includes(one.name) && isFor(one, order));
  const settle = () => {
    // A member who has not heard of the order may place it again.
    if (!signal.aborted) saveLostOrders(member.id, others);
  };

  if (isPlaced(orders)) {
    settle();
    return undefined;
  }
  saveLostOrders(member.id, { ...others, [what]: { known, sentAt: Date.now() } });
  let result: Result;
  try {
    result = readResult(await giftApi.createOrder(requestFor(order)));
  } catch (failure) {
    const found = await loadOrders(order)
      .then(isPlaced)
      .catch(() => undefined);
    if (found) {
      settle();
      return undefined;
    }
    // The order may still arrive, so the next press looks for it again.
    if (found === undefined || !hasAnswered(failure)) throw failure;
    return notOrdered();
  }
  if (result.failed && knownBefore) {
    // The lost order may have arrived meanwhile, and be the reason for this refusal.
    if (!isPlaced(await loadOrders(order))) return refusalOf(result);
    settle();
    return undefined;
  }
  settle();
  return result.failed ? refusalOf(result) : undefined;
}

async function loadOrders({ member }: Order): Promise<GiftOrderRecord[]> {
  // Without a period, because the phone's clock may be wrong.
  const { data } = await giftApi.getOrderList({
    targetUser: "CONSUMER",
    country: member.country,
    startTime: null,
    endTime: null,
  });
  // `null` stands for no orders yet; only a missing list is a failure.
  if (data.data === undefined) throw new Error("The orders have no list.");
  return data.data ?? [];
}

const addressFields = [
  "shippingUserName",
  "shippingUserPhone",
  "shippingUserEmail",
  "shippingAddress",
] as const;

function isFor(one: GiftOrderRecord, { row, count, address }: Order): boolean {
  // Don't guess, or the gift could be ordered twice.
  if (!one.snapshot) throw new Error("The reply does not tell which gift was ordered.");
  return (
    one.snapshot.name === row.productName &&
    one.quantity === count &&
    // The back end may store an empty text as nothing.
    addressFields.every((field) => (one[field] ?? "") === (address[field] ?? ""))
  );
}

const requestFor = ({ row, address, count }: Order): GiftOrderRequest => ({
  giftId: row.item.id,
  quantity: count,
  orderUserType: address.userCategory,
  shippingUserName: address.shippingUserName,
  shippingUserPhone: address.shippingUserPhone,
  shippingUserEmail: address.shippingUserEmail,
  shippingState: address.shippingState,
  shippingCity: address.shippingCity,
  shippingLine1: address.shippingLine1,
  shippingLine2: address.shippingLine2,
  shippingPostcode: address.shippingPostcode,
  shippingAddress: address.shippingAddress,
  flag: address.flag,
});

type Reply = Awaited<ReturnType<typeof giftApi.createOrder>>;
type Result = NonNullable<Reply["data"]["data"]>;

function readResult({ data: { data } }: Reply): Result {
  if (!data || (data.failed && !data.exception))
    throw new Error("The reply does not tell whether the order stands.");
  return data;
}

/** Why the back end refuses an order, by its code. */
const refusals: Readonly<Record<string, (result: Result) => string>> = {
  GOE0201: () => I18n.t("giftAndRedeem.submit_order.tips"),
  GOE0202: () => I18n.t("giftAndRedeem.orderConfirmations.outOfStockError"),
  GOE0203: ({ quantity = 0 }) => onlyLeft(quantity),
  GOE0204: ({ singleLimit = 0 }) => I18n.t("errorCode.GOE0204", { number: String(singleLimit) }),
  GOE0304: () => I18n.t("errorCode.GOE0304"),
};

function refusalOf(result: Result): Refusal {
  const code = result.exception?.errorCode ?? "";
  const text = refusals[code]?.(result);
  return text === undefined ? notOrdered() : { text, seconds: code === "GOE0204" ? 2 : 1 };
}

const notOrdered = (): Refusal => ({
  text: I18n.t("giftAndRedeem.orderConfirmations.failed"),
  seconds: 1,
});

/** As a text, because the number 0 would be left out. */
export const onlyLeft = (amount: number) =>
  I18n.t("giftAndRedeem.onlyXLeft", { num: String(amount) });
