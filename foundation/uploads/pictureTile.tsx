import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";

import { colors } from "../../common/looks/colors";

interface PictureTileProps {
  label: string;
  side: number;
  /** Nothing is attached yet. */
  isEmpty?: boolean;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Shows an attached picture, or invites to add one. */
export const PictureTile = (props: PictureTileProps) => {
  const { label, side, isEmpty, disabled, onPress, children } = props;
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      disabled={disabled}
      style={({ pressed }) => [
        styles.tile,
        { width: side, height: side },
        isEmpty && styles.empty,
        (pressed || (isEmpty && disabled)) && styles.faint,
      ]}
      onPress={onPress}
    >
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    overflow: "hidden",
    backgroundColor: colors.paleGround,
  },
  empty: { borderWidth: 1, borderStyle: "dashed", borderColor: colors.primary },
  faint: { opacity: 0.6 },
});
