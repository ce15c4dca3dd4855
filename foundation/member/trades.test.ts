import { expect, test } from "vitest";

import { choiceOf, nothingChosen, toDetail, type Trade, type TradeDetail } from "./trades";

const trades: Trade[] = [
  { description: "Wood", child: [{ id: 31, description: "Joiner" }] },
  { description: "Heat-pumps", child: [{ id: 41, description: "Fitter" }] },
  { description: "Others", child: [] },
];

test.each<[string, TradeDetail, { trade: number; branch?: number }]>([
  [
    "an industry and its branch",
    { isOther: false, description: "Wood-Joiner", id: 31 },
    { trade: 0, branch: 0 },
  ],
  [
    "a branch that is gone",
    { isOther: false, description: "Wood-Turner", id: 32 },
    { trade: 0, branch: -1 },
  ],
  ["a typed industry", { isOther: true, description: "Boats", id: null }, { trade: 2 }],
])("%s is found again and comes back the same", (_case, detail, places) => {
  const choice = choiceOf(trades, detail);
  expect({ trade: choice.firstLevel?.index, branch: choice.child?.index }).toEqual(places);
  expect(toDetail(choice)).toEqual(detail);
});

test("an industry with a dash in its name is to be chosen anew", () => {
  const detail = { isOther: false, description: "Heat-pumps-Fitter", id: 41 };
  expect(choiceOf(trades, detail)).toEqual(nothingChosen);
  expect(choiceOf(trades)).toEqual(nothingChosen);
});
