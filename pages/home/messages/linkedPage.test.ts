import { expect, test } from "vitest";

import { linkedPage } from "./linkedPage";

const toolData = { productName: "Combi drill", baretoolNum: "3601JK7100", productImage: null };
const item = { item: { id: 403, name: "Gloves", giftDetails: [{ category: "PRICE" }] }, points: 5 };

test.each([
  ["wallet", undefined],
  ["myTools", { from: "nonTavik" }],
  ["availableSellers", { id: "901" }],
  ["productDetail", { toolData, toolsForYouId: 7 }],
  ["giftDetail", { item }],
  ["myBuddyView", { link: "https://shop.example/" }],
])("a message leads to %s with %o", (name, params) => {
  expect(linkedPage(name, params)).toEqual({ name, params });
});

test("a page that loads its own data opens without parameters that it can't use", () => {
  expect(linkedPage("hotDeal", { item: [{ campaignDetails: 5 }] })).toEqual({ name: "hotDeal" });
  expect(linkedPage("hotDeal", "all")).toEqual({ name: "hotDeal" });
});

test.each([
  ["noSuchPage", {}],
  ["constructor", {}],
  ["productDetail", undefined],
  ["productDetail", { toolData: null }],
  ["productDetail", { toolData: { ...toolData, segmentName: { en: "Drills" } } }],
  ["giftDetail", { item: { item: { id: 403 } } }],
  ["hotDealDetail", { item: { name: "Drill week", campaignDetails: [null] } }],
  ["myBuddyView", { link: "file:///data/secrets" }],
  // This page returns its result to the page that has opened it.
  ["countryList", { onChangeCountrySelect: "x" }],
])("no page opens for %s with %o", (name, params) => {
  expect(linkedPage(name, params)).toBeUndefined();
});
