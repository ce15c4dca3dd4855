import { useState } from "react";

import type { UseTextFit } from "./contract";

/** A line that ends inside a word. Thai and the East Asian scripts use no spaces, and may break anywhere. */
const endsInWord = /[A-Za-z\u00c0-\u0dff]$/;

export const useTextFit: UseTextFit = (content, numberOfLines) => {
  const [measured, setMeasured] = useState<{ content: string; lines: readonly string[] }>();
  const lines = measured?.content === content ? measured.lines : undefined;
  return {
    fits: lines === undefined || lines.length <= numberOfLines,
    breaksWord: lines?.slice(0, -1).some((line) => endsInWord.test(line)) ?? false,
    props: {
      // A truncated text reports only its visible lines, so the first render does not truncate it.
      numberOfLines: lines === undefined ? undefined : numberOfLines,
      onTextLayout: ({ nativeEvent }) => {
        if (lines === undefined)
          setMeasured({ content, lines: nativeEvent.lines.map(({ text }) => text) });
      },
    },
  };
};
