import { useEffect, useRef } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

import { COLOR } from "../styles/palettes";

import { Text } from "./text";

interface DebounceButtonProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const quietMs = 1000;

/** Takes a press only when none came within the last second. */
export function DebounceButton({ title, titleStyle, style, onPress }: DebounceButtonProps) {
  const quiet = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(quiet.current), []);

  const press = () => {
    if (quiet.current === undefined) onPress?.();
    clearTimeout(quiet.current);
    quiet.current = setTimeout(() => {
      quiet.current = undefined;
    }, quietMs);
  };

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
    borderColor: COLOR.tavikDarkBlue,
    backgroundColor: COLOR.white,
  },
  title: { color: COLOR.tavikDarkBlue, fontSize: 17, textAlign: "center" },
});
