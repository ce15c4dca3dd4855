import { View } from "react-native";

import type { CoverableProps } from "./contract";

/** A screen reader that finds its place covered goes on with what it can reach, so nothing has to lead it there. */
export const Coverable = ({ isCovered, takesFocus: _byItself, ...view }: CoverableProps) => (
  <View {...view} importantForAccessibility={isCovered ? "no-hide-descendants" : "auto"} />
);
