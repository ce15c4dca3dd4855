import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { motion } from "../../platform/motion";

/** Opens and closes what it holds, at the height that it needs. */
export function Unfolding({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  const [fullHeight, setFullHeight] = useState(0);
  // What is closed is not there: nobody can reach it by a screen reader.
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);
  /** Nobody has opened it: it just stands there with the page. */
  const [isAtFirst, setIsAtFirst] = useState(isOpen);
  if (!isOpen && isAtFirst) setIsAtFirst(false);
  useEffect(() => {
    if (!isThere) return undefined;
    const change = Animated.timing(height, {
      toValue: isOpen ? fullHeight : 0,
      duration: motion.reduced() || isAtFirst ? 0 : 200,
      useNativeDriver: false,
    });
    change.start(({ finished }) => finished && !isOpen && setIsThere(false));
    return () => change.stop();
  }, [height, fullHeight, isOpen, isThere, isAtFirst]);
  if (!isThere) return null;
  return (
    <Animated.View style={[styles.window, { height }]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: "hidden", justifyContent: "center" },
  // Its height must not depend on the window's: a phone would measure texts in a closed one as nothing.
  content: { position: "absolute", left: 0, right: 0 },
});
