import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { Animated, PanResponder, StyleSheet, View } from "react-native";

import { motion } from "#/platform/motion";

import { colors } from "../looks/colors";
import { Beside } from "./beside";
import { ScreenLayer } from "./layers";
import { SlideUp } from "./sheet";

interface LooseSheetProps {
  /** Called for the back key, a tap above the sheet, and when the sheet was pulled down. */
  onClose: () => void;
  color?: string;
  children: ReactNode;
}

/** A sheet as high as its content, over the page that renders it. It can be pulled down to close it. */
export const LooseSheet = ({ onClose, ...panel }: LooseSheetProps) => (
  <ScreenLayer onBack={onClose}>
    <View style={styles.window}>
      <Beside style={styles.rest} onPress={onClose} />
      <Panel onPulledAway={onClose} {...panel} />
    </View>
  </ScreenLayer>
);

interface PanelProps extends Pick<LooseSheetProps, "color" | "children"> {
  onPulledAway: () => void;
}

function Panel({ onPulledAway, color = colors.ground, children }: PanelProps) {
  const { offset, hands } = usePull(onPulledAway);
  return (
    <Animated.View {...hands} style={[styles.panel, { transform: [{ translateY: offset }] }]}>
      <SlideUp style={{ backgroundColor: color }}>
        <View style={styles.handle} />
        {children}
      </SlideUp>
    </Animated.View>
  );
}

/** Pulled down further than this, the sheet closes when it is let go. */
const farPoints = 100;
const fastPointsPerMs = 0.5;

function usePull(onPulledAway: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const [isAway, setIsAway] = useState(false);
  const leave = useEffectEvent(onPulledAway);
  useEffect(() => {
    if (isAway) leave();
  }, [isAway]);
  // Created once: a new responder would drop the gesture whenever the page renders again.
  const [hands] = useState(() => {
    const comeBack = () =>
      Animated.timing(offset, {
        toValue: 0,
        duration: motion.reduced() ? 0 : 150,
        useNativeDriver: motion.native,
      }).start();
    return PanResponder.create({
      // Touches that do not move are meant for the contents of the sheet.
      onMoveShouldSetPanResponder: (_touch, { dx, dy }) => dy > 4 && dy > Math.abs(dx),
      onPanResponderMove: (_touch, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_touch, { dy, vy }) => {
        if (dy > farPoints || vy > fastPointsPerMs) setIsAway(true);
        else comeBack();
      },
      onPanResponderTerminate: comeBack,
    }).panHandlers;
  });
  return { offset, hands };
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: "hidden" },
  rest: { flex: 1 },
  panel: { maxHeight: "85%" },
  handle: {
    alignSelf: "center",
    width: 36,
    height: 4,
    marginVertical: 8,
    borderRadius: 2,
    backgroundColor: colors.off,
  },
});
