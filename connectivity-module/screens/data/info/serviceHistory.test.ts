import { expect, test } from "vitest";

import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { historyOf, lastServiceDate } from "./serviceHistory";

const tool: DeviceRecord = {
  id: "a",
  ptId: "a",
  toolName: "Hammer",
  eloNumber: "",
  capabilities: {},
};
const done = (value: number) => ({
  capabilities: {
    TOOL_MAINTENANCE_TOTAL_DONE: { name: "TOOL_MAINTENANCE_TOTAL_DONE", value },
  } as DeviceRecord["capabilities"],
});
const first = {
  maintenanceIndex: 1,
  toolUsageCounter: 1500,
  maintenanceDatetime: new Date(2026, 4, 9).getTime(),
};

test("a service that the tool has counted shows even if nothing else is known of it", () => {
  const serviced = { ...tool, ...done(2), serviceRecords: [first] };
  expect(historyOf(serviced)).toEqual([
    { index: "02", date: undefined, runtime: undefined, isByCrew: false },
    { index: "01", date: "09/05/2026", runtime: 1500, isByCrew: false },
  ]);
  expect(lastServiceDate(serviced)).toBeUndefined();
});

test("an NFC tool has as many services as records, whatever their order", () => {
  const second = { maintenanceIndex: 2, toolUsageCounter: 2900, serviceCrew: {} };
  const serviced = { ...tool, isNfc: true, serviceRecords: [second, first] };
  expect(historyOf(serviced).map(({ index, isByCrew }) => [index, isByCrew])).toEqual([
    ["02", true],
    ["01", false],
  ]);
});

test.each([
  ["has not told of its services", done(2)],
  ["was never serviced", { ...done(0), serviceRecords: [] }],
])("there is no history of a tool that %s", (_what, facts) => {
  expect(historyOf({ ...tool, ...facts })).toEqual([]);
});
