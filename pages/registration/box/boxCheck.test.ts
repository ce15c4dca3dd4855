import { expect, test } from "vitest";

import { boxContents } from "./boxCheck";

const none = { technicalData: [], features: [], included: [] };
const technicalData = [{ dataName: "Weight", dataValue: "1.1 kg" }];

test.each([
  [
    "all three lists",
    [technicalData, [], ["Tool", "Charger"]],
    { technicalData, included: ["Tool", "Charger"] },
  ],
  ["only the first list", [technicalData], { technicalData }],
  ["a record in place of the lists", { technicalData }, {}],
])("%s", (_name, techinfo, contents) => {
  expect(boxContents({ techinfo: JSON.stringify(techinfo) })).toEqual({ ...none, ...contents });
});

test("details that are no JSON are left out", () => {
  expect(boxContents({ techinfo: "[[{" })).toEqual(none);
});
