import { reversed } from "./entries";

/** What the phone can read from the tool's memory and set by mail. */
const settings = {
  SERVICE_REMINDER_SETTINGS: 74,
  POWERTRAIN_MODE_OF_OPERATION: 92,
  WORKLIGHT_AFTERGLOW_DURATION: 122,
  KICKBACK_CONTROL_SETTINGS: 123,
  IMPACT_CONTROL_SETTINGS: 126,
  HMI_LOCK: 133,
  INDUSTRIAL_PROCESS_CONTROL_SETTINGS: 141,
  POWER_GUARD: 142,
  BUZZER_SOUND: 143,
  FAVORITE_TORQUE_LEVEL: 144,
} as const;

/** What mails can hold. */
export const MessageId = { ...settings, SYSTEM_TOOL_IDENTITY_UUID: 88, OSTREL: 107 } as const;
export const ReversedMessageId = reversed(MessageId);

/** What the tool's memory can hold. */
export const FeatureId = { ...settings, MCU_STATUS: 82 } as const;
export const ReversedFeatureId = reversed(FeatureId);
