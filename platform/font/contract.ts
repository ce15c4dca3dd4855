import type { TextStyle } from "react-native";

export type Weight = "Regular" | "Medium" | "Bold";

/** The app's own face in a weight. The system's fonts bring the letters that it lacks, in the same weight. */
export type FontFor = (weight: Weight) => Pick<TextStyle, "fontFamily" | "fontWeight">;

/** Where texts stand that do not say so themselves: at the left, in Arabic, too, since the pages do not turn round. */
export type TextStart = Pick<TextStyle, "textAlign">;
