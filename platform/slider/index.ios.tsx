import { useEffect, useState } from "react";
import { type AccessibilityActionEvent, View } from "react-native";

import type { SliderProps } from "./contract";
import { Slider as SystemSlider, thumbInset } from "./systemSlider";

export { thumbInset };

/**
 * Since iOS 26 a released thumb can stop between two steps. It does not move for a value that it was already given,
 * only for a slightly different one, which it rounds to the step.
 */
export function Slider({ accessibilityLabel, value, valueText, ...props }: SliderProps) {
  const [isLetGo, setIsLetGo] = useState(false);
  useEffect(() => {
    if (!isLetGo) return undefined;
    // Not in the next render: the phone would see no change.
    const end = setTimeout(() => setIsLetGo(false), 50);
    return () => clearTimeout(end);
  }, [isLetGo]);
  const closeBy = value + props.step / 100;

  const step = ({ nativeEvent }: AccessibilityActionEvent) => {
    const next = value + (nativeEvent.actionName === "increment" ? props.step : -props.step);
    if (props.disabled || next < props.minimumValue || next > props.maximumValue) return;
    props.onMove(next);
    props.onRelease(next);
  };
  return (
    // The package's view hides the system's slider from VoiceOver, and can't be adjusted itself.
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: props.disabled }}
      accessibilityValue={{ text: valueText ?? String(value) }}
      onAccessibilityAction={step}
    >
      <SystemSlider {...props} value={isLetGo ? closeBy : value} onLetGo={() => setIsLetGo(true)} />
    </View>
  );
}
