import type { ComponentProps } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";

interface AdjustStringProps extends Omit<ComponentProps<typeof AdjustLabel>, "children"> {
  /** Follows on the same line, in a style of its own. */
  secondText: string;
  secondStyle?: StyleProp<TextStyle>;
}

/** A text of two parts that gets smaller until it fits. */
export function AdjustString({ text, secondText, secondStyle, ...label }: AdjustStringProps) {
  return (
    <AdjustLabel text={text + secondText} {...label}>
      {(fontSize) => (
        <>
          {text}
          <Text style={[secondStyle, { fontSize }]}>{secondText}</Text>
        </>
      )}
    </AdjustLabel>
  );
}
