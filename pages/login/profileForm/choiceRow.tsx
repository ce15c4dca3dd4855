import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

interface ChoiceRowProps {
  label: string;
  /** A smaller line that explains the choice. */
  note?: string;
  isChosen: boolean;
  /** A press leads to further choices. */
  leadsOn?: boolean;
  isHighlighted?: boolean;
  onPress: () => void;
}

export function ChoiceRow(props: ChoiceRowProps) {
  const { label, note, isChosen, leadsOn, isHighlighted = isChosen, onPress } = props;
  const mark = isChosen ? glyphs.check : leadsOn ? glyphs.forward : undefined;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text style={[looks.body, isHighlighted && styles.highlighted]}>{label}</Text>
        {note !== undefined && <Text style={styles.note}>{note}</Text>}
      </View>
      {mark && <Text style={styles.mark}>{mark}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...lines.below,
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  pressed: { backgroundColor: colors.tint },
  texts: { flex: 1, gap: 4 },
  highlighted: { color: colors.primary },
  note: { ...looks.hint, color: colors.quietText },
  mark: { ...glyphLook(18), color: colors.primary },
});
