import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";

/** At which ends the line stops short, so that the rows around it look like one. */
export type DividerSpace = "left-side" | "right-side" | "both-sides";

/** The hairline between two rows. */
export const TableCellDivider = memo(({ space }: { space?: DividerSpace }) => (
  <View style={styles.row}>
    {space && space !== "right-side" && <View style={styles.space} />}
    <View style={styles.line} />
    {space && space !== "left-side" && <View style={styles.space} />}
  </View>
));

const styles = StyleSheet.create({
  // At least a hairline: browsers may not draw a thinner line at all.
  row: { flexDirection: "row", width: "100%", height: Math.max(0.7, StyleSheet.hairlineWidth) },
  space: { width: scaleSizeW(20), backgroundColor: ConnectivityColors.white },
  line: { flex: 1, backgroundColor: ConnectivityColors.lightGray50 },
});
