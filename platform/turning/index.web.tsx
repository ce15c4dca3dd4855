import { StyleSheet, View, type ViewStyle } from "react-native";

import type { TurningProps } from "./contract";

// A script that turned it at each frame would leave a slow processor no time for what everybody waits for.
export const Turning = ({ children, style }: TurningProps) => (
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
