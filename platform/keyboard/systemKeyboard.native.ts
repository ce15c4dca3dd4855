import { Keyboard as ReactKeyboard } from "react-native";

import type { Keyboard, ListOfOptions, RowOfMany } from "./contract";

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
  // A finger gives it to nothing but inputs.
  hasFocus: () => true,
};

/** A screen reader presses only what a keyboard can reach. */
export const rowOfMany: RowOfMany = {};

export const listOfOptions: ListOfOptions = { role: "list" };
