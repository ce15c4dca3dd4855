import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import type { ChartItem, UsageItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { formatDate } from "#/connectivity-module/host/dates";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { pageActions } from "#/connectivity-module/state/pages";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { margin } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { TavikMessageModal } from "#/connectivity-module/ui/tavikMessageModal";
import { PullToRead } from "#/connectivity-module/ui/toolTitle";
import type { TextModal } from "#/connectivity-module/vocabulary/messages";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { RuntimeCard } from "../usage/runtimeCard";
import { ToolChart } from "../usage/toolChart";
import { UsageTiles } from "../usage/usageTiles";
import { Delayed } from "./delayed";
import { HeaderLine, ToolHeader } from "./toolHeader";
import { EndOfPart, useVisibleParts } from "./visibleParts";

/** How long a tool has run, and how it was used. */
export const UsageSection = ({ tool }: { tool: DeviceRecord }) => (
  <Delayed>
    <Usage tool={tool} />
  </Delayed>
);

function Usage({ tool }: { tool: DeviceRecord }) {
  const { id, isNfc, capabilities, dataLogBinNames, eloNumber, lastSeenDate } = tool;
  const { motorRunTime, simpleData, chart: charts } = getToolUIConfigByElo(eloNumber).usageInfo;
  const dispatch = useModuleDispatch();
  const { parts, look } = useVisibleParts((part) =>
    dispatch(pageActions.toolUsageDataView(id, part)),
  );
  const [explanation, setExplanation] = useState<TextModal>();
  return (
    <>
      <ScrollView
        refreshControl={isNfc ? <PullToRead id={id} /> : undefined}
        scrollEventThrottle={100}
        onScroll={look}
      >
        <View style={styles.counts}>
          <ToolHeader tool={tool}>
            <HeaderLine label="landing.lastSeen" value={formatDate(lastSeenDate)} />
          </ToolHeader>
          {motorRunTime && <RuntimeCard logs={capabilities} isNfc={isNfc} />}
          <EndOfPart name="usage-data-motor-runtime" parts={parts} />
          <TableCellDivider space="both-sides" />
          <UsageTiles
            rows={simpleData}
            logs={capabilities}
            endOf={(tile) => <EndOfPart name={trackedTiles[tile]} parts={parts} />}
          />
        </View>
        {charts.map((chart) => (
          <View key={chart.value}>
            <ToolChart
              chart={chart}
              logs={capabilities}
              binNames={dataLogBinNames}
              onExplain={setExplanation}
            />
            <EndOfPart name={trackedCharts[chart.value]} parts={parts} />
          </View>
        ))}
        <View style={styles.end} />
      </ScrollView>
      <TavikMessageModal message={explanation} dismiss={() => setExplanation(undefined)} />
    </>
  );
}

/** The names under which the app tracks which parts of the page members have seen. */
const trackedTiles: Record<UsageItem["value"], string> = {
  Kickback: "usage-data-Kickback",
  Switches: "usage-data-Switch-Cycles",
  Rivets: "usage-data-Rivet-Cycles",
  Dropped: "usage-data-Drop-Detection",
  Restart: "usage-data-Restart-Protection",
  TaluraRestart: "usage-data-Restart-Protection",
  Clutches: "usage-data-Precision-Clutch",
  Space: "usage-data-grid-Space",
};

const trackedCharts: Record<ChartItem["value"], string> = {
  CutoffDistribution: "usage-data-cutoff-distribution",
  CutoffDistributionNfc: "usage-data-chart-CutoffDistributionNfc",
  LoadDistribution: "usage-data-load-distribution",
  WorkDirection: "usage-data-working-direction",
  UsageDistribution: "usage-data-usage-distribution",
  TighteningStatusDistribution: "usage-data-tightening-assessment-distribution",
  TighteningModeDistribution: "usage-data-tightening-torque-level-distribution",
};

const styles = StyleSheet.create({
  counts: { backgroundColor: ConnectivityColors.white },
  end: { height: margin.large },
});
