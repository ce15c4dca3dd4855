import { type PointerEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { motion } from "../motion";
import type { SwipeRowProps } from "./contract";

/** A tapping finger moves a little, too. */
const slop = 8;

interface Touch {
  x: number;
  y: number;
  isPush: boolean;
  offset?: number;
}

/** Written without the phone's gesture library, which is larger than the whole app. */
export function SwipeRow({ isOpen, onTurn, action, children }: SwipeRowProps) {
  const [width, setWidth] = useState(0);
  /** The row's offset while it is being swiped. */
  const [pushed, setPushed] = useState<number>();
  /** `offset` is `pushed` already before the next drawing: a quick finger is gone by then. */
  const touch = useRef<Touch>({ x: 0, y: 0, isPush: false });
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
      // Keep receiving the moves of a finger that leaves the row.
      currentTarget.setPointerCapture(pointerId);
    }
    touch.current.offset = Math.min(width, Math.max(0, rest + way));
    setPushed(touch.current.offset);
  };
  const end = () => {
    const { offset } = touch.current;
    if (offset === undefined) return;
    touch.current.offset = undefined;
    setPushed(undefined);
    onTurn(offset > width / 2);
  };

  return (
    <View style={styles.row}>
      <View
        style={styles.action}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        // Somebody who uses a keyboard has to see which action has the focus.
        onFocus={({ target }) => {
          isOpenedByKey.current = (target as unknown as Element).matches(":focus-visible");
          if (isOpenedByKey.current) onTurn(true);
        }}
        // A row that was swiped open stays so while its action is being confirmed in a dialog.
        onBlur={() => {
          if (isOpenedByKey.current) onTurn(false);
        }}
      >
        {action}
      </View>
      <div
        style={{
          position: "relative",
          // Vertical moves scroll the page, horizontal ones are for the row.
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
          // A key press always counts, whatever the last touch was.
          if (event.detail === 0 || (!touch.current.isPush && !isOpen)) return;
          // The end of a swipe is not a press, and a tap on an open row only shuts it.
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
