import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { fingerHeight } from "#/common/looks/touch";

export interface IconTouchProps {
  /** Without a handler the icon is only a picture. */
  onPress?: () => void;
  /** What screen readers say. They skip a picture without a label, as the text beside it says enough. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** Wraps every icon, and makes it as easy to hit as a button without changing the layout. */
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
