import { expect, test } from "vitest";

import { tellCampaigns } from "./toolsForYou";

const day = 86_400_000;
const start = 1000 * day;
const campaign = {
  id: 7,
  startTime: start,
  endTime: start + 100 * day,
  showToolsForYouPopup: 1,
  repeatToolsForYouPopup: 1,
  toolsForYouPopupFrequency: 2,
};
const once = { ...campaign, repeatToolsForYouPopup: 0 };
const withoutFrequency = { ...campaign, toolsForYouPopupFrequency: 0 };

test.each([
  ["first seen after 20 days", campaign, undefined, 20, true, 2],
  ["still in the same period", campaign, 2, 27.9, false, 2],
  ["in the next period", campaign, 2, 28, true, 3],
  ["over", campaign, 2, 101, false, 2],
  ["seen before its start", campaign, undefined, -1, false, 1],
  ["told once, first seen", once, undefined, 20, true, -1],
  ["told once, seen again", once, -1, 50, false, -1],
  ["repeated, but nobody said how often", withoutFrequency, -1, 50, false, -1],
  ["without a pop-up", { ...campaign, showToolsForYouPopup: 0 }, undefined, 20, false, undefined],
])("a campaign %s", (_name, record, told, days, isDue, period) => {
  const seen: Parameters<typeof tellCampaigns>[1] =
    told === undefined ? {} : { 7: { popupPeriod: told } };
  const result = tellCampaigns([record], seen, start + days * day);
  expect(result.isDue).toBe(isDue);
  expect(result.seen[7]?.popupPeriod).toBe(period);
});
