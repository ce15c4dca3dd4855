import { View } from "react-native";

import type { GestureRootProps } from "./contract";

// Gestures in browsers need no common root, and the phone's gesture library is larger than the whole app.
export const GestureRoot = ({ children, style }: GestureRootProps) => (
  <View style={[{ flex: 1 }, style]}>{children}</View>
);
