import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { fingerHeight } from "#/common/looks/touch";

export interface IconTouchProps {
  /** Without it the icon is a picture only. */
  onPress?: () => void;
  /** What is read out. A picture without it only decorates the text beside it. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** Around every icon: as easy to hit as a button, without moving what stands beside it. */
export function IconTouch({
  height,
  onPress,
  accessibilityLabel,
  style,
  children,
}: IconTouchProps & { height: number; children: ReactNode }) {
  if (!onPress) {
    return (
      <View
        {...(accessibilityLabel ? { role: "img", accessibilityLabel } : { "aria-hidden": true })}
        style={[styles.centred, style]}
      >
        {children}
      </View>
    );
  }
  const reach = Math.max(0, (fingerHeight - height) / 2);
  return (
    <View style={[styles.centred, style]}>
      <TouchableOpacity
        role="button"
        accessibilityLabel={accessibilityLabel}
        style={{ padding: reach, margin: -reach }}
        onPress={onPress}
      >
        {children}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: "center", justifyContent: "center" } });
