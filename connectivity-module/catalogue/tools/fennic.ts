import { hammerBins } from "../binNames";
import { setRanges } from "../capabilities";
import { oneOf } from "../ranges";
import {
  panelAfterglow,
  panelBrightness,
  rampUpTimes,
  threeSpeeds,
  worklightAfterglow,
  worklightBrightness,
} from "../settingChoices";
import { those } from "../stBusCapabilities";
import { hammerCore } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { drillAlerts } from "../toolAlerts";
import { drillingAndChiselling, glow, lights } from "../toolPages";

const eloNumbers = { fennic_RTH_18V34_CF: "1720RH0300", fennic_RTH_18V36_C: "1720RH0400" } as const;
const names = { RTH18V34CF: "RTH 18V-34 CF Pro", RTH18V36C: "RTH 18V-36 C Pro" } as const;

export const fennic = bluetoothTool({
  eloNumbers,
  names,
  category: "HAMMER_DRILL",
  capabilities: setRanges(
    [
      ...hammerCore,
      ...those(
        "MOTOR_TOTAL_LEFT_RUNTIME",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED",
        "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME",
        "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
        "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON",
      ),
    ],
    {
      POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED: { ...oneOf(80, 100), default: 100 },
      POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: { ...oneOf(70, 85, 100), default: 100 },
      POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: { ...oneOf(10, 50, 150, 300), default: 10 },
      POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: { ...oneOf(70, 85, 100), default: 100 },
      POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: {
        ...oneOf(10, 50, 150, 300),
        default: 10,
      },
    },
  ),
  families: [
    {
      name: "RTH 18V-34 C/CF Pro",
      eloNumbers: [{ number: eloNumbers.fennic_RTH_18V34_CF }],
      products: [
        {
          name: names.RTH18V34CF,
          picture: "fennic/rth18v34cf",
          help: "fennic_RTH_18V34_CF",
          bareToolNumbers: ["3601RH0310", "3601RH0320"],
        },
        { name: "RTH 18V-34 C Pro", bareToolNumbers: ["3601RH0330", "3601RH0340", "3601RH0350"] },
      ],
    },
    {
      name: "RTH 18V-36 C/CF Pro",
      eloNumbers: [{ number: eloNumbers.fennic_RTH_18V36_C }],
      products: [
        {
          name: names.RTH18V36C,
          picture: "fennic/rth18v36c",
          help: "fennic_RTH_18V36_C",
          bareToolNumbers: ["3601RH0410", "3601RH0420"],
        },
        { name: "RTH 18V-36 CF Pro", bareToolNumbers: ["3601RH0430", "3601RH0440", "3601RH0450"] },
      ],
    },
  ],
  capabilityMetaData: {
    ...worklightAfterglow,
    ...worklightBrightness,
    ...panelAfterglow,
    ...panelBrightness,
    POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: threeSpeeds,
    POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: rampUpTimes,
    POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: threeSpeeds,
    POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: rampUpTimes,
  },
  dataLogNames: [
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "MOTOR_TOTAL_CHISELING_RUNTIME",
    "MOTOR_TOTAL_HAMMER_DRILLING_RUNTIME",
    "MOTOR_TOTAL_LEFT_RUNTIME",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_CHISELING_SWITCH_CYCLES",
    "MOTOR_TOTAL_HAMMER_DRILLING_SWITCH_CYCLES",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "BATTERY_TYPE_HISTOGRAM",
    "BATTERY_TEMPERATURE_START_HISTOGRAM",
    "BATTERY_TEMPERATURE_END_HISTOGRAM",
    "MOTOR_TEMPERATURE_START_HISTOGRAM",
    "MOTOR_TEMPERATURE_END_HISTOGRAM",
    "POWERTRAIN_PCBA_TEMPERATURE_START_HISTOGRAM",
    "POWERTRAIN_PCBA_TEMPERATURE_END_HISTOGRAM",
    "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
  ],
  dataLogBinNames: hammerBins,
  alerts: drillAlerts,
  pages: {
    features: [...lights, "FeatureFavoriteModeAdjustment"],
    usage: [["Kickback", "Restart"], ["Switches"]],
    charts: ["CutoffDistribution", "LoadDistribution"],
    workLight: { switch: true, ...glow },
    hcu: glow,
    favoriteMenu: {
      menu: drillingAndChiselling,
      drilling: {
        subtip: true,
        leftSpeedLevel: true,
        leftSoftStart: true,
        rightSpeedLevel: true,
        rightSoftStart: true,
        kickbackControl: true,
        kickbackSensitivity: true,
      },
      chiselling: { speedLevel: true, softStart: true },
    },
  },
});
