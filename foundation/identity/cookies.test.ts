import { beforeEach, expect, test, vi } from "vitest";

import { keyValue } from "#/platform/keyValue";

import { mainStore } from "../store/mainStore";
import {
  getLoginChannelToCookieMapInStorage as read,
  setLoginChannelToCookieMapInStorage as write,
  transferCookieByResponse,
} from "./cookies";

const stored = new Map<string, string>();
vi.mock("#/platform/secrets", () => ({
  secrets: {
    seal: async (text: string) => btoa(text),
    open: async (text: string) => atob(text),
  },
}));

beforeEach(() => {
  stored.clear();
  vi.spyOn(keyValue, "get").mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, "set").mockImplementation(async (key, text) => void stored.set(key, text));
  vi.spyOn(console, "warn").mockImplementation(() => {});
});

test.each([
  [
    "KEY=a=b; path=/; secure; samesite=none; httponly",
    { name: "KEY", value: "a=b", path: "/", secure: true, samesite: "none", httponly: true },
  ],
  ["A=1; Domain=x", { name: "Domain", value: "x" }],
])("the cookie %j is kept for the next page", (text, cookie) => {
  expect(transferCookieByResponse("https://id.example", [text])).toEqual([cookie]);
  expect(mainStore.getState().login).toMatchObject({
    quillonIdUrl: "https://id.example",
    quillonIdCookie: [cookie],
  });
});

test("the cookies of each login channel come back, and never lie in the open", async () => {
  expect(await read()).toEqual({});
  const map = { GOOGLE: { cookie: { KEYCLOAK_IDENTITY: { name: "K", value: "secret" } } } };
  await write(map);
  expect([...stored.values()].join()).not.toContain("secret");
  expect(await read()).toEqual(map);
  await write();
  expect(await read()).toEqual({});

  stored.set("LoginChannelToCookieMapKey", btoa("not JSON"));
  await expect(read()).rejects.toThrow(SyntaxError);
});
