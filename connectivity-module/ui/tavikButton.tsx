import { memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { padding, TrlonTextStyles } from "./looks";

interface TavikButtonProps {
  text: string;
  onPress?: () => void;
  /** "primary" when left out. */
  type?: "primary" | "tertiary";
  disabled?: boolean;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The button of pages; dialogs have their own. */
export const TavikButton = memo(function TavikButton({
  text,
  onPress,
  type = "primary",
  disabled = false,
  icon,
  style,
}: TavikButtonProps) {
  const { tavikBlue50, lightGray, white } = ConnectivityColors;
  const color = disabled ? lightGray : tavikBlue50;
  const isFilled = type === "primary";
  return (
    <TouchableOpacity
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, isFilled && { backgroundColor: color }, style]}
    >
      {icon}
      <Text style={[styles.text, { color: isFilled ? white : color }]}>{text}</Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    justifyContent: "center",
    minHeight: Math.max(fingerHeight, scaleSizeW(48)),
    paddingHorizontal: padding.xsmall,
  },
  text: {
    ...TrlonTextStyles.regular.normal,
    flexShrink: 1,
    paddingHorizontal: padding.xsmall,
    textAlign: "center",
  },
});
