import { expect, test, vi } from "vitest";

import { keyValue } from "#/platform/keyValue";

import { saveGrant, validGrant } from "./weChatGrant";

vi.mock("#/platform/secrets", () => ({
  secrets: { seal: async (text: string) => btoa(text), open: async (text: string) => atob(text) },
}));

test("a grant serves thirty days from the first login, however often it is used", async () => {
  const day = 24 * 3600 * 1000;
  vi.useFakeTimers({ now: 0 });
  await saveGrant({ wechatAccessToken: "first", wechatOpenId: "me" });
  expect(await keyValue.get("wxLoginInfo")).not.toContain("first");

  vi.setSystemTime(30 * day);
  await saveGrant({ wechatAccessToken: "second", wechatOpenId: "me" });
  expect(await validGrant()).toMatchObject({ wechatAccessToken: "second", timestamp: 0 });
  vi.setSystemTime(30 * day + 1);
  expect(await validGrant()).toBeUndefined();
});
