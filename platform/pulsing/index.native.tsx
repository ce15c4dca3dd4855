import { useEffect, useState } from "react";
import { Animated } from "react-native";

import { motion } from "../motion";
import type { PulsingProps } from "./contract";

export function Pulsing({ children }: PulsingProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (motion.reduced()) return undefined;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 600, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.2), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
