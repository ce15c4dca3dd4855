import NativeSlider from "@react-native-community/slider";
import { useRef } from "react";

import type { SliderModule, SliderProps } from "./contract";

export const thumbInset: SliderModule["thumbInset"] = 16;

interface SystemSliderProps extends SliderProps {
  /** Called when a finger releases the thumb. */
  onLetGo?: () => void;
}

export const Slider = ({
  color,
  valueText,
  onHold,
  onMove,
  onRelease,
  onLetGo,
  ...rest
}: SystemSliderProps) => {
  const isHeld = useRef(false);
  return (
    <NativeSlider
      {...rest}
      accessibilityValue={valueText === undefined ? undefined : { text: valueText }}
      thumbTintColor={color}
      minimumTrackTintColor={color}
      onSlidingStart={() => {
        isHeld.current = true;
        onHold();
      }}
      onValueChange={(value) => {
        onMove(value);
        // A screen reader moves the thumb without holding it.
        if (!isHeld.current) onRelease(value);
      }}
      onSlidingComplete={(value) => {
        isHeld.current = false;
        onRelease(value);
        onLetGo?.();
      }}
    />
  );
};
