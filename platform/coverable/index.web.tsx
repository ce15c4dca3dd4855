import { useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import type { CoverableProps } from "./contract";

export function Coverable({ isCovered, takesFocus = false, style, ...view }: CoverableProps) {
  const region = useRef<View & HTMLElement>(null);
  const lastFocused = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const element = region.current;
    if (!element) return;
    element.inert = isCovered;
    const focused = document.activeElement;
    if (!isCovered) queueMicrotask(() => giveBack(lastFocused.current));
    else if (focused instanceof HTMLElement && element.contains(focused))
      lastFocused.current = focused;
  }, [isCovered]);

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

/** Unless somebody else has taken the focus meanwhile. Called when all that changes together has changed. */
function giveBack(focused: HTMLElement | undefined) {
  const now = document.activeElement;
  if (now === document.body || now?.closest("[inert]")) focused?.focus({ preventScroll: true });
}

// A frame around the whole view would tell nobody where the focus is. The browser's own one has a width of its own.
const styles = StyleSheet.create({ unmarked: { outlineStyle: "solid", outlineWidth: 0 } });
