import { ModeOfOperation, type ToolValues } from "../../nfc";
import { sameValue } from "../../vocabulary/sameValue";
import { torqueLevelNumber } from "../nfc/torqueLevelNumber";
import { valuesOf } from "../reports/reportedTool";
import type { DeviceRecord } from "../tool/record";

interface Setting {
  name: string;
  /** Returns `undefined` if the tool hasn't reported the value. */
  read: (values: ToolValues) => unknown;
  /** If set, only a change to this value counts. */
  wanted?: unknown;
}

const mode = (name: string, wanted: ModeOfOperation): Setting => ({
  name: `POWERTRAIN_MODE_OF_OPERATION_${name}`,
  read: ({ POWERTRAIN_MODE_OF_OPERATION: value }) => value?.modeOfOperation,
  wanted,
});

const settings: readonly Setting[] = [
  {
    name: "TOOL_CONTROL_PANEL_LOCKED",
    read: ({ HMI_LOCK: value }) => value && value.isHmiLocked === 1,
  },
  {
    name: "POWERTRAIN_IMPACT_CONTROL",
    read: ({ IMPACT_CONTROL_SETTINGS: value }) => value && { modeId: value.impactControlModeId },
  },
  mode("AUTO", ModeOfOperation.AUTO),
  mode("SOFT", ModeOfOperation.SOFT),
  mode("MANUAL", ModeOfOperation.MANUAL),
  {
    name: "TOOL_MAINTENANCE_REMINDER_ON",
    read: ({ SERVICE_REMINDER_SETTINGS: value }) => value && value.isServiceReminderEnabled === 1,
  },
  {
    name: "POWER_GUARD_ON",
    read: ({ POWER_GUARD: value }) => value && value.isPowerGuardActivated === 1,
  },
  {
    name: "BUZZER_SOUND_ON",
    read: ({ BUZZER_SOUND: value }) => value && value.isBuzzerSoundEnabled === 1,
  },
  {
    name: "KICKBACK_CONTROL_ON",
    read: ({ KICKBACK_CONTROL_SETTINGS: value }) =>
      value && value.kickbackControlEnableSetting === 1,
  },
  {
    name: "FAVORITE_TORQUE_LEVELS",
    read: ({ FAVORITE_TORQUE_LEVEL: value }) =>
      value && torqueLevelNumber(value.isTorqueLevelCustomized),
  },
];

/** What a tap has changed of a tool's settings. */
export function changedSettings(before: DeviceRecord, after: DeviceRecord) {
  const [old, now] = [valuesOf<ToolValues>(before), valuesOf<ToolValues>(after)];
  return settings.flatMap(({ name, read, wanted }) => {
    const [previousValue, value] = [read(old), read(now)];
    const isChanged =
      previousValue !== undefined &&
      !sameValue(previousValue, value) &&
      (wanted === undefined || value === wanted);
    return isChanged ? [{ name, value, previousValue }] : [];
  });
}
