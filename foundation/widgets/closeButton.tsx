import { Pressable, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";

import { I18n } from "../text/I18n";
import { CloseIcon } from "./icons";

interface CloseButtonProps {
  onPress?: () => void;
  color?: string;
  /** Of the cross; the button is always large enough for a finger. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Below a card, on the page behind it, from which a ring keeps it apart. */
export const CloseCardButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton size={28} color={colors.onDark} style={styles.ring} onPress={onPress} />
);

/** A cross that closes what it stands on. */
export function CloseButton({
  onPress,
  color = colors.quietText,
  size = 24,
  style,
}: CloseButtonProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={I18n.t("giftAndRedeem.submit_order.close")}
      style={[styles.button, style]}
      onPress={onPress}
    >
      <CloseIcon width={size} height={size} fill={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  ring: {
    borderRadius: 24,
    borderWidth: 1.5,
    borderColor: colors.onDark,
    backgroundColor: "#00000080",
  },
});
