import type { ConnectivityColor } from "../vocabulary/palette";

const usage = "toolDetail.informationDetail.usageInfoDetail";

/** Labels for the bins of a chart. `names` are the last parts of their text keys. */
export const binTexts = (
  chart: "cutoffDistribution" | "tighteningStatusDistribution" | "tighteningModeDistribution",
  ...names: readonly string[]
): readonly string[] => names.map((name) => `${usage}.${chart}.${name}`);

/** Neighbouring bins of the same load are shown as one. */
interface Load {
  readonly name: string;
  readonly color: ConnectivityColor;
}
const load = (name: string, color: ConnectivityColor): Load => ({
  name: `${usage}.loadDistribution.${name}`,
  color,
});
export const none = load("noLoad", "tavikGreen95");
export const light = load("lightLoad", "lightGreen");
export const normal = load("normalLoad", "tavikGreen60");
export const heavy = load("heavyLoad", "yellow");
export const over = load("overLoad", "tavikRedError");

export const sixLoads = [none, light, normal, normal, heavy, over];

/** Charts sort the directions by `rank`. */
export const workingDirections = [
  { name: `${usage}.workingDirection.horizontal`, rank: 2 },
  { name: `${usage}.workingDirection.upwards`, rank: 1 },
  { name: `${usage}.workingDirection.downwards`, rank: 3 },
];

/** One label for each bin, in the order of the bins. Bins labelled "" and bins after the last label are not shown. */
export interface DataLogBinNames {
  readonly TOOL_CUTOFF_HISTOGRAM?: readonly string[];
  readonly MOTOR_INPUT_POWER_HISTOGRAM?: readonly Load[];
  readonly MOTOR_CURRENT_HISTOGRAM?: readonly Load[];
  readonly MOTOR_WORKING_DIRECTION_HISTOGRAM?: typeof workingDirections;
  /** Bluetooth and NFC tools share this name. */
  readonly MOTOR_POWER_HISTOGRAM?: readonly Load[];
  readonly CUTOFF_HISTOGRAM?: readonly string[];
  readonly TIGHTENING_STATUS_HISTOGRAM?: readonly string[];
  readonly TIGHTENING_MODE_HISTOGRAM?: readonly string[];
  readonly TIGHTENING_MODE_EXT_HISTOGRAM?: readonly string[];
}

// Labels that several tools share.

export const smallToolCutoffs = binTexts(
  "cutoffDistribution",
  "batteryOverTemperature",
  "MOSFETOverTemperature",
  "batteryEnergyProtection",
  "MCUOverTemperature",
  "underVoltage",
);
export const drillCutoffs = binTexts(
  "cutoffDistribution",
  "batteryOverTemperature",
  "MCUOverTemperature",
  "MOSFETOverTemperature",
);
/** In reverse order, from the fifth bin to the first, as `CutoffDistributionNfc` expects. */
export const tighteningCutoffs = binTexts(
  "cutoffDistribution",
  "underVoltageActivated",
  "processorOverheat",
  "batteryOverpower",
  "IGBTOverTemperatureActivated",
  "batteryOverheat",
);

export const hammerBins: DataLogBinNames = {
  TOOL_CUTOFF_HISTOGRAM: binTexts(
    "cutoffDistribution",
    "MCUOverTemperature",
    "MOSFETOverTemperature",
    "batteryOverTemperature",
  ),
  MOTOR_INPUT_POWER_HISTOGRAM: [none, light, light, normal, normal, heavy, heavy, over],
};
export const heavyDutyBins: DataLogBinNames = {
  TOOL_CUTOFF_HISTOGRAM: drillCutoffs,
  MOTOR_INPUT_POWER_HISTOGRAM: [none, light, normal, heavy, heavy, over, over, over],
};

/** The torque levels from 1 to `last`, and the highest one, "H". */
export const torqueLevels = (last: number) =>
  binTexts(
    "tighteningModeDistribution",
    ...Array.from({ length: last }, (_, at) => `level${at + 1}`),
    "levelH",
  );

export const wrenchBins: DataLogBinNames = {
  TIGHTENING_STATUS_HISTOGRAM: binTexts(
    "tighteningStatusDistribution",
    "hardJointCompletions",
    "softJointCompletions",
    "earlyShutoff",
    "underPower",
    "noLoad",
  ),
  TIGHTENING_MODE_HISTOGRAM: torqueLevels(9),
  CUTOFF_HISTOGRAM: tighteningCutoffs,
  MOTOR_POWER_HISTOGRAM: sixLoads,
};
