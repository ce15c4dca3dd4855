import { ScrollView } from "react-native";

import type { KeyboardScrollProps, LettersAndDigits, ListOfOptions, TypedText } from "./contract";
import { KeyboardSpace } from "./systemKeyboard";

export { keyboard, KeyboardSpace, rowOfMany } from "./systemKeyboard";

export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <KeyboardSpace>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
  </KeyboardSpace>
);

export const listOfOptions: ListOfOptions = () => ({ role: "list" });

export const lettersAndDigits: LettersAndDigits = { keyboardType: "visible-password" };

export const typedText: TypedText = {};
