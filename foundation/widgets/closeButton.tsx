import { Pressable, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";

import { I18n } from "../text/I18n";
import { CloseIcon } from "./icons";

interface CloseButtonProps {
  onPress?: () => void;
  color?: string;
  /** The size of the cross; the button is always large enough for a finger. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** For the page behind a card, below it, with a ring that sets it off. */
export const CloseCardButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton size={28} color={colors.onDark} style={styles.ring} onPress={onPress} />
);

/** A cross that closes its parent. */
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
