import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { padding, TrlonTextStyles } from "./looks";

interface ToggleButton<Value> {
  value: Value;
  title: string;
}

interface DualButtonToggleProps<Value> {
  buttons: readonly [ToggleButton<Value>, ToggleButton<Value>];
  /** If neither button has this value, none is marked. */
  value?: Value;
  onValueChange: (value: Value) => void;
  disabled?: boolean;
  /** What the member chooses here, for screen readers. */
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
}

/** Two buttons, of which the member chooses one. */
export const DualButtonToggle = <Value extends string | number>({
  buttons,
  value,
  onValueChange,
  disabled = false,
  accessibilityLabel,
  style,
}: DualButtonToggleProps<Value>) => (
  <View
    role="radiogroup"
    accessibilityLabel={accessibilityLabel}
    style={[styles.row, disabled && styles.greyed, style]}
  >
    {buttons.map((button) => {
      const isChosen = button.value === value;
      return (
        <TouchableOpacity
          key={button.value}
          role="radio"
          aria-checked={isChosen}
          disabled={disabled}
          onPress={() => onValueChange(button.value)}
          style={[styles.button, isChosen && styles.chosen]}
        >
          <Text style={[styles.text, isChosen && styles.chosenText]}>{button.title}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const { tavikBlue50, tavikGray90, white } = ConnectivityColors;

const styles = StyleSheet.create({
  row: { flexDirection: "row", minHeight: scaleSizeW(48), backgroundColor: white },
  greyed: { opacity: 0.5 },
  button: {
    flexGrow: 1,
    minWidth: scaleSizeW(68),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: padding.xxxsmall,
    backgroundColor: tavikGray90,
  },
  chosen: { backgroundColor: tavikBlue50 },
  text: { ...TrlonTextStyles.regular.normal, textAlign: "center" },
  chosenText: { color: white },
});
