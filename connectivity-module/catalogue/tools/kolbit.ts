import { hammerBins } from "../binNames";
import { setRanges } from "../capabilities";
import { oneOf } from "../ranges";
import { largeHammerChoices } from "../settingChoices";
import { those } from "../stBusCapabilities";
import { hammerCore, largeHammerRanges } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { drillAlerts } from "../toolAlerts";
import { afterGlow, drillingAndChiselling, glow, lights } from "../toolPages";

const eloNumbers = { kolbit_RTH_C: "1720RH0510", kolbit_RTH_C_O: "1720RH0500" } as const;
const names = { RTH: "RTH 18V-45 C Pro" } as const;

export const kolbit = bluetoothTool({
  eloNumbers,
  names,
  category: "HAMMER_DRILL",
  capabilities: setRanges(
    [
      ...hammerCore,
      ...those(
        "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME",
        "TOOL_CONTACT_PLATE_TEMPERATURE_HISTOGRAM",
      ),
    ],
    {
      ...largeHammerRanges,
      POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: {
        ...oneOf(70, 85, 90, 95, 100),
        default: 100,
      },
    },
  ),
  families: [
    {
      name: "RTH 18V-45/50 C Pro",
      eloNumbers: [
        { number: eloNumbers.kolbit_RTH_C_O, validUntil: "2022-01" },
        { number: eloNumbers.kolbit_RTH_C },
      ],
      products: [
        {
          name: names.RTH,
          picture: "kolbit/rth",
          help: "kolbit_RTH_C",
          bareToolNumbers: ["3601RH0510", "3601RH0520", "3601RH0530", "3601RH0540"],
        },
        { name: "RTH 18V-50 C Pro", bareToolNumbers: ["3601RH0550", "3601RH0560", "3601RH0570"] },
      ],
    },
  ],
  capabilityMetaData: largeHammerChoices,
  dataLogNames: [
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "MOTOR_TOTAL_CHISELING_RUNTIME",
    "MOTOR_TOTAL_HAMMER_DRILLING_RUNTIME",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_CHISELING_SWITCH_CYCLES",
    "MOTOR_TOTAL_HAMMER_DRILLING_SWITCH_CYCLES",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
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
    workLight: { switch: true, ...afterGlow },
    hcu: glow,
    favoriteMenu: {
      menu: drillingAndChiselling,
      drilling: { rightSpeedLevel: true, rightSoftStart: true, kickbackSensitivity: true },
      chiselling: { speedLevel: true, softStart: true, softStartAdjustment: true },
    },
  },
});
