import { describe, expect, onTestFinished, test, vi } from "vitest";

import { AppType, host } from "#/connectivity-module/host/host";
import { commands } from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { commonActions } from "#/connectivity-module/state/common/common";
import { devicesActions } from "#/connectivity-module/state/devices/devices";
import { moduleActions } from "#/connectivity-module/state/module";
import { hard, levelH, soft } from "#/connectivity-module/state/nfc/jointTypes";
import { nfcActions, nfcToolRead } from "#/connectivity-module/state/nfc/nfc";
import type { TorqueLevelSetting } from "#/connectivity-module/state/nfc/toolFeatures";
import { deviceActions as to } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { selectCapabilityData } from "#/connectivity-module/state/tool/selectors";

import { member } from "./member";

type Member = ReturnType<typeof member>;
type Tool = DeviceRecord & { uid: string };

const on = { isPowerGuardActivated: 1 };
const off = { isPowerGuardActivated: 0 };

/** The power guard on the tool's page, and in the tool itself. */
const guardOf = ({ state, settingsOf }: Member, { id }: Tool, deskId: string) => {
  const record = state().devices.find((tool) => tool.id === id);
  return {
    shown: record && selectCapabilityData(record, "POWER_GUARD")?.data,
    held: settingsOf(deskId)?.["POWER_GUARD"],
  };
};
const press = ({ dispatch }: Member, tool: Tool, enabled = true) =>
  dispatch(to.switchPowerGuard(tool)(tool.uid, enabled));

/** Presses the switch, confirms the prompt and holds the tool to the phone. */
const switchOn = async (all: Member, tool: Tool, deskId = "lurit") => {
  press(all, tool);
  all.confirmStandby(tool);
  await all.hold(deskId);
};

const idle = { tapping: false, operating: false, isTapModalVisible: false };

test("a tap brings a tool and opens its page, and a switch is found in the tool's memory", async () => {
  const all = member();
  const { add, state, sent } = all;
  const tool = await add("lurit");
  expect(tool).toMatchObject({ isNfc: true, serialNumber: "524000106" });
  expect(sent).toContainEqual(commonActions.navigateToPage("toolDetailsPage", { id: tool.id }));

  press(all, tool);
  expect(guardOf(all, tool, "lurit")).toEqual({ shown: on, held: off });
  all.confirmStandby(tool);
  await all.hold("lurit");
  expect(guardOf(all, tool, "lurit")).toEqual({ shown: on, held: on });
  expect(state()).toMatchObject({
    nfc: idle,
    common: { messageBanner: { type: "success", message: "messageBanner.nfc.readSuccess" } },
  });
  expect(sent.at(-1)).toEqual({
    type: "tool/SWITCH_POWER_GUARD_SUCCESSFUL",
    id: tool.id,
    curValue: true,
    preValue: false,
    timestamp: expect.any(Number) as number,
  });
});

test.each([
  ["wrongTool", "messageBanner.nfc.error.differentTool"],
  ["unsupported", "messageBanner.nfc.error.unsupportedTool"],
  ["off", "messageBanner.nfc.error.toolPoweredOff"],
  ["timeout", "messageBanner.nfc.error.default"],
  ["refused", "messageBanner.nfc.error.default"],
  ["lost", "messageBanner.nfc.error.default"],
] as const)("%s: the page says why and shows the old value", async (fault, message) => {
  const all = member();
  const tool = await all.add("lurit");
  all.tools.fail("lurit", fault);
  await switchOn(all, tool);
  expect(all.state()).toMatchObject({
    nfc: idle,
    common: {
      messageBanner: { type: "error", message },
      messageModalQ: [{ type: "error", title: "modal.nfc.requestFailed.title" }],
    },
  });
  expect(guardOf(all, tool, "lurit")).toEqual({ shown: off, held: off });
  expect(all.sent).toContainEqual({ type: "tool/SWITCH_POWER_GUARD_FAILED", id: tool.id });

  all.tools.wake("lurit");
  await switchOn(all, tool);
  expect(guardOf(all, tool, "lurit")).toEqual({ shown: on, held: on });
});

test("a tap that has failed ends for the phone once it has shown the reason", async () => {
  const all = member();
  const tool = await all.add("lurit");
  const { reader } = all.tools;
  let closeSheet = () => {};
  vi.spyOn(reader, "invalidate").mockReturnValueOnce(
    new Promise((closed) => (closeSheet = closed)),
  );
  const ended = vi.spyOn(reader, "cancelRequest");
  all.tools.fail("lurit", "refused");
  await switchOn(all, tool);
  expect(all.state().nfc).toMatchObject(idle);
  expect(ended).not.toHaveBeenCalled();

  closeSheet();
  await vi.advanceTimersByTimeAsync(0);
  expect(ended).toHaveBeenCalledOnce();
  await switchOn(all, tool);
  expect(guardOf(all, tool, "lurit")).toEqual({ shown: on, held: on });
});

test("a phone that never tells that its sheet has closed takes the next tap all the same", async () => {
  const all = member();
  const tool = await all.add("lurit");
  vi.spyOn(all.tools.reader, "invalidate").mockReturnValueOnce(new Promise(() => {}));
  all.tools.fail("lurit", "refused");
  await switchOn(all, tool);
  await vi.advanceTimersByTimeAsync(3000);
  await switchOn(all, tool);
  expect(guardOf(all, tool, "lurit")).toEqual({ shown: on, held: on });
});

test.each([
  ["without a word", ({ tools }: Member) => tools.fail("lurit", "unconfirmed")],
  [
    "late",
    ({ spoil }: Member) =>
      void spoil(async (_command, exchange) => {
        await new Promise((resolve) => setTimeout(resolve, 150));
        return exchange();
      }),
  ],
])("a setting that the tool takes %s is shown", async (_how, slowDown) => {
  const all = member();
  const tool = await all.add("lurit");
  slowDown(all);
  await switchOn(all, tool);
  expect(guardOf(all, tool, "lurit")).toEqual({ shown: on, held: on });
});

const cancel = ({ dispatch }: Member) => void dispatch(nfcActions.nfcTapCancel());
const leave = ({ dispatch }: Member) => void dispatch(commonActions.leaveConnectivity());
const switchNfcOff = ({ tools }: Member) => {
  tools.reader.switch(false);
};

describe("while a tool is spoken to", () => {
  test.each([
    ["taking it away", ({ tools }: Member) => tools.takeAway(), "messageBanner.nfc.error.default"],
    ["switching NFC off", switchNfcOff, "messageBanner.nfc.error.default"],
    ["a cancel", cancel, undefined],
    ["leaving the tools' pages", leave, undefined],
  ])("%s ends the tap at any moment, and the next one works", async (_what, disturb, message) => {
    const disturbAt = async (last: number) => {
      const all = member();
      const tool = await all.add("lurit");
      all.dispatch(commonActions.clearMessageBanner());
      let exchanges = 0;
      const mend = all.spoil((_command, exchange) => {
        if (exchanges++ === last) disturb(all);
        return exchange();
      });
      await switchOn(all, tool);
      mend();
      if (exchanges <= last) return false;
      expect(all.state().nfc).toMatchObject(idle);
      expect(all.state().common.messageBanner?.message).toBe(message);
      expect(guardOf(all, tool, "lurit").shown).toEqual(off);

      all.tools.reader.switch(true);
      await switchOn(all, tool);
      expect(guardOf(all, tool, "lurit")).toEqual({ shown: on, held: on });
      return true;
    };
    let last = 0;
    while (await disturbAt(last)) last++;
    expect(last).toBeGreaterThan(10);
  });
});

describe("while the phone waits for a tool", () => {
  test.each([
    ["cancelled", cancel],
    ["left", leave],
  ])("the tap is %s without a message, and the next one works", async (_how, end) => {
    const all = member();
    all.dispatch(nfcToolRead());
    end(all);
    await vi.advanceTimersByTimeAsync(0);
    expect(all.state()).toMatchObject({ nfc: idle, common: { messageModalQ: [] } });
    expect(all.state().common.messageBanner).toBeUndefined();
    await all.add("lurit");
  });

  test("the prompt gives way to that for NFC once NFC is off, and at once if it was off", async () => {
    const { dispatch, state, tools, add } = member();
    const promptForNfc = { ...idle, isStatusModalVisible: true, enabled: false };
    dispatch(nfcToolRead());
    await vi.advanceTimersByTimeAsync(0);
    expect(state().nfc).toMatchObject({ isTapModalVisible: true, enabled: true });
    tools.reader.switch(false);
    await vi.advanceTimersByTimeAsync(0);
    expect(state().nfc).toMatchObject(promptForNfc);
    dispatch(nfcToolRead());
    await vi.advanceTimersByTimeAsync(0);
    expect(state().nfc).toMatchObject(promptForNfc);

    tools.reader.switch(true);
    dispatch(commonActions.updateAppState("active"));
    await vi.advanceTimersByTimeAsync(0);
    expect(state().nfc).toMatchObject({ enabled: true, checking: false });
    await add("lurit");
  });
});

describe("the standby prompt", () => {
  test("of one tool never lets the write of another go", async () => {
    const all = member();
    const [lurit, noctarin] = [await all.add("lurit"), await all.add("noctarin")];
    press(all, lurit);
    await switchOn(all, noctarin, "noctarin");
    expect(guardOf(all, noctarin, "noctarin")).toEqual({ shown: on, held: on });
    expect(guardOf(all, lurit, "lurit")).toEqual({ shown: on, held: off });
    all.confirmStandby(lurit);
    await all.hold("lurit");
    expect(guardOf(all, lurit, "lurit")).toEqual({ shown: on, held: on });
  });

  test("lets two writes of a tool go, of which the second has no tap left", async () => {
    const all = member();
    const tool = await all.add("lurit");
    all.dispatch(to.switchBuzzerSound(tool)(tool.uid, true));
    await switchOn(all, tool);
    expect(all.settingsOf("lurit")).toMatchObject({ BUZZER_SOUND: { isBuzzerSoundEnabled: 1 } });
    expect(guardOf(all, tool, "lurit")).toEqual({ shown: off, held: off });
    expect(all.sent.map(({ type }) => type)).toContain("tool/SWITCH_POWER_GUARD_FAILED");
  });

  test("takes its write along when it goes without a press", async () => {
    const all = member();
    const tool = await all.add("lurit");
    press(all, tool);
    all.dispatch(devicesActions.removeDevice(tool));
    const again = await all.add("lurit");
    all.dispatch(to.switchBuzzerSound(again)(again.uid, true));
    all.confirmStandby(again, true);
    await all.hold("lurit");
    expect(guardOf(all, again, "lurit")).toEqual({ shown: off, held: off });

    press(all, again);
    await all.hold("lurit");
    expect(guardOf(all, again, "lurit")).toEqual({ shown: on, held: on });
  });

  test("takes its write along at a logout, instead of leaving it to the next member", async () => {
    const all = member();
    const tool = await all.add("lurit");
    press(all, tool);
    all.dispatch(moduleActions.logout());
    expect(all.state().devices[0]?._status).toMatchObject({ writingCapabilities: false });
    all.confirmStandby(tool);
    await all.hold("lurit");
    expect(guardOf(all, tool, "lurit")).toEqual({ shown: off, held: off });
  });
});

test("while a tap is open, a read does not happen and a write shows the old value again", async () => {
  const all = member();
  const [lurit, noctarin] = [await all.add("lurit"), await all.add("noctarin")];
  all.sent.length = 0;
  all.dispatch(nfcToolRead());
  all.dispatch(nfcToolRead(lurit.uid));
  press(all, noctarin);
  all.confirmStandby(noctarin);
  expect(guardOf(all, noctarin, "noctarin")).toEqual({ shown: off, held: off });
  expect(all.state().nfc).toMatchObject({ tapping: true, isTapModalVisible: true });
  await all.hold("lurit");
  const starts = all.sent.filter(({ type }) => type === "nfc/TAP_START");
  expect(starts).toHaveLength(1);
  expect(all.state().common).toMatchObject({ messageBanner: { type: "success" } });
});

describe("a tool", () => {
  test("that was repaired is added as the model that the member chooses", async () => {
    const { dispatch, state, hold, sent } = member();
    dispatch(nfcToolRead());
    await hold("wistelRepaired");
    expect(state()).toMatchObject({ devices: [], nfc: { _status: { resolvingRepaired: true } } });
    const [, second] = state().nfc._status?.toolSelections ?? [];
    if (!second) throw new Error("There is nothing to choose from.");
    dispatch(nfcActions.nfcRepairedDeviceResolved(second));
    const { id, toolName } = second;
    expect(state().devices).toMatchObject([{ id, toolName, isRepaired: true }]);
    expect(sent).toContainEqual(commonActions.navigateToPage("toolDetailsPage", { id }));

    // From here on the tool is known.
    dispatch(nfcToolRead());
    await hold("wistelRepaired");
    expect(state()).toMatchObject({
      devices: [{ id, toolName }],
      nfc: { _status: { toolSelections: [] } },
    });
  });

  test.each(["lurit", "wistelRepaired"])(
    "that the app does not offer is refused: %s",
    async (id) => {
      host.options = {
        I18n: { locale: "en", translations: {} },
        config: { env: "prod", appType: AppType.SELLER_APP },
      };
      onTestFinished(() => void (host.options = undefined));
      const { dispatch, state, hold, sent } = member();
      dispatch(nfcToolRead());
      await hold(id);
      expect(state()).toMatchObject({
        devices: [],
        common: { messageBanner: { message: "messageBanner.nfc.error.unsupportedTool" } },
      });
      expect(sent.map(({ type }) => type)).not.toContain("NAVIGATE_TO_PAGE");
    },
  );
});

describe("the torque page", () => {
  const apply = async (all: Member, tool: Tool, setting: TorqueLevelSetting) => {
    all.dispatch(to.toolTorqueLevelApplySettingTapped(tool)(tool.uid, setting));
    all.confirmStandby(tool);
    await all.hold("lurit");
  };

  test.each<[string, Omit<TorqueLevelSetting, "locked">, object]>([
    ["level H", { torqueLevel: 4, jointType: levelH }, { modeOfOperation: 8, level: undefined }],
    ["a soft joint", { torqueLevel: 4, jointType: soft }, { modeOfOperation: 5, level: 4 }],
    ["a hard joint", { torqueLevel: 9, jointType: hard }, { modeOfOperation: 3, level: 9 }],
    ["no level", { torqueLevel: 0, jointType: soft }, { modeOfOperation: undefined, level: 0 }],
    ["a tool without joint types", { torqueLevel: 3 }, { modeOfOperation: undefined, level: 3 }],
  ])("writes for %s only what belongs to it", async (_what, setting, expected) => {
    const all = member();
    const tool = await all.add("lurit");
    await apply(all, tool, { locked: true, ...setting });
    const write = all.sent.find((action) => action.type === "nfc/TOOL_WRITE");
    const { HMI_LOCK, POWERTRAIN_MODE_OF_OPERATION, IMPACT_CONTROL_SETTINGS } = write?.caps ?? {};
    expect(HMI_LOCK).toEqual({ isHmiLocked: 1 });
    expect({
      modeOfOperation: POWERTRAIN_MODE_OF_OPERATION?.modeOfOperation,
      level: IMPACT_CONTROL_SETTINGS?.impactControlModeId,
    }).toEqual(expected);
    expect(all.settingsOf("lurit")).toMatchObject(write?.caps ?? {});
  });

  test("shows what the tool has taken, although it has refused the rest", async () => {
    const all = member();
    const tool = await all.add("lurit");
    all.tools.fail("lurit", "refused");
    await apply(all, tool, { locked: true, torqueLevel: 9, jointType: soft });
    expect(all.state().common.messageBanner?.type).toBe("error");
    const held = all.settingsOf("lurit");
    expect(held).toMatchObject({
      HMI_LOCK: { isHmiLocked: 1 },
      IMPACT_CONTROL_SETTINGS: { impactControlModeId: 1 },
    });
    const { HMI_LOCK, IMPACT_CONTROL_SETTINGS } = all.state().devices[0]?.capabilities ?? {};
    expect(held).toMatchObject({
      HMI_LOCK: HMI_LOCK?.value,
      IMPACT_CONTROL_SETTINGS: IMPACT_CONTROL_SETTINGS?.value,
    });
  });

  test("reports a change of the lock to the cloud, three times at most and not for the next member", async () => {
    const all = member();
    const { audits } = all.cloud;
    const tool = await all.add("lurit");
    await apply(all, tool, { locked: false, torqueLevel: 2, jointType: soft });
    expect(audits).toEqual([]);

    await apply(all, tool, { locked: true, torqueLevel: 5, jointType: hard });
    const audit = {
      ptId: `hidden ${tool.id}`,
      fromIsLocked: false,
      toIsLocked: true,
      fromMode: soft,
      toMode: hard,
      fromLevel: 2,
      toLevel: 5,
      datetime: expect.any(Number) as number,
    };
    await vi.advanceTimersByTimeAsync(59_000);
    expect(audits).toEqual([audit]);
    await vi.advanceTimersByTimeAsync(300_000);
    expect(audits).toEqual([audit, audit, audit]);

    await apply(all, tool, { locked: false, torqueLevel: 5, jointType: hard });
    all.dispatch(moduleActions.logout());
    all.dispatch(moduleActions.login({ token: "next member" }));
    await vi.advanceTimersByTimeAsync(300_000);
    expect(audits).toHaveLength(4);
  });
});

describe("a reset of the service reminder", () => {
  const counted = { serviceReminderCounterCurrentValue: 1200 };
  const anew = { serviceReminderCounterCurrentValue: 0 };

  test.each([
    ["confirms it", undefined, anew, 1],
    ["carries it out without a word", "unconfirmed", anew, 1],
    ["never hears of it", "lost", counted, 0],
  ] as const)(
    "counts as a service unless it has failed: the tool %s",
    async (_answer, fault, reminder, services) => {
      const all = member();
      all.tools.send("lurit", { hoursLater: 20 });
      const tool = await all.add("lurit");
      expect(all.settingsOf("lurit")).toMatchObject({ SERVICE_REMINDER_SETTINGS: counted });
      const done = tool.serviceRecords?.length ?? 0;
      if (fault) all.tools.fail("lurit", fault);
      all.dispatch(to.resetServiceReminder(tool)(tool.uid));
      all.confirmStandby(tool);
      await all.hold("lurit");
      const [record] = all.state().devices;
      const added = record?.serviceRecords?.slice(done) ?? [];
      expect(added.map(({ maintenanceIndex }) => maintenanceIndex)).toEqual(
        services ? [done + 1] : [],
      );
      expect(record?.capabilities.SERVICE_REMINDER_SETTINGS?.value).toMatchObject(reminder);
      expect(all.settingsOf("lurit")).toMatchObject({ SERVICE_REMINDER_SETTINGS: reminder });
      expect(all.state().common.messageBanner?.type).toBe(services ? "success" : "error");
    },
  );

  test("counts once although the tool was taken away before it could confirm, and again when the member wants it", async () => {
    const all = member();
    all.tools.send("lurit", { hoursLater: 20 });
    const tool = await all.add("lurit");
    const reset = async () => {
      all.dispatch(to.resetServiceReminder(tool)(tool.uid));
      all.confirmStandby(tool);
      await all.hold("lurit");
    };
    let mails = 0;
    const mend = all.spoil(async (command, exchange) => {
      const answer = await exchange();
      if (command === commands.writeMessage && ++mails === 2) all.tools.takeAway();
      return answer;
    });
    await reset();
    mend();
    expect(all.state().common.messageBanner?.type).toBe("error");
    expect(all.settingsOf("lurit")).toMatchObject({ SERVICE_REMINDER_SETTINGS: anew });

    await reset();
    expect(all.state().common.messageBanner?.type).toBe("success");
    const { serviceRecords, capabilities } = await all.add("lurit");
    expect(capabilities.SERVICE_RECORDS?.value?.filter(Boolean)).toHaveLength(1);
    const first = { maintenanceIndex: 1, maintenanceDatetime: expect.any(Number) as number };
    expect(serviceRecords).toMatchObject([first]);

    // The member knows of that service, so this is another one.
    await reset();
    const again = await all.add("lurit");
    expect(again.capabilities.SERVICE_RECORDS?.value?.filter(Boolean)).toHaveLength(2);
    expect(again.serviceRecords).toMatchObject([first, { ...first, maintenanceIndex: 2 }]);
  });
});

describe("a read", () => {
  const known = <Value>(name: string, value: Value) => ({ [name]: { name, value } });

  test("brings the tool's alerts and failures", async () => {
    const { tools, add, state } = member();
    tools.send("wistelP", { error: ["POWERTRAIN_EVENT_POWER_PCBA_TEMP"] });
    await add("wistelP");
    expect(state().devices).toMatchObject([{ toolAlerts: [{ key: "ERROR_PCB_TEMPERATURE" }] }]);
    expect(state().devices[0]?.failures?.every(({ type }) => type > 0)).toBe(true);
  });

  test("asks the cloud for the tool's services, at most four times", async () => {
    const { add, state, dispatch, cloud } = member();
    const tool = await add("wistelP");
    const asked = { ptId: tool.id };
    expect(cloud.asked).toEqual([asked, asked, asked, asked]);

    cloud.asked.length = 0;
    cloud.isReached = true;
    cloud.services = [{ maintenanceIndex: 1, toolUsageCounter: 70, maintenanceDatetime: 5 }];
    const none = "00000000-ffff-FFFF-0000-000000000000";
    const own = "00000000-ffff-4fff-8000-00000000000a";
    for (const uuid of [none, own])
      dispatch(nfcActions.nfcToolReadSuccessful({ ...tool, capabilities: known("UUID", uuid) }));
    expect(cloud.asked).toEqual([asked, { ...asked, uuid: own }]);
    expect(state().devices).toMatchObject([{ serviceRecords: cloud.services }]);
  });

  test("tells that a service is due by the reminder that the app keeps", async () => {
    const { add, state, dispatch, hold } = member();
    const tool = await add("wistelP");
    dispatch(to.switchSimulateServiceReminder(tool)(tool.uid, true));
    await hold("wistelP");
    const { cycleStartValue = 0, cycle = 0 } =
      state().devices[0]?.simulateServiceReminderSetting ?? {};
    const count = (clutches: number) =>
      dispatch(
        nfcActions.nfcToolReadSuccessful({
          ...tool,
          capabilities: known("PRECISION_CLUTCH_COUNTER", clutches),
        }),
      );
    count(cycleStartValue + cycle - 1);
    expect(state().devices[0]?.toolAlerts).toEqual([]);
    count(cycleStartValue + cycle);
    expect(state().devices[0]?.toolAlerts).toMatchObject([
      { key: "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK" },
    ]);
  });
});
