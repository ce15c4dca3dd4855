import { heavyDutyBins } from "../binNames";
import {
  numbers,
  panelAfterglow,
  panelBrightness,
  worklightAfterglow,
  worklightBrightness,
} from "../settingChoices";
import { those } from "../stBusCapabilities";
import { drillBase } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { drillAlerts } from "../toolAlerts";
import { glow, lights } from "../toolPages";

const eloNumbers = { halvek4: "1720HL0100" } as const;
const names = { CMB18V150C: "CMB 18V-150 C Pro", DRV18V150C: "DRV 18V-150 C Pro" } as const;

export const halvek4 = bluetoothTool({
  eloNumbers,
  names,
  category: "DRILL",
  capabilities: [
    ...drillBase,
    ...those(
      "TOOL_FAILURE_MEMORY_TIMESTAMP_HISTOGRAM",
      "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
      "MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM",
      "TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS",
      "TOOL_CUSTOM_TARGET_PITCH_ANGLE",
    ),
  ],
  families: [
    {
      name: "CMB/DRV 18V-150 C Pro",
      eloNumbers: [{ number: eloNumbers.halvek4 }],
      products: [
        {
          name: names.CMB18V150C,
          picture: "halvek4/cmb18v150c",
          help: "halvek4_CMB",
          bareToolNumbers: ["3601HL0110", "3601HL0120", "3601HL0130"],
        },
        {
          name: names.DRV18V150C,
          picture: "halvek4/drv18v150c",
          help: "halvek4_DRV",
          bareToolNumbers: ["3601HL0140", "3601HL0150"],
        },
        { name: "CMB 18V-160 C Pro", bareToolNumbers: ["3601HL0160", "3601HL0170", "3601HL0180"] },
        { name: "DRV 18V-160 C Pro", bareToolNumbers: ["3601HL0190", "3601HL0115", "3601HL0125"] },
      ],
    },
  ],
  capabilityMetaData: {
    ...worklightAfterglow,
    ...worklightBrightness,
    ...panelAfterglow,
    ...panelBrightness,
    TOOL_CUSTOM_TARGET_PITCH_ANGLE: numbers(0, 91),
  },
  dataLogNames: [
    "MOTOR_TOTAL_RUNTIME",
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "BATTERY_TYPE_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
    "MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM",
  ],
  dataLogBinNames: heavyDutyBins,
  alerts: drillAlerts,
  pages: {
    features: [...lights, "FeatureElectronicAngleDetection"],
    usage: [["Kickback"]],
    charts: ["CutoffDistribution", "LoadDistribution"],
    workLight: { switch: true, ...glow },
    hcu: glow,
  },
});
