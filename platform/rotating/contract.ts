import type { ReactNode } from "react";
import type { ViewStyle } from "react-native";

/** Turns what it holds, once in four seconds and without end. It goes on while the app is busy. */
export interface RotatingProps {
  children: ReactNode;
  style?: ViewStyle;
}
