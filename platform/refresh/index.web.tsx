import { useRef, useState } from "react";
import { ActivityIndicator, View } from "react-native";

import type { PullToRefreshProps } from "./contract";

const enough = 60;
const furthest = 90;

const isAtTop = (element: Element | null): boolean =>
  !element || (element.scrollTop <= 0 && isAtTop(element.parentElement));

/** Wraps the list, as React Native's own does. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  colors,
  tintColor,
  style,
  children,
}: PullToRefreshProps) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  /** The same, already before the next drawing: a quick finger is gone by then. */
  const latest = useRef(0);

  const begin = (target: EventTarget, y: number) => {
    start.current = target instanceof Element && isAtTop(target) ? y : undefined;
  };
  const moveTo = (distance: number) => {
    latest.current = distance;
    setPulled(distance);
  };
  const pull = (y: number) => {
    if (start.current !== undefined)
      moveTo(Math.min(furthest, Math.max(0, (y - start.current) / 2)));
  };
  const release = () => {
    if (latest.current >= enough && !refreshing) onRefresh?.();
    start.current = undefined;
    moveTo(0);
  };
  const height = refreshing ? enough : pulled;
  const color = tintColor ?? colors?.[0];
  return (
    <View style={[{ flex: 1 }, style]}>
      <div
        style={{
          display: "flex",
          flexDirection: "column",
          flex: 1,
          minHeight: 0,
          // Otherwise pulling with a mouse selects the rows.
          userSelect: "none",
        }}
        onTouchStart={({ target, touches }) => {
          begin(target, touches[0]?.clientY ?? 0);
        }}
        onTouchMove={({ touches }) => {
          pull(touches[0]?.clientY ?? 0);
        }}
        onTouchEnd={release}
        onTouchCancel={release}
        onMouseDown={({ target, clientY }) => {
          begin(target, clientY);
        }}
        onMouseMove={({ clientY }) => {
          pull(clientY);
        }}
        onMouseUp={release}
        onMouseLeave={release}
      >
        <View style={{ height, overflow: "hidden", justifyContent: "center" }}>
          {height > 0 && <ActivityIndicator color={color} />}
        </View>
        {children}
      </div>
    </View>
  );
}
