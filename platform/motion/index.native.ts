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
// When the phone does not answer, keep the animations.
AccessibilityInfo.isReduceMotionEnabled().then(rememberReduced, () => undefined);
AccessibilityInfo.isScreenReaderEnabled().then(rememberReader, () => undefined);

export const motion: Motion = {
  native: true,
  reduced: () => reduced,
  turnsByItself: () => !reduced && !isReadOut,
};
