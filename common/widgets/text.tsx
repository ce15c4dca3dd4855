import type { Ref } from "react";
import { Text as PlainText, StyleSheet } from "react-native";
import type { TextProps } from "react-native";

import { fontFor, textStart } from "#/platform/font";

import { roomForLetters } from "../looks/tallLetters";
import { readable } from "../text/numberOrder";

/** The app's text: in its own font, and as large as designed whatever the phone's font size. */
export function Text({ style, children, ...rest }: TextProps & { ref?: Ref<PlainText> }) {
  const room = roomForLetters(style, (rest.numberOfLines ?? 0) > 0 ? "cut" : "whole");
  return (
    <PlainText allowFontScaling={false} {...rest} style={[styles.plain, style, room]}>
      {readable(children)}
    </PlainText>
  );
}

const styles = StyleSheet.create({ plain: { ...fontFor("Regular"), ...textStart } });
