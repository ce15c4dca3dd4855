import type { ReactNode } from "react";
import { Animated, Pressable, StyleSheet, Text, View } from "react-native";

import { KeyboardSpace } from "../../platform/keyboard";
import { windowHeight } from "../../platform/screen";

import { ScreenLayer, useLayerProgress } from "./layers";
import { colors } from "../looks/colors";
import { looks } from "../looks/text";

/** From how far below its place a sheet slides up. */
function useRise(distance: number) {
  const translateY = useLayerProgress().interpolate({
    inputRange: [0, 1],
    outputRange: [distance, 0],
  });
  return { transform: [{ translateY }] };
}

/** What a sheet shows, sliding up from the bottom; a touch above it dismisses it. */
export function Sheet({ onDismiss, children }: { onDismiss: () => void; children: ReactNode }) {
  const rise = useRise(320);
  return (
    <View style={styles.window}>
      <Pressable style={styles.rest} onPress={onDismiss} aria-hidden tabIndex={-1} />
      <Animated.View style={[styles.sheet, rise]}>{children}</Animated.View>
    </View>
  );
}

interface FullSheetProps {
  visible: boolean;
  /** What the back key does. The sheet leaves no room beside it for a touch that would close it. */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet as high as the screen, over the page that draws it. */
export const FullSheet = ({ visible, onClose, children }: FullSheetProps) => (
  <ScreenLayer visible={visible} onBack={onClose}>
    <RisingPage>{children}</RisingPage>
  </ScreenLayer>
);

const RisingPage = ({ children }: { children: ReactNode }) => (
  <Animated.View style={[styles.page, useRise(windowHeight)]}>
    <KeyboardSpace>{children}</KeyboardSpace>
  </Animated.View>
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
  page: { flex: 1, backgroundColor: colors.ground },
  sheet: { maxHeight: "85%", backgroundColor: colors.ground },
  text: { ...looks.button, ...looks.regular, color: colors.primary, textAlign: "center" },
});
