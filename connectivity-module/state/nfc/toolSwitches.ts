import type { DeviceRecord } from "../tool/record";
import { valueOf } from "../tool/selectors";

// What is switched on at an NFC tool. Its flags are numbers, of which only 1 means on.

export const isPowerGuardOn = (tool: DeviceRecord): boolean =>
  valueOf(tool, "POWER_GUARD")?.isPowerGuardActivated === 1;

export const isBuzzerSoundOn = (tool: DeviceRecord): boolean =>
  valueOf(tool, "BUZZER_SOUND")?.isBuzzerSoundEnabled === 1;

export const isKickbackControlOn = (tool: DeviceRecord): boolean =>
  valueOf(tool, "KICKBACK_CONTROL_SETTINGS")?.kickbackControlEnableSetting === 1;

export const isServiceReminderOn = (tool: DeviceRecord): boolean =>
  valueOf(tool, "SERVICE_REMINDER_SETTINGS")?.isServiceReminderEnabled === 1;
