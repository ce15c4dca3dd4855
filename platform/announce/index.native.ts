import { AccessibilityInfo } from "react-native";

import type { Announce, LiveRegionProps } from "./contract";

/** A failure can show in a toast and in the list that it has emptied. Say it once. */
const togetherMs = 1000;
let last = { text: "", at: -Infinity };

export const announce: Announce = (text) => {
  const at = performance.now();
  const isRepeated = text === last.text && at - last.at < togetherMs;
  last = { text, at };
  // On an iPhone: queue it behind what VoiceOver says about the button that was pressed.
  if (!isRepeated) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
};

/** iPhones have no live regions, and Android's fall silent when anything else changes on the page at the same time. */
export const liveRegion: LiveRegionProps = {};
