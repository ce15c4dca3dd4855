import { useRef } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

import { motion } from "#/platform/motion";
import { scaleSizeW } from "#/platform/screen";

/** From where a row is touched to its end, at most. */
const halfRow = scaleSizeW(40);

/**
 * What the rows of a tool's page stand in. When a banner takes room below it, the row that was pressed last stays in sight.
 * Nothing else moves any row.
 */
export function PageScroll({ children, ...props }: ScrollViewProps) {
  const frame = useRef<View>(null);
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  /** In the window. Whoever scrolls has pressed nothing. */
  const pressedY = useRef<number>(undefined);
  /** Where the page itself scrolls to. */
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
      // The row moves up with the page, and a further banner may come.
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
          // The end of a scroll is told once more, maybe after a press.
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
  // As high as a banner: when it goes, the end of the page is not pulled down with it.
  content: { paddingBottom: scaleSizeW(84) },
});
