import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

import type { RewardChip } from "./rewards";

export const RewardChips = ({ chips }: { chips: RewardChip[] }) =>
  chips.map(({ kind, text }) => (
    <View key={kind} style={styles.chip}>
      <Text aria-hidden style={styles.mark}>
        {glyphs[kind]}
      </Text>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </View>
  ));

const styles = StyleSheet.create({
  chip: { flexDirection: "row", alignItems: "center", gap: 6 },
  mark: { ...glyphLook(14, "iconfont"), color: colors.primary },
  text: { ...looks.hint, ...looks.medium, flexShrink: 1, color: colors.primary },
});
