import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AccessibilityInfo, type HostInstance, TextInput, View } from "react-native";

import { quickMs, type ShadeProps } from "./contract";

/** What was pressed without a finger. Android does not tell where its screen reader is, but it was there last. */
let pressed: HostInstance | undefined;

/** For a view around all pages. */
export const pressWatch = {
  onClickCapture({ target }: { target: HostInstance }) {
    pressed = target;
  },
};

export function Shade({ isPageInFront, ...view }: ShadeProps) {
  const shade = useRef<View>(null);
  const [covered] = useState(() => new Set<HostInstance>());
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const start = setTimeout(() => setIsDue(true), quickMs);
    return () => clearTimeout(start);
  }, []);

  // After each render, since a page may draw more of itself while it waits.
  useEffect(() => {
    if (!isDue) return;
    for (const other of shade.current?.parentElement?.children ?? []) {
      if (other === shade.current || covered.has(other as HostInstance)) continue;
      covered.add(other as HostInstance);
      setHidden(other as HostInstance, true);
    }
  });

  const returnFocus = useEffectEvent((input?: HostInstance, button?: HostInstance) => {
    if (!isPageInFront() || TextInput.State.currentlyFocusedInput()) return;
    if (input?.isConnected) input.focus();
    else if (button?.isConnected) AccessibilityInfo.sendAccessibilityEvent(button, "focus");
  });
  useEffect(() => {
    if (!isDue) return undefined;
    const ifCovered = (place?: HostInstance | null) =>
      place && [...covered].some((other) => other.contains(place)) ? place : undefined;
    const input = ifCovered(TextInput.State.currentlyFocusedInput());
    const button = ifCovered(pressed);
    // What is typed on a keyboard that stays open would still change the page.
    input?.blur();
    return () => {
      for (const other of covered) setHidden(other, false);
      setTimeout(() => returnFocus(input, button));
    };
  }, [isDue, covered]);
  return <View ref={shade} {...view} />;
}

const setHidden = (view: HostInstance, isHidden: boolean) =>
  view.setNativeProps({
    // The first is for iPhones, the second for Android.
    accessibilityElementsHidden: isHidden,
    importantForAccessibility: isHidden ? "no-hide-descendants" : "auto",
  });
