import { expect, test } from "vitest";

import { isMandatory, rowsFor } from "#/foundation/member/profileRows";
import type { ConsumerInfo } from "#/foundation/store/records";

import { emptyProfile, type Profile, toRecord } from "./profile";

const type = (description: string) => ({ id: 12, description });
const consumer = { id: 1, openId: "q-1", country: "MY", cellphone: "0123" } as ConsumerInfo;

test.each([
  ["Private User", "MY", "consumerTypeId* name* email gender birthday tradeId"],
  ["Private User", "BR", "consumerTypeId* name* email gender birthday* tradeId"],
  [
    "Professional User",
    "MY",
    "consumerTypeId* name* gstNumber firmName email gender birthday tradeId",
  ],
  ["Professional User", "IN", "consumerTypeId* name* gstNumber firmName email gender tradeId"],
  [
    "Professional User",
    "CN",
    "consumerTypeId* name* firmName gstNumber email gender birthday tradeId",
  ],
  ["Corporate User", "MY", "consumerTypeId* gstNumber* firmName* tradeId email* name*"],
  ["Corporate User", "KE", "consumerTypeId* gstNumber* firmName* tradeId email name*"],
  ["Corporate User", "CN", "consumerTypeId* firmName* gstNumber* tradeId email* name*"],
  [undefined, "MY", "consumerTypeId* name* firmName* email* gstNumber* tradeId"],
])("%s in %s fills in %s", (userType, country, rows) => {
  const kind = { userType, country };
  const shown = rowsFor(kind).map((row) => row + (isMandatory(row, kind) ? "*" : ""));
  expect(shown.join(" ")).toBe(rows);
});

const sent = (part: Partial<Profile>) => toRecord({ ...emptyProfile, ...part }, consumer);

test("a record holds what its rows show without outer blanks, and a birthday also when its row is hidden", () => {
  const profile: Partial<Profile> = {
    name: "Nina ",
    email: " nina@mail.example ",
    firmName: "Lim Ltd",
    gender: 2,
    trade: { isOther: false, description: "Wood-Joiner", id: 31 },
  };
  expect(sent({ ...profile, userType: type("Private User") })).toEqual({
    consumerTypeId: 12,
    name: "Nina",
    email: "nina@mail.example",
    gender: 2,
    birthday: "",
    tradeId: 31,
    cellphone: "0123",
    country: "MY",
    smsSubscription: false,
    tags: "Initialized",
    isFirst: true,
    isProfile: "N",
    isAcceptTcPp: true,
    tcResigned: true,
    pnResigned: true,
  });
  const corporate = sent({
    ...profile,
    userType: type("Corporate User"),
    birthday: [1990, "05", 12],
    trade: { isOther: true, description: "Boats", id: null },
  });
  expect(corporate).toMatchObject({
    firmName: "Lim Ltd",
    gender: 0,
    birthday: new Date(1990, 4, 12).toISOString(),
    tradeId: null,
    tradeOthers: "Boats",
  });
});
