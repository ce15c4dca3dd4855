import { memo } from "react";

import { Path, Svg } from "#/platform/drawing";

import { chargeOf } from "./batteryLevels";
import { IconTouch, type IconTouchProps } from "./iconTouch";

interface TavikBatteryIconProps extends IconTouchProps {
  /** In percent. */
  batteryLevel?: number;
  size?: number;
  /** In place of the colour of its level. */
  color?: string;
}

export const TavikBatteryIcon = memo(function TavikBatteryIcon({
  batteryLevel,
  size = 30,
  color,
  ...touch
}: TavikBatteryIconProps) {
  const charge = chargeOf(batteryLevel);
  const bars = Array.from(
    { length: charge.bars },
    (_, at) => `M${3.294 + 2.379 * at} 7.42h1.587v4.76h-1.587Z`,
  );
  return (
    <IconTouch height={size} {...touch}>
      <Svg viewBox="0 0 20 20" width={size} height={size} fill={color ?? charge.color}>
        <Path d={casing + bars.join("")} />
      </Svg>
    </IconTouch>
  );
});

/** The outlines of the battery's body and of its terminal. */
const casing =
  "M1.67 5.83H16.21V13.77H1.67ZM2.37 6.53V13.07H15.51V6.53Z" +
  "M16.21 7.64H18.33V11.97H16.21ZM16.91 8.34V11.27H17.63V8.34Z";
