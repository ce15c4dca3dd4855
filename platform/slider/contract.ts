export interface SliderProps {
  accessibilityLabel?: string;
  value: number;
  /** Read out instead of `value`. */
  valueText?: string;
  minimumValue: number;
  maximumValue: number;
  step: number;
  disabled: boolean;
  /** The colour of the thumb and the track up to it. */
  color: string;
  /** Called when a finger or the pointer takes hold of the thumb. */
  onHold: () => void;
  /** Called at each step that the thumb reaches. The thumb returns to `value` unless that follows. */
  onMove: (value: number) => void;
  /** Called when the thumb is released, moved or not. */
  onRelease: (value: number) => void;
}

/** The platform's slider, as wide as its parent. */
export interface SliderModule {
  Slider: (props: SliderProps) => React.ReactNode;
  /** The distance of the thumb's centre from the slider's edge, at either end. */
  thumbInset: number;
}
