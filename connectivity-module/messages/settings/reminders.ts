import { flag, reported, whole } from "../fields";
import { feature } from "../recordMessage";
import { MessageId } from "../wire";

/** Reminds of the daily limit of hand-arm vibration. */
export class FeatureELVReminder extends feature({
  name: "TOOL_ELV_REMINDER_SETTINGS",
  id: MessageId.MESSAGE_ID_DAILY_ELV_REMINDER,
  carries: {
    TOOL_ELV_REMINDER_ON: flag("IsDailyElvReminderEnabled"),
    TOOL_ELV_REMINDER_COUNTER: reported("DailyElvReminderCounterCurrentValue"),
    TOOL_ELV_REMINDER_ALERT_THRESHOLD: reported("DailyElvReminderAlertSetThreshold"),
  },
}) {}

export class FeatureMaintenanceReminder extends feature({
  name: "TOOL_MAINTENANCE_REMINDER_SETTINGS",
  id: MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS,
  carries: {
    TOOL_MAINTENANCE_REMINDER_ON: flag("IsServiceReminderEnabled"),
    TOOL_MAINTENANCE_REMINDER_COUNTER: reported("ServiceReminderCounterCurrentValue"),
    TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD: whole("ServiceReminderCounterAlertThreshold"),
  },
}) {}

/** Asks for a break after some time of work, and is quiet again after some time of rest. */
export class FeatureRestReminder extends feature({
  name: "TOOL_REST_REMINDER",
  id: MessageId.MESSAGE_ID_REST_REMINDER,
  carries: {
    TOOL_REST_REMINDER_ALERT_THRESHOLD: whole("RestReminderAlertSetThreshold"),
    TOOL_REST_REMINDER_ON: flag("IsRestReminderEnabled"),
    TOOL_REST_REMINDER_REST_DURATION: whole("RestReminderAlertResetThreshold"),
  },
}) {}
