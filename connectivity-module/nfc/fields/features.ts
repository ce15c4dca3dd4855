import { many, map, type ParserPrinter, ParsingError, PrintingError } from "../kit/codec";
import { bool, uint16, uint32, uint8 } from "../kit/fields";
import { areaOf, byName, entryOf, type Named } from "./entries";
import { StatusEvent } from "./featureValues";
import { anyOf } from "./members";
import { FeatureId } from "./messageIds";

// Memory area 4: the tool's settings and its status. Mails carry settings in the same format.

export const worklightAfterglowDuration = anyOf({ duration: uint16 });

export const hmiLock = anyOf({ isHmiLocked: bool, isHmiLockByToolPermitted: bool });

export const serviceReminderSettings = anyOf({
  /** 1 resets the counter. */
  serviceReminderCommand: bool,
  isServiceReminderEnabled: bool,
  serviceReminderCounterCurrentValue: uint32,
  serviceReminderCounterAlertThreshold: uint32,
});

export const powertrainModeOfOperation = anyOf({
  /** A `ModeOfOperation`. */
  modeOfOperation: uint8,
  speedLevel: uint32,
});

export const impactControlSettings = anyOf({
  /** A `ModeOfOperation`. */
  specificModeOfOperation: uint8,
  /** A `SpindleMotion`. */
  specificSpindleMotion: uint8,
  /** The torque level. */
  impactControlModeId: uint32,
});

export const industrialProcessControlSettings = anyOf({
  /** A `ModeOfProcessControl`. */
  specificModeOfProcessControl: uint8,
  /** A `ProcessControlCommand`. */
  processControlCommand: uint8,
  batchTighteningNumber: uint32,
  usedTighteningNumber: uint32,
  extraTighteningNumber: uint8,
});

export const powerGuard = anyOf({ isPowerGuardActivated: bool });

export const buzzerSound = anyOf({ isBuzzerSoundEnabled: bool });

export const kickbackControlSettings = anyOf({
  kickbackControlEnableSetting: bool,
  /** A `KickbackControlSensitivityLevel`. */
  sensitivitySetting: bool,
});

/** 32 flags, beginning with the lowest bit. */
export const bitswitch32: ParserPrinter<number[]> = map(uint32, {
  apply: (word) => Array.from({ length: 32 }, (_, bit) => (word >>> bit) & 1),
  unapply(flags) {
    if (flags.length !== 32 || flags.some((flag) => flag !== 0 && flag !== 1))
      throw new PrintingError("32 flags of 0 or 1 are expected");
    return flags.reduce((word, flag, bit) => word + flag * 2 ** bit, 0);
  },
});

export const favoriteTorqueLevel = anyOf({ isTorqueLevelCustomized: bitswitch32 });

const statusWith = (readUnknown: (code: number) => number) => {
  const event = map(uint8, {
    apply: (code) => (StatusEvent[code] === undefined ? readUnknown(code) : code),
    unapply: (code) => code,
  });
  return anyOf({ error: many(event, 4), warning: many(event, 4) });
};

export const mcuSatus = statusWith((code) => {
  throw new ParsingError(`${code} is not valid MCU StatusEvent`);
});

/** The settings that a mail can change. */
export const settingCodecs = {
  SERVICE_REMINDER_SETTINGS: serviceReminderSettings,
  POWERTRAIN_MODE_OF_OPERATION: powertrainModeOfOperation,
  WORKLIGHT_AFTERGLOW_DURATION: worklightAfterglowDuration,
  KICKBACK_CONTROL_SETTINGS: kickbackControlSettings,
  IMPACT_CONTROL_SETTINGS: impactControlSettings,
  HMI_LOCK: hmiLock,
  INDUSTRIAL_PROCESS_CONTROL_SETTINGS: industrialProcessControlSettings,
  POWER_GUARD: powerGuard,
  BUZZER_SOUND: buzzerSound,
  FAVORITE_TORQUE_LEVEL: favoriteTorqueLevel,
};

/** The codec of each feature's body. */
export const ppsF = { ...settingCodecs, MCU_STATUS: mcuSatus };

export type FeatureValues = Named<typeof ppsF>;

const named = byName<FeatureValues>(FeatureId, "feature");

export const Feature = { fromMessages: named.fromEntries, toMessages: named.toEntries };

const texts = { called: "message", logged: "feature operation" };

export const message = entryOf(FeatureId, ppsF, texts);

export const area4: ParserPrinter<FeatureValues> = areaOf(message, named);

/**
 * Reads status events that the app does not know as `UNDEFINED`, so that a tool with newer firmware can still be read
 * and set.
 */
export const area4OfAnyFirmware: ParserPrinter<FeatureValues> = areaOf(
  entryOf(FeatureId, { ...ppsF, MCU_STATUS: statusWith(() => StatusEvent.UNDEFINED) }, texts),
  named,
);
