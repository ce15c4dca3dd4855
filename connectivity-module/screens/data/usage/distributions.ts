import type { DataLogBinNames } from "#/connectivity-module/catalogue/binNames";
import type { ChartItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { groupByAndSum } from "#/connectivity-module/host/numbers";
import { findText } from "#/connectivity-module/host/texts";
import type { AnyCapabilityName } from "#/connectivity-module/state/tool/capabilities";
import type { ConnectivityColor } from "#/connectivity-module/vocabulary/palette";

import { binsIn, countIn, type Logs } from "./logs";

/** Whole percents that add up to 100. What rounding down leaves over goes to the largest remainders, one each. */
export function percentsOf(counts: readonly number[]): readonly number[] | undefined {
  const total = counts.reduce((sum, count) => sum + count, 0);
  if (total <= 0) return undefined;
  const parts = counts.map((count) => {
    const percent = Math.floor((count * 100) / total);
    // In whole numbers, so that equal counts have equal remainders.
    return { percent, remainder: count * 100 - percent * total };
  });
  const left = 100 - parts.reduce((sum, { percent }) => sum + percent, 0);
  const raised = new Set(
    [...parts].sort((one, other) => other.remainder - one.remainder).slice(0, left),
  );
  return parts.map((part) => part.percent + (raised.has(part) ? 1 : 0));
}

/** What a bin of a histogram stands for. `name` is the key of its text. */
interface Label {
  readonly name: string;
  readonly color?: ConnectivityColor;
  readonly rank?: number;
}

interface Bin extends Label {
  text: string;
  value: number;
  /** Absent while the tool has counted nothing. */
  percent?: number;
}

export type Bar = Bin & { color: ConnectivityColor };

type Counts = readonly (number | undefined)[];

/** Bins without a label are not shown. */
const binsOf = (counts: Counts, labels: readonly Label[]): Bin[] =>
  counts.flatMap((value = 0, at) => {
    const label = labels[at];
    const text = label?.name && findText(label.name);
    return label && text ? [{ ...label, text, value }] : [];
  });

/**
 * Adds the percentages. Of bins with equal remainders the earlier one gets the leftover percent, so their order
 * matters.
 */
function shared(bins: readonly Bin[]): Bin[] {
  const percents = percentsOf(bins.map(({ value }) => value));
  return bins.map((bin, at) => ({ ...bin, percent: percents?.[at] }));
}

const reversed = <Item>(list: readonly Item[]): Item[] => [...list].reverse();

type Distribution = Exclude<ChartItem["value"], "UsageDistribution">;

/** The bins of each chart from the top, or from the left. */
const arrangements: Record<Distribution, (counts: Counts, labels: readonly Label[]) => Bin[]> = {
  CutoffDistribution: (counts, labels) =>
    reversed(shared(binsOf(counts, labels)).sort((one, other) => one.value - other.value)),
  // Its labels run from the last bin to the first.
  CutoffDistributionNfc: (counts, labels) =>
    reversed(shared(reversed(binsOf(counts, reversed(labels))))),
  LoadDistribution: (counts, labels) =>
    shared(groupByAndSum(binsOf(counts, labels), "text", "value")),
  WorkDirection: (counts, labels) =>
    shared(binsOf(counts, labels)).sort(({ rank: one = 0 }, { rank: other = 0 }) => one - other),
  TighteningStatusDistribution: (counts, labels) => reversed(shared(binsOf(counts, labels))),
  // A log that is too short comes from a tool with other levels.
  TighteningModeDistribution: (counts, labels) =>
    counts.length < labels.length ? [] : reversed(shared(reversed(binsOf(counts, labels)))),
};

const byShare = ({ percent = 0 }: Bin): ConnectivityColor =>
  percent >= 60 ? "tavikRedError" : percent >= 25 ? "tavikGreen60" : "lightGreen";

/** Work above the head wears the tool out. */
const upwards = "toolDetail.informationDetail.usageInfoDetail.workingDirection.upwards";

const colours: Record<Distribution, (bin: Bin) => ConnectivityColor> = {
  CutoffDistribution: byShare,
  CutoffDistributionNfc: byShare,
  LoadDistribution: ({ color = "lightGreen" }) => color,
  WorkDirection: ({ name, percent = 0 }) =>
    name === upwards && percent >= 60 ? "tavikRedError" : "tavikBlue65",
  TighteningStatusDistribution: byShare,
  TighteningModeDistribution: () => "tavikBlue50",
};

export const isColouredByShare = (chart: Distribution) => colours[chart] === byShare;

const usualLogs: Record<Distribution, AnyCapabilityName> = {
  CutoffDistribution: "TOOL_CUTOFF_HISTOGRAM",
  CutoffDistributionNfc: "CUTOFF_HISTOGRAM",
  LoadDistribution: "MOTOR_INPUT_POWER_HISTOGRAM",
  WorkDirection: "MOTOR_WORKING_DIRECTION_HISTOGRAM",
  TighteningStatusDistribution: "TIGHTENING_STATUS_HISTOGRAM",
  TighteningModeDistribution: "TIGHTENING_MODE_HISTOGRAM",
};

/** Empty when the tool has not told enough for the chart. */
export function barsOf(
  chart: Distribution,
  logs: Logs,
  binNames: DataLogBinNames = {},
  log = usualLogs[chart],
): Bar[] {
  const named: { readonly [Name in AnyCapabilityName]?: readonly (string | Label)[] } = binNames;
  const labels = (named[log] ?? []).map((label) =>
    typeof label === "string" ? { name: label } : label,
  );
  return arrangements[chart](binsIn(logs, log), labels).map((bin) => ({
    ...bin,
    color: colours[chart](bin),
  }));
}

/** How a hammer's work is divided. */
export interface WorkSplit {
  /** In percent. The rest is chiselling. */
  drillingRuntime: number;
  drillingSwitching: number;
  /** How often the motor was switched on for drilling. */
  drillingCycles: number;
  chisellingCycles: number;
}

/** A tool reports its counters one after the other, so the one for drilling can be ahead of the total. */
const drillingPercent = (drilling: number, all: number) =>
  drilling === 0 && all === 0 ? 50 : drilling >= all ? 100 : Math.floor((drilling * 100) / all);

export function workSplitOf(logs: Logs): WorkSplit | undefined {
  const runtime = countIn(logs, "MOTOR_TOTAL_RUNTIME");
  const drilling = countIn(logs, "MOTOR_TOTAL_DRILLING_RUNTIME");
  const cycles = countIn(logs, "MOTOR_SWITCH_TOTAL_CYCLES");
  const drillingCycles = countIn(logs, "MOTOR_TOTAL_DRILLING_SWITCH_CYCLES");
  if (
    runtime === undefined ||
    drilling === undefined ||
    cycles === undefined ||
    drillingCycles === undefined
  )
    return undefined;
  return {
    drillingRuntime: drillingPercent(drilling, runtime),
    drillingSwitching: drillingPercent(drillingCycles, cycles),
    drillingCycles,
    chisellingCycles: Math.max(0, cycles - drillingCycles),
  };
}
