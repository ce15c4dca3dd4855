import { type ReactNode, useRef, useState } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";

import { touchHeight } from "#/common/looks/touch";
import { ScreenLayer } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";
import { sizes } from "#/platform/sizes";

import { ConnectivityColors } from "../vocabulary/palette";
import { margin, padding, TrlonTextStyles } from "./looks";
import { Pointer } from "./pointer";

interface TavikMenuProps {
  /** `TavikMenuItem`s. */
  children: ReactNode;
  color?: string;
  /** The back key and a touch beside the menu shut it, and do nothing else. */
  onShut: () => void;
  /** Where the menu's upper right corner is in its container, if its icon is not at the usual place. */
  style?: StyleProp<ViewStyle>;
}

interface Corner {
  x: number;
  y: number;
}

/** A box of choices that hangs below an icon at the right edge, and points to it. */
export function TavikMenu({ children, onShut, style, ...look }: TavikMenuProps) {
  const anchor = useRef<View>(null);
  const [corner, setCorner] = useState<Corner>();
  const measure = () => anchor.current?.measureInWindow((x, y) => setCorner({ x, y }));
  return (
    <View ref={anchor} onLayout={measure} style={[styles.anchor, style]}>
      <ScreenLayer onBack={onShut}>
        <HangingMenu corner={corner} onShut={onShut} {...look}>
          {children}
        </HangingMenu>
      </ScreenLayer>
    </View>
  );
}

interface HangingMenuProps extends Omit<TavikMenuProps, "style"> {
  /** In window coordinates. Undefined until it is measured. */
  corner?: Corner;
}

function HangingMenu({
  corner,
  color = ConnectivityColors.white,
  onShut,
  children,
}: HangingMenuProps) {
  const layer = useRef<View>(null);
  /** Where the layer begins in the window: on phones that can be below the status bar. */
  const [origin, setOrigin] = useState<Corner>();
  const measure = () => layer.current?.measureInWindow((x, y) => setOrigin({ x, y }));
  return (
    <View ref={layer} onLayout={measure} style={styles.layer}>
      <Pressable aria-hidden tabIndex={-1} onPress={onShut} style={styles.beside} />
      {origin && corner && (
        <>
          <View style={[styles.above, { height: corner.y - origin.y }]} />
          <View style={[styles.menu, { width: corner.x - origin.x }]}>
            <View style={styles.pointer}>
              <Pointer color={color} />
            </View>
            <View role="menu" style={[styles.box, { backgroundColor: color }]}>
              {children}
            </View>
          </View>
        </>
      )}
    </View>
  );
}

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

const { menu, menuPointerRight } = sizes;

const styles = StyleSheet.create({
  anchor: { position: "absolute", top: scaleSizeW(menu.top), right: scaleSizeW(menu.right) },
  layer: { flex: 1, paddingBottom: margin.xxxsmall },
  beside: { ...StyleSheet.absoluteFill, cursor: "auto" },
  // Gives way where the window ends, so that all choices are in sight.
  above: { flexShrink: 1, pointerEvents: "none" },
  menu: { alignItems: "flex-end", pointerEvents: "box-none" },
  pointer: { marginRight: scaleSizeW(menuPointerRight), pointerEvents: "none" },
  box: { boxShadow: "0 2px 8px #00000040" },
  item: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: touchHeight(48),
    paddingHorizontal: padding.xsmall,
    gap: padding.xxsmall,
  },
  text: { ...TrlonTextStyles.regular.small, width: scaleSizeW(150) },
});
