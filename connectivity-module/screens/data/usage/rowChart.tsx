import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { formatNumber } from "#/connectivity-module/host/numbers";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW, windowWidth } from "#/platform/screen";

import type { Bar } from "./distributions";

interface RowChartProps {
  bars: readonly Bar[];
  /** Shows the counts beside the percentages. */
  hasCounts: boolean;
}

/** A row for each bar, the first one on top. The longest takes the whole room that the numbers leave. */
export function RowChart({ bars, hasCounts }: RowChartProps) {
  const highest = Math.max(0, ...bars.map(({ percent = 0 }) => percent));
  const longest = highest > 0 ? highest : 100;
  return (
    <View style={[styles.chart, { height: pitch * (bars.length + 1) + scaleSizeW(30) }]}>
      {bars.map(({ name, text, value, percent, color }) => (
        <View key={name} style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {text}
          </Text>
          <View style={styles.line}>
            <View
              style={{
                width: (longestWidth * Math.max(percent ?? 0, 0.1)) / longest,
                height: thickness,
                backgroundColor: ConnectivityColors[color],
              }}
            />
            {hasCounts && percent !== undefined && (
              <Text style={styles.count}>{formatNumber(value)}</Text>
            )}
            <Text style={styles.percent}>{percent === undefined ? "0" : `${percent}%`}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const pitch = scaleSizeW(65);
const thickness = scaleSizeW(25);
const longestWidth = windowWidth - 2 * padding.normal - 200;

const percentsEnd = windowWidth / 1.1;
const percentWidth = scaleSizeW(52);

const styles = StyleSheet.create({
  chart: { width: windowWidth, paddingTop: padding.normal },
  row: { height: pitch, paddingLeft: padding.large, justifyContent: "center" },
  name: { ...TrlonTextStyles.regular.small, color: ConnectivityColors._gray },
  line: { height: thickness, justifyContent: "center" },
  // Counts start at the same place. One that is too long for its column grows to the left, where the bars leave room.
  count: {
    ...TrlonTextStyles.regular.normal,
    position: "absolute",
    right: windowWidth - percentsEnd + percentWidth,
    minWidth: percentsEnd - percentWidth - windowWidth / 1.6,
  },
  percent: {
    ...TrlonTextStyles.regular.normal,
    position: "absolute",
    right: windowWidth - percentsEnd,
  },
});
