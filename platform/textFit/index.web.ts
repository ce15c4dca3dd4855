import { useLayoutEffect, useRef, useState } from "react";
import type { Text } from "react-native";

import type { UseTextFit } from "./contract";

function textOf(element: HTMLElement): Range {
  const text = document.createRange();
  text.selectNodeContents(element);
  return text;
}

/** Half a pixel too much brings the ellipsis, and is nothing to `scrollWidth`, which is rounded. */
const isWider = (element: HTMLElement) =>
  textOf(element).getBoundingClientRect().width > element.getBoundingClientRect().width + 0.01;

/** A text whose words must stay whole becomes as wide as the longest of them. */
function breaksWordIn(element: HTMLElement): boolean {
  // To try it out costs the page two more layouts.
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
    // In the browser a text is drawn as an element of the page.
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
