import { hammerBins } from "../binNames";
import { setRanges } from "../capabilities";
import { oneOf } from "../ranges";
import { largeHammerChoices } from "../settingChoices";
import { those } from "../stBusCapabilities";
import { hammerBase, largeHammerRanges, temperatures } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { drillAlerts, withoutAlerts } from "../toolAlerts";
import { afterGlow, glow, lights } from "../toolPages";

const eloNumbers = { RTH_18V40_C: "1720RH1000" } as const;
const names = { RTH18V40C: "RTH 18V-40 C Pro" } as const;

export const rth18V40C = bluetoothTool({
  eloNumbers,
  names,
  category: "HAMMER_DRILL",
  capabilities: setRanges(
    [
      ...hammerBase,
      ...temperatures,
      ...those(
        "BATTERY_TYPE_HISTOGRAM",
        "MOTOR_INPUT_POWER_HISTOGRAM",
        "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
        "MOTOR_TOTAL_CHISELING_RUNTIME",
        "MOTOR_TOTAL_CHISELING_SWITCH_CYCLES",
        "MOTOR_TOTAL_HAMMER_DRILLING_RUNTIME",
        "MOTOR_TOTAL_HAMMER_DRILLING_SWITCH_CYCLES",
        "MOTOR_TOTAL_LEFT_RUNTIME",
        "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
        "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED",
        "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME",
        "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME",
        "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
        "TOOL_CONTROL_PANEL_BRIGHTNESS",
        "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
        "TOOL_ELECTRONICS_TOTAL_RUNTIME",
        "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY",
        "TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS",
        "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
        "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
        "TOOL_WORKLIGHT_BRIGHTNESS",
        "TOOL_WORKLIGHT_ON",
      ),
    ],
    {
      ...largeHammerRanges,
      POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: {
        ...oneOf(70, 85, 90, 95, 100),
        default: 95,
      },
    },
  ),
  families: [
    {
      name: "RTH 18V-40 C/LC Pro",
      eloNumbers: [{ number: eloNumbers.RTH_18V40_C }],
      products: [
        {
          name: names.RTH18V40C,
          picture: "rth18V40C/rth18v40c",
          help: "rth_18V40_C",
          bareToolNumbers: ["3601RH1010", "3601RH1020", "3601RH1030", "3601RH1040"],
        },
        { name: "RTH 18V-40 LC Pro", bareToolNumbers: ["3601RH1050", "3601RH1060", "3601RH1070"] },
      ],
    },
  ],
  capabilityMetaData: largeHammerChoices,
  dataLogNames: [
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "BATTERY_TEMPERATURE_END_HISTOGRAM",
    "BATTERY_TEMPERATURE_START_HISTOGRAM",
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
    "MOTOR_TOTAL_CHISELING_RUNTIME",
    "MOTOR_TOTAL_CHISELING_SWITCH_CYCLES",
    "MOTOR_TOTAL_HAMMER_DRILLING_RUNTIME",
    "MOTOR_TOTAL_HAMMER_DRILLING_SWITCH_CYCLES",
    "MOTOR_TEMPERATURE_END_HISTOGRAM",
    "MOTOR_TEMPERATURE_START_HISTOGRAM",
    "MOTOR_TOTAL_LEFT_RUNTIME",
    "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
    "POWERTRAIN_PCBA_TEMPERATURE_END_HISTOGRAM",
    "POWERTRAIN_PCBA_TEMPERATURE_START_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
  ],
  dataLogBinNames: hammerBins,
  alerts: withoutAlerts(drillAlerts, "NOTIFICATION_DROP_DETECTION"),
  pages: {
    features: [...lights, "FeatureFavoriteModeAdjustmentRTH18V40C"],
    usage: [["Kickback", "Switches"]],
    charts: ["CutoffDistribution", "LoadDistribution"],
    workLight: { switch: true, ...afterGlow },
    hcu: glow,
  },
});
