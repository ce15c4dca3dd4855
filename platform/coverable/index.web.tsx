import { useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import type { CoverableProps } from "./contract";

export function Coverable({ isCovered, takesFocus = false, style, ...view }: CoverableProps) {
  const region = useRef<View & HTMLElement>(null);
  const lastFocused = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const element = region.current;
    const focused = document.activeElement as HTMLElement | null;
    if (!element) return;
    if (isCovered && focused && element.contains(focused)) lastFocused.current = focused;
    element.inert = isCovered;
    // Whoever has taken the focus meanwhile keeps it.
    if (!isCovered && focused === document.body)
      lastFocused.current?.focus({ preventScroll: true });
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

// A frame around the whole view would tell nobody where the focus is.
const styles = StyleSheet.create({ unmarked: { outlineWidth: 0 } });
