import { ScrollView, View } from "react-native";

import type {
  Keyboard,
  KeyboardScrollProps,
  KeyboardSpaceProps,
  LettersAndDigits,
  ListOfOptions,
  RowOfMany,
  TypedText,
} from "./contract";

export const keyboard: Keyboard = {
  hide() {
    // Somebody may be typing in a framed page. A button keeps the focus, since the dialog that it opens returns it.
    const focused = document.activeElement;
    if (focused instanceof HTMLElement && focused.matches("input, textarea, iframe"))
      focused.blur();
  },
  watch(changed) {
    const view = window.visualViewport;
    let height = 0;
    const measure = () => {
      const covered = Math.round(window.innerHeight - (view?.height ?? window.innerHeight));
      if (covered === height) return;
      height = covered;
      changed(height);
    };
    view?.addEventListener("resize", measure);
    return () => {
      view?.removeEventListener("resize", measure);
    };
  },
  hasFocus: () => document.activeElement?.matches(":focus-visible") ?? false,
};

// Browsers keep the focused input visible themselves.
export const KeyboardSpace = ({ children, style }: KeyboardSpaceProps) => (
  <View style={[{ flex: 1 }, style]}>{children}</View>
);

export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);

export const rowOfMany: RowOfMany = { tabIndex: -1 };

export const listOfOptions: ListOfOptions = ({ chosenId }) => ({
  role: "listbox" as "list",
  // The focus stays on the list. This says which row the keys have reached.
  ...({ "aria-activedescendant": chosenId } as object),
});

export const lettersAndDigits: LettersAndDigits = { keyboardType: "visible-password" };

export const typedText: TypedText = {};
