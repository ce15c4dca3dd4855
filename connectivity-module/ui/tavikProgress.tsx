import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";

interface TavikProgressProps {
  /** What the bar measures, for screen readers. */
  accessibilityLabel?: string;
  /** From 0 to 100. Larger numbers, as of an overdue counter, fill the bar. NaN leaves it empty. */
  darkPercentage: number;
  backgroundColor: { lightBackgroundColor: string; darkBackgroundColor: string };
  /** At each third. */
  isMarksShow?: boolean;
}

/** A bar whose tip is lighter than the rest. */
export const TavikProgress = memo(function TavikProgress({
  accessibilityLabel,
  darkPercentage,
  backgroundColor: { lightBackgroundColor, darkBackgroundColor },
  isMarksShow = false,
}: TavikProgressProps) {
  const isKnown = !Number.isNaN(darkPercentage);
  const dark = isKnown ? Math.min(Math.max(darkPercentage, 0), 100) : 0;
  const light = isKnown ? Math.min(dark + 5, 100) : 0;
  return (
    <View
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={isKnown ? Math.round(dark) : undefined}
      style={styles.track}
    >
      <View style={[styles.bar, { width: `${light}%`, backgroundColor: lightBackgroundColor }]} />
      <View style={[styles.bar, { width: `${dark}%`, backgroundColor: darkBackgroundColor }]} />
      {isMarksShow &&
        thirds.map((third) => (
          <View
            key={third}
            style={[styles.mark, { left: `${third}%` }, light >= third && styles.reached]}
          />
        ))}
    </View>
  );
});

const thirds = [33.33, 66.67];

const styles = StyleSheet.create({
  track: {
    width: "100%",
    height: scaleSizeW(8),
    backgroundColor: ConnectivityColors.lightGray75,
  },
  bar: { position: "absolute", height: "100%" },
  mark: {
    position: "absolute",
    top: 1,
    width: 1,
    height: scaleSizeW(5),
    backgroundColor: ConnectivityColors.lightGray,
  },
  reached: { backgroundColor: ConnectivityColors.white },
});
