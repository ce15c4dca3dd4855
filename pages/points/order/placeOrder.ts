import { giftApi, type GiftOrderRecord, type GiftOrderRequest } from "#/foundation/api/gifts";
import { hasAnswered } from "#/foundation/api/http";
import type { ShippingAddress } from "#/foundation/api/shippingAddresses";
import type { GiftRow } from "#/foundation/member/gifts";
import { loginCheck } from "#/foundation/session/memberSession";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

interface Order {
  member: Pick<ConsumerInfo, "country">;
  row: GiftRow;
  address: ShippingAddress;
  count: number;
}

interface Refusal {
  text: string;
  seconds: number;
}

/**
 * Returns a function that orders a gift, but never twice: if a reply is lost, it looks for the order among those that
 * were not there before the first press. It gives the reason if nothing was ordered, and fails if that is unknown.
 */
export function orderPlacer() {
  let known: readonly string[] | undefined;
  return async (order: Order): Promise<Refusal | undefined> => {
    const checkLogin = loginCheck();
    const orders = await loadOrders(order);
    // Whoever has logged in meanwhile would pay.
    checkLogin();
    const before = (known ??= orders.map(({ name }) => name));
    const isPlaced = (now: readonly GiftOrderRecord[]) =>
      now.some((one) => !before.includes(one.name) && isFor(one, order));
    if (isPlaced(orders)) return undefined;
    try {
      const result = readResult(await giftApi.createOrder(requestFor(order)));
      return result.failed ? refusalOf(result) : undefined;
    } catch (failure) {
      const found = await loadOrders(order)
        .then(isPlaced)
        .catch(() => undefined);
      if (found) return undefined;
      // The order may still arrive, so the next press looks for it again.
      if (found === undefined || !hasAnswered(failure)) throw failure;
      return notOrdered();
    }
  };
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
  if (!data) throw new Error("The reply does not tell whether the order stands.");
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
