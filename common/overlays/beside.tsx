import { Pressable, type StyleProp, type ViewStyle } from "react-native";

import { useSettled } from "../widgets/useSettled";

interface BesideProps {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** Dismisses a sheet or dialog with a tap beside it, except with the second of the double tap that has opened it. */
export const Beside = ({ onPress, style }: BesideProps) => (
  <Pressable aria-hidden tabIndex={-1} disabled={!useSettled()} style={style} onPress={onPress} />
);
