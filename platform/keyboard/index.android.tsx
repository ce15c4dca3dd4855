import { Keyboard as ReactKeyboard, KeyboardAvoidingView, ScrollView } from "react-native";

import type { Keyboard, KeyboardScrollProps, KeyboardSpaceProps } from "./contract";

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
};

export const KeyboardSpace = ({ children, style }: KeyboardSpaceProps) => (
  <KeyboardAvoidingView behavior="padding" style={[{ flex: 1 }, style]}>
    {children}
  </KeyboardAvoidingView>
);

export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <KeyboardSpace>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
  </KeyboardSpace>
);
