import type { SliderModule } from "./contract";

/** Half of the thumb that browsers draw. */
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
      // The browser greys a disabled one in a way of its own.
      aria-disabled={disabled}
      tabIndex={disabled ? -1 : 0}
      style={{
        // Over what lies behind it.
        position: "relative",
        width: "100%",
        height: 44,
        margin: 0,
        // A track as thin as a phone's, so that marks behind it show.
        appearance: "none",
        background: `${line(color, `(${track}) * ${reached}`)}, ${line("#0000001f", track)}`,
        accentColor: color,
        pointerEvents: disabled ? "none" : "auto",
      }}
      onChange={({ target }) => onMove(Number(target.value))}
      // So that the release is heard here wherever the finger has gone.
      onPointerDown={({ currentTarget, pointerId }) => currentTarget.setPointerCapture(pointerId)}
      onLostPointerCapture={({ currentTarget }) => onRelease(Number(currentTarget.value))}
      onKeyUp={({ currentTarget }) => onRelease(Number(currentTarget.value))}
      // What has the focus next hears of the key that is let go.
      onBlur={({ currentTarget }) => onRelease(Number(currentTarget.value))}
    />
  );
};
