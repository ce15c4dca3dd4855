import { useLayoutEffect, useState } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { Text } from "../../../foundation/widgets/text";
import { useTextFit } from "../../../platform/textFit";

interface AdjustStringProps {
  text: string;
  style?: StyleProp<TextStyle>;
  /** Follows on the same line, in a look of its own. */
  secondText: string;
  secondStyle?: StyleProp<TextStyle>;
  /** The size it starts with, already scaled. */
  fontSize: number;
  numberOfLines: number;
}

/** Smaller than this nobody could read it. */
const smallest = 6;

/** A text of two parts that gets smaller until it fits. */
export function AdjustString({ fontSize, ...text }: AdjustStringProps) {
  const [size, setSize] = useState(fontSize);
  const shrink = () => setSize(Math.max(smallest, size - 1));
  // A fresh text for each size, so that what was measured for the last one is forgotten.
  return <Sized key={size} {...text} size={size} onCut={size > smallest ? shrink : undefined} />;
}

interface SizedProps extends Omit<AdjustStringProps, "fontSize"> {
  size: number;
  onCut?: () => void;
}

function Sized({ text, style, secondText, secondStyle, numberOfLines, size, onCut }: SizedProps) {
  const { props, fits } = useTextFit(text + secondText, numberOfLines);
  useLayoutEffect(() => {
    if (!fits) onCut?.();
  }, [fits, onCut]);
  return (
    <Text {...props} style={[style, { fontSize: size }]}>
      {text}
      <Text style={[secondStyle, { fontSize: size }]}>{secondText}</Text>
    </Text>
  );
}
