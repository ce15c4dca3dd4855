import { expect, test } from "vitest";

import { eloNumbers } from "#/connectivity-module/catalogue/products";
import { getToolMasterDataByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { hard, levelH, soft } from "#/connectivity-module/state/nfc/jointTypes";
import type { Capabilities, CapabilityValues } from "#/connectivity-module/state/tool/capabilities";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { type SettingName, settingText } from "./settingRows";

type Model = keyof typeof eloNumbers;

const tool = (model: Model, values: object, more?: Partial<DeviceRecord>) => {
  const eloNumber = eloNumbers[model];
  const capabilities = Object.fromEntries(
    Object.entries(values).map(([name, value]: [string, unknown]) => [name, { name, value }]),
  ) as Capabilities;
  const record = { ...getToolMasterDataByElo(eloNumber)?.[0], eloNumber, capabilities, ...more };
  return record as DeviceRecord;
};

/** The text of the row on the page of the tool's model. */
function textOf(record: DeviceRecord, name: SettingName) {
  const { feature } = getToolUIConfigByElo(record.eloNumber).detail;
  const item = feature.find(({ value }) => value === name);
  if (item?.type !== "feature") throw new Error(`This model has no ${name}.`);
  return settingText(record, name, item.needsOneOf);
}

const lit = { TOOL_WORKLIGHT_AFTERGLOW_DURATION: 10, TOOL_WORKLIGHT_BRIGHTNESS: 100 };
const panel = { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 15, TOOL_CONTROL_PANEL_BRIGHTNESS: 70 };
const right = "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED";

test.each<[SettingName, Model, CapabilityValues, text: string | undefined]>([
  ["FeatureWorkLightSettings", "halvek4", { ...lit, TOOL_WORKLIGHT_ON: true }, "10 sec. / High"],
  ["FeatureWorkLightSettings", "halvek4", { ...lit, TOOL_WORKLIGHT_ON: false }, "Off"],
  ["FeatureWorkLightSettings", "halvek4", lit, "Off"],
  ["FeatureWorkLightSettings", "quorlen", lit, "10 sec."],
  ["FeatureWorkLightSettings", "quorlen", {}, "N/A"],
  ["FeatureUserInterfaceSettings", "halvek4", panel, "15 sec. / Mid"],
  ["FeatureUserInterfaceSettings", "selvane", panel, "Mid"],
  [
    "FeatureUserInterfaceSettings",
    "halvek4",
    { ...panel, TOOL_CONTROL_PANEL_BRIGHTNESS: 71 },
    "15 sec. / N/A",
  ],
  // Some grinders have speed levels and a panel, others do not.
  ["FeatureUserInterfaceSettings", "gravlo_ANX_C", {}, undefined],
  [
    "FeatureUserInterfaceSettings",
    "gravlo_ANX_SC_RAP",
    { TOOL_CONTROL_PANEL_BRIGHTNESS: undefined },
    "N/A / N/A",
  ],
  ["FeatureRPMAdjustmentSettings", "gravlo_ANX_C", {}, undefined],
  ["FeatureRPMAdjustmentSettings", "ANX187_LI", { POWERTRAIN_SPEED_LEVELS_RPM: undefined }, ""],

  ["FeatureFavoriteModeAdjustmentYendra", "yendra", { [right]: 100 }, "Max."],
  ["FeatureFavoriteModeAdjustmentYendra", "yendra", { [right]: 90 }, "N/A"],
  ["FeatureFavoriteModeAdjustmentYendra", "yendra", { [right]: undefined }, undefined],
  [
    "FeatureFavoriteModeSpeedLevelAdjustment",
    "dalmet",
    { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 51 },
    "Min.",
  ],
  [
    "FeatureFavoriteModeSpeedLevelAdjustment",
    "dalmet",
    { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 60 },
    "Mid",
  ],

  [
    "FeatureRestReminderSettings",
    "talura_RTH",
    { TOOL_REST_REMINDER_ON: true, TOOL_REST_REMINDER_ALERT_THRESHOLD: 60 },
    "60 mins / 10 mins",
  ],
  [
    "FeatureRestReminderSettings",
    "talura_RTH",
    { TOOL_REST_REMINDER_ON: false, TOOL_REST_REMINDER_ALERT_THRESHOLD: 60 },
    "Off",
  ],
  ["FeatureMaintenanceReminderSettings", "talura_RTH", {}, "Off"],
  ["FeatureDailyELVReminderSettings", "talura_RTH", { TOOL_ELV_REMINDER_ON: false }, "Off"],
  ["FeatureDailyELVReminderSettings", "talura_RTH", {}, undefined],
  [
    "FeatureJawsCheckingReminderSettings",
    "quorlen",
    { TOOL_MAINTENANCE_REMINDER_ON: false, TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD: 10_000 },
    "10,000 Rivets",
  ],
  ["FeatureJawsCheckingReminderSettings", "quorlen", {}, undefined],
  ["FeatureElectronicAngleDetection", "halvek4", { TOOL_CUSTOM_TARGET_PITCH_ANGLE: 0 }, "0°"],
  [
    "FeatureDustExtractionCellSettings",
    "yendra",
    { TOOL_VACUUM_AFTER_RUNTIME_DURATION: 250 },
    "2.5 sec.",
  ],

  ["FeaturePowerGuard", "lurit", { POWER_GUARD: { isPowerGuardActivated: 1 } }, "On"],
  ["FeaturePowerGuard", "lurit", {}, "Off"],
])("%s of %s with %o: %s", (name, model, values, text) => {
  expect(textOf(tool(model, values), name)).toBe(text);
});

const torque = (isHmiLocked: number, modeOfOperation?: number, impactControlModeId?: number) => ({
  HMI_LOCK: { isHmiLocked },
  POWERTRAIN_MODE_OF_OPERATION: { modeOfOperation },
  IMPACT_CONTROL_SETTINGS: { impactControlModeId },
});

test.each([
  [torque(1, soft, 3), "Locked/Soft/LV-3", "Locked/LV-3"],
  [torque(0, hard, 0), "Off/LV-H", "Off/LV-H"],
  [torque(1, levelH, 5), "Locked/LV-H", "Locked/LV-5"],
  [torque(0, undefined, 12), "Off/Hard/LV-12", "Off/LV-12"],
  [{}, "Off/Hard/N/A", "Off/N/A"],
])("the torque level of a tool with %o", (values, withJoint, withoutJoint) => {
  expect(textOf(tool("lurit", values), "FeatureTorqueLevelAdjustment")).toBe(withJoint);
  expect(textOf(tool("noctarin", values), "FeatureTorqueLevelAdjustmentNoJointType")).toBe(
    withoutJoint,
  );
});

test("what is being written shows already, except that the light goes on and off only with the tool", () => {
  const values = { ...panel, ...lit, TOOL_WORKLIGHT_ON: true };
  const written = { TOOL_CONTROL_PANEL_BRIGHTNESS: 100, TOOL_WORKLIGHT_ON: false };
  const status = { writingCapabilities: true, writingDraft: { capabilities: written } };
  const writing = tool("halvek4", values, { _status: status });
  expect(textOf(writing, "FeatureUserInterfaceSettings")).toBe("15 sec. / High");
  expect(textOf(writing, "FeatureWorkLightSettings")).toBe("10 sec. / High");
});
