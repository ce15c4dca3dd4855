import { StyleSheet, View, type ViewStyle } from "react-native";

import { motion } from "../motion";
import type { PulsingProps } from "./contract";

export const Pulsing = ({ children }: PulsingProps) => (
  <View style={!motion.reduced() && styles.pulsing}>{children}</View>
);

const styles = StyleSheet.create({
  pulsing: {
    animationKeyframes: { to: { opacity: 0.2 } },
    animationDuration: "600ms",
    animationDirection: "alternate",
    animationIterationCount: "infinite",
  } as ViewStyle,
});
