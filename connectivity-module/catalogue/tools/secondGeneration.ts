import type { Ranges, ToolCapability } from "../../vocabulary/tools";
import { setRanges } from "../capabilities";
import type { Family } from "../family";
import { byField, oneOf, stepped } from "../ranges";
import {
  bundles,
  commonCapabilities,
  commonCapabilitiesWithoutHMI,
  those,
} from "../stBusCapabilities";
import { temperatures } from "../stBusCapabilitySets";
import { taluraCapabilities } from "./talura";

// Second-generation tools that the phone can reach, but for which the app has no pages yet. Letters distinguish tools
// of one kind that differ in their capabilities.

const circularSawHistogram = [
  ...temperatures,
  ...those(
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_RUNTIME",
    "POWERTRAIN_SPEED_LEVELS_ACTIVE",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
  ),
];

const circularSawBase = [
  ...commonCapabilities,
  ...circularSawHistogram,
  ...those(
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "POWERTRAIN_SPEED_LEVELS_RPM",
    "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
    "TOOL_CONTROL_PANEL_BRIGHTNESS",
    "TOOL_RESTORE_FACTORY_SETTING",
  ),
];

const circularSawA = [
  ...circularSawBase,
  ...those(
    "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
    "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
    "POWERTRAIN_SPEED_LEVELS_COUNT",
  ),
];

const circularSawE = [...circularSawA, ...those("TOOL_WORKLIGHT_AFTERGLOW_DURATION")];

const circularSawF = [
  ...circularSawBase,
  ...those("TOOL_LASER_AFTERGLOW_DURATION", "TOOL_LASER_ON", "TOOL_WORKLIGHT_AFTERGLOW_DURATION"),
];

const circularSawD = [
  ...commonCapabilitiesWithoutHMI,
  ...circularSawHistogram,
  ...those("MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM", "POWERTRAIN_CYCLE_DURATION_HISTOGRAM"),
];

const circularSawB = [
  ...circularSawD,
  ...those(
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "POWERTRAIN_SPEED_LEVELS_COUNT",
    "POWERTRAIN_SPEED_LEVELS_RPM",
    "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
    "TOOL_CONTROL_PANEL_BRIGHTNESS",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_RESTORE_FACTORY_SETTING",
  ),
];

const circularSawC = [
  ...circularSawB,
  ...those("TOOL_ACCESS_TOKEN_ADD", "TOOL_ACCESS_TOKEN_VALIDATE"),
];

const hammerE = [
  ...commonCapabilities,
  ...temperatures,
  ...those(
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_LEFT_RUNTIME",
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS",
  ),
];

const jigsaw = [
  ...commonCapabilities,
  ...temperatures,
  ...bundles.failureMemory,
  ...those(
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_APPLICATION_SELECTION",
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM",
    "MOTOR_SPINDLE_MOTION",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_RUNTIME",
    "MOTOR_WORKING_DIRECTION_HISTOGRAM",
    "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
    "POWERTRAIN_SPEED_LEVELS_ACTIVE",
    "POWERTRAIN_SPEED_LEVELS_COUNT",
    "POWERTRAIN_SPEED_LEVELS_RPM",
    "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
    "TOOL_CONTROL_PANEL_BRIGHTNESS",
    "TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS",
    "TOOL_CRASH_DETECTION_ON",
    "TOOL_CUTOFF_HISTOGRAM",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_RESTORE_FACTORY_SETTING",
    "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
    "TOOL_WORKLIGHT_BRIGHTNESS",
    "TOOL_WORKLIGHT_ON",
  ),
];

const screwdriverBase = [
  ...commonCapabilities,
  ...bundles.batteryTemperatures,
  ...bundles.abrControl,
  ...bundles.pcbaTemperatures,
  ...bundles.failureMemory,
  ...those(
    "BATTERY_TYPE_HISTOGRAM",
    "MOTOR_INPUT_POWER_HISTOGRAM",
    "MOTOR_SOFTSTART_ON",
    "MOTOR_SWITCH_TOTAL_CYCLES",
    "MOTOR_TOTAL_LEFT_RUNTIME",
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
    "TOOL_CONTROL_PANEL_BRIGHTNESS",
    "TOOL_DERATING_HISTOGRAM",
    "TOOL_ELECTRONICS_TOTAL_RUNTIME",
    "TOOL_OVERCURRENT_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_RESTORE_FACTORY_SETTING",
    "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
    "TOOL_WORKLIGHT_BRIGHTNESS",
    "TOOL_WORKLIGHT_ON",
    "POWERTRAIN_CUSTOM_A_MODE_LEFT_IMPACT_CONTROL",
    "POWERTRAIN_CUSTOM_A_MODE_RIGHT_IMPACT_CONTROL",
    "POWERTRAIN_CUSTOM_B_MODE_LEFT_IMPACT_CONTROL",
    "POWERTRAIN_CUSTOM_B_MODE_RIGHT_IMPACT_CONTROL",
    "POWERTRAIN_SPEED_LEVELS_RPM",
  ),
];

// What the impact control of screwdrivers can be set to.
const durations = [
  0, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 150, 200, 250, 300, 350, 400, 450, 500,
];
const otherDurations = [
  0, 20, 40, 50, 60, 80, 100, 120, 140, 150, 160, 180, 200, 250, 300, 350, 400, 450, 500,
];
const sensitivities = [5, 9, 14, 18, 22, 26, 31, 35, 39, 44, 48, 52, 56, 61, 65];

/** Speeds in rpm. All four custom modes take the same. */
function screwdriver(
  capabilities: ToolCapability[],
  speeds: Ranges<number>,
  impact: Parameters<typeof byField>[0],
): ToolCapability[] {
  const impactControl = byField({
    duration: oneOf(...durations),
    modeId: stepped(0, 127, 1),
    sensitivity: oneOf(...sensitivities),
    fallbackTime: { default: 0x3fff },
    ...impact,
  });
  return setRanges(capabilities, {
    POWERTRAIN_SPEED_LEVELS_RPM: speeds,
    POWERTRAIN_CUSTOM_A_MODE_LEFT_IMPACT_CONTROL: impactControl,
    POWERTRAIN_CUSTOM_A_MODE_RIGHT_IMPACT_CONTROL: impactControl,
    POWERTRAIN_CUSTOM_B_MODE_LEFT_IMPACT_CONTROL: impactControl,
    POWERTRAIN_CUSTOM_B_MODE_RIGHT_IMPACT_CONTROL: impactControl,
  });
}

const screwdriverA = screwdriver(
  screwdriverBase,
  { ...stepped(1000, 2300, 100), default: [1000, 1500, 2300] },
  {
    maxSpindleSpeedInReaction: stepped(1000, 1700, 100),
    maxSpindleSpeedBeforeReaction: { default: 2300 },
  },
);

const screwdriverB = screwdriver(
  [...screwdriverBase, ...bundles.motorTemperatures, ...those("TOOL_CUTOFF_HISTOGRAM")],
  { ...stepped(800, 1800, 100), default: [800, 1300, 1750] },
  {
    maxSpindleSpeedInReaction: stepped(400, 1400, 200),
    maxSpindleSpeedBeforeReaction: { default: 1800 },
    duration: oneOf(...otherDurations),
    sensitivity: oneOf(5, 10, 15, 20, 25, 30, 35, 40),
  },
);

const withCycleDuration = [...screwdriverBase, ...those("POWERTRAIN_CYCLE_DURATION_HISTOGRAM")];

const screwdriverC = screwdriver(
  withCycleDuration,
  { ...stepped(1100, 3400, 100), default: [1100, 2300, 3400] },
  {
    maxSpindleSpeedInReaction: stepped(1100, 2100, 100),
    maxSpindleSpeedBeforeReaction: oneOf(2000, 3400),
  },
);

const screwdriverD = screwdriver(
  withCycleDuration,
  { ...stepped(800, 3400, 100), default: [800, 2300, 3400] },
  {
    maxSpindleSpeedInReaction: stepped(800, 2000, 100),
    maxSpindleSpeedBeforeReaction: stepped(1200, 3400, 100),
    duration: oneOf(...durations.map((duration) => duration * 10)),
  },
);

const screwdriverE = screwdriver(
  screwdriverBase,
  { ...stepped(1200, 2800, 100), default: [1200, 1900, 2800] },
  {
    maxSpindleSpeedInReaction: stepped(1200, 2000, 100),
    maxSpindleSpeedBeforeReaction: { default: 2800 },
  },
);

const screwdriverF = screwdriver(
  [...screwdriverBase, ...those("TOOL_CUTOFF_HISTOGRAM", "TOOL_SECOND_WORKLIGHT_ON")],
  { ...stepped(800, 2400, 100), default: [800, 1500, 2400] },
  {
    maxSpindleSpeedInReaction: stepped(1000, 1700, 100),
    maxSpindleSpeedBeforeReaction: { default: 2400 },
  },
);

export const otherStBusFamilies: readonly Family[] = [
  {
    name: "CSW 18V-68 C/GC Pro",
    category: "CIRCULAR_SAW",
    capabilities: circularSawA,
    eloNumbers: [{ number: "1720CR0100" }],
    products: [
      { name: "CSW 18V-68 C Pro", bareToolNumbers: ["3601CR0110", "3601CR0120", "3601CR0130"] },
      { name: "CSW 18V-68 GC Pro", bareToolNumbers: ["3601CR0140", "3601CR0150", "3601CR0160"] },
    ],
  },
  {
    name: "CSW 18V-57 Pro",
    category: "CIRCULAR_SAW",
    capabilities: circularSawB,
    eloNumbers: [{ number: "1720CR0200" }],
    products: [
      {
        name: "CSW 18V-57 C Pro",
        capabilities: circularSawC,
        bareToolNumbers: ["3601CR0210", "3601CR0220", "3601CR0230"],
      },
      {
        name: "CSW 18V-57 GC Pro",
        capabilities: circularSawC,
        bareToolNumbers: ["3601CR0240", "3601CR0250", "3601CR0260"],
      },
      {
        name: "CSW 18V-57 Pro",
        capabilities: circularSawD,
        bareToolNumbers: ["3601CR0270", "3601CR0280", "3601CR0290"],
      },
      { name: "CSW 18V-57 G Pro", bareToolNumbers: ["3601CR0215", "3601CR0225", "3601CR0235"] },
    ],
  },
  {
    name: "CSW 18V-70 L/GL Pro",
    category: "CIRCULAR_SAW",
    capabilities: circularSawE,
    eloNumbers: [{ number: "1720CR0300" }],
    products: [
      { name: "CSW 18V-70 L Pro", bareToolNumbers: ["3601CR0310", "3601CR0320", "3601CR0330"] },
      { name: "CSW 18V-70 GL Pro", bareToolNumbers: ["3601CR0340", "3601CR0350", "3601CR0360"] },
    ],
  },
  {
    name: "CMS 18V-305 Pro",
    category: "CIRCULAR_SAW",
    capabilities: circularSawF,
    eloNumbers: [{ number: "1720CR0400" }],
    products: [
      { name: "CMS 18V-305 Pro", bareToolNumbers: ["3601CR0410", "3601CR0420", "3601CR0430"] },
    ],
  },
  {
    name: "RTH 18V-21/22 Pro",
    category: "HAMMER_DRILL",
    capabilities: hammerE,
    eloNumbers: [{ number: "1720RH0800" }],
    products: [
      { name: "RTH 18V-21 Pro", bareToolNumbers: ["3601RH0810", "3601RH0820", "3601RH0830"] },
      { name: "RTH 18V-22 Pro", bareToolNumbers: ["3601RH0840", "3601RH0850", "3601RH0860"] },
    ],
  },
  {
    name: "DMH 8-16 Pro",
    category: "DEMOLITION_HAMMER",
    capabilities: taluraCapabilities,
    eloNumbers: [{ number: "1720RH1400" }],
    products: [
      { name: "DMH 8-16 Pro", bareToolNumbers: ["3601RH1410", "3601RH1420", "3601RH1430"] },
    ],
  },
  {
    name: "DMH 8-16 V Pro",
    category: "DEMOLITION_HAMMER",
    capabilities: taluraCapabilities,
    eloNumbers: [{ number: "1720RH1500" }],
    products: [
      { name: "DMH 8-16 V Pro", bareToolNumbers: ["3601RH1510", "3601RH1520", "3601RH1530"] },
    ],
  },
  {
    name: "JGS 18V-155 C Pro",
    category: "JIGSAW",
    capabilities: jigsaw,
    eloNumbers: [{ number: "1720JR0100" }],
    products: [
      { name: "JGS 18V-155 SC Pro", bareToolNumbers: ["3601JR0110", "3601JR0120", "3601JR0130"] },
      { name: "JGS 18V-155 BC Pro", bareToolNumbers: ["3601JR0140", "3601JR0150", "3601JR0160"] },
    ],
  },
  {
    name: "JGS 18V-145 C Pro",
    category: "JIGSAW",
    capabilities: jigsaw,
    eloNumbers: [{ number: "1720JR0200" }],
    products: [
      { name: "JGS 18V-145 SC Pro", bareToolNumbers: ["3601JR0210", "3601JR0220", "3601JR0230"] },
      { name: "JGS 18V-145 BC Pro", bareToolNumbers: ["3601JR0240", "3601JR0250", "3601JR0260"] },
    ],
  },
  {
    name: "IMD 18V-200 C/CX/LC/LCX Pro",
    category: "SCREWDRIVER",
    capabilities: screwdriverA,
    eloNumbers: [{ number: "1720MP0100" }],
    products: [
      { name: "IMD 18V-200 C Pro", bareToolNumbers: ["3601MP0110", "3601MP0120"] },
      { name: "IMD 18V-200 CX Pro", bareToolNumbers: ["3601MP0130", "3601MP0140"] },
      { name: "IMD 18V-200 LC Pro", bareToolNumbers: ["3601MP0150", "3601MP0160"] },
      { name: "IMD 18V-200 LCX Pro", bareToolNumbers: ["3601MP0170", "3601MP0180"] },
    ],
  },
  {
    name: "IMW 18V-450 C/HC/PC/RC Pro",
    category: "SCREWDRIVER",
    capabilities: screwdriverB,
    eloNumbers: [{ number: "1720MP0200" }],
    products: [
      { name: "IMW 18V-450 C Pro", bareToolNumbers: ["3601MP0210", "3601MP0220"] },
      { name: "IMW 18V-450 HC Pro", bareToolNumbers: ["3601MP0230", "3601MP0240"] },
      { name: "IMW 18V-450 PC Pro", bareToolNumbers: ["3601MP0250", "3601MP0260"] },
      { name: "IMW 18V-450 RC Pro", bareToolNumbers: ["3601MP0270", "3601MP0280"] },
    ],
  },
  {
    name: "IMD 18V-215 C/CX/LC Pro",
    category: "SCREWDRIVER",
    capabilities: screwdriverC,
    eloNumbers: [{ number: "1720MP0300" }],
    products: [
      { name: "IMD 18V-215 C Pro", bareToolNumbers: ["3601MP0310", "3601MP0320"] },
      { name: "IMD 18V-215 CX Pro", bareToolNumbers: ["3601MP0330", "3601MP0340"] },
      { name: "IMD 18V-215 LC Pro", bareToolNumbers: ["3601MP0350", "3601MP0360"] },
    ],
  },
  {
    name: "IMD 18V-210 C/CX Pro",
    category: "SCREWDRIVER",
    capabilities: screwdriverD,
    eloNumbers: [{ number: "1720MP0400" }],
    products: [
      { name: "IMD 18V-210 C Pro", bareToolNumbers: ["3601MP0410", "3601MP0420"] },
      { name: "IMD 18V-210 CX Pro", bareToolNumbers: ["3601MP0430", "3601MP0440"] },
    ],
  },
  {
    name: "IMW 18V-330 C/HC Pro",
    category: "SCREWDRIVER",
    capabilities: screwdriverE,
    eloNumbers: [{ number: "1720MP0500" }],
    products: [
      { name: "IMW 18V-330 C Pro", bareToolNumbers: ["3601MP0510", "3601MP0520"] },
      { name: "IMW 18V-330 HC Pro", bareToolNumbers: ["3601MP0530", "3601MP0540"] },
    ],
  },
  {
    name: "IMW 18V-1050 HC Pro",
    category: "SCREWDRIVER",
    capabilities: screwdriverF,
    eloNumbers: [{ number: "1720MP0600" }],
    products: [{ name: "IMW 18V-1050 HC Pro", bareToolNumbers: ["3601MP0610", "3601MP0620"] }],
  },
];
