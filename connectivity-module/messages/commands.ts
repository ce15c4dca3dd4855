import { done, named, reported, toToken, type Access } from "./fields";
import { command } from "./recordMessage";
import { restrictionLevels } from "./restrictionLevels";
import { MessageId, sts } from "./wire";

const { ACCESS_TOKEN_COMMAND_ADD, ACCESS_TOKEN_COMMAND_VALIDATE } = sts.Sts_AccessTokenCommand_t;
const { VALIDATION_STATUS_UNDEFINED, VALIDATION_STATUS_VALID } = sts.Sts_ValidationStatus_t;

/** The token can be sent to the tool, but not read back. */
const tokenFor = (what: sts.Sts_AccessTokenCommand_t): Access<sts.IToolAccessToken> => ({
  read: () => undefined,
  write: (content, token) => {
    content.AccessToken = toToken(token);
    content.AccessTokenCommand = what;
  },
});

/** A phone is let in by a press of the tool's button the first time, and by its token from then on. */
export class CommandAccessToken extends command({
  name: "TOOL_ACCESS_TOKEN",
  id: MessageId.MESSAGE_ID_TOOL_ACCESS_TOKEN,
  carries: {
    TOOL_ACCESS_TOKEN_ADD: tokenFor(ACCESS_TOKEN_COMMAND_ADD),
    TOOL_ACCESS_TOKEN_VALIDATE: tokenFor(ACCESS_TOKEN_COMMAND_VALIDATE),
  },
  alsoTells: {
    TOOL_SESSION_RESTRICTION_LEVEL: {
      read: named("SessionRestrictionLevel", restrictionLevels).read,
    },
    TOOL_ACCESS_TOKEN_VALIDATION_STATUS: {
      read: ({ ValidationStatus }) => ValidationStatus === VALIDATION_STATUS_VALID,
    },
  },
  initially: {
    AccessTokenCommand: ACCESS_TOKEN_COMMAND_VALIDATE,
    AccessToken: 0,
    ValidationStatus: VALIDATION_STATUS_UNDEFINED,
    SessionRestrictionLevel: sts.Sts_RestrictionLevel_t.RESTRICTION_LEVEL_LOW,
  },
}) {}

export class CommandElvResetReminder extends command({
  name: "TOOL_ELV_REMINDER_SETTINGS",
  id: MessageId.MESSAGE_ID_DAILY_ELV_REMINDER,
  carries: { TOOL_ELV_REMINDER_RESET: done },
  alsoTells: {
    TOOL_ELV_REMINDER_COUNTER: reported("DailyElvReminderCounterCurrentValue"),
    TOOL_ELV_REMINDER_ALERT_THRESHOLD: reported("DailyElvReminderAlertSetThreshold"),
  },
  initially: {
    DailyElvReminderCommand: sts.Sts_DailyElvReminderCommand_t.DAILY_ELV_REMINDER_COMMAND_RESET,
  },
}) {}

export class CommandMaintenanceResetReminder extends command({
  name: "TOOL_MAINTENANCE_REMINDER_SETTINGS",
  id: MessageId.MESSAGE_ID_SERVICE_REMINDER_SETTINGS,
  carries: { TOOL_MAINTENANCE_REMINDER_RESET: done },
  alsoTells: {
    TOOL_MAINTENANCE_REMINDER_COUNTER: reported("ServiceReminderCounterCurrentValue"),
    TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD: reported("ServiceReminderCounterAlertThreshold"),
  },
  initially: {
    ServiceReminderCommand: sts.Sts_ServiceReminderCommand_t.SERVICE_REMINDER_COMMAND_RESET,
  },
}) {}

export class CommandRestReminderReset extends command({
  name: "TOOL_REST_REMINDER",
  id: MessageId.MESSAGE_ID_REST_REMINDER,
  carries: { TOOL_REST_REMINDER_RESET: done },
  initially: { RestReminderCommand: sts.Sts_RestReminderCommand_t.REST_REMINDER_COMMAND_RESET },
}) {}

/** Back to the factory settings. */
export class CommandReset extends command({
  name: "TOOL_COMMAND",
  id: MessageId.MESSAGE_ID_TOOL_COMMAND,
  carries: { TOOL_RESTORE_FACTORY_SETTING: done },
  initially: { ToolCommand: sts.Sts_ToolCommand_t.TOOL_COMMAND_RESET_PARAMETERS },
}) {}
