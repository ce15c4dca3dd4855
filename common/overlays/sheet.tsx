import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet, View, type ViewStyle } from "react-native";

import { keyboard, KeyboardSpace } from "#/platform/keyboard";
import { windowHeight } from "#/platform/screen";

import { colors } from "../looks/colors";
import { looks } from "../looks/text";
import { Text } from "../widgets/text";
import { Beside } from "./beside";
import { ScreenLayer, useLayerSlide } from "./layers";

/** Slides its children up from below the window, and back down. */
export function SlideUp({ style, children }: { style: ViewStyle; children: ReactNode }) {
  const [height, setHeight] = useState(windowHeight);
  const translateY = useLayerSlide().interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View
      style={[style, { transform: [{ translateY }] }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
}

/** A sheet at the bottom of the window; a tap above it dismisses it. */
export function Sheet({ onDismiss, children }: { onDismiss: () => void; children: ReactNode }) {
  // A phone would leave its keys over the sheet.
  useEffect(() => keyboard.hide(), []);
  return (
    <View style={styles.window}>
      <Beside style={styles.rest} onPress={onDismiss} />
      <SlideUp style={styles.sheet}>{children}</SlideUp>
    </View>
  );
}

interface FullSheetProps {
  visible: boolean;
  /** What the back key does. The sheet fills the window, so there is no room for a tap beside it. */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet as high as the screen, over the page that renders it. */
export const FullSheet = ({ visible, onClose, children }: FullSheetProps) => (
  <ScreenLayer visible={visible} onBack={onClose}>
    <SlideUp style={styles.page}>
      <KeyboardSpace>{children}</KeyboardSpace>
    </SlideUp>
  </ScreenLayer>
);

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
  page: { flex: 1, backgroundColor: colors.ground },
  sheet: { maxHeight: "85%", backgroundColor: colors.ground },
  text: { ...looks.button, ...looks.regular, color: colors.primary, textAlign: "center" },
});
