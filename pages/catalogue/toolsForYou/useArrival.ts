import { useLayoutEffect, useState } from "react";
import { Animated } from "react-native";

import { motion } from "#/platform/motion";

/** No double tap takes longer. */
const arrivalMs = 400;

/**
 * Fades each step in. Only then can the page be pressed: the second tap of a hasty double tap would otherwise choose what
 * has just come under the finger, or go back once more.
 */
export function useArrival(step: string) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [arrived, setArrived] = useState("");
  // Before the step is drawn, which would show for a moment.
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
