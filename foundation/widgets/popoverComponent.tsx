import { type ReactNode, useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, type View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { COLOR } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { keyboard } from "#/platform/keyboard";

import { showPopover } from "../overlays/popover";

interface PopoverProps {
  label?: string;
  /** The explanation. */
  popover: ReactNode;
}

/** A mark that explains its field. While the keyboard is open, a press only closes that. */
export function PopoverComponent({ label, popover }: PopoverProps) {
  const mark = useRef<View>(null);
  const [typing, setTyping] = useState(false);
  useEffect(() => keyboard.watch((height) => setTyping(height > 0)), []);

  return (
    <Pressable
      ref={mark}
      role="button"
      testID="tip"
      style={({ pressed }) => [styles.touch, pressed && !typing && styles.pressed]}
      onPress={() => {
        if (typing) keyboard.hide();
        else showPopover(mark, popover);
      }}
    >
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <Text style={styles.mark}>{glyphs.tip}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  touch: { flexDirection: "row", alignItems: "center", minHeight: 44, paddingHorizontal: 8 },
  pressed: { opacity: 0 },
  label: { ...looks.label, color: COLOR.tavikDarkGrayW25, flexShrink: 1 },
  mark: { ...glyphLook(18), color: COLOR.tavikDarkGrayW25 },
});
