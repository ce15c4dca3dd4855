import { giftApi, type GiftOrderRequest } from "../../../foundation/api/gifts";
import type { ShippingAddress } from "../../../foundation/api/shippingAddresses";
import type { GiftRow } from "../../../foundation/member/gifts";
import type { ConsumerInfo } from "../../../foundation/store/records";
import { StorageOpt } from "../../../foundation/text/expiringStorage";
import { I18n } from "../../../foundation/text/I18n";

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

const minute = 60_000;

/**
 * Orders a gift, once. An order whose reply was lost may stand nevertheless, so the next press looks for it first, also
 * after a restart of the app. Gives the reason when the order is refused.
 */
export async function placeOrder(order: Order): Promise<Refusal | undefined> {
  const { member, row } = order;
  const storedAs = `giftOrder${member.id}/${row.item.id}`;
  const unanswered = await loadTime(storedAs);
  if (unanswered !== undefined && (await stands(order, unanswered))) {
    StorageOpt.delete(storedAs);
    return undefined;
  }
  // Of several presses without an answer the first one counts: each of them may have become an order.
  if (unanswered === undefined) StorageOpt.save(storedAs, Date.now());
  const result = (await giftApi.createOrder(requestFor(order))).data.data;
  if (!result || (result.failed && !result.exception))
    throw new Error("The reply does not tell whether the order stands.");
  StorageOpt.delete(storedAs);
  return result.failed ? refusalOf(result) : undefined;
}

const loadTime = (storedAs: string) =>
  new Promise<number | undefined>((resolve) => {
    StorageOpt.loaddata(storedAs, (time) => resolve(typeof time === "number" ? time : undefined));
  });

async function stands({ member, row }: Order, since: number): Promise<boolean> {
  const { data } = await giftApi.getOrderList({
    targetUser: "CONSUMER",
    country: member.country,
    // The server's clock may differ from the phone's.
    startTime: since - minute,
    endTime: Date.now() + minute,
  });
  // The gift may not be ordered twice, so nothing is guessed.
  if (!data.data?.every(({ snapshot }) => snapshot))
    throw new Error("The reply does not tell which gifts were ordered.");
  return data.data.some(({ snapshot }) => snapshot?.name === row.productName);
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

type Result = NonNullable<Awaited<ReturnType<typeof giftApi.createOrder>>["data"]["data"]>;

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
  const text = refusals[code]?.(result) ?? I18n.t("giftAndRedeem.orderConfirmations.failed");
  return { text, seconds: code === "GOE0204" ? 2 : 1 };
}

/** As a text, because the number 0 would be left out. */
export const onlyLeft = (amount: number) =>
  I18n.t("giftAndRedeem.onlyXLeft", { num: String(amount) });
