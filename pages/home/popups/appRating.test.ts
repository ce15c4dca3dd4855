import { beforeEach, expect, onTestFinished, test, vi } from "vitest";

import { myToolsApi } from "#/foundation/api/myTools";
import { surveyApi } from "#/foundation/api/surveys";
import { keyValue } from "#/platform/keyValue";
import { storeRating } from "#/platform/storeRating";

import { postponeRating, offerRating, rateApp } from "./appRating";
import { createPopupQueue } from "./popupQueue";

const hour = 3_600_000;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ["Date"], now: 1000 * hour });
  for (const key of ["androidRate", "LastShowRateTime"]) await keyValue.remove(key);
  vi.spyOn(surveyApi, "saveAppRating").mockRejectedValue(new Error("No network"));
});

async function isAsked(toolCount = 2): Promise<boolean> {
  const tools = Array.from({ length: toolCount }, (_, id) => ({ id, name: "Drill" }));
  const reply = { status: 200, headers: new Headers(), data: { data: tools } };
  vi.spyOn(myToolsApi, "getConsumerTools").mockResolvedValue(reply);
  const queue = createPopupQueue();
  queue.release();
  await offerRating(queue, 1);
  return queue.open()?.kind === "rating";
}

test("members with two tools are asked, and a day after they declined again", async () => {
  expect(await isAsked(1)).toBe(false);
  expect(await isAsked()).toBe(true);
  postponeRating();
  vi.setSystemTime(1023 * hour);
  expect(await isAsked()).toBe(false);
  vi.setSystemTime(1024 * hour);
  expect(await isAsked()).toBe(true);
});

test.each([
  [3, 0],
  [4, 1],
])("%i stars open the store %i times, and nobody is asked again", async (stars, opened) => {
  const ask = vi.spyOn(storeRating, "ask").mockClear().mockResolvedValue();
  rateApp(stars);
  expect(ask).toHaveBeenCalledTimes(opened);
  vi.setSystemTime(9000 * hour);
  expect(await isAsked()).toBe(false);
});

test("where only the store may ask for stars, it does so at once and once a day", async () => {
  Object.assign(storeRating, { forbidsOwnStars: true });
  onTestFinished(() => void Object.assign(storeRating, { forbidsOwnStars: false }));
  const ask = vi.spyOn(storeRating, "ask").mockClear().mockResolvedValue();
  for (const [atHour, asked] of [
    [1000, 1],
    [1023, 1],
    [1024, 2],
  ] as const) {
    vi.setSystemTime(atHour * hour);
    expect(await isAsked()).toBe(false);
    expect(ask).toHaveBeenCalledTimes(asked);
  }
});
