import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import {
  type ConnectivityColor,
  ConnectivityColors,
} from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

interface LegendProps {
  items: readonly (readonly [color: ConnectivityColor, text: string])[];
  /** Larger marks, for longer texts. */
  isWide?: boolean;
}

/** What the colours of a chart mean. */
export const Legend = ({ items, isWide = false }: LegendProps) => (
  <View style={styles.row}>
    {items.map(([color, text]) => (
      <View key={color} style={[styles.item, isWide && styles.wideItem]}>
        <View
          style={[
            isWide ? styles.block : styles.dot,
            { backgroundColor: ConnectivityColors[color] },
          ]}
        />
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: margin.normal,
    marginTop: margin.small,
    paddingHorizontal: padding.normal,
  },
  item: {
    flexDirection: "row",
    alignItems: "center",
    gap: scaleSizeW(4),
    minWidth: scaleSizeW(65),
  },
  wideItem: { minWidth: scaleSizeW(100), gap: margin.xxxsmall },
  dot: { width: scaleSizeW(10), height: scaleSizeW(10), borderRadius: scaleSizeW(5) },
  block: { width: scaleSizeW(30), height: scaleSizeW(20) },
  text: TrlonTextStyles.regular.xsmall,
});
