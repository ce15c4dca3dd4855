import { memo, type ReactNode, useLayoutEffect, useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

import { useTextFit } from "#/platform/textFit";

import { looks } from "../looks/text";
import { Text } from "./text";

interface AdjustLabelProps {
  text: string;
  /** Its font size is the one to start with. */
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** It is cut rather than made smaller than this. When left out: the size below which nobody could read it. */
  smallest?: number;
  /** Draws the text where its parts differ in look; `text` is then what is measured. */
  children?: (fontSize: number) => ReactNode;
}

/** A word is rather broken than made smaller than this. */
const smallestWhole = 8;

/** In a high window texts begin large, and React gives up on a page that is drawn anew fifty times in a row. */
const mostSteps = 15;

/** A text that gets smaller until it fits. It does not grow again for a shorter text. */
export const AdjustLabel = memo(function AdjustLabel({ smallest = 6, ...props }: AdjustLabelProps) {
  const [first] = useState(() => StyleSheet.flatten(props.style)?.fontSize ?? looks.body.fontSize);
  const [size, setSize] = useState(first);
  const shrink = () => setSize(Math.max(smallest, size - Math.max(1, first / mostSteps)));
  // A fresh label for each size, so that what was measured for the last one is forgotten.
  return <Label key={size} {...props} size={size} onCut={size > smallest ? shrink : undefined} />;
});

interface LabelProps extends Omit<AdjustLabelProps, "smallest"> {
  size: number;
  onCut?: () => void;
}

function Label({ text, style, numberOfLines = 1, size, onCut, children }: LabelProps) {
  const { props, fits, breaksWord } = useTextFit(text, numberOfLines);
  const isTooLarge = !fits || (breaksWord && size > smallestWhole);
  useLayoutEffect(() => {
    if (isTooLarge) onCut?.();
  }, [isTooLarge, onCut]);
  return (
    <Text {...props} style={[style, { fontSize: size }]}>
      {children ? children(size) : text}
    </Text>
  );
}
