import { describe, expect, test } from "vitest";

import type { ConsumerInfo } from "#/foundation/store/records";

import { decideStart, resolveLanguage } from "./startDecision";

const now = 1_800_000_000_500;
const token = (exp: number) => `x.${btoa(JSON.stringify({ exp }))}.x`;
const login = (change: object) => ({
  refreshToken: token(1_800_000_001),
  area: "IN",
  consumerInfo: { tags: "Initialized", country: "IN" } as ConsumerInfo,
  haveEnteredQLID: false,
  ...change,
});

describe("the first screen", () => {
  test.each([
    ["a known member", {}, { name: "HomePage" }],
    ["no login", { refreshToken: "" }, { name: "loginPage" }],
    ["something else in the member's place", { consumerInfo: "odd" }, { name: "loginPage" }],
    ["no area", { area: "" }, { name: "loginPage" }],
    ["an expired token", { refreshToken: token(1_800_000_000) }, { name: "loginPage" }],
    ["an unreadable token", { refreshToken: "junk" }, { name: "loginPage" }],
    ["a profile that is not complete", { consumerInfo: { country: "IN" } }, { name: "Register" }],
    [
      "a member who was on the account pages",
      { haveEnteredQLID: true },
      { name: "webviewPage", params: { country: "IN" } },
    ],
  ])("%s", (_case, change, start) => {
    expect(decideStart(login(change), now)).toEqual(start);
  });
});

test.each([
  ["", "hi-IN", "hindi"],
  ["hindi", "en-IN", "hindi"],
  ["", "shi-Latn-MA", "en"],
  ["", "te-IN", "te"],
  ["", "pt-BR", "pt"],
  ["", "ko-KR", "en"],
  ["vi", "en-US", "vi"],
  ["en", "pt-PT", "es"],
  ["en", "zh-Hant-HK", "zh_hant"],
  ["en", "zh-TW", "zh_hant"],
])("stored %j on a phone set to %s starts in %s", (stored, device, language) => {
  expect(resolveLanguage(stored, device)).toBe(language);
});
