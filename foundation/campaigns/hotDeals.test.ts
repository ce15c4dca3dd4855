import { expect, test } from "vitest";

import type { CampaignDetailRow } from "../api/campaigns";
import { groupByAttributesValue } from "./hotDeals";

test("campaign rows are grouped by name, whole numbers first", () => {
  const rows = ["Spring", "12", "constructor", "Spring", "3"].map((campaignName, campaignId) => ({
    campaignName,
    campaignId,
    triggerEvent: "CONSUMER_REGISTER_PRODUCT",
  })) satisfies CampaignDetailRow[];
  const groups = groupByAttributesValue(rows);
  expect(groups.map(({ name }) => name)).toEqual(["3", "12", "Spring", "constructor"]);
  expect(groups[2]).toMatchObject({ compaignId: 0, campaignDetails: [rows[0], rows[3]] });
});
