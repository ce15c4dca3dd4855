import { type ReactNode, useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, type View } from "react-native";

import { glyphs } from "../../assets/icons/glyphs";
import { keyboard } from "../../platform/keyboard";
import { setSpText } from "../../platform/screen";
import { showPopover } from "../overlays/popover";
import { COLOR } from "../../common/looks/palettes";

import { Text } from "../../common/widgets/text";

interface PopoverProps {
  label?: string;
  /** What the mark explains. */
  popover: ReactNode;
}

/** A mark that tells more about its field. With the keyboard open, a press only closes that. */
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
  label: { color: COLOR.tavikDarkGrayW25, fontSize: setSpText(14), flexShrink: 1 },
  mark: { color: COLOR.tavikDarkGrayW25, fontFamily: "Tavik-Icon", fontSize: setSpText(18) },
});
