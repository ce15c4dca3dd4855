import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { colorCodes } from "#/common/looks/palettes";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

/** The gap between two sections; with `expirePoints` 1 the gold line of the points pages. */
export const Divider = memo(function Divider({ expirePoints }: { expirePoints?: number }) {
  return <View style={expirePoints === 1 ? styles.line : styles.gap} />;
});

const styles = StyleSheet.create({
  line: { width: scaleSizeW(375), height: scaleSizeH(1), backgroundColor: colorCodes.Y },
  gap: { width: scaleSizeW(375), height: scaleSizeH(8), backgroundColor: colors.band },
});
