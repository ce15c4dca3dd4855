import type { StyleProp, ViewStyle } from "react-native";

/** A drawing made of paths. A path uses the drawing's `fill` unless it has its own. */
export interface SvgProps {
  viewBox: string;
  width?: number;
  height?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
}

export interface PathProps {
  d: string;
  fill?: string;
  opacity?: number;
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: "round";
  strokeLinejoin?: "round";
  /** The lengths of dashes and gaps. */
  strokeDasharray?: string;
}
