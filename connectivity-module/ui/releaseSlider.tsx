import { useRef, useState } from "react";

import { Slider } from "#/platform/slider";

import { ConnectivityColors } from "../vocabulary/palette";

export interface ReleaseSliderProps {
  /** The name of the setting, for screen readers. */
  accessibilityLabel?: string;
  value: number;
  /** The word for a value that has one. */
  textOf?: (value: number) => string | undefined;
  minimumValue: number;
  maximumValue: number;
  step: number;
  disabled?: boolean;
  /** The colour of the thumb and of the track up to it. A disabled slider is grey. */
  color?: string;
  /** Called once, when the thumb is let go. */
  onValueChange: (value: number) => void;
}

/**
 * After its release the thumb stays where it is until the caller renders again, and then shows `value`. While a finger
 * holds the thumb, no render moves it.
 */
export const ReleaseSlider = (props: ReleaseSliderProps) => (
  // The new key remounts a slider that gets disabled, which ends a drag.
  <HeldSlider key={props.disabled ? "off" : "on"} {...props} drawing={{}} />
);

interface HeldSliderProps extends ReleaseSliderProps {
  /** A new object for each render of the caller, to tell those from the slider's own renders. */
  drawing: object;
}

function HeldSlider({
  value,
  textOf,
  disabled = false,
  color = ConnectivityColors.tavikBlue50,
  onValueChange,
  drawing,
  ...scale
}: HeldSliderProps) {
  const isHeld = useRef(false);
  /** Where the member has moved the thumb to. `drawing` is set at its release. */
  const [choice, setChoice] = useState<{ value: number; drawing?: object }>();
  const isShown = choice && (!choice.drawing || choice.drawing === drawing);
  const shown = isShown ? choice.value : value;
  return (
    <Slider
      {...scale}
      value={shown}
      valueText={textOf?.(shown)}
      disabled={disabled}
      color={disabled ? ConnectivityColors.darkGray : color}
      onHold={() => {
        isHeld.current = true;
      }}
      onMove={(moved) => {
        isHeld.current = true;
        setChoice({ value: moved });
      }}
      onRelease={(chosen) => {
        // A browser reports one release up to three times.
        if (!isHeld.current) return;
        isHeld.current = false;
        setChoice({ value: chosen, drawing });
        onValueChange(chosen);
      }}
    />
  );
}
