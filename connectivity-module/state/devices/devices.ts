import type { Position } from "#/platform/location/contract";

import { action } from "../action";
import type { DeviceRecord } from "../tool/record";

/** Actions for the list of tools. Those for a single tool are in `deviceActions`. */
export const devicesActions = {
  /** Removes tools that were not seen for `timeout` milliseconds: once, or repeatedly with `interval`. */
  scheduleClearNoSeeDevice: (timeout: number, interval: boolean) =>
    action("SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_SCHEDULE", { timeout, interval }),
  stopScheduleClearNoSeeDevice: () => action("SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_STOP_SCHEDULE"),
  performClearNoSeeDevice: (timeout: number) =>
    action("SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_PERFORM", { timeout }),
  passedPreCheckForConnection: ({ id, autoConnect }: { id: string; autoConnect?: boolean }) =>
    action("device/PASSED_PRE_CHECK_FOR_CONNECTION", { id, autoConnect }),
  removeDevice: (device: DeviceRecord) => action("REMOVE_DEVICE", { device }),
  /** The member has closed the message about lost tools. */
  lostToolsSeen: () => action("LOST_TOOLS_SEEN"),
  /** Stands for a press on a simulated tool. */
  simulateUserHMIAction: ({ id }: { id: string }) => action("SIMULATE_USER_HMI_ACTION", { id }),
  updateDevicesGeolocation: (geolocation: Position | null) =>
    action("DEVICE_GEOLOCATION_UPDATE", { geolocation }),
};
