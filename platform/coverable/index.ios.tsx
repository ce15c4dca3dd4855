import { useEffect, useRef } from "react";
import { AccessibilityInfo, View } from "react-native";

import type { CoverableProps } from "./contract";

export { Shade } from "./shade";

/**
 * VoiceOver does not find elements that are still fading in. At least as long as the title of a page waits, since a
 * dialog may open together with its page.
 */
const arrivalMs = 500;

export function Coverable({ isCovered, takesFocus = false, ...view }: CoverableProps) {
  const region = useRef<View>(null);
  // VoiceOver falls silent when its current element is covered, until the focus is moved.
  useEffect(() => {
    if (!takesFocus) return undefined;
    const arrival = setTimeout(() => {
      if (region.current) AccessibilityInfo.sendAccessibilityEvent(region.current, "focus");
    }, arrivalMs);
    return () => clearTimeout(arrival);
  }, [takesFocus]);
  return (
    <View
      {...view}
      ref={region}
      // Without this React Native flattens the view, and its content moves to another parent whenever it is covered.
      collapsable={false}
      accessibilityElementsHidden={isCovered}
      accessibilityViewIsModal={view["aria-modal"]}
    />
  );
}
