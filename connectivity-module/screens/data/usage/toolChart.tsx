import { memo, type ReactElement } from "react";

import type { DataLogBinNames } from "#/connectivity-module/catalogue/binNames";
import type { ChartItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import type { TextModal } from "#/connectivity-module/vocabulary/messages";

import { ChartFrame } from "./chartFrame";
import { ColumnChart } from "./columnChart";
import { barsOf, isColouredByShare, workSplitOf } from "./distributions";
import { Legend } from "./legend";
import type { Logs } from "./logs";
import { RowChart } from "./rowChart";
import { WorkSplitChart } from "./workSplitChart";

/** The part of the text keys that stands for each chart. */
const texts = {
  CutoffDistribution: "cutoffDistribution",
  CutoffDistributionNfc: "cutoffDistribution",
  LoadDistribution: "loadDistribution",
  WorkDirection: "workingDirection",
  UsageDistribution: "usageDistribution",
  TighteningStatusDistribution: "tighteningStatusDistribution",
  TighteningModeDistribution: "tighteningModeDistribution",
} as const satisfies Record<ChartItem["value"], string>;

interface ToolChartProps {
  chart: ChartItem;
  logs: Logs;
  /** Of the tool's record. */
  binNames?: DataLogBinNames;
  /** Gets the explanation of the chart when the member presses the info icon. */
  onExplain?: (message: TextModal) => void;
}

/** One of the charts that the tool's record lists. Renders nothing while the logs for it are missing. */
export const ToolChart = memo(({ chart, logs, binNames, onExplain }: ToolChartProps) => {
  const content = drawn(chart, logs, binNames);
  if (!content) return null;
  const name = texts[chart.value];
  const explain = () =>
    onExplain?.({
      type: "info",
      title: tc(`modal.${name}.title`),
      body: tc(`modal.${name}.content`),
    });
  return (
    <ChartFrame
      title={tc(`toolDetail.informationDetail.usageInfoDetail.${name}.title`)}
      onExplain={onExplain && explain}
    >
      {content}
    </ChartFrame>
  );
});

function drawn(
  { value: chart, capabilityName }: ChartItem,
  logs: Logs,
  binNames?: DataLogBinNames,
): ReactElement | null {
  if (chart === "UsageDistribution") {
    const split = workSplitOf(logs);
    return split ? <WorkSplitChart split={split} /> : null;
  }
  const bars = barsOf(chart, logs, binNames, capabilityName);
  if (bars.length === 0) return null;
  if (chart === "LoadDistribution") return <ColumnChart bars={bars} />;
  return (
    <>
      {isColouredByShare(chart) && <Legend items={shares} />}
      <RowChart bars={bars} hasCounts={chart !== "WorkDirection"} />
    </>
  );
}

const shares = [
  ["tavikRedError", ">=60%"],
  ["tavikGreen60", "25~59%"],
  ["lightGreen", "<25%"],
] as const;
