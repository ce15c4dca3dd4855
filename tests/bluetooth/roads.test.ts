import { expect, test } from "vitest";

import { devicesActions } from "../../connectivity-module/state/devices/devices";
import { deviceActions } from "../../connectivity-module/state/tool/deviceActions";
import { selectCapabilityData } from "../../connectivity-module/state/tool/selectors";
import { app } from "./app";

const id = "gravloSC";
const afterglow = (seconds: number) => ({ TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: seconds });
const { connectDeviceAndGotoDetail, writeCapabilitiesDataToDevice, authorizeApp } = deviceActions;

test("a new tool is added, lets the phone in, is set, gets lost and comes back, and is removed", async () => {
  const { dispatch, tools, tool, find, memory, messages, sent, pass } = await app();
  const shownAfterglow = () =>
    selectCapabilityData(tool(id), "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION")?.data;
  tools.wake(id);
  await pass(500);
  dispatch(connectDeviceAndGotoDetail(tool(id))({ firstAdd: true, replaceCurrentRoute: true }));
  await pass(1000);
  expect(tool(id)).toMatchObject({ connected: true, batteryLevel: 29, toolPermission: "HIGH" });
  expect(sent).toContainEqual({
    type: "NAVIGATE_TO_PAGE",
    routeName: "toolDetailsPage",
    params: { id: tool(id).id, firstAdd: true },
    replaceToPage: true,
  });

  // The member is asked, and then has ten seconds to press the tool's button.
  dispatch(writeCapabilitiesDataToDevice(tool(id))(afterglow(45)));
  await pass(100);
  expect(tool(id)._status).toMatchObject({ authorizeConfirming: true, writingCapabilities: true });
  dispatch(authorizeApp(tool(id))(tool(id)._status?.authorizingFor?.operationId));
  await pass(3500);
  expect(tool(id)._status).toMatchObject({ authorizing: 7, authorizeConfirming: false });
  expect(shownAfterglow()).toBe(45);
  expect(memory(id, "HCU_AFTERGLOW_DURATION")).not.toEqual({ AfterglowDuration: 45 });
  tools.press(id);
  await pass(500);
  expect(memory(id, "HCU_AFTERGLOW_DURATION")).toEqual({ AfterglowDuration: 45 });
  expect(shownAfterglow()).toBe(45);
  expect(messages()).toEqual(["Adjustment saved!"]);
  expect(tool(id)._status).toMatchObject({ loadingModal: null, authorizing: 0 });

  tools.drop(id);
  await pass(2000);
  expect(messages()).toEqual([tool(id).toolName]);
  expect(tool(id)).toMatchObject({ connected: true, toolPermission: "LOW" });
  dispatch(writeCapabilitiesDataToDevice(tool(id))(afterglow(50)));
  await pass(100);
  expect(memory(id, "HCU_AFTERGLOW_DURATION")).toEqual({ AfterglowDuration: 50 });

  dispatch(devicesActions.removeDevice(tool(id)));
  expect(find(id)).toBeUndefined();
  await pass(1000);
  expect(find(id)).toMatchObject({ isConnectedToMobileClient: false });
  expect(find(id)?.lastSeenDate).toBeUndefined();
});

test("a service is kept once the tool has reset its reminder, as the tool has counted it", async () => {
  const { dispatch, tools, tool, messages, pass } = await app();
  const hammer = "talura";
  tools.wake(hammer);
  await pass(500);
  dispatch(connectDeviceAndGotoDetail(tool(hammer))());
  await pass(3000);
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
  dispatch(authorizeApp(tool(hammer))(reset.operationId));
  await pass(1000);
  tools.press(hammer);
  await pass(1400);
  expect(tool(hammer)).toMatchObject({ serviceRecords: before, _status: { resetting: 10 } });
  await pass(600);
  expect(messages()).toEqual(["Done"]);
  expect(tool(hammer)).toMatchObject({
    serviceRecords: [...before, { ...service, toolUsageCounter: 4480 }],
    capabilities: { TOOL_MAINTENANCE_TOTAL_DONE: { value: 3 } },
    _status: { resetting: 0, loadingModal: null },
  });
});
