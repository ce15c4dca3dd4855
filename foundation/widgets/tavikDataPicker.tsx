import { Pressable, StyleSheet, View } from "react-native";

import { setSpText } from "../../platform/screen";
import { globalStyleSheet } from "../styles/globalStyleSheet";
import { colors } from "../../common/looks/colors";
import { colorCodes } from "../../common/looks/palettes";

import { ForwardMark, FormRow } from "./formRow";
import { Text } from "../../common/widgets/text";

interface ChosenRowProps {
  label: string;
  isMandatory?: boolean;
  /** The date, or whatever else was chosen, as it is to be read. */
  date?: string;
  placeholder?: string;
  disabled?: boolean;
  /** The page then lets the member choose. */
  handleShowDate: () => void;
}

/** A row whose value is chosen elsewhere, from a date picker say. */
export function TavikDataPicker(props: ChosenRowProps) {
  const { label, isMandatory, date, placeholder, disabled = false, handleShowDate } = props;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${label} ${date ?? ""}`.trim()}
      disabled={disabled}
      onPress={() => handleShowDate()}
    >
      <FormRow label={label} isMandatory={isMandatory}>
        <View style={[globalStyleSheet.chooseValue, styles.value]}>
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
  value: { minHeight: 44 },
  text: { flexShrink: 1, fontSize: setSpText(14), textAlign: "right" },
  fixed: { color: colors.faintText },
  pale: { color: colorCodes.K },
});
