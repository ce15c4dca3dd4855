import { beforeEach, expect, test, vi } from "vitest";

import { memberApi } from "#/foundation/api/member";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { refreshMember } from "./profileOpening";

const stored = {
  id: 1,
  openId: "one",
  country: "CN",
  name: "Ana",
  trade: { type: "NORMAL", id: 31, trade: "Wood" },
} satisfies ConsumerInfo;
const known = { name: "Anna", firmName: "Lignum", trade: { type: "NORMAL", id: 32 } };

const store = (member: ConsumerInfo) => mainStore.dispatch(appActions.setConsumerInfo(member));

async function refresh(meanwhile = () => {}) {
  type Answer = Awaited<ReturnType<typeof memberApi.getUserInfo>>;
  vi.spyOn(memberApi, "getUserInfo").mockImplementation(() => {
    meanwhile();
    return Promise.resolve({ data: { data: known as object } } as Answer);
  });
  await refreshMember(stored);
  return mainStore.getState().login.consumerInfo;
}

beforeEach(() => {
  vi.restoreAllMocks();
  store(stored);
});

test("the server's record is merged into the stored one, and removes nothing from it", async () => {
  const trade = { type: "NORMAL", id: 32, trade: "Wood" };
  expect(await refresh()).toEqual({ ...stored, name: "Anna", firmName: "Lignum", trade });
});

test("a late reply does not bring back what has been saved since", async () => {
  const record = await refresh(() => store({ ...stored, name: "Ana Li" }));
  expect(record).toMatchObject({ name: "Ana Li", firmName: "Lignum" });
});
