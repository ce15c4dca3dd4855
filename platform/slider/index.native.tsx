import NativeSlider from "@react-native-community/slider";
import { useRef } from "react";

import type { SliderModule } from "./contract";

export const thumbInset: SliderModule["thumbInset"] = 16;

export const Slider: SliderModule["Slider"] = ({
  color,
  valueText,
  onMove,
  onRelease,
  ...rest
}) => {
  const isHeld = useRef(false);
  return (
    <NativeSlider
      {...rest}
      accessibilityValue={valueText === undefined ? undefined : { text: valueText }}
      thumbTintColor={color}
      minimumTrackTintColor={color}
      onSlidingStart={() => {
        isHeld.current = true;
      }}
      onValueChange={(value) => {
        onMove(value);
        // A screen reader moves the thumb without holding it.
        if (!isHeld.current) onRelease(value);
      }}
      onSlidingComplete={(value) => {
        isHeld.current = false;
        onRelease(value);
      }}
    />
  );
};
