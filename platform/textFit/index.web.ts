import { useLayoutEffect, useRef, useState } from "react";
import type { Text } from "react-native";

import type { UseTextFit } from "./contract";

function isOneLine(element: HTMLElement): boolean {
  const text = document.createRange();
  text.selectNodeContents(element);
  return text.getClientRects().length < 2;
}

/** A text whose words must stay whole becomes as wide as the longest of them. */
function breaksWordIn(element: HTMLElement): boolean {
  // To try it out costs the page two more layouts.
  if (isOneLine(element)) return false;
  const width = () => element.getBoundingClientRect().width;
  const given = width();
  Object.assign(element.style, { overflowWrap: "normal", minWidth: "min-content" });
  const isWider = width() > given;
  Object.assign(element.style, { overflowWrap: "", minWidth: "" });
  return isWider;
}

export const useTextFit: UseTextFit = (content, numberOfLines) => {
  const text = useRef<Text>(null);
  const [fits, setFits] = useState(true);
  const [breaksWord, setBreaksWord] = useState(false);
  const measure = () => {
    // In the browser a text is drawn as an element of the page.
    const element = text.current as unknown as HTMLElement | null;
    if (!element) return;
    setFits(
      element.scrollHeight <= element.clientHeight && element.scrollWidth <= element.clientWidth,
    );
    setBreaksWord(numberOfLines > 1 && breaksWordIn(element));
  };
  useLayoutEffect(measure, [content, numberOfLines]);
  return { fits, breaksWord, props: { ref: text, numberOfLines, onLayout: measure } };
};
