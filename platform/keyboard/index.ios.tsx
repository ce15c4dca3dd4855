import { ScrollView } from "react-native";

import type { KeyboardScrollProps, LettersAndDigits, ListOfOptions, TypedText } from "./contract";

export { keyboard, KeyboardSpace, rowOfMany } from "./systemKeyboard";

/** The system makes room below the content, and brings the focused input there. */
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

// In a line that is higher than its letters they would stand at the bottom.
export const typedText: TypedText = { lineHeight: undefined };
