import type { ViewStyle } from "react-native";

import { textSize } from "../../common/looks/text";
import { scaleSizeW } from "../../platform/screen";
import { ConnectivityColors } from "../vocabulary/palette";

/**
 * Gaps, texts and icons of the module's pages, under the names of its design. All of them are sizes of this screen already:
 * never scale them again.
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

export const getFontStyle = (fontFamily: string, points: number, line?: number) => ({
  fontFamily,
  fontSize: textSize(points),
  color: ConnectivityColors.text,
  ...(line !== undefined && { lineHeight: line }),
});

const textsIn = (face: string) => ({
  xxsmall: getFontStyle(face, 10, lineHeight.xsmall),
  xsmall: getFontStyle(face, 12, lineHeight.xsmall),
  small: getFontStyle(face, 14, lineHeight.small),
  normal: getFontStyle(face, 17, lineHeight.normal),
  large: getFontStyle(face, 20, lineHeight.large),
  xlarge: getFontStyle(face, 24, lineHeight.xlarge),
});

/** `style={TrlonTextStyles.medium.normal}`. They are black: another colour comes after them. */
export const TrlonTextStyles = {
  regular: textsIn("TavikSans-Regular"),
  medium: textsIn("TavikSans-Medium"),
  bold: {
    ...textsIn("TavikSans-Bold"),
    xxlarge: getFontStyle("TavikSans-Bold", 30, lineHeight.xxlarge),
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

/** Glyphs among texts. From `large` on they are a step larger than the icon size of the same name. */
export const TrlonIconStyles = {
  small: getFontStyle("Tavik-Icon", 18),
  normal: getFontStyle("Tavik-Icon", 22),
  large: getFontStyle("Tavik-Icon", 32),
  xlarge: getFontStyle("Tavik-Icon", 40),
  xxlarge: getFontStyle("Tavik-Icon", 50),
};

/** What a page stands on. */
export const body = {
  flex: 1,
  flexDirection: "column",
  backgroundColor: ConnectivityColors.backGroundGray,
} satisfies ViewStyle;
