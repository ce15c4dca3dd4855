import { GestureHandlerRootView } from "react-native-gesture-handler";

import type { GestureRootProps } from "./contract";

export const GestureRoot = ({ children, style }: GestureRootProps) => (
  <GestureHandlerRootView style={[{ flex: 1 }, style]}>{children}</GestureHandlerRootView>
);
