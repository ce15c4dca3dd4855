import type { ViewProps } from "react-native";

export interface GradientProps extends ViewProps {
  colors: readonly [string, string, ...string[]];
  /** Where each colour stands, from 0 to 1. Without them they stand at equal distances. */
  locations?: readonly [number, number, ...number[]];
  /** From left to right instead of from the top down. */
  across?: boolean;
}
