import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";

import { glyphs } from "../../assets/icons/glyphs";
import { scaleSizeH, setSpText } from "../../platform/screen";
import { globalStyleSheet } from "../styles/globalStyleSheet";
import { colors } from "../../common/looks/colors";

import { Text } from "../../common/widgets/text";

interface FormRowProps {
  /** No label at all when left out. */
  label?: string;
  isMandatory?: boolean;
  /** Right behind the label. */
  tip?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The value part. */
  children: ReactNode;
}

/** A label on the left, its value on the right, a thin line below. */
export function FormRow({ label, isMandatory = false, tip, style, children }: FormRowProps) {
  return (
    <View style={[globalStyleSheet.input, styles.row, style]}>
      {label !== undefined && (
        <View style={styles.label}>
          <Text style={[globalStyleSheet.inputText, styles.text]}>
            <Text
              aria-hidden={!isMandatory}
              style={isMandatory ? globalStyleSheet.mandatory : globalStyleSheet.noMandatory}
            >
              *
            </Text>
            {label}
          </Text>
          {tip}
        </View>
      )}
      {children}
    </View>
  );
}

/** Tells that a press on the row opens something. */
export const ForwardMark = ({ size = setSpText(14) }: { size?: number }) => (
  <Text style={[styles.forward, { fontSize: size }]}>{glyphs.forward}</Text>
);

const styles = StyleSheet.create({
  row: { minHeight: Math.max(44, scaleSizeH(50)) },
  label: { flexDirection: "row", alignItems: "center", flexShrink: 1, maxWidth: "60%" },
  // A long label takes several lines, which the row's own line height would tear apart.
  text: { flexShrink: 1, lineHeight: setSpText(20), paddingVertical: 6 },
  forward: { fontFamily: "Tavik-Icon", color: colors.primary, marginLeft: 6 },
});
