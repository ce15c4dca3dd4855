import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { valueOf } from "#/connectivity-module/state/tool/selectors";

/**
 * The values that switch the mode for thin air on and off. No slider offers those of `on`, so a tool that has them is
 * in this mode.
 */
export const highAltitude = {
  on: { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 89, POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: 160 },
  off: { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 90, POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: 150 },
} satisfies Record<string, BluetoothValues>;

type Setting = keyof typeof highAltitude.on;

export const isForHighAltitude = (tool: DeviceRecord, name: Setting): boolean =>
  valueOf(tool, name) === highAltitude.on[name];

export const isInHighAltitudeMode = (tool: DeviceRecord): boolean =>
  (Object.keys(highAltitude.on) as Setting[]).every((name) => isForHighAltitude(tool, name));
