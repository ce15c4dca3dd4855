import { ScrollView } from "react-native";

import type { KeyboardScrollProps, LettersAndDigits, ListOfOptions, TypedText } from "./contract";

export { keyboard, KeyboardSpace, rowOfMany } from "./systemKeyboard";

/** The system adds space below the content, and scrolls to the focused input. */
export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
);

export const listOfOptions: ListOfOptions = ({ rows, chosen, choose }) => ({
  accessible: true,
  accessibilityRole: "adjustable",
  accessibilityValue: { text: rows[chosen] },
  onAccessibilityAction: ({ nativeEvent }) => {
    const next = chosen + (nativeEvent.actionName === "increment" ? 1 : -1);
    if (next in rows) choose(next);
  },
});

export const lettersAndDigits: LettersAndDigits = {
  keyboardType: "ascii-capable",
  autoCorrect: false,
  spellCheck: false,
};

// With a line height larger than the letters they would sit at the bottom of the line.
export const typedText: TypedText = { lineHeight: undefined };
