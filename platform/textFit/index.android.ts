import { useState } from "react";

import type { UseTextFit } from "./contract";

export const useTextFit: UseTextFit = (content, numberOfLines) => {
  const [measured, setMeasured] = useState<{ content: string; lines: number }>();
  const lines = measured?.content === content ? measured.lines : undefined;
  return {
    fits: lines === undefined || lines <= numberOfLines,
    props: {
      // A text that is already cut reports only the lines that are left, so the first drawing is not.
      numberOfLines: lines === undefined ? undefined : numberOfLines,
      onTextLayout: ({ nativeEvent }) => {
        if (lines === undefined) setMeasured({ content, lines: nativeEvent.lines.length });
      },
    },
  };
};
