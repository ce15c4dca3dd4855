import type { ImageRequireSource, StyleProp, ViewStyle } from "react-native";

export interface Film {
  film: number;
  /** The first frame, which shows until the film plays. */
  still: ImageRequireSource;
}

/** A short silent film that loops, as large as its box allows. It pauses while the app is in the background. */
export interface ClipProps extends Film {
  style?: StyleProp<ViewStyle>;
}
