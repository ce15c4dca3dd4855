import type { TextStyle, ViewStyle } from "react-native";

import { setSpText } from "../../platform/screen";

import { statusColors } from "./palettes";

/** The size of a text: as designed, but still readable on a phone that is lower than the design. */
export const textSize = (points: number) => Math.max(setSpText(points), 0.85 * points);

const face =
  (fontFamily: string, color?: string) =>
  (size: number): TextStyle => ({ fontFamily, fontSize: setSpText(size), ...(color && { color }) });

export const primaryBlackFont = face("TavikSans-Black");
export const primaryRegularFont = face("TavikSans-Regular");
export const primaryMediumFont = face("TavikSans-Medium");
export const lightRegularFont = face("TavikSans-Regular", statusColors.light);
export const lightLightFont = face("TavikSans-Light", statusColors.lightText);
export const lightMediumFont = face("TavikSans-Medium", statusColors.light);

export const primaryContainer: ViewStyle = {
  height: "100%",
  width: "100%",
  backgroundColor: "white",
};
