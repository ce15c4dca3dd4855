import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { PageTitle } from "#/common/widgets/pageTitle";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";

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
      <PageTitle title={title} style={styles.title}>
        <Text numberOfLines={1} style={styles.name}>
          {title}
        </Text>
      </PageTitle>
      <Pressable
        role="button"
        disabled={!canSave}
        style={[styles.save, !canSave && styles.off]}
        onPress={onSave}
      >
        <AdjustLabel text={I18n.t("select.save")} style={styles.saveLabel} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    paddingRight: 16,
    backgroundColor: colors.bar,
  },
  back: { width: 48, height: "100%", alignItems: "center", justifyContent: "center" },
  backMark: { ...glyphLook(20), color: colors.onDark },
  title: { flex: 1 },
  name: { ...looks.heading, color: colors.onDark },
  save: {
    width: 76,
    height: 44,
    alignItems: "flex-end",
    justifyContent: "center",
  },
  saveLabel: { ...looks.label, ...looks.medium, color: colors.onDark },
  off: { opacity: 0.5 },
});
