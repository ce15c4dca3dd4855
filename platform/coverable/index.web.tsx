import { useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import type { CoverableProps } from "./contract";

export function Coverable({ isCovered, takesFocus = false, style, ...view }: CoverableProps) {
  const region = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    const element = region.current;
    if (!element) return undefined;
    element.inert = isCovered;
    if (!isCovered) return undefined;
    const focused = document.activeElement;
    const last = element.contains(focused) ? (focused as HTMLElement) : undefined;
    return () => queueMicrotask(() => giveBack(last, element));
  }, [isCovered]);

  // Before it takes the focus, with which it is read out.
  const isDialog = view.role === "dialog";
  useLayoutEffect(() => {
    const element = region.current;
    if (isDialog && element) element.setAttribute("aria-label", nameOf(element));
  });

  useLayoutEffect(() => {
    const element = region.current;
    // Somebody who is at work in the page around the app stays there.
    if (!takesFocus || !element || !document.hasFocus()) return;
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  }, [takesFocus]);

  return (
    <View
      ref={region}
      tabIndex={takesFocus ? -1 : undefined}
      style={[styles.unmarked, style]}
      {...view}
    />
  );
}

/** The heading, else what is said first. Texts have a direction; those that are icons have no letters. */
function nameOf(dialog: HTMLElement): string {
  const texts = [
    ...dialog.querySelectorAll("[role=heading], h1"),
    ...dialog.querySelectorAll("[dir]"),
  ];
  return texts.find(({ textContent }) => /\p{L}/u.test(textContent))?.textContent ?? "";
}

/** Unless somebody else has taken the focus meanwhile. Called when all that changes together has changed. */
function giveBack(last: HTMLElement | undefined, region: HTMLElement) {
  const now = document.activeElement;
  const isFree = now === document.body || now?.closest("[inert]");
  if (!isFree || !document.hasFocus()) return;
  // What was pressed may be gone, like the entry that a dialog has deleted: then reading begins at the page's title.
  const titles = region.querySelectorAll<HTMLElement>("[role=heading][tabindex]");
  for (const place of [last, ...titles]) {
    place?.focus({ preventScroll: true });
    // Hidden and covered ones don't take it.
    if (place && document.activeElement === place) return;
  }
}

// A frame around the whole view would tell nobody where the focus is. The browser's own one has a width of its own.
const styles = StyleSheet.create({ unmarked: { outlineStyle: "solid", outlineWidth: 0 } });
