import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { motion } from "#/platform/motion";

/** Expands and collapses its children. While expanded it is always as high as they are. */
export function Collapse({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  /** Undefined until the first layout. */
  const [fullHeight, setFullHeight] = useState<number>();
  // Unmount collapsed content, so that screen readers can't reach it.
  const [step, setStep] = useState<"closed" | "moving" | "open">(isOpen ? "open" : "closed");
  if (step === (isOpen ? "closed" : "open")) setStep("moving");
  const target = isOpen ? fullHeight : 0;
  useEffect(() => {
    if (step !== "moving" || target === undefined) return undefined;
    const change = Animated.timing(height, {
      toValue: target,
      duration: motion.reduced() ? 0 : 200,
      useNativeDriver: false,
    });
    change.start(({ finished }) => finished && setStep(isOpen ? "open" : "closed"));
    return () => change.stop();
  }, [height, target, isOpen, step]);
  if (step === "closed") return null;
  return (
    <Animated.View style={step === "moving" ? [styles.window, { height }] : styles.open}>
      <View
        style={step === "moving" && styles.content}
        onLayout={({ nativeEvent }) => {
          setFullHeight(nativeEvent.layout.height);
          // The height to collapse from.
          if (step === "open") height.setValue(nativeEvent.layout.height);
        }}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  open: { height: "auto" },
  window: { overflow: "hidden", justifyContent: "center" },
  // Its height must not depend on the window's: a phone would measure texts in a collapsed one as 0.
  content: { position: "absolute", left: 0, right: 0 },
});
