import type { Ref } from "react";
import type { Text, TextProps } from "react-native";

/** Spread these over a `Text`. They include the maximum number of lines. */
export type TextFitProps = Pick<TextProps, "numberOfLines" | "onLayout" | "onTextLayout"> & {
  ref?: Ref<Text>;
};

export interface TextFit {
  props: TextFitProps;
  /** False when the text is truncated. True until it has been measured. */
  fits: boolean;
  /** It wraps, and one of its words is longer than a line. */
  breaksWord: boolean;
}

/**
 * Measures again whenever `content` changes: the text, and everything else that affects its size, such as the font
 * size.
 */
export type UseTextFit = (content: string, numberOfLines: number) => TextFit;
