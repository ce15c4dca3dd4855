import { type ReactNode, type RefObject, useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { showLayer } from "#/common/overlays/layers";
import { scaleSizeH } from "#/platform/screen";

type Place = { x: number; y: number; width: number; height: number };
/** An element whose position in the window can be measured. */
export type Anchor = RefObject<{
  measureInWindow: (tell: (x: number, y: number, width: number, height: number) => void) => void;
} | null>;

/**
 * Shows content next to the element that it explains, on the side with more space. A tap anywhere else closes it.
 */
export function showPopover(anchor: Anchor, content: ReactNode): void {
  anchor.current?.measureInWindow((x, y, width, height) => {
    showLayer(
      (close) => (
        <Popover at={{ x, y, width, height }} onClose={close}>
          {content}
        </Popover>
      ),
      (close) => close(),
    );
  });
}

interface PopoverProps {
  at: Place;
  onClose: () => void;
  children: ReactNode;
}

function Popover({ at, onClose, children }: PopoverProps) {
  const layer = useRef<View>(null);
  const [window, setWindow] = useState<Place>();
  const measure = () => {
    layer.current?.measureInWindow((x, y, width, height) => setWindow({ x, y, width, height }));
  };
  return (
    <View ref={layer} style={styles.window} onLayout={measure}>
      <Pressable aria-hidden tabIndex={-1} style={styles.beside} onPress={onClose} />
      {window && (
        <Bubble at={{ ...at, x: at.x - window.x, y: at.y - window.y }} {...{ window, children }} />
      )}
    </View>
  );
}

function Bubble({ at, window, children }: { at: Place; window: Place; children: ReactNode }) {
  const above = at.y;
  const below = window.height - at.y - at.height;
  const isBelow = below >= above;
  const middle = at.x + at.width / 2;
  const width = Math.min(300, window.width - 2 * edge);
  const left = Math.max(edge, Math.min(middle - width / 2, window.width - edge - width));
  const vertical = isBelow
    ? { top: at.y + at.height + tip }
    : { bottom: window.height - at.y + tip };
  const maxHeight = Math.max(above, below) - tip - edge;
  return (
    <View style={[styles.bubble, vertical, { left, width, maxHeight }]}>
      <View
        style={[styles.tip, isBelow ? styles.up : styles.down, { left: middle - left - tip / 2 }]}
      />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </View>
  );
}

const edge = 12;
const tip = 12;

const styles = StyleSheet.create({
  window: { flex: 1 },
  beside: { ...StyleSheet.absoluteFill, cursor: "auto" },
  bubble: { position: "absolute", borderRadius: scaleSizeH(10), backgroundColor: colors.ground },
  scroll: { flexGrow: 0 },
  content: { padding: 16 },
  tip: {
    position: "absolute",
    width: tip,
    height: tip,
    backgroundColor: colors.ground,
    transform: [{ rotate: "45deg" }],
  },
  up: { top: -tip / 2 },
  down: { bottom: -tip / 2 },
});
