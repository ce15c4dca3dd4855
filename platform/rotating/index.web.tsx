import { StyleSheet, View, type ViewStyle } from "react-native";

import type { RotatingProps } from "./contract";

// A script that turned it at each frame would leave a slow processor no time for what everybody waits for.
export const Rotating = ({ children, style }: RotatingProps) => (
  <View style={[style, styles.turning]}>{children}</View>
);

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: { to: { transform: "rotate(360deg)" } },
    animationDuration: "4s",
    animationTimingFunction: "linear",
    animationIterationCount: "infinite",
  } as ViewStyle,
});
