import { Image, Pressable, StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { FieldRef } from "#/platform/fieldFocus/contract";

interface PictureTileProps {
  ref?: FieldRef;
  side: number;
  /** The text that describes the tile. */
  label: string;
  /** The address of the attached picture. Without one the tile invites to add it. */
  picture?: string;
  /** Shown on the empty tile, above the label. */
  glyph?: string;
  showsLabel?: boolean;
  counter?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A tile for an attached picture. */
export function PictureTile(props: PictureTileProps) {
  const { side, label, picture, glyph, showsLabel, counter, disabled, onPress } = props;
  return (
    <Pressable
      ref={props.ref}
      role="button"
      accessibilityLabel={label}
      disabled={disabled}
      style={({ pressed }) => [
        styles.tile,
        { width: side, height: side },
        !picture && styles.empty,
        (pressed || (!picture && disabled)) && styles.faint,
      ]}
      onPress={onPress}
    >
      {picture ? (
        <Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <>
          <Text style={styles.glyph}>{glyph}</Text>
          {showsLabel && <Text style={styles.label}>{label}</Text>}
          {counter !== undefined && <Text style={styles.counter}>{counter}</Text>}
        </>
      )}
    </Pressable>
  );
}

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
  glyph: { ...glyphLook(28), color: colors.primary },
  label: { ...looks.label, color: colors.primary, textAlign: "center" },
  counter: { ...looks.hint, color: colors.faintText },
});
