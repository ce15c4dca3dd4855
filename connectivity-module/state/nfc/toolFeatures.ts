import type { Position } from "#/platform/location/contract";

import type { Failure } from "../../nfc/fields/failureMemory";
import { action } from "../action";
import type { ServiceRecord } from "../cloud";

/**
 * What the torque page sets. `torqueLevel` 0 is level H. `jointType` is one of `jointTypes.ts` or another mode that the
 * tool was in; tools without joint types have none.
 */
export interface TorqueLevelSetting {
  locked: boolean;
  torqueLevel: number;
  jointType?: number;
}

/** The member's actions on the pages of an NFC tool. Those with a `uid`, the tool's tag, ask for a tap. */
export const nfcToolActions = {
  switchSimulateServiceReminder: (uid: string, enabled: boolean) =>
    action("tool/SWITCH_SIMULATE_SERVICE_REMINDER", { uid, enabled }),
  resetSimulateServiceReminder: (uid: string) =>
    action("tool/RESET_SIMULATE_SERVICE_REMINDER", { uid }),
  switchServiceReminder: (uid: string, enabled: boolean) =>
    action("tool/SWITCH_SERVICE_REMINDER", { uid, enabled }),
  resetServiceReminder: (uid: string) => action("tool/RESET_SERVICE_REMINDER", { uid }),
  switchPowerGuard: (uid: string, enabled: boolean) =>
    action("tool/SWITCH_POWER_GUARD", { uid, enabled }),
  switchBuzzerSound: (uid: string, enabled: boolean) =>
    action("tool/SWITCH_BUZZER_SOUND", { uid, enabled }),
  switchKickbackControl: (uid: string, enabled: boolean) =>
    action("tool/SWITCH_KICKBACK_CONTROL", { uid, enabled }),
  toolTorqueLevelApplySettingTapped: (uid: string, caps: TorqueLevelSetting) =>
    action("tool/TORQUE_LEVEL_APPLY_SETTING_TAPPED", { uid, caps }),
  /** 32 flags of 1 or 0. */
  toolFavoriteTorqueLevelsApplySettingTapped: (uid: string, enableds: readonly number[]) =>
    action("tool/FAVORITE_TORQUE_LEVELS_APPLY_SETTING_TAPPED", { uid, enableds }),
  triggerServiceRequiredAlert: () => action("tool/TRIGGER_SERVICE_ALERT"),

  displayRefreshBubble: () => action("tool/DISPLAY_REFRESH_BUBBLE"),
  clearRefreshBubble: () => action("tool/CLOSE_REFRESH_BUBBLE"),
  getNfcFailureMemory: (failures: readonly Failure[]) =>
    action("GET_NFC_FAILURE_MEMORY", { failures }),
  getNfcServiceRecordFromCloud: (
    serviceRecordsFromCloud: readonly ServiceRecord[] | undefined,
    id: string,
  ) => action("GET_NFC_SERVICE_RECORD_FROM_CLOUD", { serviceRecordsFromCloud, id }),
  closeToolStandbyModalPressed: (id: string, donotShowAgain: boolean) =>
    action("tool/NFC_TOOL_CLOSE_STANDBY_MODAL", { id, donotShowAgain }),
  updateNfcDeviceGeolocation: (id: string, geolocation?: Position) =>
    action("tool/UPDATE_GEOLOCATION", { id, geolocation }),
};

export type Switch =
  | "SWITCH_SIMULATE_SERVICE_REMINDER"
  | "SWITCH_SERVICE_REMINDER"
  | "SWITCH_POWER_GUARD"
  | "SWITCH_BUZZER_SOUND"
  | "SWITCH_KICKBACK_CONTROL";
export type Deed =
  | "RESET_SIMULATE_SERVICE_REMINDER"
  | "RESET_SERVICE_REMINDER"
  | "TORQUE_LEVEL_APPLY_SETTING"
  | "FAVORITE_TORQUE_LEVELS_APPLY_SETTING";

interface Done<Type> {
  type: Type;
  id: string;
  /** When a write was done. */
  timestamp?: number;
}
type Switched = {
  [Name in Switch]: Done<`tool/${Name}_SUCCESSFUL`> & { curValue: boolean; preValue: boolean };
}[Switch];
type Succeeded = { [Name in Deed]: Done<`tool/${Name}_SUCCESSFUL`> }[Deed];
type Failed = { [Name in Switch | Deed]: { type: `tool/${Name}_FAILED`; id: string } }[
  | Switch
  | Deed];

/** The actions that report how a `Switch` or `Deed` has ended. */
export const nfcToolOutcomes = {
  switched: (name: Switch, id: string, curValue: boolean) =>
    ({ type: `tool/${name}_SUCCESSFUL`, id, curValue, preValue: !curValue }) as Switched,
  succeeded: (name: Deed, id: string) => ({ type: `tool/${name}_SUCCESSFUL`, id }) as Succeeded,
  failed: (name: Switch | Deed, id: string) => ({ type: `tool/${name}_FAILED`, id }) as Failed,
};
