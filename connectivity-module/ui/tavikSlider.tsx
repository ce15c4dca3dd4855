import { StyleSheet, View } from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";
import { sizes } from "#/platform/sizes";
import { thumbInset } from "#/platform/slider";

import { ConnectivityColors } from "../vocabulary/palette";
import { TrlonTextStyles } from "./looks";
import { ReleaseSlider, type ReleaseSliderProps } from "./releaseSlider";

interface TavikSliderProps extends ReleaseSliderProps {
  /** At the two ends. */
  minimumText?: string;
  maximumText?: string;
}

/** A slider with a mark at each step. */
export const TavikSlider = ({ minimumText, maximumText, ...slider }: TavikSliderProps) => (
  <View style={[styles.row, slider.disabled && styles.greyed]}>
    <Text style={styles.text}>{minimumText}</Text>
    <View style={styles.slider}>
      <MarkLine {...slider} />
      <ReleaseSlider {...slider} />
    </View>
    <Text style={styles.text}>{maximumText}</Text>
  </View>
);

/** One mark for each step between the ends. The thumb of a disabled slider would let its mark show through. */
function MarkLine({ value, minimumValue, maximumValue, step, disabled }: ReleaseSliderProps) {
  const steps = (maximumValue - minimumValue) / step;
  const marks = Array.from({ length: Math.max(0, Math.ceil(steps) - 1) }, (_, at) => at + 1);
  return (
    <View style={styles.marks}>
      {marks
        .filter((mark) => !disabled || mark !== value)
        .map((mark) => (
          <View key={mark} style={[styles.mark, { left: `${(100 * mark) / steps}%` }]} />
        ))}
    </View>
  );
}

/** From the slider's edge to where the thumb stands at an end. */
const inset = scaleSizeW(18);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  greyed: { opacity: 0.5 },
  text: { ...TrlonTextStyles.regular.small, opacity: 0.5, flexShrink: 1 },
  slider: {
    flexGrow: 1,
    flexBasis: "50%",
    height: fingerHeight,
    justifyContent: "center",
    paddingHorizontal: inset - thumbInset,
  },
  marks: {
    position: "absolute",
    left: inset,
    right: inset,
    height: scaleSizeW(sizes.sliderMarkHeight),
  },
  mark: {
    position: "absolute",
    width: 1,
    height: "100%",
    backgroundColor: ConnectivityColors.darkGray75,
  },
});
