import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeH } from "#/platform/screen";

interface FormRowProps {
  /** No label at all when left out. */
  label?: string;
  isMandatory?: boolean;
  /** Shown right after the label. */
  tip?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The value. */
  children: ReactNode;
}

/** A label on the left, its value on the right, a thin line below. */
export function FormRow({ label, isMandatory = false, tip, style, children }: FormRowProps) {
  return (
    <View style={[styles.row, style]}>
      {label !== undefined && (
        <View style={styles.label}>
          <View style={styles.name}>
            <Text aria-hidden={!isMandatory} style={[styles.text, styles.star]}>
              {isMandatory && "*"}
            </Text>
            <Text style={[styles.text, styles.words]}>{label}</Text>
          </View>
          {tip}
        </View>
      )}
      {children}
    </View>
  );
}

/** Shows that a press on the row opens something. */
export const ForwardMark = ({ size = 14 }: { size?: number }) => (
  <Text style={[glyphLook(size), styles.forward]}>{glyphs.forward}</Text>
);

const styles = StyleSheet.create({
  row: {
    minHeight: Math.max(44, scaleSizeH(50)),
    flexDirection: "row",
    gap: 8,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 0.4,
    borderBottomColor: colors.line,
  },
  label: { flexDirection: "row", alignItems: "center", flexShrink: 1, maxWidth: "60%" },
  text: { ...looks.label, paddingVertical: 6, color: colors.primary },
  name: { flexDirection: "row", flexShrink: 1 },
  words: { flexShrink: 1 },
  // With a fixed width, so that all labels are aligned.
  star: { width: 7, color: colors.danger },
  forward: { color: colors.primary, marginLeft: 6 },
});
