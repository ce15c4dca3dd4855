import { hammerBins } from "../binNames";
import { setRanges } from "../capabilities";
import { oneOf, stepped } from "../ranges";
import {
  numbers,
  panelAfterglow,
  panelBrightness,
  softStart,
  stops,
  threeSpeeds,
  worklightAfterglow,
} from "../settingChoices";
import { those } from "../stBusCapabilities";
import { hammerBase, temperatures } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { drillAlerts, withoutAlerts } from "../toolAlerts";
import { afterGlow, glow, lights } from "../toolPages";

const eloNumbers = { yendra: "1720RH0900" } as const;
const names = { RTH18V28C: "RTH 18V-28 C Pro", RTH18V28CF: "RTH 18V-28 CF Pro" } as const;

export const yendra = bluetoothTool({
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
        "MOTOR_TOTAL_LEFT_RUNTIME",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME",
        "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
        "TOOL_CONTROL_PANEL_BRIGHTNESS",
        "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
        "TOOL_ELECTRONICS_TOTAL_RUNTIME",
        "TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS",
        "TOOL_VACUUM_AFTER_RUNTIME_DURATION",
        "TOOL_VACUUM_PRE_RUNTIME_DURATION",
        "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
        "TOOL_WORKLIGHT_ON",
      ),
    ],
    {
      POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: { ...oneOf(70, 85, 100), default: 100 },
      POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: {
        ...oneOf(10, 100, 200, 300),
        default: 10,
      },
      POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: { ...oneOf(70, 85, 100), default: 100 },
      POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: {
        ...oneOf(10, 100, 200, 300),
        default: 100,
      },
      TOOL_VACUUM_AFTER_RUNTIME_DURATION: { ...stepped(0, 1000, 100), default: 200 },
      TOOL_VACUUM_PRE_RUNTIME_DURATION: { ...oneOf(0, 30), default: 0 },
    },
  ),
  families: [
    {
      name: "RTH 18V-28 Pro",
      eloNumbers: [{ number: eloNumbers.yendra }],
      products: [
        {
          name: names.RTH18V28C,
          picture: "yendra/rth18v28c",
          help: "yendra_RTH_C",
          bareToolNumbers: ["3601RH0910"],
        },
        {
          name: names.RTH18V28CF,
          picture: "yendra/rth18v28cf",
          help: "yendra_RTH_CF",
          bareToolNumbers: ["3601RH0920", "3601RH0930"],
        },
        { name: "RTH 18V-28 DC Pro", bareToolNumbers: ["3601RH0940", "3601RH0950", "3601RH0960"] },
      ],
    },
  ],
  capabilityMetaData: {
    ...worklightAfterglow,
    ...panelAfterglow,
    ...panelBrightness,
    POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: threeSpeeds,
    POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: stops(
      { text: softStart.short, value: 10 },
      { value: 100 },
      { value: 200 },
      { text: softStart.long, value: 300 },
    ),
    TOOL_VACUUM_AFTER_RUNTIME_DURATION: numbers(0, 11),
  },
  dataLogNames: [
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "BATTERY_TEMPERATURE_END_HISTOGRAM",
    "BATTERY_TEMPERATURE_START_HISTOGRAM",
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_TEMPERATURE_END_HISTOGRAM",
    "MOTOR_TEMPERATURE_START_HISTOGRAM",
    "MOTOR_TOTAL_LEFT_RUNTIME",
    "POWERTRAIN_PCBA_TEMPERATURE_END_HISTOGRAM",
    "POWERTRAIN_PCBA_TEMPERATURE_START_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
  ],
  dataLogBinNames: hammerBins,
  alerts: withoutAlerts(
    drillAlerts,
    "NOTIFICATION_RESTART_PROTECTION",
    "NOTIFICATION_DROP_DETECTION",
  ),
  pages: {
    features: [
      ...lights,
      "FeatureFavoriteModeAdjustmentYendra",
      "FeatureDustExtractionCellSettings",
    ],
    usage: [["Kickback", "Switches"]],
    charts: ["CutoffDistribution", "LoadDistribution"],
    workLight: { switch: true, ...afterGlow },
    hcu: glow,
  },
});
