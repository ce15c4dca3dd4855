import { Pressable, StyleSheet } from "react-native";

import { setSpText } from "../../platform/screen";
import { globalStyleSheet } from "../styles/globalStyleSheet";
import { colorCodes } from "../styles/palettes";

import { ForwardMark, FormRow } from "./formRow";
import { Text } from "./text";

interface DateRowProps {
  label: string;
  isMandatory?: boolean;
  /** The date as it is to be read. */
  date?: string;
  placeholder?: string;
  disabled?: boolean;
  /** The page then shows a `DatePicker`. */
  handleShowDate: () => void;
}

export function TavikDataPicker(props: DateRowProps) {
  const { label, isMandatory, date, placeholder, disabled = false, handleShowDate } = props;
  return (
    <FormRow label={label} isMandatory={isMandatory}>
      <Pressable
        role="button"
        accessibilityLabel={`${label} ${date ?? ""}`.trim()}
        disabled={disabled}
        style={[globalStyleSheet.chooseValue, styles.value]}
        onPress={() => handleShowDate()}
      >
        <Text style={[styles.text, (disabled || !date) && styles.pale]}>
          {date || (disabled ? "" : placeholder)}
        </Text>
        {!disabled && <ForwardMark />}
      </Pressable>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  value: { minHeight: 44 },
  text: { flexShrink: 1, fontSize: setSpText(14), textAlign: "right" },
  pale: { color: colorCodes.K },
});
