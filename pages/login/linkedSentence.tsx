import { Fragment } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { joined } from "#/common/text/sentences";
import { Text } from "#/common/widgets/text";

interface LinkedSentenceProps {
  /** In their order. Those with a press handler are links. */
  texts: readonly (string | readonly [text: string, onPress: () => void])[];
  linkStyle: StyleProp<TextStyle>;
}

/** A sentence of several texts, some of them links. Where a text has no blank at its end, this adds one if needed. */
export function LinkedSentence({ texts, linkStyle }: LinkedSentenceProps) {
  const words = texts.map((text) => (typeof text === "string" ? text : text[0]));
  return joined(words).map(({ gap, text }, at) => {
    const piece = texts[at];
    return (
      <Fragment key={at}>
        {gap}
        {typeof piece === "object" ? (
          <Text role="link" style={linkStyle} onPress={piece[1]}>
            {text}
          </Text>
        ) : (
          text
        )}
      </Fragment>
    );
  });
}
