import { define, event, execute, read, readWrite } from "./capabilities";

/** What every first-generation tool has. */
export const commonCapabilities = Object.values(
  define({
    TOOL_HW_VERSION: read,
    BATTERY_LEVEL: read,
    TOOL_SW_VERSION: read,
    TOOL_MAX_PROTOCOL_VERSION: read,
    TOOL_RESTORE_FACTORY_SETTING: execute,
    TOOL_STATUS: event,
    BATTERY_STATUS: event,
    POWERTRAIN_STATUS: event,
  }),
);

/** What only some of them have. */
export const defaultCapabilities = define({
  TOOL_WORKLIGHT_ON: readWrite,
  TOOL_WORKLIGHT_BRIGHTNESS: readWrite,
  TOOL_WORKLIGHT_AFTERGLOW_DURATION: readWrite,
  TOOL_CONTROL_PANEL_ON: readWrite,
  TOOL_CONTROL_PANEL_BRIGHTNESS: readWrite,
  MOTOR_TOTAL_RUNTIME: read,
  TOOL_KICKBACK_TOTAL_ACTIVATIONS: read,
  TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS: read,
  TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS: read,
  TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: readWrite,
  TOOL_KICKBACK_SENSITIVITY: readWrite,
  MOTOR_PRECISION_CLUTCH: readWrite,
  MOTOR_SOFTSTART_ON: readWrite,
  MOTOR_SOFTSTART_RAMPUP_TIME: readWrite,
});
