import { useEffect, useRef, useState } from "react";
import { Keyboard as ReactKeyboard, View } from "react-native";

import type { Keyboard, KeyboardSpaceProps, RowOfMany } from "./contract";

export const keyboard: Keyboard = {
  hide: () => {
    ReactKeyboard.dismiss();
  },
  watch(changed) {
    const shown = ReactKeyboard.addListener("keyboardDidShow", ({ endCoordinates }) => {
      changed(endCoordinates.height);
    });
    const hidden = ReactKeyboard.addListener("keyboardDidHide", () => {
      changed(0);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  },
  // A touch focuses nothing but inputs.
  hasFocus: () => true,
};

export function KeyboardSpace({ children, style }: KeyboardSpaceProps) {
  const space = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  // React Native's own view confuses its position in its parent with that in the window, and shrinks by too little.
  const measure = (open = ReactKeyboard.metrics()) => {
    if (!open) setCovered(0);
    else
      space.current?.measureInWindow((_x, y, _width, height) =>
        setCovered(Math.max(0, y + height - open.screenY)),
      );
  };
  useEffect(() => {
    const subscriptions = [
      ReactKeyboard.addListener("keyboardDidShow", () => measure()),
      ReactKeyboard.addListener("keyboardDidHide", () => measure()),
      // Only an iPhone sends this event before the keyboard moves. With reduced motion the frame of a closing keyboard
      // has no position.
      ReactKeyboard.addListener("keyboardWillChangeFrame", ({ endCoordinates }) => {
        if (endCoordinates.height > 0) measure(endCoordinates);
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <View
      ref={space}
      style={[{ flex: 1 }, style, { paddingBottom: covered }]}
      onLayout={() => measure()}
    >
      {children}
    </View>
  );
}

/** A screen reader can press only what a keyboard can reach, so keep the rows reachable. */
export const rowOfMany: RowOfMany = {};
