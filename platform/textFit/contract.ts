import type { Ref } from "react";
import type { Text, TextProps } from "react-native";

/** Spread these over a `Text`. They also hold the number of lines that it is cut to. */
export type TextFitProps = Pick<TextProps, "numberOfLines" | "onLayout" | "onTextLayout"> & {
  ref?: Ref<Text>;
};

export interface TextFit {
  props: TextFitProps;
  /** False when the text is cut off. True until it has been measured. */
  fits: boolean;
  /** It has several lines, and one of its words is longer than a line. */
  breaksWord: boolean;
}

/**
 * Measures anew whenever `content` changes: the text, and what else decides how much room it takes, such as
 * its font size.
 */
export type UseTextFit = (content: string, numberOfLines: number) => TextFit;
