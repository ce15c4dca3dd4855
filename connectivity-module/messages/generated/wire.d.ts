import * as $protobuf from "protobufjs";

export namespace sts {
  enum Sts_MessageId_t {
    MESSAGE_ID_OSTREL = 1,
    MESSAGE_ID_TOOL_ACCESS_TOKEN = 2,
    MESSAGE_ID_TOOL_SESSION_PERMISSION = 3,
    MESSAGE_ID_TOOL_COMMAND = 4,
    MESSAGE_ID_TOOL_IDENTITY_UUID = 5,
    MESSAGE_ID_TOOL_INFO = 6,
    MESSAGE_ID_NODE_MCU_STATUS = 7,
    MESSAGE_ID_NODE_MCU_DATALOG = 8,
    MESSAGE_ID_COMO_VERSION = 16,
    MESSAGE_ID_COMO_POWER_MODE_PROXY = 17,
    MESSAGE_ID_NODE_COMO_CONFIRMATION = 18,
    MESSAGE_ID_HCU_BRIGHTNESS = 32,
    MESSAGE_ID_HCU_AFTERGLOW_DURATION = 33,
    MESSAGE_ID_WORKLIGHT_BRIGHTNESS = 34,
    MESSAGE_ID_WORKLIGHT_AFTERGLOW_DURATION = 35,
    MESSAGE_ID_LASER_CONTROL_SETTINGS = 36,
    MESSAGE_ID_VACUUM_SETTINGS = 37,
    MESSAGE_ID_CRASH_DETECTION = 38,
    MESSAGE_ID_TOOL_ORIENTATION_SETTINGS = 39,
    MESSAGE_ID_DAILY_ELV_REMINDER = 40,
    MESSAGE_ID_SERVICE_REMINDER_SETTINGS = 41,
    MESSAGE_ID_REST_REMINDER = 42,
    MESSAGE_ID_POWERTRAIN_MODE_OF_OPERATION = 64,
    MESSAGE_ID_POWERTRAIN_COUNT_OF_SPEED_LEVELS = 65,
    MESSAGE_ID_POWERTRAIN_RPM_PER_SPEED_LEVEL = 66,
    MESSAGE_ID_POWERTRAIN_TARGET_SPEED_PROFILE_SETTINGS = 67,
    MESSAGE_ID_POWERTRAIN_ADAPTIVE_SPEED_CONTROL_SETTINGS = 68,
    MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS = 69,
    MESSAGE_ID_KICKBACK_CONTROL_SETTINGS = 70,
    MESSAGE_ID_IMPACT_CONTROL_SETTINGS = 71,
  }

  enum ApplicationErrorCode {
    UNSUPPORTED_MESSAGE = 1,
    MALFORMED_MESSAGE = 2,
    VALUE_OUT_OF_RANGE = 3,
    NOT_PERMITTED = 4,
    NOT_CONFIRMED = 5,
    BUSY = 6,
  }

  interface IApplicationError extends sts.ApplicationError.$Properties {}

  class ApplicationError {
    constructor(properties?: sts.ApplicationError.$Properties);
    ErrorCode: sts.ApplicationErrorCode;
    static encode(
      message: sts.ApplicationError.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ApplicationError.$Properties;
  }

  namespace ApplicationError {
    interface $Properties {
      ErrorCode?: sts.ApplicationErrorCode;
    }
    type $Shape = sts.ApplicationError.$Properties;
  }

  enum Sts_ConnectedDeviceType_t {
    CONNECTED_DEVICE_TYPE_UNDEFINED = 0,
    CONNECTED_DEVICE_TYPE_FREE = 1,
    CONNECTED_DEVICE_TYPE_APP = 2,
    CONNECTED_DEVICE_TYPE_COMO = 3,
    CONNECTED_DEVICE_TYPE_UNRECOGNIZED = -1,
  }

  interface IOstrel extends sts.Ostrel.$Properties {}

  class Ostrel {
    constructor(properties?: sts.Ostrel.$Properties);
    ConnectedDeviceType: sts.Sts_ConnectedDeviceType_t;
    static encode(message: sts.Ostrel.$Properties, writer?: $protobuf.Writer): $protobuf.Writer;
    static decode(reader: $protobuf.Reader | Uint8Array, length?: number): sts.Ostrel.$Properties;
  }

  namespace Ostrel {
    interface $Properties {
      ConnectedDeviceType?: sts.Sts_ConnectedDeviceType_t;
    }
    type $Shape = sts.Ostrel.$Properties;
  }

  enum Sts_AccessTokenCommand_t {
    ACCESS_TOKEN_COMMAND_VALIDATE = 0,
    ACCESS_TOKEN_COMMAND_ADD = 1,
  }

  enum Sts_ValidationStatus_t {
    VALIDATION_STATUS_UNDEFINED = 0,
    VALIDATION_STATUS_VALID = 1,
    VALIDATION_STATUS_INVALID = 2,
  }

  enum Sts_RestrictionLevel_t {
    RESTRICTION_LEVEL_HIGH = 0,
    RESTRICTION_LEVEL_MEDIUM = 1,
    RESTRICTION_LEVEL_LOW = 2,
  }

  interface IToolAccessToken extends sts.ToolAccessToken.$Properties {}

  class ToolAccessToken {
    constructor(properties?: sts.ToolAccessToken.$Properties);
    AccessTokenCommand: sts.Sts_AccessTokenCommand_t;
    AccessToken: number;
    ValidationStatus: sts.Sts_ValidationStatus_t;
    SessionRestrictionLevel: sts.Sts_RestrictionLevel_t;
    static encode(
      message: sts.ToolAccessToken.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ToolAccessToken.$Properties;
  }

  namespace ToolAccessToken {
    interface $Properties {
      AccessTokenCommand?: sts.Sts_AccessTokenCommand_t;
      AccessToken?: number;
      ValidationStatus?: sts.Sts_ValidationStatus_t;
      SessionRestrictionLevel?: sts.Sts_RestrictionLevel_t;
    }
    type $Shape = sts.ToolAccessToken.$Properties;
  }

  interface IToolSessionPermission extends sts.ToolSessionPermission.$Properties {}

  class ToolSessionPermission {
    constructor(properties?: sts.ToolSessionPermission.$Properties);
    SessionRestrictionLevel: sts.Sts_RestrictionLevel_t;
    static encode(
      message: sts.ToolSessionPermission.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ToolSessionPermission.$Properties;
  }

  namespace ToolSessionPermission {
    interface $Properties {
      SessionRestrictionLevel?: sts.Sts_RestrictionLevel_t;
    }
    type $Shape = sts.ToolSessionPermission.$Properties;
  }

  enum Sts_ToolCommand_t {
    TOOL_COMMAND_RESET_PARAMETERS = 1,
  }

  interface IToolCommand extends sts.ToolCommand.$Properties {}

  class ToolCommand {
    constructor(properties?: sts.ToolCommand.$Properties);
    ToolCommand: sts.Sts_ToolCommand_t;
    static encode(
      message: sts.ToolCommand.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ToolCommand.$Properties;
  }

  namespace ToolCommand {
    interface $Properties {
      ToolCommand?: sts.Sts_ToolCommand_t;
    }
    type $Shape = sts.ToolCommand.$Properties;
  }

  interface IToolIdentityUuid extends sts.ToolIdentityUuid.$Properties {}

  class ToolIdentityUuid {
    constructor(properties?: sts.ToolIdentityUuid.$Properties);
    Uuid: Uint8Array;
    static encode(
      message: sts.ToolIdentityUuid.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ToolIdentityUuid.$Properties;
  }

  namespace ToolIdentityUuid {
    interface $Properties {
      Uuid?: Uint8Array;
    }
    type $Shape = sts.ToolIdentityUuid.$Properties;
  }

  interface IComoVersion extends sts.ComoVersion.$Properties {}

  class ComoVersion {
    constructor(properties?: sts.ComoVersion.$Properties);
    SoftwareVersion: string;
    HardwareVersion: string;
    BootloaderVersion: string;
    static encode(
      message: sts.ComoVersion.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ComoVersion.$Properties;
  }

  namespace ComoVersion {
    interface $Properties {
      SoftwareVersion?: string;
      HardwareVersion?: string;
      BootloaderVersion?: string;
    }
    type $Shape = sts.ComoVersion.$Properties;
  }

  enum Sts_PowerMode_t {
    POWER_MODE_BATTERY_SAVER = 1,
  }

  interface IComoPowerMode extends sts.ComoPowerMode.$Properties {}

  class ComoPowerMode {
    constructor(properties?: sts.ComoPowerMode.$Properties);
    PowerMode: sts.Sts_PowerMode_t;
    IsPowerModeEnabled: boolean;
    static encode(
      message: sts.ComoPowerMode.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ComoPowerMode.$Properties;
  }

  namespace ComoPowerMode {
    interface $Properties {
      PowerMode?: sts.Sts_PowerMode_t;
      IsPowerModeEnabled?: boolean;
    }
    type $Shape = sts.ComoPowerMode.$Properties;
  }

  enum Sts_ComoConfirmationItem_t {
    COMO_CONFIRMATION_ITEM_UNDEFINED = 0,
    COMO_CONFIRMATION_ITEM_APPLICATION_FW_UPDATE = 1,
  }

  enum Sts_ConfirmationStatus_t {
    CONFIRMATION_STATUS_UNDEFINED = 0,
    CONFIRMATION_STATUS_CONFIRMED = 1,
  }

  interface INodeComoConfirmation extends sts.NodeComoConfirmation.$Properties {}

  class NodeComoConfirmation {
    constructor(properties?: sts.NodeComoConfirmation.$Properties);
    ComoConfirmationItem: sts.Sts_ComoConfirmationItem_t;
    ConfirmationStatus: sts.Sts_ConfirmationStatus_t;
    NewAvailableSoftwareVersion: Uint8Array;
    static encode(
      message: sts.NodeComoConfirmation.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.NodeComoConfirmation.$Properties;
  }

  namespace NodeComoConfirmation {
    interface $Properties {
      ComoConfirmationItem?: sts.Sts_ComoConfirmationItem_t;
      ConfirmationStatus?: sts.Sts_ConfirmationStatus_t;
      NewAvailableSoftwareVersion?: Uint8Array;
    }
    type $Shape = sts.NodeComoConfirmation.$Properties;
  }

  enum Sts_McuEvent_t {
    MCU_EVENT_UNDEFINED = 0,
    MCU_EVENT_OVERALL_OK = 1,
    MCU_EVENT_OVERALL_WARNING = 2,
    MCU_EVENT_OVERALL_ERROR = 3,
    MCU_EVENT_OVERALL_FATAL = 4,
    MCU_EVENT_RESTART_PROTECTION_ERROR = 5,
    MCU_EVENT_KICKBACK_ERROR = 6,
    MCU_EVENT_DROP_DETECTION_ERROR = 7,
    MCU_EVENT_FREE_FALL_DETECTION_ERROR = 8,
    MCU_EVENT_ACCELERATION_SENSOR_FATAL = 9,
    MCU_EVENT_AIRFLOW_WARNING = 10,
  }

  enum Sts_BatteryEvent_t {
    BATTERY_EVENT_UNDEFINED = 0,
    BATTERY_EVENT_OVERALL_OK = 1,
    BATTERY_EVENT_OVERALL_WARNING = 2,
    BATTERY_EVENT_OVERALL_ERROR = 3,
    BATTERY_EVENT_OVERALL_FATAL = 4,
    BATTERY_EVENT_TEMP_WARNING = 5,
    BATTERY_EVENT_TEMP_ERROR = 6,
    BATTERY_EVENT_TEMP_FATAL = 7,
    BATTERY_EVENT_SOC_WARNING = 8,
    BATTERY_EVENT_SOC_ERROR = 9,
  }

  enum Sts_PowertrainEvent_t {
    POWERTRAIN_EVENT_UNDEFINED = 0,
    POWERTRAIN_EVENT_OVERALL_OK = 1,
    POWERTRAIN_EVENT_OVERALL_WARNING = 2,
    POWERTRAIN_EVENT_OVERALL_ERROR = 3,
    POWERTRAIN_EVENT_OVERALL_FATAL = 4,
    POWERTRAIN_EVENT_POWER_PCBA_TEMP_WARNING = 5,
    POWERTRAIN_EVENT_POWER_PCBA_TEMP_ERROR = 6,
    POWERTRAIN_EVENT_POWER_PCBA_TEMP_FATAL = 7,
    POWERTRAIN_EVENT_MOTOR_TEMP_WARNING = 8,
    POWERTRAIN_EVENT_MOTOR_TEMP_ERROR = 9,
    POWERTRAIN_EVENT_MOTOR_TEMP_FATAL = 10,
    POWERTRAIN_EVENT_ECO_MODE_WARNING = 11,
    POWERTRAIN_EVENT_ECO_MODE_ERROR = 12,
    POWERTRAIN_EVENT_SPINDLE_STATE_WARNING = 13,
    POWERTRAIN_EVENT_SPINDLE_STATE_ERROR = 14,
    POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE_WARNING = 15,
    POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE_WARNING = 16,
    POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE_WARNING = 17,
    POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_WARNING = 18,
    POWERTRAIN_EVENT_UNDERVOLTAGE_ERROR = 19,
    POWERTRAIN_EVENT_CYCLE_DURATION_ERROR = 20,
    POWERTRAIN_EVENT_DAILY_ELV_REMINDER_ERROR = 21,
    POWERTRAIN_EVENT_SERVICE_REMINDER_FIRST_WARNING = 22,
    POWERTRAIN_EVENT_SERVICE_REMINDER_SECOND_WARNING = 23,
  }

  interface INodeMcuStatus extends sts.NodeMcuStatus.$Properties {}

  class NodeMcuStatus {
    constructor(properties?: sts.NodeMcuStatus.$Properties);
    McuEvent: sts.Sts_McuEvent_t[];
    BatteryEvent: sts.Sts_BatteryEvent_t[];
    PowertrainEvent: sts.Sts_PowertrainEvent_t[];
    static encode(
      message: sts.NodeMcuStatus.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.NodeMcuStatus.$Properties;
  }

  namespace NodeMcuStatus {
    interface $Properties {
      McuEvent?: sts.Sts_McuEvent_t[];
      BatteryEvent?: sts.Sts_BatteryEvent_t[];
      PowertrainEvent?: sts.Sts_PowertrainEvent_t[];
    }
    type $Shape = sts.NodeMcuStatus.$Properties;
  }

  interface INodeMcuDatalog extends sts.NodeMcuDatalog.$Properties {}

  class NodeMcuDatalog {
    constructor(properties?: sts.NodeMcuDatalog.$Properties);
    VirtualAddress: number[];
    Data: number[];
    static encode(
      message: sts.NodeMcuDatalog.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.NodeMcuDatalog.$Properties;
  }

  namespace NodeMcuDatalog {
    interface $Properties {
      VirtualAddress?: number[];
      Data?: number[];
    }
    type $Shape = sts.NodeMcuDatalog.$Properties;
  }

  enum Sts_ModeOfOperation_t {
    MODE_OF_OPERATION_DEFAULT = 0,
    MODE_OF_OPERATION_SPEED_SELECTION_MODE = 1,
    MODE_OF_OPERATION_ECO_MODE = 2,
    MODE_OF_OPERATION_AUTO_MODE = 3,
    MODE_OF_OPERATION_FAVORITE_MODE = 4,
    MODE_OF_OPERATION_SOFT_MODE = 5,
    MODE_OF_OPERATION_CUSTOM_A_MODE = 6,
    MODE_OF_OPERATION_CUSTOM_B_MODE = 7,
    MODE_OF_OPERATION_MANUAL_MODE = 8,
    MODE_OF_OPERATION_TURBO_MODE = 9,
    MODE_OF_OPERATION_ASC_MAX_SPEED_MODE = 10,
    MODE_OF_OPERATION_HIGH_ALTITUDE_MODE = 11,
    MODE_OF_OPERATION_ALL = 12,
  }

  enum Sts_ApplicationSelect_t {
    APPLICATION_SELECT_UNDEFINED = 0,
    APPLICATION_SELECT_HAMMER_DRILL = 1,
    APPLICATION_SELECT_CHISEL = 2,
    APPLICATION_SELECT_IMPACT_DRIVE = 3,
    APPLICATION_SELECT_ALL = 4,
  }

  enum Sts_SpindleMotion_t {
    SPINDLE_MOTION_UNDEFINED = 0,
    SPINDLE_MOTION_ROTATE_LEFT = 1,
    SPINDLE_MOTION_ROTATE_RIGHT = 2,
    SPINDLE_MOTION_LINEAR = 3,
    SPINDLE_MOTION_ALL = 4,
  }

  enum Sts_ParameterChangeAllowanceState_t {
    PARAMETER_CHANGE_ALLOWANCE_STATE_ALLOW_ALL = 0,
    PARAMETER_CHANGE_ALLOWANCE_STATE_1 = 1,
    PARAMETER_CHANGE_ALLOWANCE_STATE_DENY_ALL = 2,
  }

  interface IToolInfo extends sts.ToolInfo.$Properties {}

  class ToolInfo {
    constructor(properties?: sts.ToolInfo.$Properties);
    PowerSourceSoc: number;
    ActiveModeOfOperation: sts.Sts_ModeOfOperation_t;
    ActiveApplicationSelectSetting: sts.Sts_ApplicationSelect_t;
    ActiveSpindleMotionSetting: sts.Sts_SpindleMotion_t;
    ActiveSpeedLevel: number;
    ActiveAbrControlLevel: number;
    IsAbrControlEnabled: boolean;
    ParameterChangeAllowanceState: sts.Sts_ParameterChangeAllowanceState_t;
    static encode(message: sts.ToolInfo.$Properties, writer?: $protobuf.Writer): $protobuf.Writer;
    static decode(reader: $protobuf.Reader | Uint8Array, length?: number): sts.ToolInfo.$Properties;
  }

  namespace ToolInfo {
    interface $Properties {
      PowerSourceSoc?: number;
      ActiveModeOfOperation?: sts.Sts_ModeOfOperation_t;
      ActiveApplicationSelectSetting?: sts.Sts_ApplicationSelect_t;
      ActiveSpindleMotionSetting?: sts.Sts_SpindleMotion_t;
      ActiveSpeedLevel?: number;
      ActiveAbrControlLevel?: number;
      IsAbrControlEnabled?: boolean;
      ParameterChangeAllowanceState?: sts.Sts_ParameterChangeAllowanceState_t;
    }
    type $Shape = sts.ToolInfo.$Properties;
  }

  enum Sts_ModeOfBrightness_t {
    MODE_OF_BRIGHTNESS_FIXED = 0,
    MODE_OF_BRIGHTNESS_AUTO = 1,
  }

  interface IHcuBrightness extends sts.HcuBrightness.$Properties {}

  class HcuBrightness {
    constructor(properties?: sts.HcuBrightness.$Properties);
    ModeOfBrightness: sts.Sts_ModeOfBrightness_t;
    BrightnessPercentage: number;
    static encode(
      message: sts.HcuBrightness.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.HcuBrightness.$Properties;
  }

  namespace HcuBrightness {
    interface $Properties {
      ModeOfBrightness?: sts.Sts_ModeOfBrightness_t;
      BrightnessPercentage?: number;
    }
    type $Shape = sts.HcuBrightness.$Properties;
  }

  interface IHcuAfterglowDuration extends sts.HcuAfterglowDuration.$Properties {}

  class HcuAfterglowDuration {
    constructor(properties?: sts.HcuAfterglowDuration.$Properties);
    AfterglowDuration: number;
    static encode(
      message: sts.HcuAfterglowDuration.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.HcuAfterglowDuration.$Properties;
  }

  namespace HcuAfterglowDuration {
    interface $Properties {
      AfterglowDuration?: number;
    }
    type $Shape = sts.HcuAfterglowDuration.$Properties;
  }

  interface IWorklightBrightness extends sts.WorklightBrightness.$Properties {}

  class WorklightBrightness {
    constructor(properties?: sts.WorklightBrightness.$Properties);
    IsWorklightEnabled: boolean;
    BrightnessPercentage: number;
    Is2ndWorklightEnabled: boolean;
    static encode(
      message: sts.WorklightBrightness.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.WorklightBrightness.$Properties;
  }

  namespace WorklightBrightness {
    interface $Properties {
      IsWorklightEnabled?: boolean;
      BrightnessPercentage?: number;
      Is2ndWorklightEnabled?: boolean;
    }
    type $Shape = sts.WorklightBrightness.$Properties;
  }

  interface IWorklightAfterglowDuration extends sts.WorklightAfterglowDuration.$Properties {}

  class WorklightAfterglowDuration {
    constructor(properties?: sts.WorklightAfterglowDuration.$Properties);
    AfterglowDuration: number;
    static encode(
      message: sts.WorklightAfterglowDuration.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.WorklightAfterglowDuration.$Properties;
  }

  namespace WorklightAfterglowDuration {
    interface $Properties {
      AfterglowDuration?: number;
    }
    type $Shape = sts.WorklightAfterglowDuration.$Properties;
  }

  interface ILaserControlSettings extends sts.LaserControlSettings.$Properties {}

  class LaserControlSettings {
    constructor(properties?: sts.LaserControlSettings.$Properties);
    IsLaserEnabled: boolean;
    AfterglowDuration: number;
    static encode(
      message: sts.LaserControlSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.LaserControlSettings.$Properties;
  }

  namespace LaserControlSettings {
    interface $Properties {
      IsLaserEnabled?: boolean;
      AfterglowDuration?: number;
    }
    type $Shape = sts.LaserControlSettings.$Properties;
  }

  interface IVacuumSettings extends sts.VacuumSettings.$Properties {}

  class VacuumSettings {
    constructor(properties?: sts.VacuumSettings.$Properties);
    VacuumPreruntime: number;
    VacuumAfterruntime: number;
    static encode(
      message: sts.VacuumSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.VacuumSettings.$Properties;
  }

  namespace VacuumSettings {
    interface $Properties {
      VacuumPreruntime?: number;
      VacuumAfterruntime?: number;
    }
    type $Shape = sts.VacuumSettings.$Properties;
  }

  interface ICrashDetection extends sts.CrashDetection.$Properties {}

  class CrashDetection {
    constructor(properties?: sts.CrashDetection.$Properties);
    IsCrashDetectionEnabled: boolean;
    static encode(
      message: sts.CrashDetection.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.CrashDetection.$Properties;
  }

  namespace CrashDetection {
    interface $Properties {
      IsCrashDetectionEnabled?: boolean;
    }
    type $Shape = sts.CrashDetection.$Properties;
  }

  interface IToolOrientationSettings extends sts.ToolOrientationSettings.$Properties {}

  class ToolOrientationSettings {
    constructor(properties?: sts.ToolOrientationSettings.$Properties);
    UserDefinedTargetPitchAngle: number;
    static encode(
      message: sts.ToolOrientationSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ToolOrientationSettings.$Properties;
  }

  namespace ToolOrientationSettings {
    interface $Properties {
      UserDefinedTargetPitchAngle?: number;
    }
    type $Shape = sts.ToolOrientationSettings.$Properties;
  }

  enum Sts_DailyElvReminderCommand_t {
    DAILY_ELV_REMINDER_COMMAND_RESET = 1,
  }

  interface IDailyElvReminder extends sts.DailyElvReminder.$Properties {}

  class DailyElvReminder {
    constructor(properties?: sts.DailyElvReminder.$Properties);
    DailyElvReminderCommand: sts.Sts_DailyElvReminderCommand_t;
    IsDailyElvReminderEnabled: boolean;
    DailyElvReminderCounterCurrentValue: number;
    DailyElvReminderAlertSetThreshold: number;
    static encode(
      message: sts.DailyElvReminder.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.DailyElvReminder.$Properties;
  }

  namespace DailyElvReminder {
    interface $Properties {
      DailyElvReminderCommand?: sts.Sts_DailyElvReminderCommand_t;
      IsDailyElvReminderEnabled?: boolean;
      DailyElvReminderCounterCurrentValue?: number;
      DailyElvReminderAlertSetThreshold?: number;
    }
    type $Shape = sts.DailyElvReminder.$Properties;
  }

  enum Sts_ServiceReminderCommand_t {
    SERVICE_REMINDER_COMMAND_RESET = 1,
  }

  interface IServiceReminderSettings extends sts.ServiceReminderSettings.$Properties {}

  class ServiceReminderSettings {
    constructor(properties?: sts.ServiceReminderSettings.$Properties);
    ServiceReminderCommand: sts.Sts_ServiceReminderCommand_t;
    IsServiceReminderEnabled: boolean;
    ServiceReminderCounterCurrentValue: number;
    ServiceReminderCounterAlertThreshold: number;
    static encode(
      message: sts.ServiceReminderSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ServiceReminderSettings.$Properties;
  }

  namespace ServiceReminderSettings {
    interface $Properties {
      ServiceReminderCommand?: sts.Sts_ServiceReminderCommand_t;
      IsServiceReminderEnabled?: boolean;
      ServiceReminderCounterCurrentValue?: number;
      ServiceReminderCounterAlertThreshold?: number;
    }
    type $Shape = sts.ServiceReminderSettings.$Properties;
  }

  enum Sts_RestReminderCommand_t {
    REST_REMINDER_COMMAND_RESET = 1,
  }

  interface IRestReminder extends sts.RestReminder.$Properties {}

  class RestReminder {
    constructor(properties?: sts.RestReminder.$Properties);
    RestReminderCommand: sts.Sts_RestReminderCommand_t;
    IsRestReminderEnabled: boolean;
    RestReminderAlertSetThreshold: number;
    RestReminderAlertResetThreshold: number;
    static encode(
      message: sts.RestReminder.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.RestReminder.$Properties;
  }

  namespace RestReminder {
    interface $Properties {
      RestReminderCommand?: sts.Sts_RestReminderCommand_t;
      IsRestReminderEnabled?: boolean;
      RestReminderAlertSetThreshold?: number;
      RestReminderAlertResetThreshold?: number;
    }
    type $Shape = sts.RestReminder.$Properties;
  }

  interface IPowertrainModeOfOperation extends sts.PowertrainModeOfOperation.$Properties {}

  class PowertrainModeOfOperation {
    constructor(properties?: sts.PowertrainModeOfOperation.$Properties);
    ActiveModeOfOperation: sts.Sts_ModeOfOperation_t;
    ActiveSpeedLevel: number;
    static encode(
      message: sts.PowertrainModeOfOperation.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.PowertrainModeOfOperation.$Properties;
  }

  namespace PowertrainModeOfOperation {
    interface $Properties {
      ActiveModeOfOperation?: sts.Sts_ModeOfOperation_t;
      ActiveSpeedLevel?: number;
    }
    type $Shape = sts.PowertrainModeOfOperation.$Properties;
  }

  interface IPowertrainCountOfSpeedLevels extends sts.PowertrainCountOfSpeedLevels.$Properties {}

  class PowertrainCountOfSpeedLevels {
    constructor(properties?: sts.PowertrainCountOfSpeedLevels.$Properties);
    CountOfSpeedLevels: number;
    static encode(
      message: sts.PowertrainCountOfSpeedLevels.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.PowertrainCountOfSpeedLevels.$Properties;
  }

  namespace PowertrainCountOfSpeedLevels {
    interface $Properties {
      CountOfSpeedLevels?: number;
    }
    type $Shape = sts.PowertrainCountOfSpeedLevels.$Properties;
  }

  interface IPowertrainRpmPerSpeedLevel extends sts.PowertrainRpmPerSpeedLevel.$Properties {}

  class PowertrainRpmPerSpeedLevel {
    constructor(properties?: sts.PowertrainRpmPerSpeedLevel.$Properties);
    RpmPerSpeedLevel: number[];
    JointConfirmationIndex: number;
    static encode(
      message: sts.PowertrainRpmPerSpeedLevel.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.PowertrainRpmPerSpeedLevel.$Properties;
  }

  namespace PowertrainRpmPerSpeedLevel {
    interface $Properties {
      RpmPerSpeedLevel?: number[];
      JointConfirmationIndex?: number;
    }
    type $Shape = sts.PowertrainRpmPerSpeedLevel.$Properties;
  }

  interface IPowertrainTargetSpeedProfileSettings
    extends sts.PowertrainTargetSpeedProfileSettings.$Properties {}

  class PowertrainTargetSpeedProfileSettings {
    constructor(properties?: sts.PowertrainTargetSpeedProfileSettings.$Properties);
    IsTargetSpeedProfileControlEnabled: boolean;
    static encode(
      message: sts.PowertrainTargetSpeedProfileSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.PowertrainTargetSpeedProfileSettings.$Properties;
  }

  namespace PowertrainTargetSpeedProfileSettings {
    interface $Properties {
      IsTargetSpeedProfileControlEnabled?: boolean;
    }
    type $Shape = sts.PowertrainTargetSpeedProfileSettings.$Properties;
  }

  interface IPowertrainAdaptiveSpeedControlSettings
    extends sts.PowertrainAdaptiveSpeedControlSettings.$Properties {}

  class PowertrainAdaptiveSpeedControlSettings {
    constructor(properties?: sts.PowertrainAdaptiveSpeedControlSettings.$Properties);
    SpecificModeOfOperation: sts.Sts_ModeOfOperation_t;
    SpecificApplicationSelect: sts.Sts_ApplicationSelect_t;
    SpecificSpindleMotion: sts.Sts_SpindleMotion_t;
    AdaptiveSpeedControlEnableSetting: boolean;
    static encode(
      message: sts.PowertrainAdaptiveSpeedControlSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.PowertrainAdaptiveSpeedControlSettings.$Properties;
  }

  namespace PowertrainAdaptiveSpeedControlSettings {
    interface $Properties {
      SpecificModeOfOperation?: sts.Sts_ModeOfOperation_t;
      SpecificApplicationSelect?: sts.Sts_ApplicationSelect_t;
      SpecificSpindleMotion?: sts.Sts_SpindleMotion_t;
      AdaptiveSpeedControlEnableSetting?: boolean;
    }
    type $Shape = sts.PowertrainAdaptiveSpeedControlSettings.$Properties;
  }

  interface IPowertrainElectronicPrecisionControlSettings
    extends sts.PowertrainElectronicPrecisionControlSettings.$Properties {}

  class PowertrainElectronicPrecisionControlSettings {
    constructor(properties?: sts.PowertrainElectronicPrecisionControlSettings.$Properties);
    SpecificModeOfOperation: sts.Sts_ModeOfOperation_t;
    SpecificApplicationSelect: sts.Sts_ApplicationSelect_t;
    SpecificSpindleMotion: sts.Sts_SpindleMotion_t;
    MaxSpeedPercentageSetting: number;
    RampUpTimeSetting: number;
    static encode(
      message: sts.PowertrainElectronicPrecisionControlSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.PowertrainElectronicPrecisionControlSettings.$Properties;
  }

  namespace PowertrainElectronicPrecisionControlSettings {
    interface $Properties {
      SpecificModeOfOperation?: sts.Sts_ModeOfOperation_t;
      SpecificApplicationSelect?: sts.Sts_ApplicationSelect_t;
      SpecificSpindleMotion?: sts.Sts_SpindleMotion_t;
      MaxSpeedPercentageSetting?: number;
      RampUpTimeSetting?: number;
    }
    type $Shape = sts.PowertrainElectronicPrecisionControlSettings.$Properties;
  }

  enum Sts_KickbackControlSensitivity_t {
    KICKBACK_CONTROL_SENSITIVITY_LEVEL_REGULAR = 0,
    KICKBACK_CONTROL_SENSITIVITY_LEVEL_EARLIER = 1,
  }

  interface IKickbackControlSettings extends sts.KickbackControlSettings.$Properties {}

  class KickbackControlSettings {
    constructor(properties?: sts.KickbackControlSettings.$Properties);
    SpecificModeOfOperation: sts.Sts_ModeOfOperation_t;
    SpecificApplicationSelect: sts.Sts_ApplicationSelect_t;
    SpecificSpindleMotion: sts.Sts_SpindleMotion_t;
    KickbackControlEnableSetting: boolean;
    KickbackControlSensitivitySetting: sts.Sts_KickbackControlSensitivity_t;
    static encode(
      message: sts.KickbackControlSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.KickbackControlSettings.$Properties;
  }

  namespace KickbackControlSettings {
    interface $Properties {
      SpecificModeOfOperation?: sts.Sts_ModeOfOperation_t;
      SpecificApplicationSelect?: sts.Sts_ApplicationSelect_t;
      SpecificSpindleMotion?: sts.Sts_SpindleMotion_t;
      KickbackControlEnableSetting?: boolean;
      KickbackControlSensitivitySetting?: sts.Sts_KickbackControlSensitivity_t;
    }
    type $Shape = sts.KickbackControlSettings.$Properties;
  }

  interface IImpactControlSettings extends sts.ImpactControlSettings.$Properties {}

  class ImpactControlSettings {
    constructor(properties?: sts.ImpactControlSettings.$Properties);
    SpecificModeOfOperation: sts.Sts_ModeOfOperation_t;
    SpecificApplicationSelect: sts.Sts_ApplicationSelect_t;
    SpecificSpindleMotion: sts.Sts_SpindleMotion_t;
    FallbackReactionTime: number;
    ImpactControlModeId: number;
    ImpactDetectionSensitivity: number;
    IsImpactControlEnabled: boolean;
    MaxSpindleSpeedBeforeReaction: number;
    MaxSpindleSpeedInReaction: number;
    ReactionDuration: number;
    static encode(
      message: sts.ImpactControlSettings.$Properties,
      writer?: $protobuf.Writer,
    ): $protobuf.Writer;
    static decode(
      reader: $protobuf.Reader | Uint8Array,
      length?: number,
    ): sts.ImpactControlSettings.$Properties;
  }

  namespace ImpactControlSettings {
    interface $Properties {
      SpecificModeOfOperation?: sts.Sts_ModeOfOperation_t;
      SpecificApplicationSelect?: sts.Sts_ApplicationSelect_t;
      SpecificSpindleMotion?: sts.Sts_SpindleMotion_t;
      FallbackReactionTime?: number;
      ImpactControlModeId?: number;
      ImpactDetectionSensitivity?: number;
      IsImpactControlEnabled?: boolean;
      MaxSpindleSpeedBeforeReaction?: number;
      MaxSpindleSpeedInReaction?: number;
      ReactionDuration?: number;
    }
    type $Shape = sts.ImpactControlSettings.$Properties;
  }
}
