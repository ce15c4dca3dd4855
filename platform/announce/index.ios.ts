import { AccessibilityInfo } from "react-native";

import type { Announce } from "./contract";

export const announce: Announce = (text) =>
  // Queue it behind what VoiceOver says about the button that was pressed.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
