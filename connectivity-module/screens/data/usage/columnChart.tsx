import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { Path, Svg } from "#/platform/drawing";
import { scaleSizeW, windowWidth } from "#/platform/screen";

import type { Bar } from "./distributions";

/** A column for each bar. The tallest takes the whole height. */
export function ColumnChart({ bars }: { bars: readonly Bar[] }) {
  const highest = Math.max(0, ...bars.map(({ percent = 0 }) => percent));
  const tallest = highest > 0 ? highest : 100;
  // The middle of the first column is one step away from the start of the axis.
  const step = axisLength / bars.length;
  return (
    <View style={styles.chart}>
      <Svg viewBox={`0 0 ${axisLength} 2`} width={axisLength} height={2} style={styles.axis}>
        <Path
          d={`M0 1H${axisLength}`}
          stroke={ConnectivityColors.lightGray75}
          strokeWidth={1}
          strokeLinecap="round"
          strokeDasharray="3, 3"
        />
      </Svg>
      <View style={[styles.columns, { left: inset + step / 2 }]}>
        {bars.map(({ name, percent = 0, color }) => (
          <View key={name} style={[styles.column, { width: step }]}>
            <Text style={TrlonTextStyles.regular.normal}>{`${percent}%`}</Text>
            <View
              style={{
                width: scaleSizeW(25),
                height: (tallestHeight * Math.max(percent, 0.1)) / tallest,
                backgroundColor: ConnectivityColors[color],
              }}
            />
          </View>
        ))}
      </View>
      <View style={[styles.names, { left: inset + step / 2 }]}>
        {bars.map(({ name, text }) => (
          <Text key={name} style={[styles.name, { width: step }]}>
            {text}
          </Text>
        ))}
      </View>
    </View>
  );
}

const inset = 50;
const height = scaleSizeW(205);
const axisLength = windowWidth - 2 * inset;
const tallestHeight = height - 2 * inset - 10;

const styles = StyleSheet.create({
  chart: { width: windowWidth, height },
  columns: { position: "absolute", bottom: inset, flexDirection: "row", alignItems: "flex-end" },
  column: { alignItems: "center" },
  axis: { position: "absolute", left: inset, bottom: inset - 1 },
  names: { position: "absolute", top: height - inset + 6, flexDirection: "row" },
  name: {
    ...TrlonTextStyles.regular.xxsmall,
    color: ConnectivityColors.lightGray,
    textAlign: "center",
  },
});
