import { useEffect, useRef, useState } from "react";
import { Keyboard as ReactKeyboard, ScrollView, View } from "react-native";

import type { KeyboardScrollProps, KeyboardSpaceProps, LettersAndDigits } from "./contract";

export { keyboard, listOfOptions, rowOfMany } from "./systemKeyboard";

export function KeyboardSpace({ children, style }: KeyboardSpaceProps) {
  const space = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  // React Native's own view takes its place in its parent for its place in the window, and shrinks by too little.
  const measure = () => {
    const open = ReactKeyboard.metrics();
    if (!open) setCovered(0);
    else
      space.current?.measureInWindow((_x, y, _width, height) =>
        setCovered(Math.max(0, y + height - open.screenY)),
      );
  };
  useEffect(() => {
    const events = ["keyboardDidShow", "keyboardDidHide"] as const;
    const subscriptions = events.map((event) => ReactKeyboard.addListener(event, measure));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <View ref={space} style={[{ flex: 1 }, style, { paddingBottom: covered }]} onLayout={measure}>
      {children}
    </View>
  );
}

export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <KeyboardSpace>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
  </KeyboardSpace>
);

export const lettersAndDigits: LettersAndDigits = { keyboardType: "visible-password" };
