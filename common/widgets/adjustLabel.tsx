import { memo, type ReactNode, useLayoutEffect, useState } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { useTextFit } from "../../platform/textFit";

import { Text } from "./text";

interface AdjustLabelProps {
  text: string;
  style?: StyleProp<TextStyle>;
  /** The size it starts with, already scaled. */
  fontSize: number;
  numberOfLines?: number;
  /** Draws the text where its parts differ in look; `text` is then what is measured. */
  children?: (fontSize: number) => ReactNode;
}

/** Smaller than this nobody could read it; a text with line breaks might never fit. */
const smallest = 6;

/** A text that gets smaller until it fits. It does not grow again for a shorter text. */
export const AdjustLabel = memo(function AdjustLabel(props: AdjustLabelProps) {
  const { fontSize, ...label } = props;
  const [size, setSize] = useState(fontSize);
  const shrink = () => setSize(Math.max(smallest, size - 1));
  // A fresh label for each size, so that what was measured for the last one is forgotten.
  return <Label key={size} {...label} size={size} onCut={size > smallest ? shrink : undefined} />;
});

interface LabelProps extends Omit<AdjustLabelProps, "fontSize"> {
  size: number;
  onCut?: () => void;
}

function Label({ text, style, numberOfLines = 1, size, onCut, children }: LabelProps) {
  const { props, fits } = useTextFit(text, numberOfLines);
  useLayoutEffect(() => {
    if (!fits) onCut?.();
  }, [fits, onCut]);
  return (
    <Text {...props} style={[style, { fontSize: size }]}>
      {children ? children(size) : text}
    </Text>
  );
}
