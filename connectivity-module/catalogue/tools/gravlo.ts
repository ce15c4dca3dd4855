import { heavyDutyBins } from "../binNames";
import { grinderChoices } from "../settingChoices";
import { commonCapabilities, those } from "../stBusCapabilities";
import { temperatures } from "../stBusCapabilitySets";
import { bluetoothTool } from "../tool";
import { drillAlerts } from "../toolAlerts";
import { glow, grinderFeatures } from "../toolPages";

const eloNumbers = {
  gravlo_ANX_SC_RAP: "1720AX0100",
  gravlo_ANX_SC_REE: "1720AX0200",
  gravlo_ANX_C: "1720AX0600",
  gravlo_ANX_PC: "1720AX0700",
  gravlo_ANX_PSC: "1720AX0300",
  gravlo_ANQ_SC: "1720AX0400",
  gravlo_ANQ_C: "1720AX0800",
  gravlo_ANQ_PSC: "1720AX0500",
} as const;
const names = {
  ANX18V15SC: "ANX 18V-15 SC Pro",
  ANX18V15C: "ANX 18V-15 C Pro",
  ANX18V180PC: "ANX 18V-180 PC Pro",
  ANX18V15PSC: "ANX 18V-15 PSC Pro",
  ANQ18V15SC: "ANQ 18V-15 SC Pro",
  ANQ18V15C: "ANQ 18V-15 C Pro",
  ANQ18V15PSC: "ANQ 18V-15 PSC Pro",
} as const;

/** For the models without speed levels and control panel. */
const simple = [
  ...commonCapabilities,
  ...temperatures,
  ...those(
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_RUNTIME",
    "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_RESTORE_FACTORY_SETTING",
    "MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM",
  ),
];

export const gravlo = bluetoothTool({
  eloNumbers,
  names,
  category: "ANGLE_GRINDER",
  capabilities: [
    ...simple,
    ...those(
      "POWERTRAIN_SPEED_LEVELS_ACTIVE",
      "POWERTRAIN_SPEED_LEVELS_COUNT",
      "POWERTRAIN_SPEED_LEVELS_RPM",
      "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
      "TOOL_CONTROL_PANEL_BRIGHTNESS",
    ),
  ],
  families: [
    {
      name: names.ANX18V15SC,
      eloNumbers: [{ number: eloNumbers.gravlo_ANX_SC_RAP }],
      products: [
        {
          name: names.ANX18V15SC,
          picture: "gravlo/anx18v15sc",
          help: "gravlo_ANX_SC",
          bareToolNumbers: ["3601AX0110", "3601AX0120", "3601AX0130"],
        },
      ],
    },
    {
      name: names.ANX18V15SC,
      eloNumbers: [{ number: eloNumbers.gravlo_ANX_SC_REE }],
      products: [
        {
          name: names.ANX18V15SC,
          picture: "gravlo/anx18v15sc",
          bareToolNumbers: ["3601AX0210"],
        },
      ],
    },
    {
      name: names.ANX18V15C,
      capabilities: simple,
      eloNumbers: [{ number: eloNumbers.gravlo_ANX_C }],
      products: [
        {
          name: names.ANX18V15C,
          picture: "gravlo/anx18v15c",
          help: "gravlo_ANX_C",
          bareToolNumbers: ["3601AX0610", "3601AX0620"],
        },
      ],
    },
    {
      name: names.ANX18V180PC,
      capabilities: simple,
      eloNumbers: [{ number: eloNumbers.gravlo_ANX_PC }],
      products: [
        {
          name: names.ANX18V180PC,
          picture: "gravlo/anx18v180pc",
          help: "gravlo_ANX_PC",
          bareToolNumbers: ["3601AX0710", "3601AX0720", "3601AX0730"],
        },
      ],
    },
    {
      name: names.ANX18V15PSC,
      eloNumbers: [{ number: eloNumbers.gravlo_ANX_PSC }],
      products: [
        {
          name: names.ANX18V15PSC,
          picture: "gravlo/anx18v15psc",
          help: "gravlo_ANX_PSC",
          bareToolNumbers: ["3601AX0310"],
        },
      ],
    },
    {
      name: names.ANQ18V15SC,
      eloNumbers: [{ number: eloNumbers.gravlo_ANQ_SC }],
      products: [
        {
          name: names.ANQ18V15SC,
          picture: "gravlo/anq18v15sc",
          help: "gravlo_ANQ_SC",
          bareToolNumbers: ["3601AX0410", "3601AX0420"],
        },
      ],
    },
    {
      name: names.ANQ18V15C,
      capabilities: simple,
      eloNumbers: [{ number: eloNumbers.gravlo_ANQ_C }],
      products: [
        {
          name: names.ANQ18V15C,
          picture: "gravlo/anq18v15c",
          help: "gravlo_ANQ_C",
          bareToolNumbers: ["3601AX0810"],
        },
      ],
    },
    {
      name: names.ANQ18V15PSC,
      eloNumbers: [{ number: eloNumbers.gravlo_ANQ_PSC }],
      products: [
        {
          name: names.ANQ18V15PSC,
          picture: "gravlo/anx18v15psc",
          bareToolNumbers: ["3601AX0510"],
        },
      ],
    },
  ],
  capabilityMetaData: grinderChoices,
  dataLogNames: [
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
  ],
  dataLogBinNames: heavyDutyBins,
  alerts: drillAlerts,
  pages: {
    features: grinderFeatures,
    usage: [["Kickback", "Restart"], ["Dropped"]],
    charts: ["CutoffDistribution", "LoadDistribution"],
    hcu: glow,
  },
});
