import { expect, test } from "vitest";

import { productQuery, productTabs } from "./productTabs";

test("segments follow the fixed tabs in the order of their letters' codes", () => {
  const tabs = productTabs(["drills", "Saws", "Angle grinders", "Saws"]);
  expect(tabs.map(({ text }) => text)).toEqual([
    "All Products",
    "Hot",
    "Angle grinders",
    "Saws",
    "drills",
  ]);
});

test.each([
  ["all products", { tab: "All Products", search: "" }, { segmentName: "" }],
  ["hot ones", { tab: "Hot", search: "" }, { hot: "Y" }],
  ["a segment", { tab: "Saws", search: "" }, { segmentName: "Saws" }],
  ["a search", { tab: "Saws", search: "Jigsaw" }, { searchName: "Jigsaw" }],
  ["a search within the hot ones", { tab: "Hot", search: "Jigsaw" }, { searchName: "Jigsaw" }],
  ["a search for hot ones", { tab: "Saws", search: "Hot" }, { searchName: "Hot", hot: "Y" }],
])("asks for %s", (_case, choice, asked) => {
  expect(productQuery(choice, "MY")).toEqual({ perPage: 10_000, country: "MY", ...asked });
});
