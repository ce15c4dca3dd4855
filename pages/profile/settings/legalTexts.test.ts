import { beforeEach, expect, test, vi } from "vitest";

import { fullServiceApi } from "#/foundation/api/fullService";
import { termsApi } from "#/foundation/api/terms";
import type { ClauseParams } from "#/foundation/navigation/params/profile";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";

import { announcement, legalText, titleOf } from "./legalTexts";

type ClauseReply = Awaited<ReturnType<typeof termsApi.getClause>>;
type AnnouncementReply = Awaited<ReturnType<typeof termsApi.getAnnouncementOne>>;

beforeEach(() => vi.restoreAllMocks());

test.each<[string, ClauseParams, number, string | undefined]>([
  ["terms of use", { type: "tc" }, 0, "setting.tc"],
  ["the policy for gifts", { type: "redeem" }, 4, "giftAndRedeem.redeem_policy"],
  ["a type that only the back end knows", { type: "toString" } as object, 0, undefined],
  ["no type", {}, 0, undefined],
])("%s", async (_name, params, type, title) => {
  const reply = { data: { data: { content: "<p>Text</p>" } } } as ClauseReply;
  const call = vi.spyOn(termsApi, "getClause").mockResolvedValue(reply);
  expect(await legalText({ ...params, country: "IN" })).toBe("<p>Text</p>");
  expect(call).toHaveBeenCalledExactlyOnceWith(type, "IN", "CONSUMER");
  expect(titleOf(params)).toBe(title);
});

test("the terms of a tool are empty where no full service is sold, and a failure elsewhere", async () => {
  const tool = { type: "fs", baretoolNum: "3611J20", serialNum: "4", country: "BR" } as const;
  mainStore.dispatch(appActions.setArea("BR"));
  expect(await legalText(tool)).toBe("");
  vi.spyOn(fullServiceApi, "getAssetsFsTc").mockRejectedValue(new Error("No answer."));
  await expect(legalText(tool)).rejects.toThrow("No answer.");
});

test("the first block of an announcement grows with its text", async () => {
  const block = '<div style="line-height: 3.2rem; height: 3.2rem;">';
  const reply = { data: { content: `${block}One</div>${block}Two</div>` } } as AnnouncementReply;
  vi.spyOn(termsApi, "getAnnouncementOne").mockResolvedValue(reply);
  expect(await announcement({ kind: "CU", country: "MY" })).toBe(
    `<div style="line-height: 3.2rem; ">One</div>${block}Two</div>`,
  );
});
