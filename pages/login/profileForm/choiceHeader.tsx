import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { colors } from "../../../common/looks/colors";
import { lines } from "../../../common/looks/lines";
import { glyphLook, looks } from "../../../common/looks/text";
import { I18n } from "../../../foundation/text/I18n";
import { AdjustLabel } from "../../../common/widgets/adjustLabel";
import { Text } from "../../../common/widgets/text";

interface ChoiceHeaderProps {
  title: string;
  canSave?: boolean;
  onBack: () => void;
  onSave: () => void;
}

/** Above a list of choices: back without one, or save it. */
export function ChoiceHeader({ title, canSave = true, onBack, onSave }: ChoiceHeaderProps) {
  return (
    <View style={styles.header}>
      <Pressable
        role="button"
        accessibilityLabel={I18n.t("registration.back")}
        style={styles.back}
        onPress={onBack}
      >
        <Text style={styles.backMark}>{glyphs.back}</Text>
      </Pressable>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Pressable
        role="button"
        disabled={!canSave}
        style={[styles.save, !canSave && styles.off]}
        onPress={onSave}
      >
        <AdjustLabel
          text={I18n.t("select.save")}
          style={[styles.saveLabel, !canSave && styles.offLabel]}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...lines.below,
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    paddingRight: 16,
  },
  back: { width: 48, height: "100%", alignItems: "center", justifyContent: "center" },
  backMark: { ...glyphLook(20), color: colors.primary },
  title: { ...looks.heading, flex: 1 },
  save: {
    width: 76,
    height: 44,
    paddingHorizontal: 8,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.primary,
  },
  saveLabel: { ...looks.label, ...looks.medium, color: colors.onDark },
  off: { backgroundColor: colors.band },
  offLabel: { color: colors.off },
});
