import { MessageId, sts } from "../../connectivity-module/messages/wire";

/** A record as the wire schema reads it. */
export type WireRecord = Record<string, unknown>;

/** What a tool holds when it leaves the factory. */
const factoryRecords: Partial<Record<MessageId, WireRecord>> = {
  [MessageId.MESSAGE_ID_COMO_VERSION]: {
    SoftwareVersion: "2.4.8",
    HardwareVersion: "1.0.0",
    BootloaderVersion: "0.0.1",
  } satisfies sts.IComoVersion,
  [MessageId.MESSAGE_ID_COMO_POWER_MODE_PROXY]: {
    IsPowerModeEnabled: false,
  } satisfies sts.IComoPowerMode,
  [MessageId.MESSAGE_ID_HCU_BRIGHTNESS]: {
    ModeOfBrightness: sts.Sts_ModeOfBrightness_t.MODE_OF_BRIGHTNESS_FIXED,
    BrightnessPercentage: 70,
  } satisfies sts.IHcuBrightness,
  [MessageId.MESSAGE_ID_HCU_AFTERGLOW_DURATION]: {
    AfterglowDuration: 60,
  } satisfies sts.IHcuAfterglowDuration,
  [MessageId.MESSAGE_ID_WORKLIGHT_BRIGHTNESS]: {
    IsWorklightEnabled: true,
    BrightnessPercentage: 100,
    Is2ndWorklightEnabled: true,
  } satisfies sts.IWorklightBrightness,
  [MessageId.MESSAGE_ID_WORKLIGHT_AFTERGLOW_DURATION]: {
    AfterglowDuration: 10,
  } satisfies sts.IWorklightAfterglowDuration,
  [MessageId.MESSAGE_ID_LASER_CONTROL_SETTINGS]: {
    IsLaserEnabled: true,
    AfterglowDuration: 10,
  } satisfies sts.ILaserControlSettings,
  [MessageId.MESSAGE_ID_VACUUM_SETTINGS]: {
    VacuumPreruntime: 1,
    VacuumAfterruntime: 5,
  } satisfies sts.IVacuumSettings,
  [MessageId.MESSAGE_ID_CRASH_DETECTION]: {
    IsCrashDetectionEnabled: true,
  } satisfies sts.ICrashDetection,
  [MessageId.MESSAGE_ID_TOOL_ORIENTATION_SETTINGS]: {
    UserDefinedTargetPitchAngle: 90,
  } satisfies sts.IToolOrientationSettings,
  [MessageId.MESSAGE_ID_DAILY_ELV_REMINDER]: {
    IsDailyElvReminderEnabled: true,
    DailyElvReminderCounterCurrentValue: 35,
    DailyElvReminderAlertSetThreshold: 100,
  } satisfies sts.IDailyElvReminder,
  [MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS]: {
    IsServiceReminderEnabled: true,
    ServiceReminderCounterCurrentValue: 1350,
    ServiceReminderCounterAlertThreshold: 1500,
  } satisfies sts.IServiceReminderSettings,
  [MessageId.MESSAGE_ID_REST_REMINDER]: {
    IsRestReminderEnabled: false,
    RestReminderAlertSetThreshold: 60,
    RestReminderAlertResetThreshold: 10,
  } satisfies sts.IRestReminder,
  [MessageId.MESSAGE_ID_POWERTRAIN_MODE_OF_OPERATION]: {
    ActiveModeOfOperation: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_AUTO_MODE,
    ActiveSpeedLevel: 3,
  } satisfies sts.IPowertrainModeOfOperation,
  [MessageId.MESSAGE_ID_POWERTRAIN_COUNT_OF_SPEED_LEVELS]: {
    CountOfSpeedLevels: 3,
  } satisfies sts.IPowertrainCountOfSpeedLevels,
  [MessageId.MESSAGE_ID_POWERTRAIN_RPM_PER_SPEED_LEVEL]: {
    RpmPerSpeedLevel: [260, 500, 740],
    JointConfirmationIndex: 0,
  } satisfies sts.IPowertrainRpmPerSpeedLevel,
  [MessageId.MESSAGE_ID_POWERTRAIN_TARGET_SPEED_PROFILE_SETTINGS]: {
    IsTargetSpeedProfileControlEnabled: true,
  } satisfies sts.IPowertrainTargetSpeedProfileSettings,
  [MessageId.MESSAGE_ID_POWERTRAIN_ADAPTIVE_SPEED_CONTROL_SETTINGS]: {
    AdaptiveSpeedControlEnableSetting: true,
  } satisfies sts.IPowertrainAdaptiveSpeedControlSettings,
  [MessageId.MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS]: {
    MaxSpeedPercentageSetting: 100,
    RampUpTimeSetting: 0,
  } satisfies sts.IPowertrainElectronicPrecisionControlSettings,
  [MessageId.MESSAGE_ID_KICKBACK_CONTROL_SETTINGS]: {
    KickbackControlEnableSetting: true,
    KickbackControlSensitivitySetting:
      sts.Sts_KickbackControlSensitivity_t.KICKBACK_CONTROL_SENSITIVITY_LEVEL_REGULAR,
  } satisfies sts.IKickbackControlSettings,
  [MessageId.MESSAGE_ID_IMPACT_CONTROL_SETTINGS]: {
    FallbackReactionTime: 16383,
    ImpactControlModeId: 0,
    ImpactDetectionSensitivity: 3,
    IsImpactControlEnabled: false,
    MaxSpindleSpeedBeforeReaction: 230,
    MaxSpindleSpeedInReaction: 100,
    ReactionDuration: 5,
  } satisfies sts.IImpactControlSettings,
};

/** These fields say which of several records of one kind is meant. */
const selectors = {
  SpecificModeOfOperation: sts.Sts_ModeOfOperation_t,
  SpecificApplicationSelect: sts.Sts_ApplicationSelect_t,
  SpecificSpindleMotion: sts.Sts_SpindleMotion_t,
} as const;

/** The settings of one tool. */
export class ToolRecords {
  private readonly held = new Map<string, WireRecord>();

  constructor() {
    this.reset();
  }

  reset(): void {
    this.held.clear();
    for (const id of Object.keys(factoryRecords)) this.read(Number(id), {});
  }

  /** Undefined when tools have no such record. */
  read(id: MessageId, asked: WireRecord): WireRecord | undefined {
    const factory = factoryRecords[id];
    const name = nameOf(id, asked);
    if (!this.held.has(name) && factory) {
      const chosen = Object.fromEntries(
        Object.keys(selectors).flatMap((field) => pick(asked, field)),
      );
      this.held.set(name, { ...factory, ...chosen });
    }
    return this.held.get(name);
  }

  /** What a write leaves out stays as it was. */
  write(id: MessageId, written: WireRecord): WireRecord | undefined {
    const before = this.read(id, written);
    if (!before) return undefined;
    const given = Object.entries(written).filter(
      ([field, value]) => field in before && value !== undefined && value !== null,
    );
    const after = { ...before, ...Object.fromEntries(given) };
    this.held.set(nameOf(id, written), after);
    return after;
  }

  /** By readable names, as somebody who looks at the tool wants them. */
  list(): Record<string, WireRecord> {
    return Object.fromEntries(this.held);
  }
}

function pick(record: WireRecord, field: string): Array<[string, unknown]> {
  const value = record[field];
  return value === undefined || value === null ? [] : [[field, value]];
}

function nameOf(id: MessageId, record: WireRecord): string {
  const chosen = Object.entries(selectors).flatMap(([field, names]) =>
    pick(record, field).map(([, value]) => (names as Record<number, string>)[Number(value)]),
  );
  return [MessageId[id].replace("MESSAGE_ID_", ""), ...chosen].join(" ");
}
