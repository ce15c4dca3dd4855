import { Pressable, StyleSheet } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

interface MenuRowProps {
  glyph: string;
  title: string;
  /** Marks a row that leads to another page of the app. */
  forward?: boolean;
  onPress: () => void;
}

export function MenuRow({ glyph, title, forward, onPress }: MenuRowProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={title}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Text style={styles.glyph}>{glyph}</Text>
      <Text style={styles.title}>{title}</Text>
      {forward && <Text style={styles.forward}>{glyphs.forward}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...lines.below,
    minHeight: touchHeight(56),
    flexDirection: "row",
    alignItems: "center",
    gap: scaleSizeW(16),
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: 8,
    backgroundColor: colors.ground,
  },
  pressed: { backgroundColor: colors.tint },
  glyph: { ...glyphLook(22), width: scaleSizeW(24), color: colors.primary, textAlign: "center" },
  title: { ...looks.body, flex: 1 },
  forward: { ...glyphLook(16), color: colors.frame },
});
