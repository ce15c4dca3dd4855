import { useLayoutEffect, useState } from "react";
import { Animated } from "react-native";

import { motion } from "#/platform/motion";

/** Longer than any double tap. */
const arrivalMs = 400;

/**
 * Fades each step in, and ignores presses until then: the second tap of a double tap would hit whatever has just
 * appeared under the finger.
 */
export function useArrival(step: string) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [arrived, setArrived] = useState("");
  // A layout effect, or the step would flash up before it fades in.
  useLayoutEffect(() => {
    opacity.setValue(motion.reduced() ? 1 : 0);
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: arrivalMs,
      useNativeDriver: motion.native,
    });
    fade.start(({ finished }) => {
      if (finished) setArrived(step);
    });
    return () => fade.stop();
  }, [opacity, step]);
  return { opacity, isThere: arrived === step };
}
