import { expect, test, vi } from "vitest";

import { desk } from "./desk";

test("repeated advertisements are reported now and then, changes at once", async () => {
  const { tools, manager } = desk();
  tools.central.advertisingIntervalMs = 100;
  const reports: Array<{ isEloAwake?: boolean; rssi?: number }> = [];
  manager.eventEmitter.on("TOOL_DISCOVERED", ({ id, rssi, additionalInfo: { isEloAwake } }) => {
    if (id === "gravloSC") reports.push({ isEloAwake, rssi });
  });
  const reportsWithin = async (ms: number) => {
    reports.length = 0;
    await vi.advanceTimersByTimeAsync(ms);
    return reports.length;
  };

  manager.startDiscoverTools();
  expect(await reportsWithin(10_000)).toBe(5);
  expect(new Set(reports.map(({ rssi }) => rssi)).size).toBeGreaterThan(1);

  // Somebody sets the clock.
  vi.setSystemTime(Date.now() - 3_600_000);
  expect(await reportsWithin(10_000)).toBe(5);

  tools.wake("gravloSC");
  expect(await reportsWithin(100)).toBe(1);
  expect(reports[0]?.isEloAwake).toBe(true);

  const connect = vi.spyOn(tools.central, "connectToDevice");
  manager.connect({ id: "gravloSC" }).catch(() => {});
  await vi.advanceTimersByTimeAsync(100);
  expect(connect).toHaveBeenCalled();
});
