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
  /** Off, the value is greyed: it comes from elsewhere. */
  editable?: boolean;
  /** For an e-mail address: whether it is confirmed. */
  emailVerify?: boolean;
  showIcon?: boolean;
  /** Without it the row only tells something. */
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
        {/* Where it is not shown, it still keeps the values below each other. */}
        <View aria-hidden style={!showIcon && styles.hidden}>
          <ForwardMark />
        </View>
      </FormRow>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // In the browser a long word would else push the row's ends out of the page, and a fourth line show in a padding.
  value: { ...looks.label, flex: 1, minWidth: 0, marginVertical: 6, textAlign: "right" },
  hidden: { opacity: 0 },
  fixed: { color: colors.faintText },
  mark: { ...glyphLook(14), lineHeight: looks.label.lineHeight },
  verified: { color: colors.primary },
});
