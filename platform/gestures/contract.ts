import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** Wraps the whole app once, so that gestures work everywhere inside. */
export interface GestureRootProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}
