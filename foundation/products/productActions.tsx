import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { useAppNavigation } from "../navigation/useAppNavigation";
import { whenFocused } from "../navigation/whenFocused";
import { I18n, type TextKey } from "../text/I18n";

export interface ProductAction<Item> {
  label: TextKey;
  glyph: string;
  press: (item: Item) => void;
  /** Shows a red dot, which reminds the member to do it. */
  isDue?: (item: Item) => boolean;
}

interface ProductActionsProps<Item> {
  item: Item;
  actions: readonly ProductAction<Item>[];
}

/** The actions for a product in a list: a row of buttons at the bottom of its card. */
export function ProductActions<Item>({ item, actions }: ProductActionsProps<Item>) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.row}>
      {actions.map(({ label, glyph, press, isDue }) => (
        <Pressable
          key={label}
          role="button"
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          onPress={whenFocused(navigation, () => press(item))}
        >
          <Text aria-hidden style={styles.glyph}>
            {glyph}
          </Text>
          {isDue?.(item) && <View testID="due" style={styles.dot} />}
          <Text numberOfLines={2} style={styles.label}>
            {I18n.t(label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  action: { flex: 1, alignItems: "center", gap: 2, paddingHorizontal: 2, paddingVertical: 8 },
  pressed: { backgroundColor: colors.tint },
  glyph: { ...glyphLook(26), color: colors.primary },
  dot: {
    position: "absolute",
    top: 8,
    left: "50%",
    marginLeft: 13,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.danger,
  },
  // Not an `AdjustLabel`: five of them on each card would slow down the scrolling.
  label: {
    ...looks.hint,
    fontSize: Math.min(looks.hint.fontSize, scaleSizeW(11.5)),
    color: colors.quietText,
    textAlign: "center",
  },
});
