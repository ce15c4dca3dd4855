import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { FieldRef } from "#/platform/fieldFocus/contract";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

interface CheckBoxProps {
  ref?: FieldRef;
  checked?: boolean;
  /** Called for a press. The box does not change by itself. */
  checkStatus: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  /** What a screen reader says for it. */
  accessibilityLabel?: string;
}

export const TavikCheckBox = memo(function TavikCheckBox(props: CheckBoxProps) {
  const { checked = false, checkStatus, style, iconStyle, accessibilityLabel } = props;
  return (
    <Pressable
      ref={props.ref}
      role="checkbox"
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      style={styles.touch}
      onPress={() => checkStatus()}
    >
      <View style={[styles.box, checked && styles.checked, style]}>
        {checked && <Text style={[styles.tick, iconStyle]}>{glyphs.tick}</Text>}
      </View>
    </Pressable>
  );
});

const side = scaleSizeH(15);
/** Makes the box as easy to hit as a button without moving its surroundings. */
const reach = Math.max(0, (44 - side) / 2);

const styles = StyleSheet.create({
  // The area for touches overlaps the text beside it.
  touch: { zIndex: 1, padding: reach, margin: -reach },
  box: {
    width: side,
    height: side,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: scaleSizeW(1),
    borderColor: colors.primary,
  },
  checked: { backgroundColor: colors.primary },
  tick: { ...glyphLook(10, "iconfont"), color: colors.onDark },
});
