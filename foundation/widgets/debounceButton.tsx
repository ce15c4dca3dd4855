import { StyleSheet, TouchableOpacity } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

import { useDebounce } from "../feedback/useDebounce";

interface DebounceButtonProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const quietMs = 1000;

/** A button that ignores presses within a second of the last one. */
export function DebounceButton({ title, titleStyle, style, onPress }: DebounceButtonProps) {
  const press = useDebounce(() => onPress?.(), quietMs, true, false);
  return (
    <TouchableOpacity role="button" style={[styles.button, style]} onPress={press}>
      <Text style={[styles.title, titleStyle]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 47,
    paddingHorizontal: 15,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.primary,
    backgroundColor: colors.ground,
  },
  title: { ...looks.button, color: colors.primary, textAlign: "center" },
});
