export interface SliderProps {
  accessibilityLabel?: string;
  value: number;
  /** Read out in place of `value`. */
  valueText?: string;
  minimumValue: number;
  maximumValue: number;
  step: number;
  disabled: boolean;
  /** Of the thumb and the track up to it. */
  color: string;
  /** At each step that the thumb takes. The thumb goes back to `value` unless that follows. */
  onMove: (value: number) => void;
  /** When the thumb is let go, moved or not. */
  onRelease: (value: number) => void;
}

/** The platform's slider, as wide as what holds it. */
export interface SliderModule {
  Slider: (props: SliderProps) => React.ReactNode;
  /** How far from the slider's edge the middle of the thumb stands at either end. */
  thumbInset: number;
}
