import { eloNumbers } from "../../catalogue/products";
import { PowerSource } from "../../vocabulary/tools";
import { alertChoices } from "./alerts";
import {
  batterySaver,
  favouriteSpeed,
  maintenanceReminder,
  panelAfterglow,
  panelBrightness,
  restReminder,
  speedLevel,
  workLight,
  workLightAfterglow,
} from "./settings";
import { type Family, SimulatedTool } from "./simulatedTool";

const hammer = (speed: number, light: number, glow: number, isSaving: boolean) => [
  favouriteSpeed(speed),
  workLightAfterglow(light),
  panelAfterglow(glow),
  batterySaver(isSaving),
];

const dalmet: Family = {
  eloNumber: eloNumbers.dalmet,
  bleModuleName: "CNM 300-42",
  factorySettings: () => hammer(72, 4, 10, false),
  dataLogs: {
    MOTOR_TOTAL_RUNTIME: [35_821],
    TOOL_KICKBACK_TOTAL_ACTIVATIONS: [15],
    MOTOR_SWITCH_TOTAL_CYCLES: [338],
    TOOL_CUTOFF_HISTOGRAM: [12, 4, 31, 2, 8],
    MOTOR_INPUT_POWER_HISTOGRAM: [4100, 7300, 9800, 6200, 4400, 2100, 1300, 621],
    MOTOR_WORKING_DIRECTION_HISTOGRAM: [30_400, 1200, 4221],
  },
};
const quorlen: Family = {
  eloNumber: eloNumbers.quorlen,
  bleModuleName: "CNM 300-42",
  factorySettings: () => [
    workLightAfterglow(4),
    panelAfterglow(10),
    batterySaver(false),
    maintenanceReminder(false, 0, 1500),
    panelBrightness(40),
  ],
  dataLogs: {
    MOTOR_TOTAL_RUNTIME: [12_600],
    MOTOR_RIVET_TOTAL_CYCLES: [1350],
    TOOL_CUTOFF_HISTOGRAM: [999, 5, 20, 30, 200],
  },
};

const halvek4: Family = {
  eloNumber: eloNumbers.halvek4,
  bleModuleName: "CNM 301-42",
  factorySettings: () => [
    workLightAfterglow(4),
    workLight(true, 100),
    panelAfterglow(10),
    panelBrightness(100),
  ],
  dataLogs: {
    MOTOR_TOTAL_RUNTIME: [54_200],
    TOOL_CUTOFF_HISTOGRAM: [7, 1, 16, 3, 2],
  },
};

const selvane: Family = {
  eloNumber: eloNumbers.selvane,
  bleModuleName: "CNM 301-42",
  powerSource: PowerSource.MainsPowered,
  factorySettings: () => [
    speedLevel(2),
    panelBrightness(100),
    restReminder(false, 30, 10),
    maintenanceReminder(true, 0, 3000),
  ],
  dataLogs: {
    MOTOR_TOTAL_RUNTIME: [3_610_000],
    MOTOR_SWITCH_TOTAL_CYCLES: [48_200],
    TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS: [21],
    TOOL_CUTOFF_HISTOGRAM: [40, 3, 12, 9, 5, 1],
    MOTOR_CURRENT_HISTOGRAM: [210_000, 640_000, 980_000, 870_000, 520_000, 290_000, 100_000],
    TOOL_MAINTENANCE_TOTAL_DONE: [1],
    TOOL_MAINTENANCE_HISTOGRAM: [3010, 0, 0],
    TOOL_FAILURE_MEMORY_HISTOGRAM: [67, 68, 69, 90],
  },
};

/** The simulated tools, in the same state at each start of the app. */
export const simulatedTools = (): SimulatedTool[] => [
  new SimulatedTool(dalmet, {
    serialNumber: "123000001",
    batteryLevel: 83,
    settings: hammer(51, 4, 10, true),
    softwareVersion: "2.4.0",
    alerts: alertChoices.wornSpindle,
  }),
  new SimulatedTool(dalmet, {
    serialNumber: "123000002",
    batteryLevel: 35,
    settings: hammer(100, 4, 10, false),
    softwareVersion: "2.4.1",
    alerts: alertChoices.exhausted,
  }),
  new SimulatedTool(dalmet, {
    serialNumber: "123000003",
    batteryLevel: 83,
    settings: hammer(72, 8, 10, true),
    softwareVersion: "2.4.2",
    alerts: alertChoices.battery,
  }),
  new SimulatedTool(dalmet, {
    isRepaired: true,
    batteryLevel: 12,
    settings: hammer(72, 0, 99, true),
    softwareVersion: "2.5.0",
    alerts: alertChoices.heatAndKickback,
  }),
  new SimulatedTool(dalmet, {
    serialNumber: "123000005",
    batteryLevel: 3,
    settings: hammer(100, 4, 10, false),
    softwareVersion: "2.4.2",
    alerts: alertChoices.safety,
  }),
  new SimulatedTool(dalmet, {
    serialNumber: "123000006",
    batteryLevel: 93,
    settings: hammer(100, 20, 18, true),
    softwareVersion: "2.4.2",
    alerts: alertChoices.heat,
  }),
  new SimulatedTool(dalmet, {
    product: 1,
    serialNumber: "123000007",
    bleModuleName: "CNM 301-42",
    batteryLevel: 66,
  }),
  new SimulatedTool(dalmet, {
    serialNumber: "123000008",
    batteryLevel: 50,
    isHeldByAnotherPhone: true,
  }),

  new SimulatedTool(quorlen, {
    serialNumber: "123000011",
    batteryLevel: 83,
    settings: [
      workLightAfterglow(20),
      panelAfterglow(18),
      batterySaver(true),
      maintenanceReminder(false, 1350, 1500),
      panelBrightness(100),
    ],
    softwareVersion: "2.4.8",
    alerts: alertChoices.anySpindle,
  }),
  new SimulatedTool(quorlen, {
    isRepaired: true,
    serialNumber: "FFF000012",
    batteryLevel: 33,
    settings: [
      workLightAfterglow(100),
      panelAfterglow(4),
      batterySaver(true),
      maintenanceReminder(true, 200, 1500),
      panelBrightness(70),
    ],
    softwareVersion: "2.4.8",
    alerts: alertChoices.brokenSpindle,
  }),

  new SimulatedTool(halvek4, {
    serialNumber: "123000021",
    batteryLevel: 83,
    settings: [
      workLightAfterglow(20),
      workLight(true, 70),
      panelAfterglow(18),
      panelBrightness(40),
    ],
    softwareVersion: "2.4.8",
    alerts: alertChoices.motorHeat,
  }),
  new SimulatedTool(halvek4, {
    product: 1,
    isRepaired: true,
    serialNumber: "FFF000022",
    batteryLevel: 33,
    settings: [
      workLightAfterglow(100),
      workLight(false, 100),
      panelAfterglow(4),
      panelBrightness(70),
    ],
    softwareVersion: "2.4.8",
    alerts: alertChoices.allButSpindle,
  }),

  new SimulatedTool(selvane, {
    serialNumber: "123000031",
    batteryLevel: 91,
    settings: [
      speedLevel(2),
      panelBrightness(40),
      restReminder(false, 30, 10),
      maintenanceReminder(true, 8000, 7200),
    ],
    softwareVersion: "2.4.8",
    alerts: alertChoices.kickback,
  }),
  new SimulatedTool(selvane, {
    isRepaired: true,
    serialNumber: "FFF000032",
    batteryLevel: 19,
    settings: [
      speedLevel(2),
      panelBrightness(100),
      restReminder(true, 60, 10),
      maintenanceReminder(true, 4700, 4800),
    ],
    softwareVersion: "2.4.8",
    alerts: alertChoices.lowBattery,
  }),
];
