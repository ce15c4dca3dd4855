import { View } from "react-native";

import type { GestureRootProps } from "./contract";

// The browser's gestures need no common root, and the library behind the phone's is larger than the whole app.
export const GestureRoot = ({ children, style }: GestureRootProps) => (
  <View style={[{ flex: 1 }, style]}>{children}</View>
);
