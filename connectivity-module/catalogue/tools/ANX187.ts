import { binTexts, sixLoads } from "../binNames";
import { grinderChoices } from "../settingChoices";
import { commonCapabilities, those } from "../stBusCapabilities";
import { bluetoothTool } from "../tool";
import { alertsOf, electronics } from "../toolAlerts";
import { glow, grinderFeatures } from "../toolPages";

const eloNumbers = {
  ANX187_LI_BE: "1720AX0900",
  ANX187_LI: "1720AX1000",
  ANQ187_LI: "1720AX1100",
} as const;
const names = {
  ANX187LIBE: "ANX 187-LI Pro",
  ANX187LI: "ANX 187-LI Pro",
  ANQ187LI: "ANQ 187-LI Pro(BE)",
} as const;

export const ANX187 = bluetoothTool({
  eloNumbers,
  names,
  category: "ANGLE_GRINDER",
  capabilities: [
    ...commonCapabilities,
    ...those(
      "MOTOR_POWER_HISTOGRAM",
      "MOTOR_RPM_HISTOGRAM",
      "MOTOR_SWITCH_TOTAL_CYCLES",
      "MOTOR_TOTAL_RUNTIME",
      "POWERTRAIN_PCBA_TEMPERATURE_HISTOGRAM",
      "POWERTRAIN_SPEED_LEVELS_ACTIVE",
      "POWERTRAIN_SPEED_LEVELS_COUNT",
      "POWERTRAIN_SPEED_LEVELS_RPM",
      "TOOL_CLEANING_COUNTER",
      "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
      "TOOL_CONTROL_PANEL_BRIGHTNESS",
      "TOOL_CUTOFF_HISTOGRAM",
      "TOOL_DERATING_HISTOGRAM",
      "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
      "TOOL_ELECTRONICS_TOTAL_RUNTIME",
      "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
      "TOOL_ORIENTATION_HISTOGRAM",
      "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
      "TOOL_RESTORE_FACTORY_SETTING",
      "POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
    ),
  ],
  families: [
    {
      name: names.ANX187LIBE,
      eloNumbers: [{ number: eloNumbers.ANX187_LI_BE }],
      products: [
        {
          name: names.ANX187LIBE,
          picture: "ANX187/anx187li",
          bareToolNumbers: ["3601AX0910"],
        },
      ],
    },
    {
      name: names.ANX187LIBE,
      eloNumbers: [{ number: eloNumbers.ANX187_LI }],
      products: [
        {
          name: names.ANX187LI,
          picture: "ANX187/anx187li",
          bareToolNumbers: ["3601AX1010"],
        },
      ],
    },
    {
      name: names.ANQ187LI,
      eloNumbers: [{ number: eloNumbers.ANQ187_LI }],
      products: [
        {
          name: names.ANQ187LI,
          picture: "ANX187/anq187li",
          bareToolNumbers: ["3601AX1110"],
        },
      ],
    },
  ],
  capabilityMetaData: grinderChoices,
  dataLogNames: [
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "MOTOR_POWER_HISTOGRAM",
    "POWERTRAIN_PCBA_TEMPERATURE_HISTOGRAM",
    "MOTOR_RPM_HISTOGRAM",
    "POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
    "TOOL_ORIENTATION_HISTOGRAM",
    "TOOL_CLEANING_COUNTER",
  ],
  dataLogBinNames: {
    TOOL_CUTOFF_HISTOGRAM: binTexts(
      "cutoffDistribution",
      "IGBTOverTemperatureActivated",
      "batteryOverTemperature",
      "underVoltage",
      "overCurrentActivated",
      "motorStallProtectionActivated",
    ),
    MOTOR_POWER_HISTOGRAM: sixLoads,
  },
  alerts: alertsOf(
    "anx187",
    "WARNING_BATTERY_EVENT_OVERALL",
    "WARNING_POWERTRAIN_EVENT_OVERALL",
    "ERROR_BATTERY_EVENT_OVERALL",
    "ERROR_MCU_EVENT_OVERALL",
    "WARNING_BATTERY_EVENT_SOC",
    "WARNING_BATTERY_OVERHEATING",
    "WARNING_PCB_OVERHEATING",
    ["WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE", "filterCleanWarning"],
    "ERROR_BATTERY_EVENT_SOC",
    "ERROR_BATTERY_OVERHEATING",
    "ERROR_PCB_TEMPERATURE",
    electronics,
    "NOTIFICATION_KICKBACK_CONTROL",
    "NOTIFICATION_RESTART_PROTECTION",
    "NOTIFICATION_DROP_DETECTION",
  ),
  pages: {
    features: grinderFeatures,
    usage: [["Kickback", "Restart"], ["Dropped"]],
    charts: ["CutoffDistribution", ["LoadDistribution", "MOTOR_POWER_HISTOGRAM"]],
    hcu: glow,
  },
});
