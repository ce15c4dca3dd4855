import type {
  ApplicationSelection,
  BatteryAlerts,
  ModeOfOperation,
  ParameterAllowanceState,
  PowertrainAlerts,
  SpindleMotion,
  StatusLevelType,
  ToolAlerts,
} from "../vocabulary/capabilityValues";
import { PTBleSdkError } from "../vocabulary/errors";
import type { AlertName, Status } from "../vocabulary/tools";
import { named, names, reported } from "./fields";
import { toolEvent } from "./recordMessage";
import { restrictionLevels } from "./restrictionLevels";
import { MessageId, sts } from "./wire";

/** What a code of a status message means: an alert with its level, or the overall level. */
type Meaning<Alert extends AlertName> = readonly [level: StatusLevelType, alert?: Alert];
type Meanings<Code extends number, Alert extends AlertName> = {
  readonly [C in Code]?: Meaning<Alert>;
};

const Mcu = sts.Sts_McuEvent_t;
const Battery = sts.Sts_BatteryEvent_t;
const Powertrain = sts.Sts_PowertrainEvent_t;

const mcuEvents: Meanings<sts.Sts_McuEvent_t, ToolAlerts> = {
  [Mcu.MCU_EVENT_OVERALL_OK]: ["NORMAL"],
  [Mcu.MCU_EVENT_OVERALL_WARNING]: ["WARNING"],
  [Mcu.MCU_EVENT_OVERALL_ERROR]: ["ERROR"],
  [Mcu.MCU_EVENT_OVERALL_FATAL]: ["FATAL"],
  [Mcu.MCU_EVENT_RESTART_PROTECTION_ERROR]: ["ERROR", "RESTART_PROTECTION"],
  [Mcu.MCU_EVENT_KICKBACK_ERROR]: ["ERROR", "KICKBACK"],
  [Mcu.MCU_EVENT_DROP_DETECTION_ERROR]: ["ERROR", "DROP_DETECTION"],
  [Mcu.MCU_EVENT_FREE_FALL_DETECTION_ERROR]: ["ERROR", "FREE_FALL"],
  [Mcu.MCU_EVENT_ACCELERATION_SENSOR_FATAL]: ["FATAL", "ACCELERATION_SENSOR"],
  [Mcu.MCU_EVENT_AIRFLOW_WARNING]: ["WARNING", "AIRFLOW"],
};

const batteryEvents: Meanings<sts.Sts_BatteryEvent_t, BatteryAlerts> = {
  [Battery.BATTERY_EVENT_OVERALL_OK]: ["NORMAL"],
  [Battery.BATTERY_EVENT_OVERALL_WARNING]: ["WARNING"],
  [Battery.BATTERY_EVENT_OVERALL_ERROR]: ["ERROR"],
  [Battery.BATTERY_EVENT_OVERALL_FATAL]: ["FATAL"],
  [Battery.BATTERY_EVENT_TEMP_WARNING]: ["WARNING", "OVERHEATING"],
  [Battery.BATTERY_EVENT_TEMP_ERROR]: ["ERROR", "OVERHEATING"],
  [Battery.BATTERY_EVENT_TEMP_FATAL]: ["FATAL", "OVERHEATING"],
  [Battery.BATTERY_EVENT_SOC_WARNING]: ["WARNING", "LOW_LEVEL"],
  [Battery.BATTERY_EVENT_SOC_ERROR]: ["ERROR", "LOW_LEVEL"],
};

// The two service reminders have no alert here: the app reads the maintenance counter instead.
const powertrainEvents: Meanings<sts.Sts_PowertrainEvent_t, PowertrainAlerts> = {
  [Powertrain.POWERTRAIN_EVENT_OVERALL_OK]: ["NORMAL"],
  [Powertrain.POWERTRAIN_EVENT_OVERALL_WARNING]: ["WARNING"],
  [Powertrain.POWERTRAIN_EVENT_OVERALL_ERROR]: ["ERROR"],
  [Powertrain.POWERTRAIN_EVENT_OVERALL_FATAL]: ["FATAL"],
  [Powertrain.POWERTRAIN_EVENT_POWER_PCBA_TEMP_WARNING]: ["WARNING", "PCBA_OVERHEATING"],
  [Powertrain.POWERTRAIN_EVENT_POWER_PCBA_TEMP_ERROR]: ["ERROR", "PCBA_OVERHEATING"],
  [Powertrain.POWERTRAIN_EVENT_POWER_PCBA_TEMP_FATAL]: ["FATAL", "PCBA_OVERHEATING"],
  [Powertrain.POWERTRAIN_EVENT_MOTOR_TEMP_WARNING]: ["WARNING", "MOTOR_OVERHEATING"],
  [Powertrain.POWERTRAIN_EVENT_MOTOR_TEMP_ERROR]: ["ERROR", "MOTOR_OVERHEATING"],
  [Powertrain.POWERTRAIN_EVENT_MOTOR_TEMP_FATAL]: ["FATAL", "MOTOR_OVERHEATING"],
  [Powertrain.POWERTRAIN_EVENT_ECO_MODE_WARNING]: ["WARNING", "ECO_MODE"],
  [Powertrain.POWERTRAIN_EVENT_ECO_MODE_ERROR]: ["ERROR", "ECO_MODE"],
  [Powertrain.POWERTRAIN_EVENT_SPINDLE_STATE_WARNING]: ["WARNING", "SPINDLE"],
  [Powertrain.POWERTRAIN_EVENT_SPINDLE_STATE_ERROR]: ["ERROR", "SPINDLE"],
  [Powertrain.POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE_WARNING]: ["WARNING", "SPINDLE_CLEANING_DUE"],
  [Powertrain.POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE_WARNING]: [
    "WARNING",
    "SPINDLE_REPLACEMENT_DUE",
  ],
  [Powertrain.POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE_WARNING]: [
    "WARNING",
    "MOTOR_TOTAL_RUNTIME_PRE_EVENT",
  ],
  [Powertrain.POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_WARNING]: [
    "WARNING",
    "MOTOR_TOTAL_RUNTIME_EVENT",
  ],
  [Powertrain.POWERTRAIN_EVENT_UNDERVOLTAGE_ERROR]: ["ERROR", "UNDERVOLTAGE"],
  [Powertrain.POWERTRAIN_EVENT_CYCLE_DURATION_ERROR]: ["ERROR", "CYCLE_DURATION"],
  [Powertrain.POWERTRAIN_EVENT_DAILY_ELV_REMINDER_ERROR]: ["ERROR", "ELV_DURATION"],
};

/** The first overall level counts, and alerts never change it. Codes without a meaning here are passed over. */
function statusOf<Code extends number, Alert extends AlertName>(
  codes: readonly Code[] = [],
  meanings: Meanings<Code, Alert>,
): Status {
  const heard = codes.flatMap((code): Meaning<AlertName>[] => {
    const meaning = meanings[code];
    return meaning ? [meaning] : [];
  });
  const alertsAt = (wanted: StatusLevelType) =>
    heard.flatMap(([level, alert]) => (alert && level === wanted ? [alert] : []));
  return {
    status: heard.find(([, alert]) => !alert)?.[0] ?? "NORMAL",
    warnings: alertsAt("WARNING"),
    errors: alertsAt("ERROR"),
    fatals: alertsAt("FATAL"),
  };
}

export class EventToolAlerts extends toolEvent({
  name: "NODE_MCU_STATUS",
  id: MessageId.MESSAGE_ID_NODE_MCU_STATUS,
  alsoTells: {
    TOOL_STATUS: { read: ({ McuEvent }) => statusOf(McuEvent, mcuEvents) },
    POWERTRAIN_STATUS: {
      read: ({ PowertrainEvent }) => statusOf(PowertrainEvent, powertrainEvents),
    },
    BATTERY_STATUS: { read: ({ BatteryEvent }) => statusOf(BatteryEvent, batteryEvents) },
  },
}) {}

const modes = names<ModeOfOperation, sts.Sts_ModeOfOperation_t>({
  DEFAULT: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_DEFAULT,
  SPEED_SELECTION: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_SPEED_SELECTION_MODE,
  ECO: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_ECO_MODE,
  AUTO: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_AUTO_MODE,
  FAVORITE: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_FAVORITE_MODE,
  SOFT: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_SOFT_MODE,
  CUSTOM_A: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_CUSTOM_A_MODE,
  CUSTOM_B: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_CUSTOM_B_MODE,
  MANUAL: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_MANUAL_MODE,
  TURBO: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_TURBO_MODE,
  ASC_MAX_SPEED: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_ASC_MAX_SPEED_MODE,
  HIGH_ALTITUDE: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_HIGH_ALTITUDE_MODE,
  ALL: sts.Sts_ModeOfOperation_t.MODE_OF_OPERATION_ALL,
});

const applications = names<ApplicationSelection, sts.Sts_ApplicationSelect_t>({
  UNDEFINED: sts.Sts_ApplicationSelect_t.APPLICATION_SELECT_UNDEFINED,
  HAMMER_DRILL: sts.Sts_ApplicationSelect_t.APPLICATION_SELECT_HAMMER_DRILL,
  CHISEL: sts.Sts_ApplicationSelect_t.APPLICATION_SELECT_CHISEL,
  IMPACT_DRIVE: sts.Sts_ApplicationSelect_t.APPLICATION_SELECT_IMPACT_DRIVE,
  ALL: sts.Sts_ApplicationSelect_t.APPLICATION_SELECT_ALL,
});

const motions = names<SpindleMotion, sts.Sts_SpindleMotion_t>({
  UNDEFINED: sts.Sts_SpindleMotion_t.SPINDLE_MOTION_UNDEFINED,
  ALL: sts.Sts_SpindleMotion_t.SPINDLE_MOTION_ALL,
  LINEAR: sts.Sts_SpindleMotion_t.SPINDLE_MOTION_LINEAR,
  ROTATE_LEFT: sts.Sts_SpindleMotion_t.SPINDLE_MOTION_ROTATE_LEFT,
  ROTATE_RIGHT: sts.Sts_SpindleMotion_t.SPINDLE_MOTION_ROTATE_RIGHT,
});

const allowances = names<ParameterAllowanceState, sts.Sts_ParameterChangeAllowanceState_t>({
  ALLOW_ALL: sts.Sts_ParameterChangeAllowanceState_t.PARAMETER_CHANGE_ALLOWANCE_STATE_ALLOW_ALL,
  ONE: sts.Sts_ParameterChangeAllowanceState_t.PARAMETER_CHANGE_ALLOWANCE_STATE_1,
  DENY_ALL: sts.Sts_ParameterChangeAllowanceState_t.PARAMETER_CHANGE_ALLOWANCE_STATE_DENY_ALL,
});

/** How the tool is set and working right now. */
export class EventToolInfo extends toolEvent({
  name: "TOOL_INFO",
  id: MessageId.MESSAGE_ID_TOOL_INFO,
  alsoTells: {
    BATTERY_LEVEL: reported("PowerSourceSoc"),
    POWERTRAIN_MODE_OF_OPERATION: named("ActiveModeOfOperation", modes),
    POWERTRAIN_SPEED_LEVELS_ACTIVE: reported("ActiveSpeedLevel"),
    MOTOR_APPLICATION_SELECTION: named("ActiveApplicationSelectSetting", applications),
    MOTOR_SPINDLE_MOTION: named("ActiveSpindleMotionSetting", motions),
    MOTOR_ABR_CONTROL_LEVEL: reported("ActiveAbrControlLevel"),
    MOTOR_ABR_CONTROL_ON: reported("IsAbrControlEnabled"),
    TOOL_PARAMETER_ALLOWANCE_STATE: named("ParameterChangeAllowanceState", allowances),
  },
  requires: ["BATTERY_LEVEL"],
}) {}

/** How much the phone may change until the link ends. */
export class EventToolSessionPermission extends toolEvent({
  name: "TOOL_SESSION_PERMISSION",
  id: MessageId.MESSAGE_ID_TOOL_SESSION_PERMISSION,
  alsoTells: {
    TOOL_SESSION_RESTRICTION_LEVEL: named("SessionRestrictionLevel", restrictionLevels),
  },
}) {
  protected override mapToSTS(): never {
    throw new Error("Method not implemented.");
  }
}

/** The connectivity module is ready to take new firmware. */
export class EventToolComoFotaReady extends toolEvent({
  name: "TOOL_COMO_FOTA_READY",
  id: MessageId.MESSAGE_ID_NODE_COMO_CONFIRMATION,
  alsoTells: {
    TOOL_COMO_FOTA_READY: {
      read: ({ ComoConfirmationItem }) =>
        ComoConfirmationItem ===
        sts.Sts_ComoConfirmationItem_t.COMO_CONFIRMATION_ITEM_APPLICATION_FW_UPDATE,
    },
  },
  requires: ["TOOL_COMO_FOTA_READY"],
}) {
  protected override mapToSTS(): never {
    throw new PTBleSdkError("EventToolComoFotaReady should not be able to convert to STS.");
  }
}
