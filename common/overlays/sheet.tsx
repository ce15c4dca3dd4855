import type { ReactNode } from "react";
import { Animated, Pressable, StyleSheet, Text, View } from "react-native";

import { useLayerProgress } from "./layers";
import { colors } from "../looks/colors";
import { looks } from "../looks/text";

/** What a sheet shows, sliding up from the bottom; a touch above it dismisses it. */
export function Sheet({ onDismiss, children }: { onDismiss: () => void; children: ReactNode }) {
  const progress = useLayerProgress();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [320, 0] });
  return (
    <View style={styles.window}>
      <Pressable style={styles.rest} onPress={onDismiss} aria-hidden />
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

export function SheetText({
  children,
  ...look
}: {
  children: string;
  bold?: boolean;
  color?: string;
}) {
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={2}
      style={[styles.text, look.bold && looks.bold, look.color !== undefined && look]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: "hidden" },
  rest: { flex: 1 },
  sheet: { maxHeight: "85%", backgroundColor: colors.ground },
  text: { ...looks.button, ...looks.regular, color: colors.primary, textAlign: "center" },
});
