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
      // Stands above an iPhone's keys for digits, which have none that ends the typing.
      inputAccessoryViewButtonLabel="OK"
      // The browser's half of the library knows only the older name, and adds a line break if nobody hears the key.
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
  // The phone's and the browser's own frames differ; rows and boxes bring theirs.
  input: { padding: 0, ...({ outlineStyle: "none" } as object) },
  // In the browser; a phone's input grows with its lines by itself.
  growing: { ...({ fieldSizing: "content" } as object) },
});
