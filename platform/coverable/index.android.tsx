import { View } from "react-native";

import type { CoverableProps } from "./contract";

/**
 * When its current element is covered, Android's screen reader moves on to one that it can reach, so there is no focus
 * to manage.
 */
export const Coverable = ({ isCovered, takesFocus: _byItself, ...view }: CoverableProps) => (
  <View {...view} importantForAccessibility={isCovered ? "no-hide-descendants" : "auto"} />
);
