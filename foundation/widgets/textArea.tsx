import { StyleSheet, type TextInputProps, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks, textSize } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import type { FieldRef } from "#/platform/fieldFocus/contract";

interface TextAreaProps extends Pick<
  TextInputProps,
  "placeholder" | "submitBehavior" | "returnKeyType"
> {
  ref?: FieldRef;
  /** The question. */
  label: string;
  text: string;
  maxLength: number;
  /** The number of rows that it shows initially. */
  rows: number;
  onChange: (text: string) => void;
}

/** An input for several lines, which counts the characters. */
export function TextArea({ label, text, maxLength, rows, onChange, ...input }: TextAreaProps) {
  return (
    <View style={styles.area}>
      <TextInput
        multiline
        maxLength={maxLength}
        accessibilityLabel={label}
        placeholderTextColor={colors.off}
        value={text}
        style={[styles.input, { minHeight: rows * textSize(22) }]}
        onChangeText={onChange}
        {...input}
      />
      <Text style={styles.count}>{`${text.length}/${maxLength}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { borderWidth: 1, borderColor: colors.frame, padding: 10, gap: 4 },
  input: { ...looks.body, textAlignVertical: "top" },
  count: { ...looks.hint, color: colors.faintText, textAlign: "right" },
});
