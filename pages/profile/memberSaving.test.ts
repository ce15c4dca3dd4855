import { beforeEach, expect, test, vi } from "vitest";

import { memberApi } from "#/foundation/api/member";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { saveMember } from "./memberSaving";

const stored = {
  id: 1,
  openId: "one",
  country: "MY",
  name: "Amir",
  email: "amir@mail.example",
  emailBnding: true,
  consumerTypeDes: "Private User",
} satisfies ConsumerInfo;
const renamed = { ...stored, name: "Amir Hassan" };
/** The server's copies of the last two are out of date. */
const reply = { ...renamed, email: undefined, emailBnding: false, consumerTypeDes: "" };

type Answer = Awaited<ReturnType<typeof memberApi.updateUserInfo>>;

const logIn = (member: ConsumerInfo | null) =>
  mainStore.dispatch(appActions.setConsumerInfo(member));

/** Saves a new name. Gives what is stored in the end, or why that failed. */
async function save(payload: unknown, { keepsRest = false, meanwhile = () => {} } = {}) {
  const answer = { data: { data: payload } } as Answer;
  const call = vi.spyOn(memberApi, "updateUserInfo").mockImplementation(() => {
    meanwhile();
    return Promise.resolve(answer);
  });
  const change = (member: ConsumerInfo) => ({ ...member, name: "Amir Hassan" });
  const failure = await saveMember(1, { change, keepsRest }).catch((error: Error) => error.name);
  expect(call).toHaveBeenCalledExactlyOnceWith(1, renamed);
  return failure ?? mainStore.getState().login.consumerInfo;
}

beforeEach(() => {
  vi.restoreAllMocks();
  logIn(stored);
});

test("the reply replaces the stored record, except for what the login has brought", async () => {
  expect(await save(reply)).toEqual({ ...renamed, email: undefined });
});

test("where a reply holds the changed part only, the rest stays as it is stored by then", async () => {
  const meanwhile = () => logIn({ ...stored, city: "Klang" });
  const record = await save({ name: "Amir Hassan" }, { keepsRest: true, meanwhile });
  expect(record).toEqual({ ...renamed, city: "Klang" });
});

test.each([
  ["nobody", null],
  ["another member", { ...stored, id: 2 }],
])("a reply that finds %s logged in changes nothing", async (_name, member) => {
  expect(await save(reply, { meanwhile: () => logIn(member) })).toEqual(member);
});

test.each([
  ["a refusal", { errorCode: "IND008" }, "RefusedRecord"],
  ["an empty reply", null, "Error"],
  ["a reply with an empty record", {}, "Error"],
])("%s is a failure, and the record stays", async (_name, payload, failure) => {
  expect(await save(payload)).toBe(failure);
  expect(mainStore.getState().login.consumerInfo).toEqual(stored);
});
