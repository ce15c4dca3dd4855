import { memo } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { Text } from "./text";

interface AdjustLabelProps {
  text: string;
  style?: StyleProp<TextStyle>;
  /** The size it starts with, already scaled. */
  fontSize: number;
  numberOfLines?: number;
}

export const AdjustLabel = memo(function AdjustLabel(props: AdjustLabelProps) {
  const { text, style, fontSize, numberOfLines } = props;
  return (
    <Text adjustsFontSizeToFit numberOfLines={numberOfLines} style={[style, { fontSize }]}>
      {text}
    </Text>
  );
});
