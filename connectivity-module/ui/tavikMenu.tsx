import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { touchHeight } from "../../common/looks/touch";
import { useBackAction } from "../../common/navigation/useBackAction";
import { Text } from "../../common/widgets/text";
import { scaleSizeW } from "../../platform/screen";
import { ConnectivityColors } from "../vocabulary/palette";
import { TavikICTriangle } from "./drawnIcons";
import { padding, TrlonIconSize, TrlonTextStyles } from "./looks";

interface TavikMenuProps {
  /** `TavikMenuItem`s. */
  children: ReactNode;
  color?: string;
  /** The back key shuts the menu, not the page. */
  onShut: () => void;
  /** Where its container has the icon that opens it. */
  style?: StyleProp<ViewStyle>;
}

/** A box of choices that hangs below an icon at the right edge, and points to it. */
export const TavikMenu = ({
  children,
  color = ConnectivityColors.white,
  onShut,
  style,
}: TavikMenuProps) => {
  useBackAction(() => {
    onShut();
    return true;
  });
  return (
    <View style={[styles.menu, style]}>
      <View style={styles.pointer}>
        <TavikICTriangle size={TrlonIconSize.xlarge} color={color} />
      </View>
      <View style={[styles.box, { backgroundColor: color }]}>{children}</View>
    </View>
  );
};

interface TavikMenuItemProps {
  leftIcon: ReactNode;
  text: string;
  textColor?: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const TavikMenuItem = ({
  leftIcon,
  text,
  textColor = ConnectivityColors.text,
  onPress,
  disabled = false,
  style,
}: TavikMenuItemProps) => (
  <TouchableOpacity
    role="menuitem"
    disabled={disabled}
    onPress={onPress}
    style={[styles.item, style]}
  >
    {leftIcon}
    <Text style={[styles.text, { color: disabled ? ConnectivityColors.lightGray : textColor }]}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  menu: {
    position: "absolute",
    top: scaleSizeW(30),
    right: scaleSizeW(8),
    zIndex: 100,
    elevation: 100,
  },
  pointer: { marginLeft: scaleSizeW(163) },
  box: { boxShadow: "0 2px 8px #00000040" },
  item: {
    flexDirection: "row",
    alignItems: "center",
    width: "100%",
    minHeight: touchHeight(48),
    paddingHorizontal: padding.xsmall,
    gap: padding.xxsmall,
  },
  text: { ...TrlonTextStyles.regular.small, width: scaleSizeW(150) },
});
