import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";

import { motion } from "../../../platform/motion";

/**
 * Fades a step in. Only then can it be pressed: the second tap of a hasty double tap would otherwise choose what has
 * just come under the finger.
 */
export function Arriving({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(motion.reduced() ? 1 : 0));
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 300,
      useNativeDriver: motion.native,
    });
    fade.start(({ finished }) => {
      if (finished) setIsThere(true);
    });
    return () => fade.stop();
  }, [opacity]);
  return (
    <Animated.View style={[styles.step, !isThere && styles.untouchable, { opacity }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  untouchable: { pointerEvents: "box-only" },
});
