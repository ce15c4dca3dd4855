import { expect, test, vi } from "vitest";

import { devicesActions } from "#/connectivity-module/state/devices/devices";
import { toolPlans } from "#/stand-in/tools/toolPlans";

import { app } from "./app";

const five = ["quorlen", "gravloSC", "selvane", "talura", "yendra"];

test("five connected tools stay up to date in a crowd, and reconnect soon after Bluetooth was off", async () => {
  const { tools, manager, tool, sent, pass, connect } = await app();
  for (const { id } of toolPlans) tools.wake(id);
  for (const id of five) await connect(id);

  const polls = vi.spyOn(manager, "readCapabilities");
  sent.length = 0;
  await pass(600_000);
  const pollsOf = (id: string) => polls.mock.calls.filter(([asked]) => asked.id === id).length;
  expect(Math.min(...five.map(pollsOf))).toBeGreaterThanOrEqual(115);
  const told = (type: string) => sent.filter((action) => action.type === type).length;
  expect(told("SCAN_DEVICES_FOUND_DEVICE")).toBe(300 * toolPlans.length);
  // A lasting state is reported once in half a minute for each tool.
  expect(told("device/DEVICE_TOOLEVENTS_UPDATED")).toBe(100);

  const connected = () => five.filter((id) => tool(id).connected);
  tools.radio(false);
  expect(connected()).toEqual([]);
  await pass(5000);
  tools.radio(true);
  await pass(2000);
  expect(connected()).toEqual(five);
});

test("nothing is left of a hundred tools that were connected, lost and removed", async () => {
  const { dispatch, tools, manager, appState$, tool, pass, connect } = await app();
  const [on, off] = [vi.spyOn(manager.eventEmitter, "on"), vi.spyOn(manager.eventEmitter, "off")];
  const left = () => ({
    timers: vi.getTimerCount(),
    ofTheRadio: tools.central.listenerCount,
    ofTheLibrary: on.mock.calls.length - off.mock.calls.length,
    ofThePhone: appState$.observers.length,
  });
  // By then the requests that the app makes when it opens are over.
  await pass(30_000);
  const before = left();
  for (let round = 0; round < 100; round++) {
    await connect("gravloSC");
    tools.drop("gravloSC");
    // The tool is lost for good, reconnecting, or connected again.
    await pass((round % 10) * 100);
    dispatch(devicesActions.removeDevice(tool("gravloSC")));
    // Until it is reported again.
    await pass(2000);
  }
  // As long as it is near, it is found again.
  tools.fail("gravloSC", "off");
  await pass(35_000);
  expect(left()).toEqual(before);
  expect(await tools.central.isDeviceConnected("gravloSC")).toBe(false);
});
