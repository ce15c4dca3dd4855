import { AccessibilityInfo } from "react-native";

import type { Announce } from "./contract";

export const announce: Announce = (text) =>
  // After what VoiceOver says of the press that has led to it.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
