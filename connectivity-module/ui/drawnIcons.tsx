import { memo } from "react";

import { Path, Svg } from "#/platform/drawing";
import type { SvgProps } from "#/platform/drawing/contract";

import { ConnectivityColors } from "../vocabulary/palette";
import { connectedTool } from "./connectivityIcon";
import { IconTouch, type IconTouchProps } from "./iconTouch";
import { LineDrawing } from "./lineDrawing";
import { TrlonIconSize } from "./looks";

// Icons that the icon font lacks. Pass sizes that are already scaled for this screen.

export interface TavikImageIconProps extends IconTouchProps {
  lines: string;
  color?: string;
  width?: number;
  height?: number;
}

export function TavikImageIcon({
  lines,
  color = ConnectivityColors.lightBlue,
  width = TrlonIconSize.normal,
  height = TrlonIconSize.normal,
  ...touch
}: TavikImageIconProps) {
  return (
    <IconTouch height={height} {...touch}>
      <LineDrawing lines={lines} width={width} height={height} color={color} />
    </IconTouch>
  );
}

const named = (lines: string) =>
  memo((props: Omit<TavikImageIconProps, "lines">) => <TavikImageIcon lines={lines} {...props} />);

export const TavikICMyIot = named(connectedTool);
export const TavikICPlug = named(
  "M9 2.8V7.5M15 2.8V7.5M5.8 7.5H18.2M7 7.5V11A5 5 0 0 0 17 11V7.5M12 16V21.2",
);
/** Bluetooth in a frame that is open towards an exclamation mark. */
export const BluetoothFrameError = named(
  "M15.5 6H4.5A2 2 0 0 0 2.5 8V19.5A2 2 0 0 0 4.5 21.5H15.5A2 2 0 0 0 17.5 19.5V14.5M7.2 11.1L12.8 16.4L10 19V8.5L12.8 11.1L7.2 16.4M20.3 3H21V8.5H20.3ZM20.3 12H21V12.4H20.3Z",
);

interface VectorIconProps extends Pick<SvgProps, "style"> {
  size: number;
  color?: string;
}

interface TriangleProps extends Omit<VectorIconProps, "style"> {
  /** As a part of its width. */
  height?: number;
}

export const TavikICTriangle = memo(
  ({ size, height = 0.5, color = ConnectivityColors.white }: TriangleProps) => (
    <Svg viewBox={`0 0 20 ${20 * height}`} width={size} height={size * height} fill={color}>
      <Path d={`M10 0L20 ${20 * height}H0Z`} />
    </Svg>
  ),
);

export const TavikICNFC = memo(({ size, color, ...drawing }: VectorIconProps) => (
  <Svg viewBox="0 0 20 18" width={size} height={size} {...drawing}>
    <Path
      d="M4.6 15.4A7.5 7.5 0 0 1 4.6 2.6L10.6 13.6M15.4 2.6A7.5 7.5 0 0 1 15.4 15.4L9.4 4.4"
      fill="none"
      stroke={color || ConnectivityColors.black}
      strokeWidth={1.7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
));

/** Two rows that are pushed apart. */
export const TavikICSwipe = memo(
  ({ size, color = ConnectivityColors.black, ...drawing }: VectorIconProps) => (
    <Svg viewBox="0 0 16 16" width={size} height={size} fill={color} {...drawing}>
      <Path d="M0 6H16V7H0ZM0 9H16V10H0ZM8 0L11 3.4H8.5V6H7.5V3.4H5ZM8 16L5 12.6H7.5V10H8.5V12.6H11Z" />
    </Svg>
  ),
);
