import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { statusColors } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { showLayer } from "#/common/overlays/layers";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import type { Anchor } from "#/foundation/overlays/popover";
import { I18n } from "#/foundation/text/I18n";
import { CloseIcon } from "#/foundation/widgets/icons";
import { scaleSizeW } from "#/platform/screen";

interface MenuItem {
  icon: string;
  title: string;
  onClicked: () => void;
}

/** Opens a menu below its button, whose plus turns into a cross. An entry closes the menu before it acts. */
export function showDropdownMenu(button: Anchor, items: readonly MenuItem[]): void {
  button.current?.measureInWindow((x, y, width, height) => {
    showLayer(
      (close) => <DropdownMenu button={{ x, y, width, height }} items={items} onClose={close} />,
      (close) => close(),
    );
  });
}

interface DropdownMenuProps {
  button: { x: number; y: number; width: number; height: number };
  items: readonly MenuItem[];
  onClose: () => void;
}

function DropdownMenu({ button, items, onClose }: DropdownMenuProps) {
  const layer = useRef<View>(null);
  /** Where the layer begins. On phones that can be below the status bar, not at the top of the window. */
  const [origin, setOrigin] = useState<{ x: number; y: number }>();
  const measure = () => layer.current?.measureInWindow((x, y) => setOrigin({ x, y }));
  return (
    <View ref={layer} style={styles.window} onLayout={measure}>
      <Pressable aria-hidden tabIndex={-1} style={styles.beside} onPress={onClose} />
      {origin && (
        <Menu
          button={{ ...button, x: button.x - origin.x, y: button.y - origin.y }}
          items={items}
          onClose={onClose}
        />
      )}
    </View>
  );
}

function Menu({ button: { x, y, width, height }, items, onClose }: DropdownMenuProps) {
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={I18n.t("giftAndRedeem.submit_order.close")}
        style={[styles.button, { left: x, top: y, width, height }]}
        onPress={onClose}
      >
        <CloseIcon fill={colors.onDark} width={28} height={28} />
      </Pressable>
      <View style={[styles.panel, { left: x + width - panelWidth, top: y + height }]}>
        <View style={[styles.pointer, { right: width / 2 - pointer / 2 }]} />
        <View role="menu" style={styles.list}>
          {items.map(({ icon, title, onClicked }) => (
            <Pressable
              key={title}
              role="menuitem"
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
              onPress={() => {
                onClose();
                onClicked();
              }}
            >
              <Text style={styles.icon}>{icon}</Text>
              <AdjustLabel text={title} numberOfLines={2} style={styles.title} />
            </Pressable>
          ))}
        </View>
      </View>
    </>
  );
}

const panelWidth = scaleSizeW(256);
const pointer = 16;

const styles = StyleSheet.create({
  window: { flex: 1 },
  beside: { ...StyleSheet.absoluteFill, cursor: "auto" },
  button: {
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: statusColors.tavik_red50,
  },
  panel: { position: "absolute", width: panelWidth, paddingTop: 21 },
  pointer: {
    position: "absolute",
    top: 15,
    width: pointer,
    height: pointer,
    backgroundColor: colors.ground,
    transform: [{ rotate: "45deg" }],
  },
  list: { paddingVertical: 6, backgroundColor: colors.ground },
  item: { minHeight: 48, flexDirection: "row", alignItems: "center", paddingRight: 12 },
  pressed: { backgroundColor: colors.tint },
  icon: { ...glyphLook(28), width: 48, textAlign: "center" },
  title: { ...looks.label, flex: 1 },
});
