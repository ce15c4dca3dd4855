import { binTexts, sixLoads, workingDirections } from "../binNames";
import { setRanges } from "../capabilities";
import { oneOf } from "../ranges";
import { panelBrightness, softStart, speedLevel, stops } from "../settingChoices";
import { bundles, those } from "../stBusCapabilities";
import { hammerBase } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { alertsOf, electronics } from "../toolAlerts";
import { brightness, favouriteControls } from "../toolPages";

const eloNumbers = { talura_RTH: "1720RH0600", talura_RTH_LV: "1720RH0700" } as const;
const names = { RTH642C: "RTH 6-42 C Pro" } as const;

/** Also used for smaller demolition hammers, for which the app has no pages. */
export const taluraCapabilities = setRanges(
  [
    ...hammerBase,
    ...bundles.elvReminder,
    ...bundles.restReminder,
    ...bundles.maintenanceReminder,
    ...bundles.failureMemory,
    ...those(
      "MOTOR_CURRENT_HISTOGRAM",
      "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
      "MOTOR_TOTAL_ELV_RUNTIME",
      "MOTOR_TOTAL_DRILLING_RUNTIME",
      "MOTOR_TOTAL_DRILLING_SWITCH_CYCLES",
      "MOTOR_TOTAL_LEFT_RUNTIME",
      "MOTOR_WORKING_DIRECTION_HISTOGRAM",
      "POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
      "POWERTRAIN_FAVORITE_MODE_MAX_SPEED",
      "POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME",
      "POWERTRAIN_MODE_OF_OPERATION_AUTO",
      "POWERTRAIN_MODE_OF_OPERATION_FAVORITE",
      "POWERTRAIN_MODE_OF_OPERATION_SOFT",
      "TOOL_CONTROL_PANEL_BRIGHTNESS",
      "TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY",
      "TOOL_MAINTENANCE_HISTOGRAM",
      "TOOL_MAINTENANCE_TOTAL_DONE",
      "TOOL_ELV_REMINDER_TOTAL_ACTIVATIONS",
    ),
  ],
  {
    POWERTRAIN_FAVORITE_MODE_MAX_SPEED: { ...oneOf(80, 90, 100), default: 90 },
    POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: { ...oneOf(10, 150, 300), default: 150 },
  },
);

export const talura = bluetoothTool({
  eloNumbers,
  names,
  category: "HAMMER_DRILL",
  capabilities: taluraCapabilities,
  families: [
    {
      name: names.RTH642C,
      eloNumbers: [{ number: eloNumbers.talura_RTH }],
      products: [
        {
          name: names.RTH642C,
          picture: "talura/rth642c",
          help: "talura",
          bareToolNumbers: [
            "3601RH0610",
            "3601RH0620",
            "3601RH0630",
            "3601RH0640",
            "3601RH0650",
            "3601RH0660",
            "3601RH0670",
            "3601RH0680",
          ],
        },
      ],
    },
    {
      name: names.RTH642C,
      eloNumbers: [{ number: eloNumbers.talura_RTH_LV }],
      products: [
        {
          name: names.RTH642C,
          picture: "talura/rth642c",
          bareToolNumbers: ["3601RH0710"],
        },
      ],
    },
  ],
  maintenance: { afterHours: 180 },
  triesFavouriteMode: true,
  capabilityMetaData: {
    POWERTRAIN_FAVORITE_MODE_MAX_SPEED: stops(
      { text: speedLevel.lower, value: 80 },
      { text: speedLevel.mid, value: 90 },
      { text: speedLevel.higher, value: 100 },
    ),
    POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: stops(
      { text: softStart.short, value: 10 },
      { text: softStart.mid, value: 150 },
      { text: softStart.long, value: 300 },
    ),
    ...panelBrightness,
  },
  dataLogNames: [
    "MOTOR_CURRENT_HISTOGRAM",
    "MOTOR_TOTAL_DRILLING_RUNTIME",
    "MOTOR_TOTAL_DRILLING_SWITCH_CYCLES",
    "MOTOR_TOTAL_RUNTIME",
    "MOTOR_WORKING_DIRECTION_HISTOGRAM",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_MAINTENANCE_HISTOGRAM",
    "TOOL_MAINTENANCE_TOTAL_DONE",
    "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_ELV_RUNTIME",
    "MOTOR_TOTAL_LEFT_RUNTIME",
    "POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
    "TOOL_ELV_REMINDER_TOTAL_ACTIVATIONS",
    "TOOL_FAILURE_MEMORY_HISTOGRAM",
    "TOOL_FAILURE_MEMORY_TIMESTAMP_HISTOGRAM",
  ],
  dataLogBinNames: {
    TOOL_CUTOFF_HISTOGRAM: [
      ...binTexts(
        "cutoffDistribution",
        "overCurrentActivated",
        "overVoltageActivated",
        "IGBTOverTemperatureActivated",
      ),
      // Counts restarts, which are shown elsewhere.
      "",
      ...binTexts("cutoffDistribution", "motorSensorActivated"),
    ],
    MOTOR_CURRENT_HISTOGRAM: sixLoads,
    MOTOR_WORKING_DIRECTION_HISTOGRAM: workingDirections,
  },
  alerts: alertsOf(
    "talura",
    "WARNING_POWERTRAIN_EVENT_OVERALL",
    electronics,
    "ERROR_MCU_EVENT_OVERALL",
    "NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK",
    "WARNING_PCB_OVERHEATING",
    "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE",
    "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME",
    "ERROR_POWERTRAIN_EVENT_CYCLE_DURATION",
    "ERROR_POWERTRAIN_EVENT_ELV_DURATION",
    "ERROR_PCB_TEMPERATURE",
    "ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE",
    "ERROR_POWERTRAIN_EVENT_ECO_MODE",
    "NOTIFICATION_KICKBACK_CONTROL",
    "NOTIFICATION_RESTART_PROTECTION",
  ),
  pages: {
    features: [
      "FeatureFavoriteModeAdjustment",
      "FeatureMaintenanceReminderSettings",
      "FeatureRestReminderSettings",
      "FeatureDailyELVReminderSettings",
      "FeatureUserInterfaceSettings",
    ],
    usage: [["Kickback", "TaluraRestart"]],
    charts: [
      "UsageDistribution",
      "CutoffDistribution",
      ["LoadDistribution", "MOTOR_CURRENT_HISTOGRAM"],
      "WorkDirection",
    ],
    hcu: brightness,
    favoriteMode: favouriteControls,
  },
});
