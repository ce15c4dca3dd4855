import { heavy, light, none, normal, over, smallToolCutoffs, workingDirections } from "../binNames";
import { setRanges } from "../capabilities";
import { oneOf } from "../ranges";
import { panelAfterglow, speed, stops, worklightAfterglow } from "../settingChoices";
import { those } from "../stBusCapabilities";
import { hammerBase } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { alertsOf, gates } from "../toolAlerts";
import { afterGlow, lights } from "../toolPages";

const eloNumbers = { dalmet: "1720RH0100", dalmetOneChuck: "1720RH0200" } as const;
const names = {
  RTH187Li: "RTH 187-LI Pro",
  RTH18V24C: "RTH 18V-24 C Pro",
  RTH18V24CN: "RTH18V-24CN",
} as const;

export const dalmet = bluetoothTool({
  eloNumbers,
  names,
  looksAlike: true,
  category: "HAMMER_DRILL",
  capabilities: setRanges(
    [
      ...hammerBase,
      ...those(
        "BATTERY_CURRENT_HISTOGRAM",
        "BATTERY_TEMPERATURE_HISTOGRAM",
        "MOTOR_APPLICATION_SELECTION",
        "MOTOR_INPUT_POWER_HISTOGRAM",
        "MOTOR_SPINDLE_MOTION",
        "MOTOR_WORKING_DIRECTION_HISTOGRAM",
        "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
        "POWERTRAIN_FAVORITE_MODE_MAX_SPEED",
        "POWERTRAIN_PCBA_TEMPERATURE_HISTOGRAM",
        "TOOL_COMO_BATTERY_SAVER_ON",
        "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
        "TOOL_SMARTPHONE_TOTAL_CONNECTIONS",
        "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
        "TOOL_WORKLIGHT_BRIGHTNESS",
        "TOOL_WORKLIGHT_ON",
      ),
    ],
    { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: { ...oneOf(51, 72, 100), default: 51 } },
  ),
  families: [
    {
      name: "RTH 18V-24/187-LI Pro",
      eloNumbers: [{ number: eloNumbers.dalmet }],
      products: [
        {
          name: names.RTH187Li,
          picture: "dalmet/rth18v24c",
          bareToolNumbers: ["3601RH0110", "3601RH0120", "3601RH0130"],
        },
        {
          name: names.RTH18V24C,
          picture: "dalmet/rth18v24c",
          help: "dalmet",
          bareToolNumbers: ["3601RH0140", "3601RH0150", "3601RH0160", "3601RH0170"],
        },
        {
          name: names.RTH18V24CN,
          picture: "dalmet/rth18v24c",
          bareToolNumbers: ["3601RH0180"],
        },
      ],
    },
    {
      name: names.RTH187Li,
      eloNumbers: [{ number: eloNumbers.dalmetOneChuck }],
      products: [
        {
          name: names.RTH187Li,
          picture: "dalmet/rth187li",
          help: "dalmetOneChuck",
          bareToolNumbers: ["3601RH0210", "3601RH0220", "3601RH0230", "3601RH0240", "3601RH0250"],
        },
      ],
    },
  ],
  capabilityMetaData: {
    POWERTRAIN_FAVORITE_MODE_MAX_SPEED: stops(
      { text: speed.lower, value: 51 },
      { text: speed.mid, value: 72 },
      { text: speed.higher, value: 100 },
    ),
    ...worklightAfterglow,
    ...panelAfterglow,
  },
  dataLogNames: [
    "MOTOR_TOTAL_RUNTIME",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_WORKING_DIRECTION_HISTOGRAM",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "BATTERY_CURRENT_HISTOGRAM",
    "BATTERY_TEMPERATURE_HISTOGRAM",
    "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
    "POWERTRAIN_PCBA_TEMPERATURE_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_SMARTPHONE_TOTAL_CONNECTIONS",
  ],
  dataLogBinNames: {
    TOOL_CUTOFF_HISTOGRAM: smallToolCutoffs,
    MOTOR_INPUT_POWER_HISTOGRAM: [none, light, light, normal, normal, normal, heavy, over],
    MOTOR_WORKING_DIRECTION_HISTOGRAM: workingDirections,
  },
  alerts: [
    ...gates,
    ...alertsOf(
      "dalmet",
      "ERROR_MCU_EVENT_OVERALL",
      "WARNING_BATTERY_EVENT_SOC",
      "WARNING_BATTERY_OVERHEATING",
      "WARNING_PCB_OVERHEATING",
      "ERROR_BATTERY_EVENT_SOC",
      "ERROR_BATTERY_OVERHEATING",
      "ERROR_PCB_TEMPERATURE",
      "NOTIFICATION_KICKBACK_CONTROL",
    ),
  ],
  pages: {
    topFeatures: ["FeatureDisableBroadcasting"],
    features: [...lights, "FeatureFavoriteModeSpeedLevelAdjustment"],
    usage: [["Kickback", "Switches"]],
    charts: ["CutoffDistribution", "LoadDistribution", "WorkDirection"],
    workLight: afterGlow,
    hcu: afterGlow,
  },
});
