import { beforeEach, expect, test, vi } from "vitest";

import { giftApi, type GiftOrderRecord } from "#/foundation/api/gifts";
import { ApiFailure } from "#/foundation/api/http";
import { LoginEndedFailure, memberSession } from "#/foundation/session/memberSession";

import { orderPlacer } from "./placeOrder";

const create = vi.spyOn(giftApi, "createOrder");
const list = vi.spyOn(giftApi, "getOrderList");
const reply = (data: unknown) => ({ data: { data } }) as never;

const address = { id: 3, shippingUserName: "Amir", shippingUserEmail: "", cpf: "1", flag: 1 };
const order = {
  member: { country: "MY" },
  row: { productName: "Cap", item: { id: 1, name: "Cap" } },
  address,
  count: 2,
};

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

test("an order whose reply was lost is found at once, whatever was ordered before", async () => {
  arrive();
  lose(true);
  expect(await orderPlacer()(order)).toBeUndefined();
  // The same once more, on purpose.
  expect(await orderPlacer()(order)).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(2);
  expect(list).toHaveBeenLastCalledWith(
    expect.objectContaining({ startTime: null, endTime: null }),
  );
});

test("an order that arrives late is found by the next press, and no other is mistaken for it", async () => {
  const placeOrder = orderPlacer();
  lose(false);
  await expect(placeOrder(order)).rejects.toBe(timeout);
  arrive({ quantity: 1 });
  arrive({ shippingUserName: "Aminah" });
  arrive({ snapshot: { name: "Gloves" } });
  lose(false);
  await expect(placeOrder(order)).rejects.toBe(timeout);
  expect(create).toHaveBeenCalledTimes(2);
  arrive();
  expect(await placeOrder(order)).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(2);
});

test("while it is unknown whether an order exists, nothing is ordered again", async () => {
  const placeOrder = orderPlacer();
  lose(true, { isDownAfterwards: true });
  await expect(placeOrder(order)).rejects.toThrow("timeout");
  await expect(placeOrder(order)).rejects.toThrow("offline");
  isDown = false;
  expect(await placeOrder(order)).toBeUndefined();
  expect(create).toHaveBeenCalledOnce();
});

test("nothing is ordered once the login has ended", async () => {
  list.mockImplementationOnce(async () => {
    memberSession.end("loggedOut");
    return reply([]);
  });
  await expect(orderPlacer()(order)).rejects.toThrow(LoginEndedFailure);
  expect(create).not.toHaveBeenCalled();
});

test("only an answer of the back end says that nothing was ordered", async () => {
  lose(false, { failure: answerOf(500) });
  expect(await orderPlacer()(order)).toEqual({ text: "Create order failed.", seconds: 1 });
  const late = answerOf(504);
  lose(false, { failure: late });
  await expect(orderPlacer()(order)).rejects.toBe(late);
});

test("who has no list of orders yet can order", async () => {
  list.mockResolvedValueOnce(reply(null));
  expect(await orderPlacer()(order)).toBeUndefined();
  expect(create).toHaveBeenCalledOnce();
});

test.each([
  ["GOE0203", { quantity: 0 }, "Only 0 left in stock", 1],
  ["GOE0204", { singleLimit: 2 }, "User can redeem 2 piece(s) at most for this gift.", 2],
  ["GOE9999", {}, "Create order failed.", 1],
  ["no reason", { exception: undefined }, "Create order failed.", 1],
])("a refusal with %s", async (errorCode, more, text, seconds) => {
  create.mockResolvedValueOnce(reply({ failed: true, exception: { errorCode }, ...more }));
  expect(await orderPlacer()(order)).toEqual({ text, seconds });
});
