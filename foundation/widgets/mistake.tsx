import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";

interface MistakeProps {
  /** What is wrong with the field. Render the widget without it, too, so that screen readers announce it. */
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** Stands beside a field. */
export const Mistake = ({ text, style }: MistakeProps) => (
  <LiveRegion text={text}>
    {text !== undefined && <Text style={[styles.text, style]}>{text}</Text>}
  </LiveRegion>
);

const styles = StyleSheet.create({
  text: { ...looks.hint, paddingVertical: 6, color: colors.danger },
});
