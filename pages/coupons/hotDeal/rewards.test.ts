import { expect, test } from "vitest";

import type { CampaignDetailRow } from "#/foundation/api/campaigns";
import { groupByAttributesValue, type HotDealGroup } from "#/foundation/campaigns/hotDeals";

import { bannerPage } from "./bannerPage";
import {
  campaignRewards,
  findProducts,
  paysRandomCash,
  periodText,
  phraseOf,
  productRewards,
} from "./rewards";

const row = (more: Partial<CampaignDetailRow> = {}): CampaignDetailRow => ({
  campaignId: 1,
  campaignName: "Spring",
  triggerEvent: "CONSUMER_REGISTER_PRODUCT",
  productName: "Drill",
  ...more,
});

const campaignOf = (...rows: CampaignDetailRow[]): HotDealGroup => {
  const [campaign] = groupByAttributesValue(rows);
  if (!campaign) throw new Error("A campaign has rows.");
  return campaign;
};

test.each<[Partial<CampaignDetailRow>, Parameters<typeof productRewards>[1], string[]]>([
  [{ fixedPoints: 0, points: 20 }, {}, ["+ 20 Points"]],
  [{ fixedPoints: 1, points: 20 }, {}, ["+ 1 Point"]],
  [{ ambrilPoint: 1500 }, {}, ["+ 1,500 Ambril Point(s)"]],
  [{ warranty: 6 }, {}, ["+ 6 Month(s) Warranty Extension"]],
  [{ warranty: 6 }, { triggerEvent: "SELLER_UPLOAD_INVOICE_FOR_CONSUMER" }, []],
  [{ fixedCash: 50, cashUnit: "THB" }, { hasRandomCash: true }, ["+ 50 THB"]],
  [{ cash: 0 }, { hasRandomCash: true }, ["+  Random cash"]],
])("a product with %o earns its rewards (%o)", (rewards, campaign, texts) => {
  expect(productRewards(row(rewards), campaign).map(({ text }) => text)).toEqual(texts);
});

test("a campaign for any product names its cash, or leaves it to luck", () => {
  const forAll = { productName: null, rewardType: "POINTS_REWARD,CASH_REWARD", points: 10 };
  const texts = (more: Partial<CampaignDetailRow>) =>
    campaignRewards(campaignOf(row({ ...forAll, ...more }))).map(({ text }) => text);
  expect(texts({ cash: 1250, cashUnit: "THB" })).toEqual(["10 Points", "1,250 THB"]);
  expect(texts({ cash: 0, ambrilPoints: 2 })).toEqual([
    "2 Ambril Point(s)",
    "10 Points",
    "Random cash",
  ]);
  expect(paysRandomCash(campaignOf(row({ rewardType: "CASH_REWARD", cash: 5 })))).toBe(true);
});

test("the period needs a start only", () => {
  const campaignStartTime = "2024-02-01T00:00:00";
  const whole = campaignOf(row({ campaignStartTime, campaignEndTime: "2024-02-29T00:00:00" }));
  expect(periodText(whole, "hotDeals.valid_period")).toBe("Valid Period: 01.02.2024 ~ 29.02.2024");
  expect(periodText(whole, "hotDeals.valid_from")).toBe("Valid from: 01.02.2024 to 29.02.2024");
  const endless = campaignOf(row({ campaignStartTime }));
  expect(periodText(endless, "hotDeals.valid_from")).toBe("Valid Period: 01.02.2024 ~");
  expect(periodText(campaignOf(row()), "hotDeals.valid_from")).toBeUndefined();
});

test.each([
  ["CONSUMER_COMMENTARY_WORDS", "Earn more REWARDS by reviewing below products with 20 words."],
  ["CONSUMER_VISITED_FAIR", "Earn more REWARDS"],
  ["CONSUMER_SELLER_UPLOAD_INVOICE", expect.stringMatching(/^ You would receive/)],
])("%s has its phrase", (triggerEvent, phrase) => {
  expect(phraseOf(campaignOf(row({ triggerEvent, leastWords: 20 })))).toEqual(phrase);
});

test("products are found by name and segment, whatever the case", () => {
  const campaign = campaignOf(
    row({ productName: "Cordless Drill" }),
    row({ productName: "Angle Grinder", segmentName: "Metal" }),
    row({ productName: null, segmentName: null }),
  );
  const names = (text: string) =>
    findProducts([campaign], text).map(({ campaignDetails }) =>
      campaignDetails.map(({ productName }) => productName),
    );
  expect(names("dRiLl")).toEqual([["Cordless Drill"]]);
  expect(names("metal")).toEqual([["Angle Grinder"]]);
  expect(names("")).toEqual([]);
  expect(names("saw")).toEqual([]);
  expect(campaign.campaignDetails).toHaveLength(3);
});

test("sources without a protocol get one, where their host is known", () => {
  const page = bannerPage(
    `<img src="//www.a.test/1.png"><iframe src="//player.a.test"></iframe><img src='//www.b.test'><img src="//cdn.c.test">`,
  );
  expect(page).toContain(
    `<img src="https://www.a.test/1.png"><iframe src="https://player.a.test"></iframe><img src='//www.b.test'><img src="//cdn.c.test">`,
  );
});
