import { beforeEach, expect, test, vi } from "vitest";

import { memberApi } from "#/foundation/api/member";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { requestDeletion } from "./requestDeletion";

type Answer = Awaited<ReturnType<typeof memberApi.deleteUser>>;

const stored = { id: 1, name: "Amir" } as ConsumerInfo;
const record = () => mainStore.getState().login.consumerInfo;
const answerWith = (body: object) =>
  vi.spyOn(memberApi, "deleteUser").mockResolvedValue({ data: body } as Answer);

beforeEach(() => {
  vi.restoreAllMocks();
  mainStore.dispatch(appActions.setConsumerInfo(stored));
});

test.each([
  ["deactivated", { data: true }],
  ["queued", { data: false }],
  ["queued", {}],
])("the account is %s after %o", async (result, body) => {
  answerWith(body);
  expect(await requestDeletion(1, "Bye")).toBe(result);
  expect(record()).toEqual({ ...stored, deleteReasonType: true });
});

test.each([{ errorCode: "COM0001" }, { failed: true }])(
  "%o with a success status is a refusal all the same",
  async (data) => {
    answerWith({ data });
    await expect(requestDeletion(1, "Bye")).rejects.toThrow("The account was not deleted");
    expect(record()).toEqual(stored);
  },
);
