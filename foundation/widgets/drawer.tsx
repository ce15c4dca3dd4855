import type { ReactNode } from "react";
import { Animated, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { ScreenLayer, useLayerSlide } from "#/common/overlays/layers";
import { scaleSizeW } from "#/platform/screen";

interface DrawerProps {
  visible: boolean;
  /** Called for the back key, and for a tap beside the drawer. */
  onClose: () => void;
  children: ReactNode;
}

/** A panel that slides in from the left, over the page that renders it. */
export const Drawer = ({ visible, onClose, children }: DrawerProps) => (
  <ScreenLayer visible={visible} onBack={onClose}>
    <Panel onClose={onClose}>{children}</Panel>
  </ScreenLayer>
);

function Panel({ onClose, children }: Omit<DrawerProps, "visible">) {
  const translateX = useLayerSlide().interpolate({
    inputRange: [0, 1],
    outputRange: [-width, 0],
  });
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>
        <ScrollView>{children}</ScrollView>
      </Animated.View>
      <Pressable aria-hidden tabIndex={-1} style={styles.beside} onPress={onClose} />
    </View>
  );
}

const width = scaleSizeW(220);

const styles = StyleSheet.create({
  window: { flex: 1, flexDirection: "row", overflow: "hidden" },
  panel: { width, backgroundColor: colors.ground },
  beside: { flex: 1, cursor: "auto" },
});
