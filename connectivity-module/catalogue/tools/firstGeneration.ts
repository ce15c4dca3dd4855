import type { Family } from "../family";
import { commonCapabilities, defaultCapabilities } from "../ptBusCapabilities";

// First-generation tools. The phone can reach them, but the app has no pages for them.

const those = (...names: Array<keyof typeof defaultCapabilities>) =>
  names.map((name) => defaultCapabilities[name]);

const drill = [
  ...commonCapabilities,
  ...those(
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_KICKBACK_SENSITIVITY",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
  ),
];
const drillWithClutch = [...drill, ...those("MOTOR_PRECISION_CLUTCH")];
const grinder = [
  ...commonCapabilities,
  ...those(
    "MOTOR_TOTAL_RUNTIME",
    "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
  ),
];
const angleGrinderWithLight = [
  ...grinder,
  ...those(
    "TOOL_WORKLIGHT_ON",
    "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
    "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
    "TOOL_CONTROL_PANEL_BRIGHTNESS",
  ),
];
const angleGrinderWithBrightness = [
  ...angleGrinderWithLight,
  ...those("TOOL_WORKLIGHT_BRIGHTNESS"),
];
const screwdriver = [
  ...commonCapabilities,
  ...those(
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
    "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
    "TOOL_WORKLIGHT_ON",
    "MOTOR_SOFTSTART_ON",
    "MOTOR_TOTAL_RUNTIME",
  ),
];

export const ptBusToolCatalogue: readonly Family[] = [
  {
    name: "DRV 18V-85 C/CMB 18V-85 C Pro",
    category: "DRILL",
    capabilities: drillWithClutch,
    eloNumbers: [{ number: "1720PT0100" }],
    products: [
      { name: "DRV 18V-85 C Pro", bareToolNumbers: ["3601PT0110", "3601PT0120"] },
      { name: "CMB 18V-85 C Pro", bareToolNumbers: ["3601PT0130", "3601PT0140"] },
    ],
  },
  {
    name: "DRV 18V-60 C (FC)/CMB 18V-60 C Pro",
    category: "DRILL",
    capabilities: drill,
    eloNumbers: [{ number: "1720PT0200" }],
    products: [
      { name: "DRV 18V-60 C Pro", bareToolNumbers: ["3601PT0210"] },
      { name: "DRV 18V-60 FC Pro", bareToolNumbers: ["3601PT0220"] },
      { name: "CMB 18V-60 C Pro", bareToolNumbers: ["3601PT0230"] },
    ],
  },
  {
    name: "CMB 18V-85 FC Pro",
    category: "DRILL",
    capabilities: drillWithClutch,
    eloNumbers: [{ number: "1720PT0300" }],
    products: [{ name: "CMB 18V-85 FC Pro", bareToolNumbers: ["3601PT0310"] }],
  },
  {
    name: "GRS 18V-10 (L)/ANX 18V-10 (P) Pro",
    category: "GRINDER",
    capabilities: [...grinder, ...those("MOTOR_SOFTSTART_ON", "MOTOR_SOFTSTART_RAMPUP_TIME")],
    eloNumbers: [{ number: "1720PT0400" }],
    products: [
      { name: "GRS 18V-10 Pro", bareToolNumbers: ["3601PT0410"] },
      { name: "GRS 18V-10 L Pro", bareToolNumbers: ["3601PT0420"] },
      {
        name: "ANX 18V-10 Pro",
        category: "ANGLE_GRINDER",
        capabilities: grinder,
        bareToolNumbers: ["3601PT0430", "3601PT0440", "3601PT0450", "3601PT0460"],
      },
      {
        name: "ANX 18V-10 P Pro",
        category: "ANGLE_GRINDER",
        capabilities: grinder,
        bareToolNumbers: ["3601PT0470"],
      },
    ],
  },
  {
    name: "GRS 18V-12 C Pro",
    category: "GRINDER",
    capabilities: [
      ...grinder,
      ...those(
        "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION",
        "TOOL_CONTROL_PANEL_BRIGHTNESS",
        "TOOL_CONTROL_PANEL_ON",
      ),
    ],
    eloNumbers: [{ number: "1720PT0500" }],
    products: [{ name: "GRS 18V-12 C Pro", bareToolNumbers: ["3601PT0510"] }],
  },
  {
    name: "ANX 18V-125 SC (PSC) Pro",
    category: "ANGLE_GRINDER",
    capabilities: angleGrinderWithBrightness,
    eloNumbers: [{ number: "1720PT0600" }],
    products: [
      {
        name: "ANX 18V-125 SC Pro",
        bareToolNumbers: [
          "3601PT0610",
          "3601PT0620",
          "3601PT0630",
          "3601PT0640",
          "3601PT0650",
          "3601PT0660",
          "3601PT0670",
        ],
      },
      { name: "ANX 18V-125 PSC Pro", bareToolNumbers: ["3601PT0680"] },
    ],
  },
  {
    name: "ANX 18V-115/125 C Pro",
    category: "ANGLE_GRINDER",
    capabilities: grinder,
    eloNumbers: [{ number: "1720PT0700" }, { number: "1720PT0710" }],
    products: [
      { name: "ANX 18V-125 C Pro", bareToolNumbers: ["3601PT0710"] },
      { name: "ANX 18V-125 C Pro", bareToolNumbers: ["3601PT0720"] },
      { name: "ANX 18V-115 C Pro", bareToolNumbers: ["3601PT0730"] },
      { name: "ANX 18V-115 PC Pro", bareToolNumbers: ["3601PT0740"] },
    ],
  },
  {
    name: "ANX 18V-150 C (PC, SC) Pro",
    category: "ANGLE_GRINDER",
    capabilities: angleGrinderWithLight,
    eloNumbers: [{ number: "1720PT0800" }],
    products: [
      { name: "ANX 18V-150 C Pro", bareToolNumbers: ["3601PT0810"] },
      { name: "ANX 18V-150 PC Pro", bareToolNumbers: ["3601PT0820"] },
      { name: "ANX 18V-150 SC Pro", bareToolNumbers: ["3601PT0830"] },
    ],
  },
  {
    name: "ANQ 18V-125 SC Pro",
    category: "ANGLE_GRINDER",
    capabilities: angleGrinderWithLight,
    eloNumbers: [{ number: "1720PT0900" }],
    products: [{ name: "ANQ 18V-125 SC Pro", bareToolNumbers: ["3601PT0910"] }],
  },
  {
    name: "ANQ 18V-150 SC (PSC) Pro",
    category: "ANGLE_GRINDER",
    capabilities: angleGrinderWithBrightness,
    eloNumbers: [{ number: "1720PT1000" }],
    products: [
      { name: "ANQ 18V-150 SC Pro", bareToolNumbers: ["3601PT1010"] },
      { name: "ANQ 18V-150 PSC Pro", bareToolNumbers: ["3601PT1020"] },
    ],
  },
  {
    name: "ANQ 18V-115/125 C Pro",
    category: "ANGLE_GRINDER",
    capabilities: grinder,
    eloNumbers: [{ number: "1720PT1100" }],
    products: [
      { name: "ANQ 18V-115 C Pro", bareToolNumbers: ["3601PT1110"] },
      { name: "ANQ 18V-125 C Pro", bareToolNumbers: ["3601PT1120"] },
    ],
  },
  {
    name: "IMD 18V-180 C/IMW 18V-200 C (HC) Pro",
    category: "SCREWDRIVER",
    capabilities: screwdriver,
    eloNumbers: [{ number: "1720PT1200" }],
    products: [
      { name: "IMD 18V-180 C Pro", bareToolNumbers: ["3601PT1210"] },
      { name: "IMW 18V-200 C Pro", bareToolNumbers: ["3601PT1220"] },
      { name: "IMW 18V-200 HC Pro", bareToolNumbers: ["3601PT1230"] },
    ],
  },
];
