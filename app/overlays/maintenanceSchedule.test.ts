import { expect, test, vi } from "vitest";

import type { MaintenanceNotice } from "#/foundation/api/availability";

import { dueMaintenance } from "./maintenanceSchedule";

const entry = (id: number, type: number, other: Partial<MaintenanceNotice> = {}) => ({
  id,
  type,
  startTime: 100,
  endTime: 200,
  userId: 7,
  ...other,
});

test.each([
  ["starts now", 100, 1],
  ["ends now", 200, undefined],
  ["is still to come", 99, undefined],
])("an entry that %s", (_name, now, id) => {
  expect(dueMaintenance([entry(1, 1)], now, { userId: 0, ids: [-1] }).notice?.id).toBe(id);
});

test.each([
  ["a closed notice stays away", { userId: 7, ids: [-1, 1] }, [entry(1, 1)], undefined],
  ["it shows again for another userId", { userId: 8, ids: [-1, 1] }, [entry(1, 1)], 1],
  [
    "it stays away beside a notice of another userId",
    { userId: 7, ids: [-1, 1] },
    [entry(2, 1, { userId: 8 }), entry(1, 1)],
    undefined,
  ],
  ["the last one counts", { userId: 0, ids: [-1] }, [entry(1, 1), entry(2, 1)], 2],
])("%s", (_name, closed, schedule, id) => {
  const due = dueMaintenance(schedule, 150, closed);
  expect(due.notice?.id).toBe(id);
  expect(due.userId).toBe(7);
});

test("page and notice are told apart, and other kinds are passed over", () => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  const due = dueMaintenance([entry(1, 0), entry(2, 5), entry(3, 1)], 150, { userId: 0, ids: [] });
  expect([due.page?.id, due.notice?.id]).toEqual([1, 3]);
  expect(warn).toHaveBeenCalledWith("Unknown maintenance type:", 5);
});
