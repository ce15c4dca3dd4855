import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";

import { motion } from "../../platform/motion";
import { COLOR } from "../looks/palettes";

/** Four dots at the corners of a square that turns. */
export function Spinner() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 4000,
        easing: Easing.linear,
        useNativeDriver: motion.native,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View style={[styles.square, { transform: [{ rotate }] }]}>
      {corners.map((corner, at) => (
        <View key={at} style={[styles.dot, corner]} />
      ))}
    </Animated.View>
  );
}

const corners = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, left: 0 },
  { bottom: 0, right: 0 },
];

const styles = StyleSheet.create({
  square: { width: 30, height: 30 },
  dot: { position: "absolute", width: 3, height: 3, borderRadius: 2, backgroundColor: COLOR.white },
});
