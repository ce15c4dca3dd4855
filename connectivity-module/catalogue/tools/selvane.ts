import { binTexts, heavy, light, none, normal, over } from "../binNames";
import { overrideCapabilities } from "../capabilities";
import { panelBrightness } from "../settingChoices";
import { bundles, commonCapabilities, defaultCapabilities, those } from "../stBusCapabilities";
import { bluetoothTool } from "../tool";
import { alertsOf, electronics } from "../toolAlerts";
import { brightness } from "../toolPages";

const eloNumbers = {
  selvane: "1720RH1100",
  selvane_REE: "1720RH1200",
  selvane_LV: "1720RH1300",
} as const;
const names = { DMH: "DMH 11-16 Pro" } as const;

export const selvane = bluetoothTool({
  eloNumbers,
  names,
  looksAlike: true,
  category: "DEMOLITION_HAMMER",
  capabilities: [
    ...overrideCapabilities(commonCapabilities, {
      ...defaultCapabilities.TOOL_ACCESS_TOKEN_ADD,
      requiresUserConfirmation: false,
    }),
    ...bundles.maintenanceReminder,
    ...bundles.restReminder,
    ...bundles.failureMemory,
    ...those(
      "MOTOR_APPLICATION_SELECTION",
      "MOTOR_CURRENT_HISTOGRAM",
      "MOTOR_RPM_HISTOGRAM",
      "MOTOR_SPINDLE_MOTION",
      "MOTOR_SWITCH_TOTAL_CYCLES",
      "MOTOR_TOTAL_LEFT_RUNTIME",
      "MOTOR_TOTAL_RUNTIME",
      "POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
      "POWERTRAIN_MODE_OF_OPERATION_HIGH_ALTITUDE",
      "POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION",
      "POWERTRAIN_SPEED_LEVELS_ACTIVE",
      "TOOL_CONTROL_PANEL_BRIGHTNESS",
      "TOOL_CUTOFF_HISTOGRAM",
      "TOOL_MAINTENANCE_HISTOGRAM",
      "TOOL_MAINTENANCE_TOTAL_DONE",
      "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
      "TOOL_RESTORE_FACTORY_SETTING",
    ),
  ],
  families: [
    {
      name: names.DMH,
      eloNumbers: [{ number: eloNumbers.selvane }],
      products: [
        {
          name: names.DMH,
          picture: "selvane/dmh",
          help: "selvane",
          bareToolNumbers: [
            "3601RH1110",
            "3601RH1120",
            "3601RH1130",
            "3601RH1140",
            "3601RH1150",
            "3601RH1160",
            "3601RH1170",
            "3601RH1180",
            "3601RH1190",
          ],
        },
      ],
    },
    {
      name: names.DMH,
      eloNumbers: [{ number: eloNumbers.selvane_REE }],
      products: [
        {
          name: names.DMH,
          picture: "selvane/dmh",
          bareToolNumbers: ["3601RH1210", "3601RH1220", "3601RH1230"],
        },
      ],
    },
    {
      name: names.DMH,
      eloNumbers: [{ number: eloNumbers.selvane_LV }],
      products: [{ name: names.DMH, picture: "selvane/dmh", bareToolNumbers: ["3601RH1310"] }],
    },
  ],
  maintenance: { afterHours: 100 },
  capabilityMetaData: panelBrightness,
  dataLogNames: [
    "MOTOR_TOTAL_RUNTIME",
    "MOTOR_CURRENT_HISTOGRAM",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_MAINTENANCE_HISTOGRAM",
    "TOOL_MAINTENANCE_TOTAL_DONE",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
    "MOTOR_RPM_HISTOGRAM",
    "MOTOR_TOTAL_LEFT_RUNTIME",
    "POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
    "TOOL_FAILURE_MEMORY_HISTOGRAM",
    "TOOL_FAILURE_MEMORY_TIMESTAMP_HISTOGRAM",
  ],
  dataLogBinNames: {
    TOOL_CUTOFF_HISTOGRAM: binTexts(
      "cutoffDistribution",
      "overCurrentActivated",
      "overVoltageActivated",
      "IGBTOverTemperatureActivated",
      "motorOverTemperatureActivated",
      "hallProtectionActivated",
      "motorStallProtectionActivated",
    ),
    MOTOR_CURRENT_HISTOGRAM: [none, light, light, normal, normal, heavy, over],
  },
  alerts: alertsOf(
    "selvane",
    "WARNING_BATTERY_EVENT_OVERALL",
    "WARNING_POWERTRAIN_EVENT_OVERALL",
    electronics,
    "ERROR_MCU_EVENT_OVERALL",
    "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE",
    "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME",
    "WARNING_MOTOR_OVERHEATING",
    "WARNING_PCB_OVERHEATING",
    "ERROR_MOTOR_TEMPERATURE",
    "ERROR_PCB_TEMPERATURE",
    "ERROR_POWERTRAIN_EVENT_CYCLE_DURATION",
    "ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE",
    "ERROR_POWERTRAIN_EVENT_ECO_MODE",
    "NOTIFICATION_RESTART_PROTECTION",
  ),
  pages: {
    topFeatures: ["FeatureHighAltitudeMode"],
    features: [
      "FeatureUserInterfaceSettings",
      "FeatureMaintenanceReminderSettings",
      "FeatureRestReminderSettings",
    ],
    usage: [["Restart", "Switches"]],
    charts: ["CutoffDistribution", ["LoadDistribution", "MOTOR_CURRENT_HISTOGRAM"]],
    hcu: brightness,
  },
});
