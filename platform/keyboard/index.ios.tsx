import { useEffect, useRef, useState } from "react";
import { Keyboard as ReactKeyboard, ScrollView, View } from "react-native";

import type { KeyboardScrollProps, KeyboardSpaceProps, LettersAndDigits } from "./contract";

export { keyboard, listOfOptions, rowOfMany } from "./systemKeyboard";

export function KeyboardSpace({ children, style }: KeyboardSpaceProps) {
  const space = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  const measure = (keyboardTop = ReactKeyboard.metrics()?.screenY) => {
    if (keyboardTop === undefined) setCovered(0);
    else
      space.current?.measureInWindow((_x, y, _width, height) =>
        setCovered(Math.max(0, y + height - keyboardTop)),
      );
  };
  useEffect(() => {
    const subscriptions = [
      // Before it moves: what it is about to cover gives way at once.
      ReactKeyboard.addListener("keyboardWillChangeFrame", ({ endCoordinates }) => {
        // With less movement one that goes has neither height nor place.
        if (endCoordinates.height > 0) measure(endCoordinates.screenY);
      }),
      ReactKeyboard.addListener("keyboardDidHide", () => setCovered(0)),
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

/** The system makes room below the content, and brings the focused input there. */
export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
);

export const lettersAndDigits: LettersAndDigits = {
  keyboardType: "ascii-capable",
  autoCorrect: false,
  spellCheck: false,
};
