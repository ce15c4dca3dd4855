import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { ForwardMark } from "#/foundation/widgets/formRow";

type SettingRowProps = { label: TextKey } & ({ value: string } | { onPress: () => void });

/** Shows a value, or opens a page. */
export function SettingRow({ label, ...row }: SettingRowProps) {
  if ("value" in row) {
    return (
      <View style={styles.row}>
        <Text style={styles.label}>{I18n.t(label)}</Text>
        <Text style={styles.value}>{row.value}</Text>
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      accessibilityLabel={I18n.t(label)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={row.onPress}
    >
      <Text style={styles.label}>{I18n.t(label)}</Text>
      <ForwardMark />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...lines.below,
    minHeight: touchHeight(50),
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: colors.tint },
  label: { ...looks.body, flex: 1 },
  value: { ...looks.body, color: colors.quietText },
});
