import { StyleSheet } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput, type TextInputProps } from "#/common/widgets/textInput";
import type { FieldRef } from "#/platform/fieldFocus/contract";

import { ForwardMark, FormRow } from "./formRow";
import { PopoverComponent } from "./popoverComponent";
import { SerialNumberTip } from "./serialNumberTip";

type FromTextInput = Pick<
  TextInputProps,
  | "placeholder"
  | "value"
  | "clean"
  | "onChangeText"
  | "maxLength"
  | "keyboardType"
  | "autoCorrect"
  | "spellCheck"
  | "multiline"
  | "autoFocus"
  | "onBlur"
>;

export interface InputProps extends FromTextInput {
  ref?: FieldRef;
  label?: string;
  /** If false, the value is read-only. */
  editable?: boolean;
  isMandatory?: boolean;
  hideLabel?: boolean;
  /** Marks a row that opens a list of choices. */
  isSelect?: boolean;
  textAlign?: "left" | "center" | "right";
  /** The style of a read-only value. */
  textStyle?: StyleProp<TextStyle>;
  /** The style of the text input. */
  addStyle?: StyleProp<TextStyle>;
  /** The style of the row. */
  uploadStyle?: StyleProp<ViewStyle>;
  /** Each adds a tip that shows where the serial number is. */
  isBattery?: boolean;
  isCharger?: boolean;
}

export function Input(props: InputProps) {
  const { label = "", isMandatory, hideLabel, isSelect, uploadStyle, isBattery, isCharger } = props;
  return (
    <FormRow
      label={hideLabel ? undefined : label}
      isMandatory={isMandatory}
      style={uploadStyle}
      tip={
        (isBattery || isCharger) && (
          <PopoverComponent popover={<SerialNumberTip productInfo={{ isBattery, isCharger }} />} />
        )
      }
    >
      <Value {...props} />
      {isSelect && <ForwardMark />}
    </FormRow>
  );
}

function Value(props: InputProps) {
  const { label, value, textAlign = "right", textStyle, addStyle } = props;
  if (!props.editable) {
    return (
      <Text numberOfLines={3} style={[styles.value, styles.shown, textStyle]}>
        {value}
      </Text>
    );
  }
  const { placeholder, clean, onChangeText, maxLength, multiline, autoFocus, onBlur } = props;
  const { keyboardType, autoCorrect, spellCheck } = props;
  return (
    <TextInput
      ref={props.ref}
      accessibilityLabel={label}
      placeholderTextColor={colors.placeholder}
      style={[styles.value, styles.typed, { textAlign }, addStyle]}
      {...{
        value,
        placeholder,
        clean,
        onChangeText,
        maxLength,
        keyboardType,
        autoCorrect,
        spellCheck,
        multiline,
        autoFocus,
        onBlur,
      }}
    />
  );
}

const styles = StyleSheet.create({
  value: { ...looks.label, flex: 1 },
  // Browsers would keep 200 points for the field, and break its label.
  typed: { minWidth: 0, minHeight: 44, paddingVertical: 8 },
  shown: { marginVertical: 8, color: colors.placeholder, textAlign: "right" },
});
