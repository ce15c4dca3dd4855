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

  // Name the dialog before it takes the focus, since that is when it is read out.
  const isDialog = view.role === "dialog";
  useLayoutEffect(() => {
    const element = region.current;
    if (isDialog && element) element.setAttribute("aria-label", nameOf(element));
  });

  useLayoutEffect(() => {
    const element = region.current;
    // Don't take the focus from somebody who is working in the page around the app.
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

/** The heading, or else the first text. Texts have a `dir` attribute; icons are texts without letters. */
function nameOf(dialog: HTMLElement): string {
  const texts = [
    ...dialog.querySelectorAll("[role=heading], h1"),
    ...dialog.querySelectorAll("[dir]"),
  ];
  return texts.find(({ textContent }) => /\p{L}/u.test(textContent))?.textContent ?? "";
}

/** Returns the focus, unless something else has taken it meanwhile. Called after all changes of the same update. */
function giveBack(last: HTMLElement | undefined, region: HTMLElement) {
  const now = document.activeElement;
  const isFree = now === document.body || Boolean(now?.closest("[inert]"));
  if (!isFree || !document.hasFocus()) return;
  // The pressed element may be gone, like an entry that a dialog has deleted: then focus the page's title.
  const titles = region.querySelectorAll<HTMLElement>("[role=heading][tabindex]");
  for (const place of [last, ...titles]) {
    place?.focus({ preventScroll: true });
    // Hidden and covered elements don't accept the focus.
    if (place && document.activeElement === place) return;
  }
}

// A focus ring around the whole view would tell nobody where the focus is. Width 0, since the browser's ring has a
// width of its own.
const styles = StyleSheet.create({ unmarked: { outlineStyle: "solid", outlineWidth: 0 } });
