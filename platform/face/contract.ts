import type { TextStyle } from "react-native";

export type Weight = "Regular" | "Medium" | "Bold";

/** The app's own face in a weight. The system's fonts bring the letters that it lacks, in the same weight. */
export type FaceOf = (weight: Weight) => Pick<TextStyle, "fontFamily" | "fontWeight">;
