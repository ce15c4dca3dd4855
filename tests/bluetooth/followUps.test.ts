import { expect, test } from "vitest";

import { devicesActions } from "#/connectivity-module/state/devices/devices";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { ModeOfOperation } from "#/connectivity-module/state/tool/settingNumbers";

import { app, waitsOf } from "./app";

test("a new tool leaves its flight mode once it has authorised the phone", async () => {
  const id = "quorlen";
  const { dispatch, tools, tool, memory, messages, pass, write, confirm, press, connect } =
    await app();
  await connect(id);
  await write(id, { TOOL_COMO_BATTERY_SAVER_ON: true });
  await confirm(id);
  await press(id);
  expect(memory(id, "COMO_POWER_MODE_PROXY")).toEqual({ IsPowerModeEnabled: true });
  dispatch(devicesActions.removeDevice(tool(id)));
  await pass(1000);
  messages();

  tools.wake(id);
  dispatch(
    deviceActions.connectDeviceAndGotoDetail(tool(id))({
      firstAdd: true,
      replaceCurrentRoute: true,
    }),
  );
  await pass(1000);
  for (const seconds of [20, 30]) {
    await write(id, { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: seconds });
    if (waitsOf(tool(id)).authorizeConfirming) {
      await confirm(id);
      await press(id);
    }
  }
  expect(memory(id, "COMO_POWER_MODE_PROXY")).toEqual({ IsPowerModeEnabled: false });
  expect(messages()).toEqual(["flightMode", "Adjustment saved!", "Adjustment saved!"]);
});

test("a hammer tries a new favourite setting at once", async () => {
  const { tool, memory, pass, connect, write, confirm, press } = await app();
  await connect("talura");
  await pass(2000);
  await write("talura", { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 90 });
  await confirm("talura");
  await press("talura");
  expect(memory("talura", "POWERTRAIN_MODE_OF_OPERATION")).toMatchObject({
    ActiveModeOfOperation: ModeOfOperation.FAVORITE,
  });
  expect(tool("talura").activeModeOfOperation).toBe(ModeOfOperation.FAVORITE);
});

test("a mode that is left again at once does not go on showing", async () => {
  const { tool, connect, write, confirm, press, pass } = await app();
  await connect("selvane");
  await pass(2000);
  await write("selvane", { POWERTRAIN_MODE_OF_OPERATION_HIGH_ALTITUDE: true });
  await confirm("selvane");
  await press("selvane");
  expect(tool("selvane").activeModeOfOperation).toBe(ModeOfOperation.HIGH_ALTITUDE);
  await write("selvane", { POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION: 2 });
  await pass(2000);
  expect(tool("selvane").activeModeOfOperation).toBe(ModeOfOperation.SPEED_SELECTION);
});

test("a second factory reset replaces the first one, which ends silently", async () => {
  const ids = ["gravloSC", "yendra"] as const;
  const { dispatch, tool, memory, messages, pass, connect, write, confirm, press } = await app();
  for (const id of ids) {
    await connect(id);
    await write(id, { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 45 });
    await confirm(id);
    await press(id);
  }
  messages();
  for (const id of ids) dispatch(deviceActions.resetFactory(tool(id))());
  await pass(5000);
  expect(messages()).toHaveLength(1);
  expect(ids.map((id) => memory(id, "HCU_AFTERGLOW_DURATION")?.AfterglowDuration)).toEqual([
    45, 60,
  ]);
  for (const id of ids) expect(waitsOf(tool(id))).toEqual({});
});

test("what happens at the tool is soon seen on the phone", async () => {
  const id = "gravloSC";
  const { tools, tool, pass, connect, write, confirm, press } = await app();
  await connect(id);
  await write(id, { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 45 });
  await confirm(id);
  await press(id);

  await pass(2000);
  tools.send(id, { batteryLevel: 20 });
  tools.send(id, { alerts: ["BATTERY_EVENT_SOC_WARNING"] });
  await pass(100);
  expect(tool(id)).toMatchObject({
    batteryLevel: 20,
    toolAlerts: [{ key: "WARNING_BATTERY_EVENT_SOC", inactive: false }],
  });

  tools.send(id, "factoryReset");
  await pass(2000);
  expect(tool(id).toolPermission).toBe("MEDIUM");
  expect(tool(id).capabilities.TOOL_CONTROL_PANEL_AFTERGLOW_DURATION?.value).toBe(60);
});

test("a service is kept once the tool has reset its reminder, as the tool has counted it", async () => {
  const { dispatch, tools, tool, messages, pass, connect, confirm } = await app();
  const hammer = "talura";
  await connect(hammer);
  const before = [
    { maintenanceIndex: 1, toolUsageCounter: 1500 },
    { maintenanceIndex: 2, toolUsageCounter: 2980 },
  ];
  expect(tool(hammer)).toMatchObject({
    serviceRecords: before,
    failures: [{ type: 3 }, { type: 7 }],
  });

  const { resetReminderCurrentValue, draftLatestServiceRecord } = deviceActions;
  const reset = resetReminderCurrentValue(tool(hammer))({ message: "Done", type: "success" });
  const service = { maintenanceIndex: 3, toolUsageCounter: 4471, maintenanceDatetime: Date.now() };
  dispatch(reset);
  dispatch(draftLatestServiceRecord(tool(hammer))(service));
  await pass(100);
  await confirm(hammer);
  tools.press(hammer);
  await pass(1400);
  expect(tool(hammer)).toMatchObject({ serviceRecords: before, _status: { resetting: 10 } });
  await pass(600);
  expect(messages()).toEqual(["Done"]);
  expect(tool(hammer)).toMatchObject({
    serviceRecords: [...before, { ...service, toolUsageCounter: 3720 }],
    capabilities: { TOOL_MAINTENANCE_TOTAL_DONE: { value: 3 } },
    _status: { resetting: 0, loadingModal: null },
  });
});

test("a service keeps its date although the tool goes before it has told its count", async () => {
  const { dispatch, tools, tool, messages, pass, connect, confirm, press } = await app();
  const hammer = "talura";
  await connect(hammer);
  const service = { maintenanceIndex: 3, toolUsageCounter: 2766, maintenanceDatetime: Date.now() };
  dispatch(
    deviceActions.resetReminderCurrentValue(tool(hammer))({ message: "Done", type: "success" }),
  );
  dispatch(deviceActions.draftLatestServiceRecord(tool(hammer))(service));
  await pass(100);
  await confirm(hammer);
  await press(hammer);
  tools.fail(hammer, "off");
  await pass(5000);
  expect(messages()).toEqual(["Done"]);
  expect(tool(hammer).serviceRecords?.[2]).toEqual(service);

  await connect(hammer);
  expect(tool(hammer).serviceRecords?.[2]).toEqual({ ...service, toolUsageCounter: 3720 });
});
