import { confirmed, define, event, execute, read, readWrite } from "./capabilities";

export const defaultCapabilities = define({
  BATTERY_LEVEL: read,
  TOOL_ACCESS_TOKEN_ADD: confirmed(execute),
  TOOL_ACCESS_TOKEN_VALIDATE: execute,
  TOOL_ACCESS_TOKEN_VALIDATION_STATUS: event,
  TOOL_RESTORE_FACTORY_SETTING: execute,
  TOOL_PIN: event,
  TOOL_PIN_CHANGE: execute,
  TOOL_WORKLIGHT_ON: readWrite,
  TOOL_WORKLIGHT_BRIGHTNESS: readWrite,
  TOOL_WORKLIGHT_TIMER_DELAY: readWrite,
  TOOL_WORKLIGHT_TIMER_DURATION: readWrite,
  TOOL_WORKLIGHT_TIMER_MODE: readWrite,
});

/** What every floodlight has. */
export const commonCapabilities = [
  defaultCapabilities.BATTERY_LEVEL,
  defaultCapabilities.TOOL_PIN,
  defaultCapabilities.TOOL_PIN_CHANGE,
  defaultCapabilities.TOOL_WORKLIGHT_ON,
  defaultCapabilities.TOOL_WORKLIGHT_BRIGHTNESS,
  defaultCapabilities.TOOL_WORKLIGHT_TIMER_DELAY,
  defaultCapabilities.TOOL_WORKLIGHT_TIMER_DURATION,
  defaultCapabilities.TOOL_WORKLIGHT_TIMER_MODE,
];
