import { expect, test } from "vitest";

import { canBeRepaired, repairFeatures, repairStatusText, repairSteps } from "./repairs";

test.each([
  ["IN", null, true, true],
  ["CN", ["eRepair"], false, true],
  ["cn", null, true, true],
  ["IN", ["eRepairStatusIntegration"], true, false],
  ["MY", null, false, false],
  [undefined, null, false, false],
])("in %s with %j switched off", (country, disabled, takesRequests, showsProgress) => {
  expect(repairFeatures(country, disabled)).toEqual({ takesRequests, showsProgress });
});

test("a tool in service can be sent again only where its repair is not followed", () => {
  const tool = { id: 1, name: "", erepairRequestStatus: 1 };
  expect(canBeRepaired({ ...tool, erepairRequestStatus: 0 }, null)).toBe(true);
  expect(canBeRepaired(tool, ["eRepair"])).toBe(false);
  expect(canBeRepaired(tool, ["eRepairStatusIntegration"])).toBe(true);
});

test("a status reported several times in a row is one step, and the newest step is the first", () => {
  const history = [
    { StatusDate: 1, StatusText: "SUBMITTED" },
    { StatusDate: 2, StatusText: "SUBMITTED" },
    { StatusDate: 3, StatusText: "IN_PROGRESS" },
    { StatusDate: 4, StatusText: "SUBMITTED" },
  ];
  const keys = repairSteps(history).map(({ key }) => key);
  expect(keys).toEqual(["4SUBMITTED", "3IN_PROGRESS", "2SUBMITTED"]);
  expect(repairSteps(null)).toEqual([]);
});

test("an unknown status is shown as it came", () => {
  expect(repairStatusText("ORDER_DONE")).toBe("Order done");
  expect(repairStatusText("UNKNOWN")).toBe("UNKNOWN");
});
