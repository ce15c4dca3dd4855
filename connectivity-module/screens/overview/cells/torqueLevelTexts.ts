import { tc } from "#/connectivity-module/host/texts";
import { levelH, soft } from "#/connectivity-module/state/nfc/jointTypes";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

// The torque settings of a tool in short: lock, joint type and level, as in "Locked/Soft/LV-3".

const lock = ({ capabilities }: DeviceRecord) =>
  tc(
    capabilities.HMI_LOCK?.value?.isHmiLocked === 1
      ? "toolDetail.torqueLevelAdjustment.lock"
      : "common.off",
  );

const highest = "LV-H";

function level({ capabilities }: DeviceRecord) {
  const number = capabilities.IMPACT_CONTROL_SETTINGS?.value?.impactControlModeId;
  if (number === undefined) return tc("error.notAvailable");
  return number === 0 ? highest : `LV-${number}`;
}

export const torqueLevel = (tool: DeviceRecord) => `${lock(tool)}/${level(tool)}`;

/** The highest level is for all joints, so no joint type is shown. Some tools report this level as a joint type. */
export function torqueLevelWithJoint(tool: DeviceRecord) {
  const mode = tool.capabilities.POWERTRAIN_MODE_OF_OPERATION?.value;
  const jointType = typeof mode === "object" ? mode.modeOfOperation : undefined;
  if (jointType === levelH || level(tool) === highest) return `${lock(tool)}/${highest}`;
  const joint = tc(`toolDetail.torqueLevelAdjustment.${jointType === soft ? "soft" : "hard"}`);
  return `${lock(tool)}/${joint}/${level(tool)}`;
}
