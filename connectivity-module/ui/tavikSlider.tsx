import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { fingerHeight } from "../../common/looks/touch";
import { Text } from "../../common/widgets/text";
import { scaleSizeW } from "../../platform/screen";
import { Slider, thumbInset } from "../../platform/slider";
import { ConnectivityColors } from "../vocabulary/palette";
import { TrlonTextStyles } from "./looks";

interface Scale {
  value: number;
  minimumValue: number;
  maximumValue: number;
  step: number;
  disabled?: boolean;
}

interface TavikSliderProps extends Scale {
  /** What is set, for those who hear it. */
  accessibilityLabel?: string;
  /** At the two ends. */
  minimumText: string;
  maximumText: string;
  /** Called once, when the thumb is let go. */
  onValueChange: (value: number) => void;
}

/**
 * A slider with a mark at each step. The thumb stays where it was put until the caller draws the slider anew, and then
 * shows `value`; but nothing moves it from under a finger.
 */
export const TavikSlider = (props: TavikSliderProps) => (
  // One that is switched off is let go.
  <HeldSlider key={props.disabled ? "off" : "on"} {...props} drawing={{}} />
);

interface HeldSliderProps extends TavikSliderProps {
  /** Another one each time the caller draws. */
  drawing: object;
}

function HeldSlider({
  minimumText,
  maximumText,
  onValueChange,
  drawing,
  accessibilityLabel,
  ...scale
}: HeldSliderProps) {
  const { value, disabled = false } = scale;
  const isHeld = useRef(false);
  /** Where the thumb was put and, once it is let go, during which drawing. */
  const [choice, setChoice] = useState<{ value: number; drawing?: object }>();
  const isShown = choice && (!choice.drawing || choice.drawing === drawing);
  return (
    <View style={[styles.row, disabled && styles.greyed]}>
      <Text style={styles.text}>{minimumText}</Text>
      <View style={styles.slider}>
        <MarkLine {...scale} />
        <Slider
          {...scale}
          accessibilityLabel={accessibilityLabel}
          value={isShown ? choice.value : value}
          disabled={disabled}
          color={disabled ? ConnectivityColors.darkGray : ConnectivityColors.tavikBlue50}
          onMove={(moved) => {
            isHeld.current = true;
            setChoice({ value: moved });
          }}
          onRelease={(chosen) => {
            if (!isHeld.current) return;
            isHeld.current = false;
            setChoice({ value: chosen, drawing });
            onValueChange(chosen);
          }}
        />
      </View>
      <Text style={styles.text}>{maximumText}</Text>
    </View>
  );
}

/** One mark for each step between the ends. The thumb of a slider that is off would let its own mark show through. */
function MarkLine({ value, minimumValue, maximumValue, step, disabled }: Scale) {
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
    height: scaleSizeW(11),
  },
  mark: {
    position: "absolute",
    width: 1,
    height: "100%",
    backgroundColor: ConnectivityColors.darkGray75,
  },
});
