import { sts } from "#/connectivity-module/messages/wire";

/** A record with the field names of the wire schema. */
export type WireRecord = Record<string, unknown>;

type MessageName = keyof typeof sts.Sts_MessageId_t;
export type RecordName = MessageName extends `MESSAGE_ID_${infer Name}` ? Name : never;

/** The factory settings of every tool, unless its model has its own. */
export const factoryRecords: Partial<Record<RecordName, WireRecord>> = {
  COMO_VERSION: {
    SoftwareVersion: "2.4.8",
    HardwareVersion: "1.0.0",
    BootloaderVersion: "0.0.1",
  } satisfies sts.IComoVersion,
  COMO_POWER_MODE_PROXY: {
    IsPowerModeEnabled: false,
  } satisfies sts.IComoPowerMode,
  HCU_BRIGHTNESS: {
    ModeOfBrightness: sts.Sts_ModeOfBrightness_t.MODE_OF_BRIGHTNESS_FIXED,
    BrightnessPercentage: 70,
  } satisfies sts.IHcuBrightness,
  HCU_AFTERGLOW_DURATION: {
    AfterglowDuration: 60,
  } satisfies sts.IHcuAfterglowDuration,
  WORKLIGHT_BRIGHTNESS: {
    IsWorklightEnabled: true,
    BrightnessPercentage: 100,
    Is2ndWorklightEnabled: true,
  } satisfies sts.IWorklightBrightness,
  WORKLIGHT_AFTERGLOW_DURATION: {
    AfterglowDuration: 10,
  } satisfies sts.IWorklightAfterglowDuration,
  LASER_CONTROL_SETTINGS: {
    IsLaserEnabled: true,
    AfterglowDuration: 10,
  } satisfies sts.ILaserControlSettings,
  VACUUM_SETTINGS: {
    VacuumPreruntime: 1,
    VacuumAfterruntime: 5,
  } satisfies sts.IVacuumSettings,
  CRASH_DETECTION: {
    IsCrashDetectionEnabled: true,
  } satisfies sts.ICrashDetection,
  TOOL_ORIENTATION_SETTINGS: {
    UserDefinedTargetPitchAngle: 90,
  } satisfies sts.IToolOrientationSettings,
  DAILY_ELV_REMINDER: {
    IsDailyElvReminderEnabled: true,
    DailyElvReminderCounterCurrentValue: 35,
    DailyElvReminderAlertSetThreshold: 100,
  } satisfies sts.IDailyElvReminder,
  SERVICE_REMINDER_SETTINGS: {
    IsServiceReminderEnabled: true,
    ServiceReminderCounterCurrentValue: 1350,
    ServiceReminderCounterAlertThreshold: 1500,
  } satisfies sts.IServiceReminderSettings,
  REST_REMINDER: {
    IsRestReminderEnabled: false,
    RestReminderAlertSetThreshold: 60,
    RestReminderAlertResetThreshold: 10,
  } satisfies sts.IRestReminder,
  POWERTRAIN_MODE_OF_OPERATION: {
    ActiveModeOfOperation: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_AUTO_MODE,
    ActiveSpeedLevel: 3,
  } satisfies sts.IPowertrainModeOfOperation,
  POWERTRAIN_COUNT_OF_SPEED_LEVELS: {
    CountOfSpeedLevels: 3,
  } satisfies sts.IPowertrainCountOfSpeedLevels,
  POWERTRAIN_RPM_PER_SPEED_LEVEL: {
    RpmPerSpeedLevel: [260, 500, 740],
    JointConfirmationIndex: 0,
  } satisfies sts.IPowertrainRpmPerSpeedLevel,
  POWERTRAIN_TARGET_SPEED_PROFILE_SETTINGS: {
    IsTargetSpeedProfileControlEnabled: true,
  } satisfies sts.IPowertrainTargetSpeedProfileSettings,
  POWERTRAIN_ADAPTIVE_SPEED_CONTROL_SETTINGS: {
    AdaptiveSpeedControlEnableSetting: true,
  } satisfies sts.IPowertrainAdaptiveSpeedControlSettings,
  POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS: {
    MaxSpeedPercentageSetting: 100,
    RampUpTimeSetting: 0,
  } satisfies sts.IPowertrainElectronicPrecisionControlSettings,
  KICKBACK_CONTROL_SETTINGS: {
    KickbackControlEnableSetting: true,
    KickbackControlSensitivitySetting:
      sts.Sts_KickbackControlSensitivity_t.KICKBACK_CONTROL_SENSITIVITY_LEVEL_REGULAR,
  } satisfies sts.IKickbackControlSettings,
  IMPACT_CONTROL_SETTINGS: {
    FallbackReactionTime: 16383,
    ImpactControlModeId: 0,
    ImpactDetectionSensitivity: 3,
    IsImpactControlEnabled: false,
    MaxSpindleSpeedBeforeReaction: 230,
    MaxSpindleSpeedInReaction: 100,
    ReactionDuration: 5,
  } satisfies sts.IImpactControlSettings,
};
