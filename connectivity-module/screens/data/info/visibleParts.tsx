import { useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";

import { windowHeight, windowWidth } from "#/platform/screen";

interface Part {
  end: View;
  isVisible: boolean;
}
type Parts = Map<string, Part>;

const isVisible = (x: number, y: number, width: number, height: number) =>
  // The place of a view that is not drawn is 0.
  y + height !== 0 &&
  y >= 0 &&
  y + height <= windowHeight &&
  x + width > 0 &&
  x + width <= windowWidth;

/** Calls `onSeen` each time that the end of a part scrolls into view. The page has to call `look` on every scroll. */
export function useVisibleParts(onSeen: (part: string) => void) {
  const [parts] = useState<Parts>(() => new Map());
  const look = () => {
    for (const [name, part] of parts)
      part.end.measureInWindow((...place) => {
        // The answer may come when the page has gone.
        if (parts.get(name) !== part) return;
        const wasVisible = part.isVisible;
        part.isVisible = isVisible(...place);
        if (part.isVisible && !wasVisible) onSeen(name);
      });
  };
  const lookFirst = useEffectEvent(look);
  useEffect(() => lookFirst(), []);
  return { parts, look };
}

/** An invisible marker, to be placed right after the part. */
export function EndOfPart({ name, parts }: { name: string; parts: Parts }) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!view.current) return undefined;
    parts.set(name, { end: view.current, isVisible: false });
    return () => {
      parts.delete(name);
    };
  }, [name, parts]);
  // A phone drops views that draw nothing, and then there is nothing to measure. `collapsable` prevents that.
  return <View ref={view} collapsable={false} />;
}
