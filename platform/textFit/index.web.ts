import { useLayoutEffect, useRef, useState } from "react";
import type { Text } from "react-native";

import type { UseTextFit } from "./contract";

function textOf(element: HTMLElement): Range {
  const text = document.createRange();
  text.selectNodeContents(element);
  return text;
}

/** Half a pixel too much causes the ellipsis, but `scrollWidth` is rounded and does not show it. */
const isWider = (element: HTMLElement) =>
  textOf(element).getBoundingClientRect().width > element.getBoundingClientRect().width + 0.01;

/** When words can't be broken, a text becomes as wide as its longest word. */
function breaksWordIn(element: HTMLElement): boolean {
  // Trying that costs two more layouts of the page, so do it only for texts that wrap.
  if (textOf(element).getClientRects().length < 2) return false;
  const width = () => element.getBoundingClientRect().width;
  const given = width();
  Object.assign(element.style, { overflowWrap: "normal", minWidth: "min-content" });
  const hasGrown = width() > given;
  Object.assign(element.style, { overflowWrap: "", minWidth: "" });
  return hasGrown;
}

export const useTextFit: UseTextFit = (content, numberOfLines) => {
  const text = useRef<Text>(null);
  const [fits, setFits] = useState(true);
  const [breaksWord, setBreaksWord] = useState(false);
  const measure = () => {
    // In the browser a text is an HTML element.
    const element = text.current as unknown as HTMLElement | null;
    if (!element) return;
    setFits(
      element.scrollHeight <= element.clientHeight &&
        element.scrollWidth <= element.clientWidth &&
        !(numberOfLines === 1 && isWider(element)),
    );
    setBreaksWord(numberOfLines > 1 && breaksWordIn(element));
  };
  useLayoutEffect(measure, [content, numberOfLines]);
  return { fits, breaksWord, props: { ref: text, numberOfLines, onLayout: measure } };
};
