import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";
import { colorScale } from "#/common/looks/palettes";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { afterTick } from "#/foundation/format/countdown";
import { I18n } from "#/foundation/text/I18n";

const waitSeconds = 60;

interface CountDownProps {
  text: string;
  /** The text in front of the seconds that are left. */
  resend: string;
  style?: StyleProp<ViewStyle>;
  /** Has to call `rest` to start the countdown. */
  onPress: (rest: () => void) => void;
}

/** A button that can't be pressed for a minute after each use. */
export function CountDownButton({ text, resend, style, onPress }: CountDownProps) {
  /** 0 while the button is free. */
  const [secondsLeft, setSecondsLeft] = useState(0);
  const resting = secondsLeft > 0;
  const end = useRef(0);

  useEffect(() => {
    if (!resting) return;
    const clock = setTimeout(() => setSecondsLeft(afterTick(secondsLeft, end.current)), 1000);
    return () => clearTimeout(clock);
  }, [resting, secondsLeft]);
  const rest = () => {
    end.current = Date.now() + waitSeconds * 1000;
    setSecondsLeft(waitSeconds);
  };

  return (
    <Pressable
      role="button"
      disabled={resting}
      style={({ pressed }) => [
        styles.button,
        style,
        resting && styles.resting,
        pressed && styles.pressed,
      ]}
      onPress={() => onPress(rest)}
    >
      <Text style={[styles.label, resting && styles.restingLabel]}>
        {resting ? `${resend}(${secondsLeft}${I18n.t("binding.second")})` : text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colorScale.TAVIK_BLUE_35,
  },
  pressed: { opacity: 0.7 },
  resting: { backgroundColor: colorScale.TAVIK_GRAY_75 },
  label: { ...looks.hint, color: colors.onDark, textAlign: "center" },
  restingLabel: { color: colors.faintText },
});
