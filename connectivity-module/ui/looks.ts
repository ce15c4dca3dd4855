import type { TextStyle, ViewStyle } from "react-native";

import { textSize } from "#/common/looks/text";
import { fontFor } from "#/platform/font";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";

/**
 * Gaps, text styles and icon sizes of the module's pages, named as in its design. All of them are already scaled for
 * this screen: never scale them again.
 */
const gaps = {
  xxxsmall: scaleSizeW(8),
  xxsmall: scaleSizeW(10),
  xsmall: scaleSizeW(12),
  small: scaleSizeW(16),
  normal: scaleSizeW(20),
  large: scaleSizeW(24),
  xlarge: scaleSizeW(32),
  xxlarge: scaleSizeW(40),
  /** For a gap that the design has only once. */
  custom: scaleSizeW,
};
export const margin = gaps;
export const padding = gaps;

export const lineHeight = {
  xsmall: scaleSizeW(18),
  small: scaleSizeW(21),
  normal: scaleSizeW(21),
  large: scaleSizeW(24),
  xlarge: scaleSizeW(29),
  xxlarge: scaleSizeW(34),
};

const fontStyle = (face: TextStyle, points: number, line?: number) => ({
  ...face,
  fontSize: textSize(points),
  color: ConnectivityColors.text,
  ...(line !== undefined && { lineHeight: line }),
});

const textsIn = (face: TextStyle) => ({
  xxsmall: fontStyle(face, 10, lineHeight.xsmall),
  xsmall: fontStyle(face, 12, lineHeight.xsmall),
  small: fontStyle(face, 14, lineHeight.small),
  normal: fontStyle(face, 17, lineHeight.normal),
  large: fontStyle(face, 20, lineHeight.large),
  xlarge: fontStyle(face, 24, lineHeight.xlarge),
});

/** `style={TrlonTextStyles.medium.normal}`. The text is black: to change that, put a colour after this style. */
export const TrlonTextStyles = {
  regular: textsIn(fontFor("Regular")),
  medium: textsIn(fontFor("Medium")),
  bold: {
    ...textsIn(fontFor("Bold")),
    xxlarge: fontStyle(fontFor("Bold"), 30, lineHeight.xxlarge),
  },
};

export const largeHeadline = { ...TrlonTextStyles.bold.xlarge, letterSpacing: -0.2 };
export const largeHeadlineBlack = { ...largeHeadline, color: ConnectivityColors._fancyBlack };
export const largeHeadlineWhite = { ...largeHeadline, color: ConnectivityColors.white };

export const TrlonIconSize = {
  xsmall: textSize(14),
  small: textSize(18),
  normal: textSize(22),
  large: textSize(26),
  xlarge: textSize(32),
  xxlarge: textSize(40),
  xxxlarge: textSize(50),
  custom: textSize,
};

const icons = { fontFamily: "Tavik-Icon" };

/** Glyphs among texts. From `large` on they are a step larger than the icon size of the same name. */
export const TrlonIconStyles = {
  small: fontStyle(icons, 18),
  normal: fontStyle(icons, 22),
  large: fontStyle(icons, 32),
  xlarge: fontStyle(icons, 40),
  xxlarge: fontStyle(icons, 50),
};

/** The outermost view of a page. */
export const body = {
  flex: 1,
  flexDirection: "column",
  backgroundColor: ConnectivityColors.backGroundGray,
} satisfies ViewStyle;
