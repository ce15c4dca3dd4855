import type { CodeName } from "./products";

const usage = "toolDetail.informationDetail.usageInfoDetail";

const texts = <const Chart extends string, const Name extends string>(
  chart: Chart,
  ...names: Name[]
) => names.map((name) => `${usage}.${chart}.${name}` as const);

const cutoff = {
  small: texts(
    "cutoffDistribution",
    "batteryOverTemperature",
    "MOSFETOverTemperature",
    "batteryEnergyProtection",
    "MCUOverTemperature",
    "underVoltage",
  ),
  drill: texts(
    "cutoffDistribution",
    "batteryOverTemperature",
    "MCUOverTemperature",
    "MOSFETOverTemperature",
  ),
  hammer: texts(
    "cutoffDistribution",
    "MCUOverTemperature",
    "MOSFETOverTemperature",
    "batteryOverTemperature",
  ),
  selvane: texts(
    "cutoffDistribution",
    "overCurrentActivated",
    "overVoltageActivated",
    "IGBTOverTemperatureActivated",
    "motorOverTemperatureActivated",
    "hallProtectionActivated",
    "motorStallProtectionActivated",
  ),
  talura: [
    ...texts(
      "cutoffDistribution",
      "overCurrentActivated",
      "overVoltageActivated",
      "IGBTOverTemperatureActivated",
    ),
    // Counts restarts, which are shown elsewhere.
    "" as const,
    ...texts("cutoffDistribution", "motorSensorActivated"),
  ],
  ANX187: texts(
    "cutoffDistribution",
    "IGBTOverTemperatureActivated",
    "batteryOverTemperature",
    "underVoltage",
    "overCurrentActivated",
    "motorStallProtectionActivated",
  ),
  wistel: texts(
    "cutoffDistribution",
    "batteryOverheat",
    "IGBTOverTemperatureActivated",
    "batteryOverpower",
    "processorOverheat",
    "underVoltageActivated",
  ),
  /** From the fifth bin to the first. */
  tightening: texts(
    "cutoffDistribution",
    "underVoltageActivated",
    "processorOverheat",
    "batteryOverpower",
    "IGBTOverTemperatureActivated",
    "batteryOverheat",
  ),
};

const tighteningStatus = {
  joints: texts(
    "tighteningStatusDistribution",
    "hardJointCompletions",
    "softJointCompletions",
    "earlyShutoff",
    "underPower",
    "noLoad",
  ),
  noctarin: texts(
    "tighteningStatusDistribution",
    "succeedApplication",
    "repeatTightening",
    "earlyShutoff",
    "underPower",
    "noLoad",
  ),
};

const nineLevels = texts(
  "tighteningModeDistribution",
  "level1",
  "level2",
  "level3",
  "level4",
  "level5",
  "level6",
  "level7",
  "level8",
  "level9",
);
const highestLevel = texts("tighteningModeDistribution", "levelH");
const tighteningMode = {
  nine: [...nineLevels, ...highestLevel],
  twelve: [
    ...nineLevels,
    ...texts("tighteningModeDistribution", "level10", "level11", "level12"),
    ...highestLevel,
  ],
};

/** Colours are names of the module's palette. Neighbouring bins of the same load are shown as one. */
const none = { name: `${usage}.loadDistribution.noLoad`, color: "tavikGreen95" } as const;
const light = { name: `${usage}.loadDistribution.lightLoad`, color: "lightGreen" } as const;
const normal = { name: `${usage}.loadDistribution.normalLoad`, color: "tavikGreen60" } as const;
const heavy = { name: `${usage}.loadDistribution.heavyLoad`, color: "yellow" } as const;
const over = { name: `${usage}.loadDistribution.overLoad`, color: "tavikRedError" } as const;

const eightLoads = [none, light, light, normal, normal, heavy, heavy, over];
const sixLoads = [none, light, normal, normal, heavy, over];

/** Charts show the directions by their rank. */
const workingDirections = [
  { name: `${usage}.workingDirection.horizontal`, rank: 2 },
  { name: `${usage}.workingDirection.upwards`, rank: 1 },
  { name: `${usage}.workingDirection.downwards`, rank: 3 },
] as const;

type OneOf<Lists extends Record<string, readonly string[]>> = readonly Lists[keyof Lists][number][];
type Loads = readonly (typeof none | typeof light | typeof normal | typeof heavy | typeof over)[];

/** One label for each bin, in the order of the bins. Bins without one are not shown: those labelled "", and the rest. */
export interface DataLogBinNames {
  readonly TOOL_CUTOFF_HISTOGRAM?: OneOf<typeof cutoff>;
  readonly MOTOR_INPUT_POWER_HISTOGRAM?: Loads;
  readonly MOTOR_CURRENT_HISTOGRAM?: Loads;
  readonly MOTOR_WORKING_DIRECTION_HISTOGRAM?: typeof workingDirections;
  /** Bears the same name over Bluetooth and NFC. */
  readonly MOTOR_POWER_HISTOGRAM?: Loads;
  readonly CUTOFF_HISTOGRAM?: OneOf<typeof cutoff>;
  readonly TIGHTENING_STATUS_HISTOGRAM?: OneOf<typeof tighteningStatus>;
  readonly TIGHTENING_MODE_HISTOGRAM?: OneOf<typeof tighteningMode>;
  readonly TIGHTENING_MODE_EXT_HISTOGRAM?: OneOf<typeof tighteningMode>;
}

const hammer: DataLogBinNames = {
  TOOL_CUTOFF_HISTOGRAM: cutoff.hammer,
  MOTOR_INPUT_POWER_HISTOGRAM: eightLoads,
};
const heavyDuty: DataLogBinNames = {
  TOOL_CUTOFF_HISTOGRAM: cutoff.drill,
  MOTOR_INPUT_POWER_HISTOGRAM: [none, light, normal, heavy, heavy, over, over, over],
};
const wrench: DataLogBinNames = {
  TIGHTENING_STATUS_HISTOGRAM: tighteningStatus.joints,
  TIGHTENING_MODE_HISTOGRAM: tighteningMode.nine,
  CUTOFF_HISTOGRAM: cutoff.tightening,
  MOTOR_POWER_HISTOGRAM: sixLoads,
};

export const dataLogBinNames: Readonly<Record<CodeName, DataLogBinNames>> = {
  quorlen: { TOOL_CUTOFF_HISTOGRAM: cutoff.small },
  dalmet: {
    TOOL_CUTOFF_HISTOGRAM: cutoff.small,
    MOTOR_INPUT_POWER_HISTOGRAM: [none, light, light, normal, normal, normal, heavy, over],
    MOTOR_WORKING_DIRECTION_HISTOGRAM: workingDirections,
  },
  halvek4: heavyDuty,
  selvane: {
    TOOL_CUTOFF_HISTOGRAM: cutoff.selvane,
    MOTOR_CURRENT_HISTOGRAM: [none, light, light, normal, normal, heavy, over],
  },
  numbra4: {
    TOOL_CUTOFF_HISTOGRAM: cutoff.drill,
    MOTOR_INPUT_POWER_HISTOGRAM: [none, light, light, normal, normal, normal, heavy, over],
  },
  gravlo: heavyDuty,
  yendra: hammer,
  rth18V40C: hammer,
  kolbit: hammer,
  fennic: hammer,
  talura: {
    TOOL_CUTOFF_HISTOGRAM: cutoff.talura,
    MOTOR_CURRENT_HISTOGRAM: sixLoads,
    MOTOR_WORKING_DIRECTION_HISTOGRAM: workingDirections,
  },
  ANX187: { TOOL_CUTOFF_HISTOGRAM: cutoff.ANX187, MOTOR_POWER_HISTOGRAM: sixLoads },
  wistel: { CUTOFF_HISTOGRAM: cutoff.wistel, MOTOR_POWER_HISTOGRAM: sixLoads },
  zandorPlus: wrench,
  ombrel: wrench,
  lurit: wrench,
  noctarin: {
    TIGHTENING_STATUS_HISTOGRAM: tighteningStatus.noctarin,
    TIGHTENING_MODE_EXT_HISTOGRAM: tighteningMode.twelve,
    CUTOFF_HISTOGRAM: cutoff.tightening,
    MOTOR_POWER_HISTOGRAM: sixLoads,
  },
};
