import type { Ref } from "react";
import { TextInput as PlainTextInput, StyleSheet } from "react-native";
import type { TextInputProps } from "react-native";

import { fontFor } from "#/platform/font";
import { typedText } from "#/platform/keyboard";

import { roomForLetters } from "../looks/tallLetters";

/** What a member types looks like the app's `Text`. */
export function TextInput({ style, ...rest }: TextInputProps & { ref?: Ref<PlainTextInput> }) {
  const isSubmitted = rest.submitBehavior === "blurAndSubmit";
  return (
    <PlainTextInput
      allowFontScaling={false}
      // Adds a button above an iPhone's number pad, which has no key to finish typing.
      inputAccessoryViewButtonLabel="OK"
      // React Native Web only knows the older name, and adds a line break when nothing handles the key.
      blurOnSubmit={isSubmitted || undefined}
      onSubmitEditing={isSubmitted ? () => undefined : undefined}
      {...rest}
      style={[
        styles.face,
        styles.input,
        rest.multiline && styles.growing,
        style,
        typedText,
        roomForLetters(style, "typed"),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  face: fontFor("Regular"),
  // Phones and browsers draw frames of their own; rows and boxes have ours.
  input: { padding: 0, ...({ outlineStyle: "none" } as object) },
  // For browsers; on a phone an input grows with its lines by itself.
  growing: { ...({ fieldSizing: "content" } as object) },
});
