import type { TextStyle } from "react-native";

export type Weight = "Regular" | "Medium" | "Bold";

/** The app's own font in a weight. For letters that it lacks the system's fonts step in, in the same weight. */
export type FontFor = (weight: Weight) => Pick<TextStyle, "fontFamily" | "fontWeight">;

/** The default alignment of texts: left, even in Arabic, since the pages are not mirrored. */
export type TextStart = Pick<TextStyle, "textAlign">;
