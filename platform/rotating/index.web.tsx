import { StyleSheet, View, type ViewStyle } from "react-native";

import type { RotatingProps } from "./contract";

// CSS instead of a script in each frame, which would take a slow processor's time from what everybody is waiting for.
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
