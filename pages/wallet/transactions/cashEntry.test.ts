import { expect, test } from "vitest";

import type { RedPacket } from "#/foundation/api/wallet";
import { byMonth } from "#/foundation/rewards/byMonth";

import { entryOf } from "./cashEntry";
import { redPackets } from "./redPackets";
import { cashRewards } from "./rewards";

const earned = {
  rewardType: "CASH_REWARD",
  rewardAmount: 1250.5,
  rewardTime: new Date(2024, 2, 5, 9, 30).getTime(),
  triggerEvent: "CONSUMER_REGISTER_PRODUCT",
  status: 100,
  userName: "Priya Nair",
} satisfies RedPacket;
const withdrawn = {
  ...earned,
  rewardAmount: -1000,
  triggerEvent: undefined,
  rewardSubtype: "REDEEM",
  payWay: "UPI",
  payChannel: "priya@okaxis",
};
const referral = { triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER" };
const bySeller = { sourceUserCategory: "SELLER" };

const blue = "#005691";
const red = "#EA0016";

test.each<[string, Partial<RedPacket>, ...shown: string[]]>([
  ["a registration", {}, "User Register Product", "+ ₨ 1,250.5", blue, "Successful"],
  ["a status as text", { status: "0" }, "User Register Product", "+ ₨ 1,250.5", blue, "Successful"],
  ["a withdrawal", withdrawn, "Cash Withdraw", "- ₨ 1,000", red, "Successful"],
  ["one under way", { ...withdrawn, status: 90 }, "Cash Withdraw", "- ₨ 1,000", red, "Processing"],
  [
    "a seller's registration",
    { triggerEvent: "CONSUMER_SELLER_REGISTER_PRODUCT", ...bySeller },
    "Seller Register Tools",
    "+ ₨ 1,250.5",
    blue,
    "Successful",
  ],
  [
    "the same under its other name",
    { triggerEvent: "SELLER_REGISTER_PRODUCT_FOR_CONSUMER" },
    "Seller Register Tools",
    "+ ₨ 1,250.5",
    blue,
    "Successful",
  ],
  [
    "a correction",
    { triggerEvent: "DELETE_CONSUMER_UPLOAD_INVOICE_BY_ADMIN", rewardAmount: -90 },
    "Adjust Cash",
    "- ₨ 90",
    red,
    "Successful",
  ],
  [
    "what was taken back after it was paid",
    { remark: "Invalid After Redeemed" },
    "User Register Product",
    "+ ₨ 1,250.5",
    blue,
    "Rejected (Registration invalidated or invoiced deleted)",
  ],
  [
    "an invoice that was deleted",
    { status: 99, triggerEvent: "CONSUMER_SELLER_UPLOAD_INVOICE" },
    "User Upload Invoice",
    "+ ₨ 1,250.5",
    blue,
    "Rejected (Invoiced deleted)",
  ],
  [
    "a friend without a tool",
    { status: 99, ...referral, dependCondition: 1 },
    "Referral with tools",
    "+ ₨ 1,250.5",
    blue,
    "Rejected (Registration invalidated)",
  ],
])("India: %s", (_name, record, title, text, color, status) => {
  expect(entryOf({ ...earned, ...record }, cashRewards, "IN")).toMatchObject({
    title,
    amount: { text, color },
    status: { text: status },
  });
});

test.each<[string, Partial<RedPacket>]>([
  ["no amount", { rewardAmount: 0 }],
  ["a record for the back office", { traceabilityId: 7 }],
  ["no status", { status: undefined }],
  ["a withdrawal taken back", { ...withdrawn, status: 99 }],
  ["a referral taken back", { ...referral, status: 99 }],
])("India hides %s", (_name, record) => {
  expect(entryOf({ ...earned, ...record }, cashRewards, "IN")).toBeUndefined();
});

test.each<[Partial<RedPacket>, ...shown: string[]]>([
  [{ redPackStatus: "RECEIVED", redPackStatusValue: 6 }, "+￥1250.5", blue, "Received", blue],
  [{ redPackStatus: "SENDING", redPackStatusValue: 1 }, "+￥1250.5", blue, "Sending", "#FCAF17"],
  [{ redPackStatus: "REFUND", redPackStatusValue: 5 }, "-￥1250.5", red, "Refunded", red],
  [{ redPackStatus: "NEW" }, "+￥1250.5", blue, "", blue],
])("a red packet %o", (state, text, color, status, statusColor) => {
  const record = { ...earned, ...state, triggerEvent: "SOMETHING_NEW", rewardChannel: "SHOP" };
  expect(entryOf(record, redPackets, "CN")).toMatchObject({
    title: "",
    amount: { text, color },
    status: { text: status, color: statusColor },
    channel: "SHOP",
  });
  expect(entryOf(record, redPackets, "KE")?.amount.text).toBe(`${text[0]}1250.5`);
});

test("a withdrawal names where it went", () => {
  const payment = (payWay: string) => entryOf({ ...withdrawn, payWay }, cashRewards, "IN")?.payment;
  expect(payment("UPI")).toBe("UPI | priya@okaxis");
  expect(payment("CELLPHONE")).toBe("PayTM | priya@okaxis");
});

test("entries stand below their month", () => {
  const rows = [new Date(2024, 2, 31), new Date(2024, 1, 1), new Date(2024, 2, 1)].map(
    (date, at) => ({
      key: String(at),
      entry: entryOf({ ...earned, rewardTime: date.getTime() }, cashRewards, "IN"),
    }),
  );
  const items = byMonth([...rows, { key: "hidden" }]);
  expect(items.map((item) => ("month" in item ? item.month : item.key))).toEqual([
    "Mar,2024",
    "0",
    "2",
    "Feb,2024",
    "1",
  ]);
});
