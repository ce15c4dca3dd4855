import { eloNumbers } from "../../catalogue/products";
import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import type { FeatureValues } from "../fields/features";
import {
  KickbackControlSensitivityLevel,
  ModeOfOperation,
  ModeOfProcessControl,
  ProcessControlCommand,
  SpindleMotion,
} from "../fields/featureValues";
import { DynamicProtocolVersion } from "../protocolVersions";

/** What tools are set to when they leave the factory. */
export const settingDefaults = {
  WORKLIGHT_AFTERGLOW_DURATION: { duration: 5 },
  HMI_LOCK: { isHmiLocked: 0, isHmiLockByToolPermitted: 0 },
  SERVICE_REMINDER_SETTINGS: {
    serviceReminderCommand: 1,
    isServiceReminderEnabled: 0,
    serviceReminderCounterCurrentValue: 0,
    serviceReminderCounterAlertThreshold: 0,
  },
  POWERTRAIN_MODE_OF_OPERATION: { speedLevel: 100, modeOfOperation: ModeOfOperation.FAVORITE },
  IMPACT_CONTROL_SETTINGS: {
    specificModeOfOperation: ModeOfOperation.SPEED_SELECTION,
    specificSpindleMotion: SpindleMotion.ROTATE_LEFT,
    impactControlModeId: 12,
  },
  INDUSTRIAL_PROCESS_CONTROL_SETTINGS: {
    specificModeOfProcessControl: ModeOfProcessControl.DEFAULT,
    processControlCommand: ProcessControlCommand.UNDEFINED,
    batchTighteningNumber: 50,
    usedTighteningNumber: 0,
    extraTighteningNumber: 5,
  },
  POWER_GUARD: { isPowerGuardActivated: 0 },
  BUZZER_SOUND: { isBuzzerSoundEnabled: 0 },
  KICKBACK_CONTROL_SETTINGS: {
    kickbackControlEnableSetting: 0,
    sensitivitySetting: KickbackControlSensitivityLevel.REGULAR,
  },
  FAVORITE_TORQUE_LEVEL: {
    isTorqueLevelCustomized: Array.from({ length: 32 }, (_, level) => (level < 12 ? 1 : 0)),
  },
} satisfies FeatureValues;

export const featureDefaults = {
  ...settingDefaults,
  MCU_STATUS: { error: [0, 0, 0, 0], warning: [0, 0, 0, 0] },
} satisfies FeatureValues;

/** Settings that have other defaults in all families but the oldest. */
const newerDefaults: FeatureValues = {
  SERVICE_REMINDER_SETTINGS: {
    serviceReminderCommand: 1,
    isServiceReminderEnabled: 1,
    serviceReminderCounterCurrentValue: 0,
    serviceReminderCounterAlertThreshold: 1800,
  },
  POWERTRAIN_MODE_OF_OPERATION: { speedLevel: 100, modeOfOperation: ModeOfOperation.AUTO },
  IMPACT_CONTROL_SETTINGS: {
    specificModeOfOperation: ModeOfOperation.SPEED_SELECTION,
    specificSpindleMotion: SpindleMotion.ROTATE_LEFT,
    impactControlModeId: 1,
  },
};

/** Lets every capability be looked up. Those that are not features have no default. */
type Defaults = FeatureValues & {
  [Name in Exclude<CapabilityName, keyof FeatureValues>]?: undefined;
};
const generic: Defaults = featureDefaults;
const newer: Defaults = newerDefaults;

export const featureDefaultsByElo = <Name extends CapabilityName>(
  elo: string,
  name: Name,
): Defaults[Name] => (elo === eloNumbers.wistel ? undefined : newer[name]) ?? generic[name];

/** The two oldest families speak the older protocol. */
export const protocolVersionDefaults = (elo: string): string =>
  elo === eloNumbers.zandorPlus || elo === eloNumbers.wistel
    ? DynamicProtocolVersion.V2_1_4
    : DynamicProtocolVersion.MAX;
