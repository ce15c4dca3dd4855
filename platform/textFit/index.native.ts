import { useState } from "react";

import type { UseTextFit } from "./contract";

/** A line that ends within a word. Thai and the scripts of the Far East write no blanks, and may end a line anywhere. */
const endsInWord = /[A-Za-z\u00c0-\u0dff]$/;

export const useTextFit: UseTextFit = (content, numberOfLines) => {
  const [measured, setMeasured] = useState<{ content: string; lines: readonly string[] }>();
  const lines = measured?.content === content ? measured.lines : undefined;
  return {
    fits: lines === undefined || lines.length <= numberOfLines,
    breaksWord: lines?.slice(0, -1).some((line) => endsInWord.test(line)) ?? false,
    props: {
      // A text that is already cut reports only the lines that are left, so the first drawing is not.
      numberOfLines: lines === undefined ? undefined : numberOfLines,
      onTextLayout: ({ nativeEvent }) => {
        if (lines === undefined)
          setMeasured({ content, lines: nativeEvent.lines.map(({ text }) => text) });
      },
    },
  };
};
