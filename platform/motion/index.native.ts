import { AccessibilityInfo } from "react-native";

import type { Motion } from "./contract";

let reduced = false;
let isReadOut = false;
const rememberReduced = (value: boolean) => {
  reduced = value;
};
const rememberReader = (value: boolean) => {
  isReadOut = value;
};
AccessibilityInfo.addEventListener("reduceMotionChanged", rememberReduced);
AccessibilityInfo.addEventListener("screenReaderChanged", rememberReader);
// Without an answer things keep moving.
AccessibilityInfo.isReduceMotionEnabled().then(rememberReduced, () => undefined);
AccessibilityInfo.isScreenReaderEnabled().then(rememberReader, () => undefined);

export const motion: Motion = {
  native: true,
  reduced: () => reduced,
  turnsByItself: () => !reduced && !isReadOut,
};
