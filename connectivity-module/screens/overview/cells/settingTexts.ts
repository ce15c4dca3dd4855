import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { formatNumber } from "#/connectivity-module/host/numbers";
import { type ModuleTextKey, tc } from "#/connectivity-module/host/texts";
import {
  isBuzzerSoundOn,
  isKickbackControlOn,
  isPowerGuardOn,
  isServiceReminderOn,
} from "#/connectivity-module/state/nfc/toolSwitches";
import { stopsOf } from "#/connectivity-module/state/tool/choices";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import {
  type CapabilityData,
  selectCapabilityData,
  valueOf,
} from "#/connectivity-module/state/tool/selectors";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";

// The values in the setting rows of a tool's page. `undefined` means that the tool lacks the setting.

const onOrOff = (isOn: boolean) => tc(isOn ? "common.on" : "common.off");

/** The word for the value's stop on the slider, or `otherwise` for a stop without a word. */
function choiceText(
  { data, meta }: CapabilityData<CapabilityName>,
  otherwise: ModuleTextKey = "error.notAvailable",
) {
  return tc(stopsOf(meta).find(({ value }) => value === data)?.text ?? otherwise);
}

type Light = "CONTROL_PANEL" | "WORKLIGHT";

/** Afterglow time and brightness. Some tools have only one of them. */
function lightText(
  tool: DeviceRecord,
  light: Light,
  { afterGlow, brightness }: { afterGlow?: true; brightness?: true } = {},
) {
  const texts: string[] = [];
  if (afterGlow) {
    const seconds = valueOf(tool, `TOOL_${light}_AFTERGLOW_DURATION`);
    texts.push(
      seconds === undefined
        ? tc("error.notAvailable")
        : `${seconds} ${tc("toolDetail.commonAfterGlow.durationUnit")}`,
    );
  }
  if (brightness) {
    const chosen = selectCapabilityData(tool, `TOOL_${light}_BRIGHTNESS`);
    texts.push(chosen ? choiceText(chosen) : tc("error.notAvailable"));
  }
  return texts.length > 0 ? texts.join(tc("toolDetail.commonBrightness.line")) : undefined;
}

export const userInterface = (tool: DeviceRecord) =>
  lightText(tool, "CONTROL_PANEL", getToolUIConfigByElo(tool.eloNumber).hcu);

export function workLight(tool: DeviceRecord) {
  const { workLight: rows } = getToolUIConfigByElo(tool.eloNumber);
  // The value that the tool has reported, not the one being written: until the write succeeds, the light stays as it
  // is.
  const isOn = !rows?.switch || tool.capabilities.TOOL_WORKLIGHT_ON?.value === true;
  return isOn ? lightText(tool, "WORKLIGHT", rows) : tc("common.off");
}

const favoriteSpeed =
  (name: `POWERTRAIN_FAVORITE_MODE_${"" | "HAMMER_RIGHT_"}MAX_SPEED`, otherwise?: ModuleTextKey) =>
  (tool: DeviceRecord) => {
    const chosen = selectCapabilityData(tool, name);
    return chosen?.data !== undefined && chosen.meta ? choiceText(chosen, otherwise) : undefined;
  };
export const hammerSpeed = favoriteSpeed("POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED");
export const drillSpeed = favoriteSpeed(
  "POWERTRAIN_FAVORITE_MODE_MAX_SPEED",
  "toolDetail.favoriteMode.adjustment.mid",
);

export function restReminder(tool: DeviceRecord) {
  return valueOf(tool, "TOOL_REST_REMINDER_ON")
    ? `${formatNumber(valueOf(tool, "TOOL_REST_REMINDER_ALERT_THRESHOLD"))} ${tc("toolDetail.restReminder.cellUnit")}`
    : tc("common.off");
}

export const maintenanceReminder = (tool: DeviceRecord) =>
  onOrOff(valueOf(tool, "TOOL_MAINTENANCE_REMINDER_ON") ?? false);

/** The limit is stored as that of the maintenance reminder, which these tools don't have. */
export function jawsCheckingReminder(tool: DeviceRecord) {
  const rivets = valueOf(tool, "TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD");
  return rivets === undefined
    ? undefined
    : `${formatNumber(rivets)} ${tc("toolDetail.jawsCheckingReminder.rivets")}`;
}

export function angleDetection(tool: DeviceRecord) {
  const degrees = valueOf(tool, "TOOL_CUSTOM_TARGET_PITCH_ANGLE");
  return degrees === undefined
    ? undefined
    : `${degrees}${tc("toolDetail.electronicAngleDetection.durationUnit")}`;
}

/** The tool counts hundredths of a second. */
export function dustExtraction(tool: DeviceRecord) {
  const afterRuntime = valueOf(tool, "TOOL_VACUUM_AFTER_RUNTIME_DURATION");
  return afterRuntime === undefined
    ? undefined
    : `${afterRuntime / 100} ${tc("toolDetail.dustExtraction.durationUnit")}`;
}

export function dailyELVReminder(tool: DeviceRecord) {
  const isOn = valueOf(tool, "TOOL_ELV_REMINDER_ON");
  return isOn === undefined ? undefined : onOrOff(isOn);
}

export const simulatedServiceReminder = ({ simulateServiceReminderSetting }: DeviceRecord) =>
  onOrOff(simulateServiceReminderSetting?.enabled === true);

export const serviceReminder = (tool: DeviceRecord) => onOrOff(isServiceReminderOn(tool));
export const powerGuard = (tool: DeviceRecord) => onOrOff(isPowerGuardOn(tool));
export const buzzerSound = (tool: DeviceRecord) => onOrOff(isBuzzerSoundOn(tool));
export const kickbackControl = (tool: DeviceRecord) => onOrOff(isKickbackControlOn(tool));
