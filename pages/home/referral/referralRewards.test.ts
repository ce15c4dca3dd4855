import { expect, test } from "vitest";

import type { CampaignRecord } from "#/foundation/api/campaigns";

import { rewardsOf } from "./referralRewards";

const member = { cellphone: "60123456789", consumerTypeId: 12 };
const forAll: CampaignRecord = { dimensionConsumer: 0, cashUnit: "INR" };
const none = { points: 0, cash: 0 };

const named = (subcategory: string, valueStr1: string) => [
  { category: "CONSUMER", subcategory, valueStr1 },
];

test.each<[string, CampaignRecord[], object]>([
  [
    "the most points, and all cash",
    [
      { ...forAll, fixedPoints: 200, dimensionCash: 3, fixedCash: 10 },
      { ...forAll, fixedPoints: 500, dimensionCash: "3", fixedCash: 5 },
      { ...forAll, fixedPoints: 300 },
    ],
    { signUp: { points: 500, cash: 15 }, tool: none, scanOnly: false },
  ],
  [
    "a random amount over any fixed one",
    [
      { ...forAll, dimensionCash: 2 },
      { ...forAll, dimensionCash: 3, fixedCash: 5 },
    ],
    { signUp: { points: 0, cash: "random" }, tool: none },
  ],
  [
    "tools apart from sign-ups",
    [{ ...forAll, dependCondition: 1, fixedPoints: 1500, registrationType: "SCAN_CODE" }],
    { signUp: none, tool: { points: 1500, cash: 0 }, scanOnly: true },
  ],
  [
    "campaigns for the member's type and number only",
    [
      { ...forAll, dimensionConsumer: 6, campaignDetails: named("TYPE", "12"), fixedPoints: 1 },
      { ...forAll, dimensionConsumer: 6, campaignDetails: named("TYPE", "13"), fixedPoints: 9 },
      {
        ...forAll,
        dimensionConsumer: "7",
        campaignDetails: named("DETAIL", "60123456789"),
        fixedPoints: 2,
      },
      { ...forAll, dimensionConsumer: 7, campaignDetails: named("DETAIL", "12"), fixedPoints: 9 },
      { ...forAll, dimensionConsumer: 5, fixedPoints: 9, registrationType: "SCAN_CODE" },
    ],
    { signUp: { points: 2, cash: 0 }, tool: none, scanOnly: false },
  ],
])("counts %s", (_what, campaigns, expected) => {
  expect(rewardsOf(campaigns, member)).toMatchObject(expected);
});
