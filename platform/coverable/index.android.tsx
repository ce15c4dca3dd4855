import { View } from "react-native";

import type { CoverableProps } from "./contract";
import { shadedPresses } from "./shade";

export { Shade } from "./shade";

/**
 * When its current element is covered, Android's screen reader moves on to one that it can reach, so there is no focus
 * to manage.
 */
export const Coverable = ({ isCovered, takesFocus: _byItself, ...view }: CoverableProps) => (
  <View
    {...view}
    {...shadedPresses}
    // Without this React Native flattens the view, and its content moves to another parent whenever it is covered.
    collapsable={false}
    importantForAccessibility={isCovered ? "no-hide-descendants" : "auto"}
  />
);
