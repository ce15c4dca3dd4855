import { of } from "rxjs";
import { describe, expect, test } from "vitest";

import { eloNumbers } from "#/connectivity-module/catalogue/products";
import { connectDeviceAndGotoDetail } from "#/connectivity-module/state/addTools";
import { commonActions } from "#/connectivity-module/state/common/common";
import { selectConfirmRemoveDevice } from "#/connectivity-module/state/common/selectors";
import { devicesActions } from "#/connectivity-module/state/devices/devices";
import { lostTools } from "#/connectivity-module/state/devices/selectors";
import { moduleActions } from "#/connectivity-module/state/module";
import { nfcActions } from "#/connectivity-module/state/nfc/nfc";
import { isResolvingNfcRepairedTool } from "#/connectivity-module/state/nfc/selectors";
import { pageActions } from "#/connectivity-module/state/pages";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { selectCapabilityData } from "#/connectivity-module/state/tool/selectors";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import type { Fault } from "#/stand-in/tools";

import { app, waitsOf } from "./app";

const id = "gravloSC";
const glowFor = (seconds: number) => ({ TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: seconds });
const glowOf = (tool: DeviceRecord) =>
  selectCapabilityData(tool, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION")?.data;
const record = "HCU_AFTERGLOW_DURATION";

test("a new tool is added, lets the phone in, is set, gets lost and comes back, and is removed", async () => {
  const { dispatch, tools, tool, find, memory, messages, sent, pass, write, confirm, press } =
    await app();
  tools.wake(id);
  await pass(500);
  dispatch(connectDeviceAndGotoDetail(tool(id)));
  await pass(1000);
  expect(tool(id)).toMatchObject({ connected: true, batteryLevel: 29, toolPermission: "HIGH" });
  expect(sent).toContainEqual({
    type: "NAVIGATE_TO_PAGE",
    routeName: "toolDetailsPage",
    params: { id: tool(id).id, firstAdd: true },
    replaceToPage: true,
  });

  // The member has to confirm, and then has ten seconds to press the tool's button.
  await write(id, glowFor(45));
  expect(waitsOf(tool(id))).toEqual({ authorizeConfirming: true, writingCapabilities: true });
  await confirm(id);
  await pass(3000);
  expect(waitsOf(tool(id))).toEqual({ authorizing: 7, writingCapabilities: true });
  expect([glowOf(tool(id)), memory(id, record)]).toEqual([45, { AfterglowDuration: 60 }]);
  await press(id);
  expect([glowOf(tool(id)), memory(id, record)]).toEqual([45, { AfterglowDuration: 45 }]);
  expect(messages()).toEqual(["Adjustment saved!"]);

  tools.drop(id);
  await pass(2000);
  expect(messages()).toEqual([]);
  expect(tool(id)).toMatchObject({ connected: true, toolPermission: "LOW" });
  await write(id, glowFor(50));
  expect(memory(id, record)).toEqual({ AfterglowDuration: 50 });
  expect(waitsOf(tool(id))).toEqual({});

  dispatch(devicesActions.removeDevice(tool(id)));
  expect(find(id)).toBeUndefined();
  await pass(1000);
  expect(find(id)).toMatchObject({ isConnectedToMobileClient: false });
  expect(find(id)?.lastSeenDate).toBeUndefined();
});

describe("a write fails unless the tool holds the value, which then shows, and nothing is pending", () => {
  const failed = "Transfer Not Possible";
  test.each<[Fault, held: number, message: string]>([
    ["timeout", 45, failed],
    ["refused", 45, failed],
    ["unsupported", 45, failed],
    ["silent", 45, failed],
    ["linkLost", 45, failed],
    // The tool has stored the value, but its answer came too late.
    ["late", 50, "Adjustment saved!"],
    ["wrongTool", 50, "Adjustment saved!"],
  ])("%s", async (how, held, message) => {
    const { tools, tool, memory, messages, pass, connect, write, confirm, press } = await app();
    await connect(id);
    await write(id, glowFor(45));
    await confirm(id);
    await press(id);
    messages();
    tools.fail(id, how);
    await write(id, glowFor(50));
    await pass(16_000);
    expect([glowOf(tool(id)), memory(id, record)]).toEqual([held, { AfterglowDuration: held }]);
    expect(waitsOf(tool(id))).toEqual({});
    expect(messages()).toEqual([message]);
  });

  test("refused in part: what the tool has taken shows", async () => {
    const { tool, messages, connect, write, confirm, press, pass } = await app();
    const hammer = "fennic";
    await connect(hammer);
    await write(hammer, { TOOL_CONTROL_PANEL_BRIGHTNESS: 40 });
    await confirm(hammer);
    await press(hammer);
    messages();
    const softer = { POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: 50 };
    await write(hammer, { ...softer, TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON: false }, 10_000);
    await pass(11_000);
    const { capabilities } = tool(hammer);
    expect(capabilities.POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME?.value).toBe(50);
    expect(capabilities.TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON?.value).toBe(true);
    expect(messages()).toEqual(["Transfer Not Possible"]);
  });

  test("cancelled, left to the next member, not pressed in time, or granted too little", async () => {
    const { dispatch, tool, messages, pass, connect, write, confirm } = await app();
    await connect(id);
    await write(id, glowFor(45), 10_000);
    const { operationId } = tool(id)._status?.authorizingFor ?? {};
    dispatch(deviceActions.cancelAuthorize(tool(id))(operationId));
    await pass(100);
    expect([glowOf(tool(id)), waitsOf(tool(id)), messages()]).toEqual([60, {}, []]);

    await write(id, glowFor(45), 10_000);
    dispatch(moduleActions.logout());
    await pass(100);
    expect([glowOf(tool(id)), waitsOf(tool(id)), messages()]).toEqual([60, {}, []]);

    await write(id, glowFor(45), 10_000);
    await confirm(id);
    await pass(10_000);
    expect([glowOf(tool(id)), waitsOf(tool(id)), messages()]).toEqual([
      60,
      {},
      ["Authorization Timeout"],
    ]);

    const strict = await app({ requestForLowRestriction: () => of("MEDIUM") });
    await strict.connect(id);
    await strict.write(id, glowFor(45));
    await strict.confirm(id);
    expect([glowOf(strict.tool(id)), waitsOf(strict.tool(id)), strict.messages()]).toEqual([
      60,
      {},
      ["Transfer Not Possible"],
    ]);
    strict.dispatch(deviceActions.triggerAuthorize(strict.tool(id))(true));
    await strict.confirm(id);
    expect(strict.messages()).toEqual(["Authorization Timeout"]);
  });
});

test("a question about a tool that a member has left open is not put to the next one", async () => {
  const { dispatch, state, tool, connect } = await app();
  await connect(id);
  const asked = () => [
    Boolean(selectConfirmRemoveDevice(state())),
    Boolean(tool(id)._status?.authorizeConfirming),
    Boolean(isResolvingNfcRepairedTool(state())),
  ];
  const repaired = { ...tool(id), uid: "04", eloNumber: eloNumbers.wistel, baretoolNumber: "" };
  dispatch(commonActions.confirmRemoveDevice(tool(id).id));
  dispatch(deviceActions.triggerAuthorize(tool(id))(true));
  dispatch(nfcActions.resolveNfcRepairedDevice(repaired));
  expect(asked()).toEqual([true, true, true]);
  dispatch(moduleActions.logout());
  expect(asked()).toEqual([false, false, false]);
});

describe("a reset whose answer was lost shows, and has not failed if the tool's counter tells of it", () => {
  const hammer = "talura";
  /** The hammer reminds of a rest, and has let this phone in. */
  const session = async () => {
    const all = await app();
    await all.connect(hammer);
    await all.write(hammer, { TOOL_REST_REMINDER_ON: true });
    await all.confirm(hammer);
    await all.press(hammer);
    all.messages();
    const valueOf = (name: CapabilityName) => all.tool(hammer).capabilities[name]?.value;
    return { ...all, valueOf };
  };
  const done = { message: "Done", type: "success" } as const;

  test.each([
    [
      "resetReminderCurrentValue",
      "SERVICE_REMINDER_SETTINGS",
      { TOOL_MAINTENANCE_REMINDER_COUNTER: [1350, 0], TOOL_MAINTENANCE_TOTAL_DONE: [2, 3] },
      done.message,
    ],
    [
      "resetELVReminder",
      "DAILY_ELV_REMINDER",
      { TOOL_ELV_REMINDER_COUNTER: [35, 0] },
      done.message,
    ],
    [
      "resetFactory",
      "TOOL_COMMAND",
      { TOOL_REST_REMINDER_ON: [true, false] },
      "Transfer Not Possible",
    ],
  ] as const)("%s", async (reset, record, changes, message) => {
    const { dispatch, tools, tool, messages, valueOf, pass } = await session();
    const names = Object.keys(changes) as CapabilityName[];
    const shown = () => Object.fromEntries(names.map((name) => [name, valueOf(name)]));
    const values = (at: 0 | 1) =>
      Object.fromEntries(Object.entries(changes).map(([name, each]) => [name, each[at]]));
    expect(shown()).toEqual(values(0));
    tools.fail(hammer, "late", record);
    dispatch(deviceActions[reset](tool(hammer))(done));
    await pass(14_000);
    expect([shown(), messages()]).toEqual([values(1), [message]]);
    expect(waitsOf(tool(hammer))).toEqual({});
  });

  test("also the second maintenance in a row, when the reminder's counter is at 0", async () => {
    const { dispatch, tools, tool, messages, valueOf, pass } = await session();
    for (const total of [3, 4]) {
      tools.fail(hammer, "late", "SERVICE_REMINDER_SETTINGS");
      dispatch(deviceActions.resetReminderCurrentValue(tool(hammer))(done));
      await pass(14_000);
      expect([valueOf("TOOL_MAINTENANCE_TOTAL_DONE"), messages()]).toEqual([total, [done.message]]);
    }
  });

  test("also on a rivet gun, which does not count its maintenances", async () => {
    const { dispatch, tools, tool, messages, pass, connect, write, confirm, press } = await app();
    const gun = "quorlen";
    tools.send(gun, {
      holds: { SERVICE_REMINDER_SETTINGS: { ServiceReminderCounterCurrentValue: 2500 } },
    });
    await connect(gun);
    await write(gun, { TOOL_MAINTENANCE_REMINDER_ON: true });
    await confirm(gun);
    await press(gun);
    messages();
    tools.fail(gun, "late", "SERVICE_REMINDER_SETTINGS");
    dispatch(deviceActions.resetReminderCurrentValue(tool(gun))(done));
    await pass(14_000);
    expect(messages()).toEqual([done.message]);
    expect(tool(gun).capabilities.TOOL_MAINTENANCE_REMINDER_COUNTER?.value).toBe(0);
  });

  test("but nothing is read when the tool was never asked", async () => {
    const { dispatch, tools, tool, messages, sent, connect, pass } = await app();
    await connect(hammer);
    await pass(1000);
    sent.length = 0;
    dispatch(deviceActions.resetFactory(tool(hammer))());
    await pass(100);
    dispatch(
      deviceActions.cancelAuthorize(tool(hammer))(
        tool(hammer)._status?.authorizingFor?.operationId,
      ),
    );
    await pass(3000);
    expect(sent.map(({ type }) => type)).not.toContain("device/DEVICE_CAPABILITIES_READING");
    expect([messages(), tools.tools().length > 0]).toEqual([[], true]);
  });
});

describe("a connection", () => {
  const toggle = (tool: DeviceRecord, isOn: boolean) =>
    pageActions.toolDetailConnectionToggled(tool.id, isOn);

  test("is refused to a sixth tool, to one that another phone holds and to one that has gone", async () => {
    const { dispatch, tools, tool, messages, pass, connect } = await app();
    void tools.central.connectToDevice("dalmet");
    await pass(500);
    await connect("dalmet");
    expect(messages()).toEqual([expect.stringContaining("connected by someone")]);

    dispatch(deviceActions.connectDevice({ id: "gone" })());
    expect(messages()).toEqual(["Connection failed, please try again later."]);

    const five = ["quorlen", "gravloSC", "selvane", "talura", "yendra"];
    for (const each of five) await connect(each);
    await connect("kolbit");
    expect(messages()).toEqual([expect.stringContaining("Only 5 tools")]);
    expect(waitsOf(tool("kolbit"))).toEqual({});

    // The fifth one is requested again, and takes no second place in the queue.
    await connect("yendra");
    expect([messages(), tool("yendra").connected, waitsOf(tool("yendra"))]).toEqual([[], true, {}]);
  });

  test("that fails tells so, and the third time how to wake the tool", async () => {
    const { dispatch, tool, messages, pass } = await app();
    for (let time = 0; time < 3; time++) {
      dispatch(deviceActions.connectDevice(tool("fennic"))());
      await pass(40_000);
    }
    expect(messages()).toEqual([
      "Connection failed, please try again later.",
      "Connection failed, please try again later.",
      "ID Tool",
    ]);
    expect(waitsOf(tool("fennic"))).toEqual({});
  });

  test("is tried again at once when Bluetooth comes on after the first attempt has failed", async () => {
    const { dispatch, tools, tool, messages, pass } = await app();
    tools.wake(id);
    await pass(500);
    tools.radio(false);
    dispatch(deviceActions.connectDevice(tool(id))());
    await pass(100);
    expect(messages()).toEqual(["Connection failed, please try again later."]);
    tools.radio(true);
    dispatch(deviceActions.connectDevice(tool(id))());
    await pass(1000);
    expect([tool(id).connected, waitsOf(tool(id))]).toEqual([true, {}]);
  });

  test("ends when the member switches it off, also while it is being made, and stays so", async () => {
    const { dispatch, tools, tool, messages, sent, pass, connect } = await app();
    dispatch(toggle(tool("fennic"), true));
    await pass(600);
    expect(waitsOf(tool("fennic"))).toEqual({ connecting: true });
    dispatch(toggle(tool("fennic"), false));
    tools.wake("fennic");
    await pass(10_000);
    expect(waitsOf(tool("fennic"))).toEqual({});
    expect(sent.map(({ type }) => type)).not.toContain("device/CONNECTED_TO_DEVICE");

    await connect(id);
    messages();
    dispatch(toggle(tool(id), false));
    await pass(10_000);
    expect(tool(id)).toMatchObject({ connected: false, isConnectedToMobileClient: false });
    expect(messages()).toEqual(["Tool Disconnected"]);
  });

  describe("that is lost", () => {
    const hammer = "fennic";
    /** Two connected tools, and those about which the member currently sees a message. */
    const both = async () => {
      const all = await app();
      await all.connect(id);
      await all.connect(hammer);
      const told = () => lostTools(all.state()).map((tool) => tool.id);
      return { ...all, told, ids: [id, hammer].map((name) => all.tool(name).id) };
    };

    test("is told together with others, until it is back or the member has seen it", async () => {
      const { dispatch, tools, told, ids, pass } = await both();
      for (const name of [id, hammer]) tools.fail(name, "off");
      await pass(900);
      expect(told()).toEqual([]);
      await pass(200);
      expect(told().sort()).toEqual(ids.sort());
      tools.wake(id);
      await pass(2000);
      expect(told()).toHaveLength(1);
      dispatch(devicesActions.lostToolsSeen());
      expect(told()).toEqual([]);
    });

    test.each<[string, (all: Awaited<ReturnType<typeof both>>) => unknown]>([
      ["is back within a second", ({ tools }) => tools.drop(id)],
      [
        "goes while nobody looks",
        ({ tools, appState$ }) => {
          appState$.next("background");
          tools.fail(id, "off");
        },
      ],
      [
        "goes with Bluetooth, even if that is on again at once",
        async ({ tools, pass }) => {
          tools.radio(false);
          tools.fail(id, "off");
          await pass(300);
          tools.radio(true);
        },
      ],
    ])("is not told when it %s", async (_name, lose) => {
      const all = await both();
      await lose(all);
      for (let ms = 0; ms < 5000; ms += 100) {
        await all.pass(100);
        expect(all.told()).toEqual([]);
      }
    });

    test("while its button is waited for is what the member reads, and that once", async () => {
      const { tools, tool, told, messages, confirm, pass } = await both();
      await confirm(id);
      messages();
      tools.fail(id, "off");
      await pass(5000);
      expect([told(), messages()]).toEqual([[], [tool(id).toolName]]);
    });
  });
});

test("a read that fails keeps what the tool has answered, and a long one does not hold the member up", async () => {
  const { tools, tool, pass, connect, dispatch } = await app();
  tools.fail(id, "refused", "HCU_BRIGHTNESS");
  await connect(id);
  expect(tool(id)._status?.error).toMatchObject({
    message: expect.stringContaining("BUSY") as unknown,
  });
  expect(glowOf(tool(id))).toBe(60);

  tools.wake("yendra");
  tools.fail("yendra", "silent");
  await pass(500);
  dispatch(deviceActions.connectDevice(tool("yendra"))());
  await pass(14_000);
  expect(waitsOf(tool("yendra"))).toEqual({
    readingCapabilities: true,
    loadingModal: "modal.loading.reading",
  });
  await pass(2000);
  expect(waitsOf(tool("yendra"))).toEqual({ readingCapabilities: true });
});
