import { useRef, useState } from "react";

import { Slider } from "#/platform/slider";

import { ConnectivityColors } from "../vocabulary/palette";

export interface ReleaseSliderProps {
  /** What is set, for those who hear it. */
  accessibilityLabel?: string;
  value: number;
  /** The word for a value that has one. */
  textOf?: (value: number) => string | undefined;
  minimumValue: number;
  maximumValue: number;
  step: number;
  disabled?: boolean;
  /** Of the thumb and the track up to it, while it can be moved. */
  color?: string;
  /** Called once, when the thumb is let go. */
  onValueChange: (value: number) => void;
}

/**
 * The thumb stays where it was put until the caller draws the slider anew, and then shows `value`; but nothing moves it
 * from under a finger.
 */
export const ReleaseSlider = (props: ReleaseSliderProps) => (
  // One that is switched off is let go.
  <HeldSlider key={props.disabled ? "off" : "on"} {...props} drawing={{}} />
);

interface HeldSliderProps extends ReleaseSliderProps {
  /** Another one each time the caller draws. */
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
  /** Where the thumb was put and, once it is let go, during which drawing. */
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
  );
}
