import { filter, map } from "rxjs";

import type { CapabilityName } from "#/connectivity-module/vocabulary/nfcCapabilities";

import { reducerOf } from "../../reducers";
import type { ToolFlow } from "../../rootState";
import type { NfcSettings } from "../../tool/capabilities";
import { levelH } from "../jointTypes";
import { type NfcToolRead, nfcToolRead, type NfcToolWrite, nfcToolWrite } from "../nfc";
import { type Deed, nfcToolOutcomes, type Switch, type TorqueLevelSetting } from "../toolFeatures";

const { switched, succeeded, failed } = nfcToolOutcomes;

interface Press {
  id: string;
  uid: string;
}

const writeSwitch = (name: Switch, press: Press & { enabled: boolean }, caps: NfcSettings) => {
  const { id, uid, enabled } = press;
  return nfcToolWrite(id, uid, caps, switched(name, id, enabled), failed(name, id));
};
const write = (
  name: Deed,
  { id, uid }: Press,
  caps: NfcSettings,
  expected?: NfcSettings,
  readBefore?: readonly CapabilityName[],
) => nfcToolWrite(id, uid, caps, succeeded(name, id), failed(name, id), expected, readBefore);

const flag = (isOn: boolean) => (isOn ? 1 : 0);

/** Level H is a mode of its own, without a number. */
const torqueSettings = ({ locked, torqueLevel, jointType }: TorqueLevelSetting): NfcSettings => ({
  HMI_LOCK: { isHmiLocked: flag(locked) },
  ...(jointType !== levelH && { IMPACT_CONTROL_SETTINGS: { impactControlModeId: torqueLevel } }),
  ...(jointType &&
    (jointType === levelH || torqueLevel !== 0) && {
      POWERTRAIN_MODE_OF_OPERATION: { modeOfOperation: jointType },
    }),
});

/** Turns a press on one of the tool's pages into the read or write that it needs. */
const tapFor = reducerOf<NfcToolRead | NfcToolWrite | undefined>({
  "tool/SWITCH_SERVICE_REMINDER": (_none, press) =>
    writeSwitch("SWITCH_SERVICE_REMINDER", press, {
      SERVICE_REMINDER_SETTINGS: { isServiceReminderEnabled: flag(press.enabled) },
    }),
  "tool/SWITCH_POWER_GUARD": (_none, press) =>
    writeSwitch("SWITCH_POWER_GUARD", press, {
      POWER_GUARD: { isPowerGuardActivated: flag(press.enabled) },
    }),
  "tool/SWITCH_BUZZER_SOUND": (_none, press) =>
    writeSwitch("SWITCH_BUZZER_SOUND", press, {
      BUZZER_SOUND: { isBuzzerSoundEnabled: flag(press.enabled) },
    }),
  "tool/SWITCH_KICKBACK_CONTROL": (_none, press) =>
    writeSwitch("SWITCH_KICKBACK_CONTROL", press, {
      KICKBACK_CONTROL_SETTINGS: { kickbackControlEnableSetting: flag(press.enabled) },
    }),
  "tool/TORQUE_LEVEL_APPLY_SETTING_TAPPED": (_none, press) =>
    write("TORQUE_LEVEL_APPLY_SETTING", press, torqueSettings(press.caps)),
  "tool/FAVORITE_TORQUE_LEVELS_APPLY_SETTING_TAPPED": (_none, press) =>
    write("FAVORITE_TORQUE_LEVELS_APPLY_SETTING", press, {
      FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: [...press.enableds] },
    }),
  "tool/RESET_SERVICE_REMINDER": (_none, press) =>
    write(
      "RESET_SERVICE_REMINDER",
      press,
      { SERVICE_REMINDER_SETTINGS: { serviceReminderCommand: 1 } },
      { SERVICE_REMINDER_SETTINGS: { serviceReminderCounterCurrentValue: 0 } },
      // The service is recorded with what the tool has counted by now.
      ["SERVICE_REMINDER_SETTINGS", "SERVICE_RECORDS", "RUNTIME_MOTOR_COUNTER"],
    ),

  // The app keeps this reminder itself. The tap only reads the tool, for its current clutch counter.
  "tool/SWITCH_SIMULATE_SERVICE_REMINDER": (_none, { id, uid, enabled }) => {
    const name = "SWITCH_SIMULATE_SERVICE_REMINDER";
    return nfcToolRead(uid, [], switched(name, id, enabled), failed(name, id));
  },
  "tool/RESET_SIMULATE_SERVICE_REMINDER": (_none, { id, uid }) => {
    const name = "RESET_SIMULATE_SERVICE_REMINDER";
    return nfcToolRead(uid, [], succeeded(name, id), failed(name, id));
  },
});

export const setTool: ToolFlow = (action$) =>
  action$.pipe(
    map((press) => tapFor(undefined, press)),
    filter((request) => request !== undefined),
  );
