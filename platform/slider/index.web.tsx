import type { SliderModule } from "./contract";

/** Half the width of the thumb that browsers draw. */
export const thumbInset: SliderModule["thumbInset"] = 8;

export const Slider: SliderModule["Slider"] = ({
  accessibilityLabel,
  value,
  valueText,
  minimumValue,
  maximumValue,
  step,
  disabled,
  color,
  onHold,
  onMove,
  onRelease,
}) => {
  const track = `100% - ${2 * thumbInset}px`;
  const reached = (value - minimumValue) / (maximumValue - minimumValue);
  const line = (of: string, width: string) =>
    `linear-gradient(${of}, ${of}) ${thumbInset}px 50% / calc(${width}) 3px no-repeat`;
  return (
    <input
      type="range"
      aria-label={accessibilityLabel}
      aria-valuetext={valueText}
      value={value}
      min={minimumValue}
      max={maximumValue}
      step={step}
      // Not `disabled`, for which browsers have a grey of their own.
      aria-disabled={disabled}
      tabIndex={disabled ? -1 : 0}
      style={{
        // Puts it above what lies behind it.
        position: "relative",
        width: "100%",
        height: 44,
        margin: 0,
        // Use a track as thin as a phone's, so that the marks behind it show.
        appearance: "none",
        background: `${line(color, `(${track}) * ${reached}`)}, ${line("#0000001f", track)}`,
        accentColor: color,
        pointerEvents: disabled ? "none" : "auto",
      }}
      onChange={({ target }) => onMove(Number(target.value))}
      onPointerDown={({ currentTarget, pointerId }) => {
        // So that the release is reported here wherever the finger has moved.
        currentTarget.setPointerCapture(pointerId);
        onHold();
      }}
      onLostPointerCapture={({ currentTarget }) => onRelease(Number(currentTarget.value))}
      onKeyUp={({ currentTarget }) => onRelease(Number(currentTarget.value))}
      // When the focus moves on with a key still down, the next element gets the event for its release.
      onBlur={({ currentTarget }) => onRelease(Number(currentTarget.value))}
    />
  );
};
