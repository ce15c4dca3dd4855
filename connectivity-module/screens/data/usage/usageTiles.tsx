import { Fragment, type ReactNode } from "react";
import { type ImageSourcePropType, StyleSheet, View } from "react-native";

import allCClutches from "#/assets/images/allCClutches.png";
import allDDropped from "#/assets/images/allDDropped.png";
import allKKickback from "#/assets/images/allKKickback.png";
import allRRestart from "#/assets/images/allRRestart.png";
import allSSwitches from "#/assets/images/allSSwitches.png";
import type { ToolUIConfig, UsageItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import type { AnyCapabilityName } from "#/connectivity-module/state/tool/capabilities";
import { margin } from "#/connectivity-module/ui/looks";
import {
  type ConnectivityColor,
  ConnectivityColors,
} from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { binsIn, countIn, type Logs } from "./logs";
import { Tile, type TileProps, TileSign } from "./tile";

interface TileLook extends Pick<TileProps, "color" | "icon"> {
  name: "kickback" | "switches" | "rivets" | "dropped" | "restart" | "clutches";
  count: (logs: Logs, log?: AnyCapabilityName) => number | undefined;
}

/**
 * Created once, so that the memoised tile renders again only when its texts change. The colours are those of the
 * background and of the icon.
 */
const look = (
  picture: ImageSourcePropType,
  [color, signColor]: readonly [ConnectivityColor, ConnectivityColor],
) => ({ color, icon: <TileSign picture={picture} color={signColor} /> });

const red = ["tavikRed95", "tavikRed35"] as const;
const green = ["tavikGreen95", "tavikGreen35"] as const;
const yellow = ["tavikYellow95", "tavikYellow35"] as const;
const blue = ["tavikBlue95", "tavikBlue50"] as const;

const tiles: Record<Exclude<UsageItem["value"], "Space">, TileLook> = {
  Kickback: {
    name: "kickback",
    ...look(allKKickback, red),
    count: (logs) => countIn(logs, "TOOL_KICKBACK_TOTAL_ACTIVATIONS"),
  },
  Switches: {
    name: "switches",
    ...look(allSSwitches, green),
    count: (logs, log = "MOTOR_SWITCH_TOTAL_CYCLES") => countIn(logs, log),
  },
  Rivets: {
    name: "rivets",
    ...look(allSSwitches, green),
    count: (logs) => countIn(logs, "MOTOR_RIVET_TOTAL_CYCLES"),
  },
  Dropped: {
    name: "dropped",
    ...look(allDDropped, yellow),
    count: (logs) => countIn(logs, "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS"),
  },
  Restart: {
    name: "restart",
    ...look(allRRestart, blue),
    count: (logs) => countIn(logs, "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS"),
  },
  // These tools count activations of the restart protection in their cut-off histogram.
  TaluraRestart: {
    name: "restart",
    ...look(allRRestart, blue),
    count: (logs) => binsIn(logs, "TOOL_CUTOFF_HISTOGRAM")[3],
  },
  Clutches: {
    name: "clutches",
    ...look(allCClutches, blue),
    count: (logs) => countIn(logs, "PRECISION_CLUTCH_COUNTER"),
  },
};

function UsageTile({
  item: { value: tile, capabilityName },
  logs,
}: {
  item: UsageItem;
  logs: Logs;
}) {
  if (tile === "Space") return null;
  const { name, color, icon, count } = tiles[tile];
  return (
    <Tile
      color={color}
      icon={icon}
      name={tc(`toolDetail.informationDetail.usageInfoDetail.${name}`)}
      value={count(logs, capabilityName) ?? tc("error.notAvailable")}
    />
  );
}

interface UsageTilesProps {
  rows: ToolUIConfig["usageInfo"]["simpleData"];
  logs: Logs;
  /** Is put at the end of each tile. */
  endOf?: (tile: UsageItem["value"]) => ReactNode;
}

/** A tool's counters, in the rows that its record lists. */
export const UsageTiles = ({ rows, logs, endOf }: UsageTilesProps) =>
  rows.map((items, at) => (
    <Fragment key={items.map(({ value }) => value).join()}>
      {at > 0 && <View style={styles.rowLine} />}
      <View style={styles.row}>
        {items.map((item) =>
          item.type === "separator" ? (
            <View key="line" style={styles.gap}>
              <View style={styles.tileLine} />
            </View>
          ) : (
            <View key={item.value} style={item.value === "Space" && styles.space}>
              <UsageTile item={item} logs={logs} />
              {endOf?.(item.value)}
            </View>
          ),
        )}
      </View>
    </Fragment>
  ));

const sides = scaleSizeW(53);
const line = { backgroundColor: ConnectivityColors.lightGray50 };

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "space-between",
    paddingVertical: scaleSizeW(20),
    paddingHorizontal: sides,
  },
  rowLine: { ...line, height: 0.5, marginHorizontal: sides },
  // The line stands at the start of this gap, which keeps it away from the icon of the next tile.
  gap: { flex: 1, maxWidth: margin.xlarge },
  tileLine: { ...line, width: 0.5, height: scaleSizeW(31) },
  space: { flex: 1 },
});
