import { AccessibilityInfo } from "react-native";

import type { Motion } from "./contract";

let reduced = false;
const remember = (value: boolean) => {
  reduced = value;
};
AccessibilityInfo.addEventListener("reduceMotionChanged", remember);
// Without an answer things keep moving.
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => undefined);

export const motion: Motion = { native: true, reduced: () => reduced };
