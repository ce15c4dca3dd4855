import { useEffect, useRef } from "react";
import { AccessibilityInfo, View } from "react-native";

import type { CoverableProps } from "./contract";

/** VoiceOver does not find what still fades in. No less than the title of a page takes, which may come with its dialog. */
const arrivalMs = 500;

export function Coverable({ isCovered, takesFocus = false, ...view }: CoverableProps) {
  const region = useRef<View>(null);
  // VoiceOver falls silent when its place is covered, until somebody leads it on.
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
      // Else its content would move to another parent whenever it is covered.
      collapsable={false}
      accessibilityElementsHidden={isCovered}
      accessibilityViewIsModal={view["aria-modal"]}
    />
  );
}
