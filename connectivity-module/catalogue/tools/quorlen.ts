import { smallToolCutoffs } from "../binNames";
import { overrideCapabilities } from "../capabilities";
import { numbers, panelAfterglow, panelBrightness } from "../settingChoices";
import { bundles, commonCapabilities, defaultCapabilities, those } from "../stBusCapabilities";
import { bluetoothTool } from "../tool";
import { alertsOf, gates } from "../toolAlerts";
import { afterGlow, glow, lights } from "../toolPages";

const eloNumbers = { quorlen: "1720RV0100" } as const;
const names = { RVT18V: "RVT 18V Pro" } as const;

export const quorlen = bluetoothTool({
  eloNumbers,
  names,
  looksAlike: true,
  category: "RIVET_GUN",
  capabilities: [
    ...commonCapabilities,
    ...overrideCapabilities(bundles.maintenanceReminder, {
      ...defaultCapabilities.TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD,
      writeable: true,
    }),
    ...those(
      "MOTOR_APPLICATION_SELECTION",
      "MOTOR_RIVET_TOTAL_CYCLES",
      "MOTOR_SPINDLE_MOTION",
      "MOTOR_TOTAL_RUNTIME",
      "TOOL_COMO_BATTERY_SAVER_ON",
      "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
      "TOOL_CONTROL_PANEL_BRIGHTNESS",
      "TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS",
      "TOOL_CUTOFF_HISTOGRAM",
      "TOOL_RESTORE_FACTORY_SETTING",
      "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
    ),
  ],
  families: [
    {
      name: names.RVT18V,
      eloNumbers: [{ number: eloNumbers.quorlen }],
      products: [
        {
          name: names.RVT18V,
          picture: "quorlen/rvt18v",
          help: "quorlen",
          bareToolNumbers: ["3601RV0110", "3601RV0120", "3601RV0130", "3601RV0140"],
        },
      ],
    },
  ],
  capabilityMetaData: {
    TOOL_WORKLIGHT_AFTERGLOW_DURATION: numbers(0, 251),
    ...panelAfterglow,
    ...panelBrightness,
  },
  dataLogNames: ["MOTOR_TOTAL_RUNTIME", "MOTOR_RIVET_TOTAL_CYCLES", "TOOL_CUTOFF_HISTOGRAM"],
  dataLogBinNames: { TOOL_CUTOFF_HISTOGRAM: smallToolCutoffs },
  alerts: [
    ...gates,
    ...alertsOf(
      "quorlen",
      "WARNING_BATTERY_EVENT_SOC",
      "WARNING_BATTERY_OVERHEATING",
      "WARNING_PCB_OVERHEATING",
      "WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE",
      "WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE",
      "WARNING_POWERTRAIN_EVENT_SPINDLE_STATE",
      "ERROR_BATTERY_EVENT_SOC",
      "ERROR_BATTERY_OVERHEATING",
      "ERROR_PCB_TEMPERATURE",
      "ERROR_POWERTRAIN_EVENT_SPINDLE_STATE",
    ),
  ],
  pages: {
    topFeatures: ["FeatureDisableBroadcasting"],
    features: [...lights, "FeatureJawsCheckingReminderSettings"],
    usage: [["Rivets", "Space"]],
    charts: ["CutoffDistribution"],
    workLight: afterGlow,
    hcu: glow,
  },
});
