import type { ImageRequireSource, StyleProp, ViewStyle } from "react-native";

export interface Film {
  film: number;
  /** Its first picture, which shows until the film does. */
  still: ImageRequireSource;
}

/** A short film that repeats without a sound, as large as its box allows. It rests while the app is not in front. */
export interface ClipProps extends Film {
  style?: StyleProp<ViewStyle>;
}
