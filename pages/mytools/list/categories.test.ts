import { expect, test } from "vitest";

import type { ConsumerTool } from "#/foundation/api/myTools";

import { categoriesOf, toolsIn, toolsNamed } from "./categories";

const repaired = (...days: number[]) => ({
  erepairRequestStatus: 1,
  activeERepairStatusHistories: days.map((StatusDate) => ({ StatusDate, StatusText: "SUBMITTED" })),
});

const tools: ConsumerTool[] = [
  { id: 1, name: "CMB 18", segmentName: "Drills", ...repaired(3, 9) },
  { id: 2, name: "TS 1200", brand: "Korbach", baretoolNum: "TS-12" },
  { id: 3, name: "GRD 12", segmentName: "Grinders", ...repaired(5) },
  { id: 4, name: "DRV 18", segmentName: "Drills", erepairRequestStatus: 0 },
  { id: 5, name: "Drills", segmentName: "all", ...repaired() },
];
const ids = (found: readonly ConsumerTool[]) => found.map(({ id }) => id);

test("segments follow the fixed categories in the order of the tools", () => {
  const texts = (showsRepairs: boolean) =>
    categoriesOf(tools, showsRepairs).map(({ text }) => text);
  expect(texts(true)).toEqual(["All Products", "In Service", "Drills", "Grinders", "all"]);
  expect(texts(false)).toEqual(["All Products", "Drills", "Grinders", "all"]);
});

test.each([
  ["all", [1, 2, 3, 4, 5]],
  ["inService", [3, 1, 5]],
  ["segment Drills", [1, 4]],
  ["segment all", [5]],
] as const)("the category %s holds the tools %j", (category, expected) => {
  expect(ids(toolsIn(category, tools))).toEqual(expected);
});

test("a search finds the tools of exactly that name, segment or number", () => {
  expect(ids(toolsNamed("Drills", tools))).toEqual([1, 4, 5]);
  expect(ids(toolsNamed("TS-12", tools))).toEqual([2]);
  expect(ids(toolsNamed("drills", tools))).toEqual([]);
});
