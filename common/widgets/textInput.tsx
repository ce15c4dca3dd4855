import { type Ref, useState } from "react";
import { TextInput as PlainTextInput, StyleSheet } from "react-native";
import type { BlurEvent, TextInputProps as PlainTextInputProps } from "react-native";

import { fontFor } from "#/platform/font";
import { typedText } from "#/platform/keyboard";

import { roomForLetters } from "../looks/tallLetters";

export interface TextInputProps extends PlainTextInputProps {
  /**
   * Makes the value of what is typed: only its digits, say. The field shows the value once it is left, or at once if it has
   * a number pad. `maxLength` then limits the value, so that blanks around a pasted number don't cost its last digits.
   */
  clean?: (typed: string) => string;
}

/** What a member types looks like the app's `Text`. */
export function TextInput(props: TextInputProps & { ref?: Ref<PlainTextInput> }) {
  const { style, clean = asTyped, ...rest } = props;
  const isSubmitted = rest.submitBehavior === "blurAndSubmit";
  const typing = useTyping(rest, (typed) =>
    // Pasted texts may contain line breaks.
    clean(isSubmitted ? typed.replaceAll("\n", " ") : typed),
  );
  return (
    <PlainTextInput
      allowFontScaling={false}
      // Adds a button above an iPhone's number pad, which has no key to finish typing.
      inputAccessoryViewButtonLabel="OK"
      // React Native Web only knows the older name, and adds a line break when nothing handles the key.
      blurOnSubmit={isSubmitted || undefined}
      onSubmitEditing={isSubmitted ? () => undefined : undefined}
      {...rest}
      {...typing}
      maxLength={props.clean ? undefined : rest.maxLength}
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

const asTyped = (text: string) => text;

/**
 * Shows a text as it was typed until the field is left. With each letter a phone's keyboard writes the whole word again,
 * and if the app has changed the word meanwhile, it then stands there twice. Number pads write no words, so their fields
 * show the value at once.
 */
function useTyping(
  { value, maxLength = Infinity, keyboardType, onChangeText, onBlur }: PlainTextInputProps,
  clean: (typed: string) => string,
) {
  const writesWords = keyboardType !== "number-pad" && keyboardType !== "numeric";
  const [typed, setTyped] = useState<string>();
  const [known, setKnown] = useState(value);
  // Wait for a new value before comparing: in a dialog it arrives after the typed text.
  if (value !== known) {
    setKnown(value);
    // It does not come from the typing, but from a button that clears the field, say.
    if (typed !== undefined && clean(typed) !== value) setTyped(undefined);
  }
  return {
    value: value === undefined ? undefined : (typed ?? value),
    onChangeText: (text: string) => {
      const next = clean(text);
      const { length } = value ?? "";
      if (next.length <= Math.max(maxLength, length)) {
        if (writesWords) setTyped(text);
        onChangeText?.(next);
      } else {
        // Nobody should see more than what is sent.
        setTyped(undefined);
        // A full field takes no more: in its middle a further letter would push out the last one.
        if (length < maxLength) onChangeText?.(next.slice(0, maxLength));
      }
    },
    onBlur: (event: BlurEvent) => {
      setTyped(undefined);
      onBlur?.(event);
    },
  };
}

const styles = StyleSheet.create({
  face: fontFor("Regular"),
  // Phones and browsers draw frames of their own; rows and boxes have ours.
  input: { padding: 0, ...({ outlineStyle: "none" } as object) },
  // For browsers; on a phone an input grows with its lines by itself.
  growing: { ...({ fieldSizing: "content" } as object) },
});
