import type { ViewProps } from "react-native";

export interface GradientProps extends ViewProps {
  colors: readonly [string, string, ...string[]];
  /** The position of each colour, from 0 to 1. By default they are spread evenly. */
  locations?: readonly [number, number, ...number[]];
  /** From left to right instead of from the top down. */
  across?: boolean;
}
