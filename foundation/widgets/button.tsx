import { memo } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";

interface ButtonProps {
  text: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
  /** Blocks presses; the look is up to `style`. */
  disabled?: boolean;
}

export const Button = memo(function Button(props: ButtonProps) {
  const { text, onPress, style, textStyle, activeOpacity = 0.2, disabled } = props;
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={activeOpacity}
      disabled={disabled}
      style={[styles.button, style]}
      onPress={onPress}
    >
      <Text style={[styles.label, textStyle]}>{text}</Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  button: {
    height: touchHeight(48),
    paddingHorizontal: 12,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.primary,
  },
  label: { ...looks.button, ...looks.bold, color: colors.onDark, textAlign: "center" },
});
