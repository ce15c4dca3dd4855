import { memo, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";

import { Spinner } from "../../common/widgets/spinner";
import { motion } from "../../platform/motion";

/** Covers its page while something is under way, and takes all touches. */
export const Loading = memo(function Loading() {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // What is over in a moment would only make the page flicker.
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: 200,
      duration: 150,
      useNativeDriver: motion.native,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return (
    <Animated.View role="progressbar" style={[styles.cover, { opacity }]}>
      <Spinner />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    width: "100%",
    height: "100%",
    zIndex: 99999,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#0000004D",
  },
});
