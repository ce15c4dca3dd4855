import type { ReactNode } from "react";
import type { ViewStyle } from "react-native";

/** Rotates its children for ever, once in four seconds, without stuttering while the app is busy. */
export interface RotatingProps {
  children: ReactNode;
  style?: ViewStyle;
}
