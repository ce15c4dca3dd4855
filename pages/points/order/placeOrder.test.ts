import { beforeEach, expect, test, vi } from "vitest";

import { giftApi } from "../../../foundation/api/gifts";
import { placeOrder } from "./placeOrder";

const create = vi.spyOn(giftApi, "createOrder");
const list = vi.spyOn(giftApi, "getOrderList");
const reply = (data: unknown) => ({ data: { data } }) as never;
const orderOf = (id: number) => ({
  member: { id: 7, country: "MY" },
  row: { productName: "Cap", item: { id, name: "Cap" } },
  address: { id: 3, shippingUserName: "Amir", cpf: "1", flag: 1 },
  count: 2,
});

beforeEach(() => {
  create.mockReset();
  list.mockReset();
});

test("an order without an answer is looked for before it is sent again", async () => {
  const order = orderOf(1);
  create.mockRejectedValueOnce(new Error("timeout"));
  await expect(placeOrder(order)).rejects.toThrow("timeout");

  // Nobody knows yet, so nothing is sent.
  list.mockRejectedValueOnce(new Error("offline"));
  await expect(placeOrder(order)).rejects.toThrow("offline");
  expect(create).toHaveBeenCalledTimes(1);

  list.mockResolvedValueOnce(reply([{ snapshot: { name: "Gloves" } }]));
  create.mockResolvedValueOnce(reply(null));
  await expect(placeOrder(order)).rejects.toThrow("does not tell");
  expect(create).toHaveBeenCalledTimes(2);

  list.mockResolvedValueOnce(reply([{ snapshot: { name: "Cap" } }]));
  expect(await placeOrder(order)).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(2);

  // That one is settled: this is a new order.
  create.mockResolvedValueOnce(reply({}));
  expect(await placeOrder(order)).toBeUndefined();
  expect(create).toHaveBeenCalledTimes(3);
  expect(list).toHaveBeenCalledTimes(3);
});

test.each([
  ["GOE0203", { quantity: 0 }, "Only 0 left in stock", 1],
  ["GOE0204", { singleLimit: 2 }, "User can redeem 2 piece(s) at most for this gift.", 2],
  ["GOE9999", {}, "Create order failed.", 1],
])("a refusal with %s", async (errorCode, more, text, seconds) => {
  create.mockResolvedValueOnce(reply({ failed: true, exception: { errorCode }, ...more }));
  expect(await placeOrder(orderOf(2))).toEqual({ text, seconds });
});
