import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { giftApi, type GiftOrderRecord } from "#/foundation/api/gifts";
import { ApiFailure } from "#/foundation/api/http";
import { LoginEndedFailure, memberSession } from "#/foundation/session/memberSession";
import { StorageOpt } from "#/foundation/text/expiringStorage";

import { keepSeenOrders } from "./lostOrders";
import { placeOrder as place } from "./placeOrder";

const create = vi.spyOn(giftApi, "createOrder");
const list = vi.spyOn(giftApi, "getOrderList");
const reply = (data: unknown) => ({ data: { data } }) as never;

const address = { id: 3, shippingUserName: "Amir", shippingUserEmail: "", cpf: "1", flag: 1 };
const orderOf = (id: number, count = 2) => ({
  member: { id: 7, country: "MY" },
  row: { productName: "Cap", item: { id, name: "Cap" } },
  address,
  count,
});

/** With the order page open. */
const placeOrder = (order: ReturnType<typeof orderOf>) =>
  place(order, new AbortController().signal);

/** What the servers have, and whether they can be reached. */
let orders: GiftOrderRecord[];
let isDown: boolean;
const stored = (change: Partial<GiftOrderRecord> = {}): GiftOrderRecord => ({
  name: `GO${orders.length + 1}`,
  createDatetime: 0,
  quantity: 2,
  amount: 100,
  shippingUserName: "Amir",
  snapshot: { name: "Cap" },
  ...change,
});
const arrive = (change?: Partial<GiftOrderRecord>) => orders.push(stored(change));
const timeout = new Error("timeout");
const answerOf = (status: number) => new ApiFailure({ status, headers: new Headers(), data: {} });
const lose = (isPlaced: boolean, { failure = timeout, isDownAfterwards = false } = {}) =>
  create.mockImplementationOnce(async () => {
    if (isPlaced) arrive();
    isDown = isDownAfterwards;
    throw failure;
  });

beforeEach(() => {
  orders = [];
  isDown = false;
  create.mockReset().mockImplementation(async () => {
    arrive();
    return reply({});
  });
  list.mockReset().mockImplementation(async () => {
    if (isDown) throw new Error("offline");
    return reply([...orders]);
  });
});

afterEach(() => {
  vi.useRealTimers();
});

test("an order whose reply was lost is found at once, whatever was ordered before", async () => {
  arrive();
  lose(true);
  expect(await placeOrder(orderOf(1))).toBeUndefined();
  // The same once more, on purpose.
  expect(await placeOrder(orderOf(1))).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(2);
  expect(list).toHaveBeenLastCalledWith(
    expect.objectContaining({ startTime: null, endTime: null }),
  );
});

test("an order that arrives late is found by the next press, and no other is mistaken for it", async () => {
  lose(false);
  await expect(placeOrder(orderOf(2))).rejects.toBe(timeout);
  arrive({ quantity: 1 });
  arrive({ shippingUserName: "Aminah" });
  arrive({ snapshot: { name: "Gloves" } });
  lose(false);
  await expect(placeOrder(orderOf(2))).rejects.toBe(timeout);
  expect(create).toHaveBeenCalledTimes(2);
  arrive();
  expect(await placeOrder(orderOf(2, 5))).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(3);
  expect(await placeOrder(orderOf(2))).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(3);
});

test("while it is unknown whether an order exists, nothing is ordered again until the member has seen it", async () => {
  lose(true, { isDownAfterwards: true });
  await expect(placeOrder(orderOf(3))).rejects.toThrow("timeout");
  await expect(placeOrder(orderOf(3))).rejects.toThrow("offline");
  expect(create).toHaveBeenCalledTimes(1);
  isDown = false;
  await keepSeenOrders(7, ["GO1"]);
  expect(await placeOrder(orderOf(3))).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(2);
});

test("an order ends with the login, but not with its page, and isn't placed again if it was unheard", async () => {
  list.mockImplementationOnce(async () => {
    memberSession.end("loggedOut");
    return reply([]);
  });
  await expect(placeOrder(orderOf(11))).rejects.toThrow(LoginEndedFailure);
  expect(create).not.toHaveBeenCalled();

  const page = new AbortController();
  list.mockImplementationOnce(async () => {
    page.abort();
    return reply([]);
  });
  await place(orderOf(11), page.signal);
  expect(await placeOrder(orderOf(11))).toBeUndefined();
  expect(create).toHaveBeenCalledOnce();
});

test("only an answer of the back end says that nothing was ordered", async () => {
  lose(false, { failure: answerOf(500) });
  expect(await placeOrder(orderOf(6))).toEqual({ text: "Create order failed.", seconds: 1 });
  const late = answerOf(504);
  lose(false, { failure: late });
  await expect(placeOrder(orderOf(6))).rejects.toBe(late);
});

test("a refusal that the lost order itself has caused counts as success", async () => {
  lose(false);
  await expect(placeOrder(orderOf(7))).rejects.toBe(timeout);
  const refusal = { failed: true, exception: { errorCode: "GOE0201" } };
  create.mockResolvedValueOnce(reply(refusal));
  expect(await placeOrder(orderOf(7))).toMatchObject({ text: "Point balance is not enough." });
  create.mockImplementationOnce(async () => {
    arrive();
    return reply(refusal);
  });
  expect(await placeOrder(orderOf(7))).toBeUndefined();
});

test("weeks later the same is ordered anew, though the lost order was never seen", async () => {
  lose(true, { isDownAfterwards: true });
  await expect(placeOrder(orderOf(8))).rejects.toBe(timeout);
  isDown = false;
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 14 * 86_400_000 });
  expect(await placeOrder(orderOf(8))).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(2);
});

test("nothing is ordered while the phone can't tell which orders were lost", async () => {
  const disk = new Error("disk");
  vi.spyOn(StorageOpt, "read").mockRejectedValueOnce(disk);
  await expect(placeOrder(orderOf(9))).rejects.toBe(disk);
  expect(create).not.toHaveBeenCalled();
});

test("who has no list of orders yet can order", async () => {
  list.mockResolvedValueOnce(reply(null));
  expect(await placeOrder(orderOf(10))).toBeUndefined();
  expect(create).toHaveBeenCalledOnce();
});

test("a mark of an earlier version, which holds the phone's time, still keeps from ordering twice", async () => {
  const sentAt = Date.UTC(2024, 2, 5);
  const hour = 3_600_000;
  arrive({ createDatetime: sentAt - 48 * hour });
  StorageOpt.save("giftOrder7/4", sentAt);
  arrive({ createDatetime: sentAt - hour });
  expect(await placeOrder(orderOf(4))).toBeUndefined();
  expect(create).not.toHaveBeenCalled();
  expect(await placeOrder(orderOf(4))).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(1);
});

test.each([
  ["GOE0203", { quantity: 0 }, "Only 0 left in stock", 1],
  ["GOE0204", { singleLimit: 2 }, "User can redeem 2 piece(s) at most for this gift.", 2],
  ["GOE9999", {}, "Create order failed.", 1],
])("a refusal with %s", async (errorCode, more, text, seconds) => {
  create.mockResolvedValueOnce(reply({ failed: true, exception: { errorCode }, ...more }));
  expect(await placeOrder(orderOf(5))).toEqual({ text, seconds });
});
