import { memo, type ReactNode, useLayoutEffect, useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

import { useTextFit } from "#/platform/textFit";

import { looks } from "../looks/text";
import { Text } from "./text";

interface AdjustLabelProps {
  text: string;
  /** Its font size is the initial one. */
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Cut the text rather than make it smaller than this. By default the smallest size that can be read. */
  smallest?: number;
  /** Renders the text when its parts are styled differently; `text` is then only measured. */
  children?: (fontSize: number) => ReactNode;
}

/** Break a word rather than make it smaller than this. */
const smallestWhole = 8;

/** React gives up on a component that renders fifty times in a row, and in a high window texts start large. */
const mostSteps = 15;

/** A text that shrinks until it fits. It does not grow again for a shorter text. */
export const AdjustLabel = memo(function AdjustLabel({ smallest = 6, ...props }: AdjustLabelProps) {
  const [first] = useState(() => StyleSheet.flatten(props.style)?.fontSize ?? looks.body.fontSize);
  const [size, setSize] = useState(first);
  const shrink = () => setSize(Math.max(smallest, size - Math.max(1, first / mostSteps)));
  // A new label for each size, so that the measurements of the last one are dropped.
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
