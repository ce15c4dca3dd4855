import { expect, test } from "vitest";

import type { ServiceRecord } from "../cloud";
import { mergeServiceRecords } from "./serviceRecords";

const at = (maintenanceIndex: number, more: Partial<ServiceRecord> = {}): ServiceRecord => ({
  maintenanceIndex,
  toolUsageCounter: 10 * maintenanceIndex,
  ...more,
});

test.each<[string, ServiceRecord[] | undefined, ServiceRecord[] | undefined, unknown]>([
  ["nothing new", [at(1)], undefined, [at(1)]],
  ["nothing known", undefined, [at(1)], [at(1)]],
  [
    "a count for a service with a date",
    [at(2, { maintenanceDatetime: 22 }), at(1, { maintenanceDatetime: 11 })],
    [at(1, { toolUsageCounter: 50 })],
    [at(1, { toolUsageCounter: 50, maintenanceDatetime: 11 }), at(2, { maintenanceDatetime: 22 })],
  ],
  [
    "a date of the cloud in place of the phone's",
    [at(1, { maintenanceDatetime: 11 })],
    [at(1, { maintenanceDatetime: 12 })],
    [at(1, { maintenanceDatetime: 12 })],
  ],
  [
    "a date of the cloud for a record that is still to be uploaded",
    [at(3, { maintenanceDatetime: 33, trloUserId: "crew" })],
    [at(3, { maintenanceDatetime: 34, toolUsageCounter: 99 })],
    [at(3, { maintenanceDatetime: 33, toolUsageCounter: 99, trloUserId: "crew" })],
  ],
])("%s", (_what, older, newer, merged) => {
  expect(mergeServiceRecords(older, newer)).toEqual(merged);
});
