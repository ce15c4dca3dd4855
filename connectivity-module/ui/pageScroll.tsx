import { useRef } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

import { motion } from "#/platform/motion";
import { scaleSizeW } from "#/platform/screen";

/** Roughly the distance from a touch on a row to the row's lower edge. */
const halfRow = scaleSizeW(40);

/**
 * The scroll view around the rows of a tool's page. When a banner below takes some of its height, it scrolls so that
 * the row that was pressed last stays in sight.
 */
export function PageScroll({ children, ...props }: ScrollViewProps) {
  const frame = useRef<View>(null);
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  /** Where the last press was, in window coordinates. Undefined once the member has scrolled. */
  const pressedY = useRef<number>(undefined);
  /** The offset that `keepInSight` is scrolling to. Undefined while no such scroll is running. */
  const target = useRef<number>(undefined);
  const isHeld = useRef(false);
  const letGo = () => {
    isHeld.current = false;
  };
  const keepInSight = () => {
    if (isHeld.current) return;
    frame.current?.measureInWindow((_x, y, _width, height) => {
      const { current: pressed = 0 } = pressedY;
      const hidden = pressed + halfRow - (y + height);
      if (hidden <= 0) return;
      // The scroll moves the row up. Another banner needs its new position.
      pressedY.current = pressed - hidden;
      target.current = (target.current ?? offset.current) + hidden;
      scroll.current?.scrollTo({ y: target.current, animated: !motion.reduced() });
    });
  };
  return (
    <View
      ref={frame}
      onLayout={keepInSight}
      onTouchStart={() => {
        isHeld.current = true;
        target.current = undefined;
      }}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        pressedY.current = nativeEvent.pageY;
        return false;
      }}
      style={styles.frame}
    >
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          // The last event of a scroll can be repeated after the next press, which must not be forgotten then.
          if (target.current === undefined && contentOffset.y !== offset.current)
            pressedY.current = undefined;
          offset.current = contentOffset.y;
          if (Math.abs(contentOffset.y - (target.current ?? 0)) < 1) target.current = undefined;
        }}
        contentContainerStyle={styles.content}
        {...props}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // As high as a banner. Without this room, a page scrolled to its end would jump when the banner goes.
  content: { paddingBottom: scaleSizeW(84) },
});
