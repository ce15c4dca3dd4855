import { StyleSheet, View } from "react-native";

import { Rotating } from "#/platform/rotating";

import { colors } from "../looks/colors";

/** Four dots at the corners of a rotating square. */
export const Spinner = ({ color = colors.onDark }: { color?: string }) => (
  <Rotating style={styles.square}>
    {corners.map((corner, at) => (
      <View key={at} style={[styles.dot, corner, { backgroundColor: color }]} />
    ))}
  </Rotating>
);

const corners = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, left: 0 },
  { bottom: 0, right: 0 },
];

const styles = StyleSheet.create({
  square: { width: 30, height: 30 },
  dot: { position: "absolute", width: 3, height: 3, borderRadius: 2 },
});
