import { eloNumbers } from "../../catalogue/products";
import type { FeatureValues } from "../fields/features";
import {
  KickbackControlSensitivityLevel,
  ModeOfOperation,
  ModeOfProcessControl,
  ProcessControlCommand,
  SpindleMotion,
} from "../fields/featureValues";

/** What tools are set to when they leave the factory. */
export const featureDefaults = {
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
  MCU_STATUS: { error: [0, 0, 0, 0], warning: [0, 0, 0, 0] },
} satisfies FeatureValues;

/** All families but the oldest differ in these. */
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

export const featureDefaultsByElo = <Name extends keyof FeatureValues>(
  elo: string,
  name: Name,
): FeatureValues[Name] =>
  (elo === eloNumbers.wistel ? undefined : newerDefaults[name]) ?? featureDefaults[name];
