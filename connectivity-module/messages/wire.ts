import { configure, util } from "protobufjs/minimal.js";

import { sts } from "./generated/wire.js";

// Without `Long` 64-bit fields are plain numbers, which can be stored as JSON.
(util as { Long: unknown }).Long = undefined;
configure();

export { sts };
export const MessageId = sts.Sts_MessageId_t;
export type MessageId = sts.Sts_MessageId_t;

/** Turns records into bytes and back. An absent field reads `undefined`. */
export interface RecordType {
  encode(record: object): { finish(): Uint8Array };
  decode(bytes: Uint8Array): object;
}

const records = {
  [MessageId.MESSAGE_ID_OSTREL]: sts.Ostrel,
  [MessageId.MESSAGE_ID_TOOL_ACCESS_TOKEN]: sts.ToolAccessToken,
  [MessageId.MESSAGE_ID_TOOL_SESSION_PERMISSION]: sts.ToolSessionPermission,
  [MessageId.MESSAGE_ID_TOOL_COMMAND]: sts.ToolCommand,
  [MessageId.MESSAGE_ID_TOOL_IDENTITY_UUID]: sts.ToolIdentityUuid,
  [MessageId.MESSAGE_ID_TOOL_INFO]: sts.ToolInfo,
  [MessageId.MESSAGE_ID_NODE_MCU_STATUS]: sts.NodeMcuStatus,
  [MessageId.MESSAGE_ID_NODE_MCU_DATALOG]: sts.NodeMcuDatalog,
  [MessageId.MESSAGE_ID_COMO_VERSION]: sts.ComoVersion,
  [MessageId.MESSAGE_ID_COMO_POWER_MODE_PROXY]: sts.ComoPowerMode,
  [MessageId.MESSAGE_ID_NODE_COMO_CONFIRMATION]: sts.NodeComoConfirmation,
  [MessageId.MESSAGE_ID_HCU_BRIGHTNESS]: sts.HcuBrightness,
  [MessageId.MESSAGE_ID_HCU_AFTERGLOW_DURATION]: sts.HcuAfterglowDuration,
  [MessageId.MESSAGE_ID_WORKLIGHT_BRIGHTNESS]: sts.WorklightBrightness,
  [MessageId.MESSAGE_ID_WORKLIGHT_AFTERGLOW_DURATION]: sts.WorklightAfterglowDuration,
  [MessageId.MESSAGE_ID_LASER_CONTROL_SETTINGS]: sts.LaserControlSettings,
  [MessageId.MESSAGE_ID_VACUUM_SETTINGS]: sts.VacuumSettings,
  [MessageId.MESSAGE_ID_CRASH_DETECTION]: sts.CrashDetection,
  [MessageId.MESSAGE_ID_TOOL_ORIENTATION_SETTINGS]: sts.ToolOrientationSettings,
  [MessageId.MESSAGE_ID_DAILY_ELV_REMINDER]: sts.DailyElvReminder,
  [MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS]: sts.ServiceReminderSettings,
  [MessageId.MESSAGE_ID_REST_REMINDER]: sts.RestReminder,
  [MessageId.MESSAGE_ID_POWERTRAIN_MODE_OF_OPERATION]: sts.PowertrainModeOfOperation,
  [MessageId.MESSAGE_ID_POWERTRAIN_COUNT_OF_SPEED_LEVELS]: sts.PowertrainCountOfSpeedLevels,
  [MessageId.MESSAGE_ID_POWERTRAIN_RPM_PER_SPEED_LEVEL]: sts.PowertrainRpmPerSpeedLevel,
  [MessageId.MESSAGE_ID_POWERTRAIN_TARGET_SPEED_PROFILE_SETTINGS]:
    sts.PowertrainTargetSpeedProfileSettings,
  [MessageId.MESSAGE_ID_POWERTRAIN_ADAPTIVE_SPEED_CONTROL_SETTINGS]:
    sts.PowertrainAdaptiveSpeedControlSettings,
  [MessageId.MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS]:
    sts.PowertrainElectronicPrecisionControlSettings,
  [MessageId.MESSAGE_ID_KICKBACK_CONTROL_SETTINGS]: sts.KickbackControlSettings,
  [MessageId.MESSAGE_ID_IMPACT_CONTROL_SETTINGS]: sts.ImpactControlSettings,
};

/** The record that each message id stands for. */
export const recordTypes: Readonly<Record<MessageId, RecordType>> = records;

/** What the record of a message id holds. Every field may be absent. */
export type RecordOf<Id extends MessageId> = ReturnType<(typeof records)[Id]["decode"]>;
