import { StyleSheet, View } from "react-native";

import { type CodeName, eloNumbers, tools } from "#/connectivity-module/catalogue/products";
import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import type { ChartItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { Group, tell } from "#/connectivity-module/ui/gallery/group";
import { padding } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { MostUsedLevelTile, OkEventsTile } from "./journalTiles";
import type { Logs } from "./logs";
import { RuntimeCard } from "./runtimeCard";
import { ToolChart } from "./toolChart";
import { UsageTiles } from "./usageTiles";

/** A tool that has worked for years. Some of its counts were not read. */
const logs: Logs = {
  MOTOR_TOTAL_RUNTIME: { value: 36_000_000 },
  MOTOR_TOTAL_DRILLING_RUNTIME: { value: 24_840_000 },
  MOTOR_SWITCH_TOTAL_CYCLES: { value: 412_907 },
  MOTOR_TOTAL_DRILLING_SWITCH_CYCLES: { value: 118_211 },
  TOOL_KICKBACK_TOTAL_ACTIVATIONS: { value: 318_406 },
  TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS: { value: 190_777 },
  TOOL_CUTOFF_HISTOGRAM: { value: [318_406, 120_555, 0, 42, 201_871] },
  MOTOR_INPUT_POWER_HISTOGRAM: { value: [10, 20, 30, 40, 50, 60, 7, 8] },
  MOTOR_WORKING_DIRECTION_HISTOGRAM: { value: [12, 70, 18] },
  TIGHTENING_STATUS_HISTOGRAM: { value: [481_022, 90_781, 33, 12, 9] },
  TIGHTENING_MODE_HISTOGRAM: { value: [5, 9, 9, 0, 1, 870_442, 3, 2, 1, 0] },
  CUTOFF_HISTOGRAM: { value: [0, 0, 0, 0, 0, 0] },
};

const charts: readonly (readonly [ChartItem["value"], CodeName])[] = [
  ["UsageDistribution", "talura"],
  ["CutoffDistribution", "quorlen"],
  ["LoadDistribution", "dalmet"],
  ["WorkDirection", "dalmet"],
  ["TighteningStatusDistribution", "zandorPlus"],
  ["TighteningModeDistribution", "zandorPlus"],
  ["CutoffDistributionNfc", "zandorPlus"],
];

const { usageInfo } = getToolUIConfigByElo(eloNumbers.gravlo_ANX_C);

/** What a tool has counted, as its pages and the journal show it. */
export const UsageGallery = () => (
  <>
    <Group name="Counts">
      <View style={styles.white}>
        <RuntimeCard logs={logs} />
        <RuntimeCard logs={{}} />
        <UsageTiles rows={usageInfo.simpleData} logs={logs} />
        <OkEventsTile logs={logs} style={styles.tile} />
        <MostUsedLevelTile logs={logs} style={styles.tile} />
        <MostUsedLevelTile logs={{}} style={styles.tile} />
      </View>
    </Group>
    <Group name="Charts">
      {charts.map(([value, tool]) => (
        <ToolChart
          key={value}
          chart={{ type: "chart", value }}
          logs={logs}
          binNames={tools[tool].dataLogBinNames}
          onExplain={({ title = "" }) => tell(title)()}
        />
      ))}
    </Group>
  </>
);

const styles = StyleSheet.create({
  white: { backgroundColor: ConnectivityColors.white },
  tile: { padding: padding.normal },
});
