import { ScrollView } from "react-native";

import type { KeyboardScrollProps, LettersAndDigits, TypedText } from "./contract";

export { keyboard, KeyboardSpace, listOfOptions, rowOfMany } from "./systemKeyboard";

/** The system makes room below the content, and brings the focused input there. */
export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
);

export const lettersAndDigits: LettersAndDigits = {
  keyboardType: "ascii-capable",
  autoCorrect: false,
  spellCheck: false,
};

// In a line that is higher than its letters they would stand at the bottom.
export const typedText: TypedText = { lineHeight: undefined };
