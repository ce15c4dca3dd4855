import { drillCutoffs, heavy, light, none, normal, over } from "../binNames";
import {
  panelAfterglow,
  panelBrightness,
  worklightAfterglow,
  worklightBrightness,
} from "../settingChoices";
import { drillBase } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { drillAlerts } from "../toolAlerts";
import { glow, lights } from "../toolPages";

const eloNumbers = { numbra4: "1720HL0200" } as const;
const names = {
  CMB18V90C: "CMB 18V-90 C Pro",
  DRV18V90C: "DRV 18V-90 C Pro",
  DRV18V90FC: "DRV 18V-90 FC Pro",
} as const;

export const numbra4 = bluetoothTool({
  eloNumbers,
  names,
  category: "DRILL",
  capabilities: drillBase,
  families: [
    {
      name: "CMB/DRV 18V-90 C/FC Pro",
      eloNumbers: [{ number: eloNumbers.numbra4 }],
      products: [
        {
          name: names.CMB18V90C,
          picture: "numbra4/cmb18v90c",
          help: "numbra4_CMB",
          bareToolNumbers: ["3601HL0210", "3601HL0220", "3601HL0230"],
        },
        {
          name: names.DRV18V90C,
          picture: "numbra4/drv18v90c",
          help: "numbra4_DRV_C",
          bareToolNumbers: ["3601HL0240", "3601HL0250", "3601HL0260"],
        },
        {
          name: names.DRV18V90FC,
          picture: "numbra4/drv18v90fc",
          help: "numbra4_DRV_FC",
          bareToolNumbers: ["3601HL0270", "3601HL0280", "3601HL0290", "3601HL0215"],
        },
      ],
    },
  ],
  capabilityMetaData: {
    ...worklightAfterglow,
    ...worklightBrightness,
    ...panelAfterglow,
    ...panelBrightness,
  },
  dataLogNames: [
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "BATTERY_TYPE_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
  ],
  dataLogBinNames: {
    TOOL_CUTOFF_HISTOGRAM: drillCutoffs,
    MOTOR_INPUT_POWER_HISTOGRAM: [none, light, light, normal, normal, normal, heavy, over],
  },
  alerts: drillAlerts,
  pages: {
    features: lights,
    usage: [["Kickback"]],
    charts: ["CutoffDistribution", "LoadDistribution"],
    workLight: { switch: true, ...glow },
    hcu: glow,
  },
});
