import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { FieldRef } from "#/platform/fieldFocus/contract";

import { ForwardMark, FormRow } from "./formRow";

interface ChosenRowProps {
  ref?: FieldRef;
  label: string;
  isMandatory?: boolean;
  /** The chosen date or other value, as a text to show. */
  date?: string;
  placeholder?: string;
  disabled?: boolean;
  /** Called for a press, to let the member choose. */
  handleShowDate: () => void;
}

/** A row whose value is chosen elsewhere, in a date picker for instance. */
export function TavikDataPicker(props: ChosenRowProps) {
  const { label, isMandatory, date, placeholder, disabled = false, handleShowDate } = props;
  return (
    <Pressable
      ref={props.ref}
      role="button"
      accessibilityLabel={`${label} ${date ?? ""}`.trim()}
      disabled={disabled}
      onPress={() => handleShowDate()}
    >
      <FormRow label={label} isMandatory={isMandatory}>
        <View style={styles.value}>
          <Text style={[styles.text, disabled && styles.fixed, !date && styles.pale]}>
            {date || (disabled ? "" : placeholder)}
          </Text>
          {!disabled && <ForwardMark />}
        </View>
      </FormRow>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  value: {
    flex: 3,
    minHeight: 44,
    // For texts of several lines.
    paddingVertical: 6,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
  },
  text: { ...looks.label, flexShrink: 1, textAlign: "right" },
  fixed: { color: colors.faintText },
  pale: { color: colors.placeholder },
});
