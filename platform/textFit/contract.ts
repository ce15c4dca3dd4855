import type { Ref } from "react";
import type {
  LayoutChangeEvent,
  NativeSyntheticEvent,
  Text,
  TextLayoutEventData,
} from "react-native";

/** Spread these over a `Text` that has `numberOfLines`. */
export interface TextFitProps {
  ref: Ref<Text>;
  onLayout: (event: LayoutChangeEvent) => void;
  onTextLayout: (event: NativeSyntheticEvent<TextLayoutEventData>) => void;
}

export interface TextFit {
  props: TextFitProps;
  /** False as soon as the text is cut off. True until it has been drawn once. */
  fits: boolean;
}

/** Measures anew whenever `text`, the font size or the room changes. */
export type UseTextFit = (text: string, numberOfLines: number) => TextFit;
