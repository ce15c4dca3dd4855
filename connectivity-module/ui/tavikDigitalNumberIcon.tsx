import { memo } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import { Path, Svg } from "#/platform/drawing";

import { ConnectivityColors } from "../vocabulary/palette";
import { TrlonIconSize } from "./looks";

/** "OFF" lights nothing. */
export type DigitalNumber = number | "H" | "OFF";

// Each segment comes to a point at both ends.
const lying = (y: number) => `M31.5 ${y}L35.6 ${y - 4.1}H64.3L68.4 ${y}L64.3 ${y + 4.1}H35.6Z`;
const standing = (x: number, y: number) =>
  `M${x} ${y}L${x + 4.1} ${y + 4.1}V${y + 32.8}L${x} ${y + 36.9}L${x - 4.1} ${y + 32.8}V${y + 4.1}Z`;

const segments = {
  top: lying(8.9),
  upperLeft: standing(29.5, 11),
  upperRight: standing(70.5, 11),
  middle: lying(50),
  lowerLeft: standing(29.5, 52.1),
  lowerRight: standing(70.5, 52.1),
  bottom: lying(91.1),
};

const zero = "top upperLeft upperRight lowerLeft lowerRight bottom";

/** Which segments are lit. Anything else looks like 0. */
const numberColorMapping: ReadonlyMap<DigitalNumber, string> = new Map<DigitalNumber, string>([
  [0, zero],
  [1, "upperRight lowerRight"],
  [2, "top upperRight middle lowerLeft bottom"],
  [3, "top upperRight middle lowerRight bottom"],
  [4, "upperLeft upperRight middle lowerRight"],
  [5, "top upperLeft middle lowerRight bottom"],
  [6, "top upperLeft middle lowerLeft lowerRight bottom"],
  [7, "top upperRight lowerRight"],
  [8, "top upperLeft upperRight middle lowerLeft lowerRight bottom"],
  [9, "top upperLeft upperRight middle lowerRight bottom"],
  ["H", "upperLeft upperRight middle lowerLeft lowerRight"],
  ["OFF", ""],
]);

interface TavikDigitalNumberIconProps {
  number: DigitalNumber;
  color?: string;
  backgroundColor?: string;
  /** Of the segments that are not lit. */
  tickColor?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A digit as a tool's own display shows it. */
export const TavikDigitalNumberIcon = memo(function TavikDigitalNumberIcon({
  number,
  color = ConnectivityColors.white,
  backgroundColor = ConnectivityColors.black,
  tickColor = ConnectivityColors.darkGray,
  size = TrlonIconSize.xxxlarge,
  style,
}: TavikDigitalNumberIconProps) {
  const lit = (numberColorMapping.get(number) ?? zero).split(" ");
  return (
    <Svg viewBox="0 0 100 100" width={size} height={size} style={style}>
      <Path d="M0 0H100V100H0Z" fill={backgroundColor} />
      {Object.entries(segments).map(([name, d]) =>
        lit.includes(name) ? (
          <Path key={name} d={d} fill={color} opacity={0.9} />
        ) : (
          <Path key={name} d={d} fill={tickColor} opacity={0.4} />
        ),
      )}
    </Svg>
  );
});
