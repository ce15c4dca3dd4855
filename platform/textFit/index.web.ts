import { useLayoutEffect, useRef, useState } from "react";
import type { Text } from "react-native";

import type { UseTextFit } from "./contract";

export const useTextFit: UseTextFit = (content, numberOfLines) => {
  const text = useRef<Text>(null);
  const [fits, setFits] = useState(true);
  const measure = () => {
    // In the browser a text is drawn as an element of the page.
    const element = text.current as unknown as HTMLElement | null;
    if (!element) return;
    setFits(
      element.scrollHeight <= element.clientHeight && element.scrollWidth <= element.clientWidth,
    );
  };
  useLayoutEffect(measure, [content, numberOfLines]);
  return { fits, props: { ref: text, numberOfLines, onLayout: measure } };
};
