import type { Ref } from "react";
import { Text as PlainText, TextInput as PlainTextInput, StyleSheet } from "react-native";
import type { TextInputProps, TextProps } from "react-native";

import { faceOf, textStart } from "../../platform/face";
import { roomForLetters } from "../looks/tallLetters";
import { readable } from "../text/numberOrder";

/** The app's text: in its own face, and as large as designed whatever the phone's font size. */
export function Text({ style, children, ...rest }: TextProps & { ref?: Ref<PlainText> }) {
  const room = roomForLetters(style, rest.numberOfLines ? "cut" : "whole");
  return (
    <PlainText allowFontScaling={false} {...rest} style={[styles.plain, style, room]}>
      {readable(children)}
    </PlainText>
  );
}

export type TextInputHandle = PlainTextInput;

export function TextInput({ style, ...rest }: TextInputProps & { ref?: Ref<TextInputHandle> }) {
  const isSubmitted = rest.submitBehavior === "blurAndSubmit";
  return (
    <PlainTextInput
      allowFontScaling={false}
      // The browser's half of the library knows only the older name, and adds a line break if nobody hears the key.
      blurOnSubmit={isSubmitted || undefined}
      onSubmitEditing={isSubmitted ? () => undefined : undefined}
      {...rest}
      style={[
        styles.face,
        styles.input,
        rest.multiline && styles.growing,
        style,
        roomForLetters(style, "typed"),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  plain: { ...faceOf("Regular"), ...textStart },
  face: faceOf("Regular"),
  // The phone's and the browser's own frames differ; rows and boxes bring theirs.
  input: { padding: 0, ...({ outlineStyle: "none" } as object) },
  // In the browser; a phone's input grows with its lines by itself.
  growing: { ...({ fieldSizing: "content" } as object) },
});
