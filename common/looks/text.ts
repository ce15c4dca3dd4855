import type { TextStyle } from "react-native";

import { fontFor } from "#/platform/font";
import type { Weight } from "#/platform/font/contract";
import { setSpText } from "#/platform/screen";

import { colors } from "./colors";

/** The size of a text: as designed, but still readable on a phone that is lower than the design. */
export const textSize = (points: number) =>
  Math.max(setSpText(points), 0.85 * points, Math.min(points, 11));

const look = (weight: Weight, size: number, line: number) => ({
  ...fontFor(weight),
  fontSize: textSize(size),
  lineHeight: textSize(line),
});

/**
 * How texts look: `style={looks.heading}`, or in a style sheet
 * `note: { ...looks.hint, color: colors.quietText }`. A text without a colour is black.
 */
export const looks = {
  /** The one message of a whole page: "Thank you". */
  headline: look("Bold", 24, 33),
  /** The name of what a page shows. */
  title: look("Bold", 20, 28),
  /** Above a dialog, a sheet or a section. */
  heading: look("Bold", 17, 24),
  /** What a dialog or a page tells, and the rows of a list. */
  body: look("Regular", 15, 22),
  /** Forms and cards, where many small pieces stand side by side. */
  label: look("Regular", 14, 20),
  /** Optional reading: conditions, dates, counts. */
  hint: look("Regular", 12, 18),
  button: look("Medium", 16, 22),

  /** Only the weight, for words inside any of the styles above. */
  regular: fontFor("Regular"),
  medium: fontFor("Medium"),
  bold: fontFor("Bold"),
  link: { color: colors.primary, textDecorationLine: "underline" },
} satisfies Record<string, TextStyle>;

/** A glyph of one of the icon fonts. */
export const glyphLook = (size: number, font: "Tavik-Icon" | "iconfont" = "Tavik-Icon") => ({
  fontFamily: font,
  fontSize: textSize(size),
  lineHeight: textSize(1.2 * size),
});
