import { type PointerEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { motion } from "../motion";
import type { SwipeRowProps } from "./contract";

/** A finger that taps moves, too. */
const slop = 8;

/** Without the phone's gesture library, which is larger than the whole app. */
export function SwipeRow({ isOpen, onTurn, action, children }: SwipeRowProps) {
  const [width, setWidth] = useState(0);
  /** How far the row is aside while somebody pushes it. */
  const [pushed, setPushed] = useState<number>();
  const touch = useRef({ x: 0, y: 0, isPush: false });
  const isOpenedByKey = useRef(false);
  const rest = isOpen ? width : 0;

  const begin = ({ clientX, clientY }: PointerEvent) => {
    touch.current = { x: clientX, y: clientY, isPush: false };
  };
  const move = ({ clientX, clientY, pointerId, buttons, currentTarget }: PointerEvent) => {
    const { x, y, isPush } = touch.current;
    const way = x - clientX;
    if (buttons === 0) return;
    if (!isPush) {
      if (Math.abs(way) < Math.max(slop, Math.abs(y - clientY))) return;
      touch.current.isPush = true;
      // The row goes on hearing a finger that leaves it.
      currentTarget.setPointerCapture(pointerId);
    }
    setPushed(Math.min(width, Math.max(0, rest + way)));
  };
  const end = () => {
    if (pushed === undefined) return;
    setPushed(undefined);
    onTurn(pushed > width / 2);
  };

  return (
    <View style={styles.row}>
      <View
        style={styles.action}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        // Who comes by the keyboard has to see what is chosen.
        onFocus={({ target }) => {
          isOpenedByKey.current = (target as unknown as Element).matches(":focus-visible");
          if (isOpenedByKey.current) onTurn(true);
        }}
        // One that was pushed open stays so while its press is confirmed elsewhere.
        onBlur={() => {
          if (isOpenedByKey.current) onTurn(false);
        }}
      >
        {action}
      </View>
      <div
        style={{
          position: "relative",
          // The browser scrolls by itself, and leaves to the row what goes sideways.
          touchAction: "pan-y",
          userSelect: "none",
          transform: `translateX(${-(pushed ?? rest)}px)`,
          transition: pushed === undefined && !motion.reduced() ? "transform 200ms" : "none",
        }}
        onPointerDown={begin}
        onPointerMove={move}
        onPointerUp={end}
        onPointerCancel={end}
        onClickCapture={(event) => {
          // A key presses the row wherever a pointer has left it.
          if (event.detail === 0 || (!touch.current.isPush && !isOpen)) return;
          // The end of a push is no press, and a tap only shuts an open row.
          event.stopPropagation();
          if (!touch.current.isPush) onTurn(false);
        }}
      >
        {children}
      </div>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: "hidden" },
  action: { position: "absolute", top: 0, right: 0, bottom: 0, flexDirection: "row" },
});
