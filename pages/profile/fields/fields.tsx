import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { ForwardMark, FormRow } from "#/foundation/widgets/formRow";

interface FieldsProps {
  label: string;
  value?: string | number | null;
  required?: boolean;
  /** If false, the value is grey, because it can't be changed here. */
  editable?: boolean;
  /** For an e-mail address: whether it is confirmed. */
  emailVerify?: boolean;
  showIcon?: boolean;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
}

/** One fact about the member. A press changes it, here or on a page of its own. */
export function Fields(props: FieldsProps) {
  const { label, required, editable = true, emailVerify, showIcon, onPress } = props;
  const value = String(props.value ?? "");
  return (
    <Pressable
      role={onPress && "button"}
      accessibilityLabel={`${label} ${value}`.trim()}
      disabled={!onPress}
      onPress={onPress}
    >
      <FormRow label={label} isMandatory={required}>
        <Text numberOfLines={3} style={[styles.value, !editable && styles.fixed]}>
          {emailVerify === undefined ? (
            value
          ) : (
            <>
              <Text style={[styles.mark, emailVerify && styles.verified]}>
                {emailVerify ? glyphs.verified : glyphs.alert}
              </Text>
              {` ${value}`}
            </>
          )}
        </Text>
        {/* Hidden, not left out: it keeps all values in line. */}
        <View aria-hidden style={!showIcon && styles.hidden}>
          <ForwardMark />
        </View>
      </FormRow>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // `minWidth`: in browsers a long word would push the row's ends out of the page. A margin: a fourth line would show
  // in a padding.
  value: { ...looks.label, flex: 1, minWidth: 0, marginVertical: 6, textAlign: "right" },
  hidden: { opacity: 0 },
  fixed: { color: colors.faintText },
  mark: { ...glyphLook(14), lineHeight: looks.label.lineHeight },
  verified: { color: colors.primary },
});
