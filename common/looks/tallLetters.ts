import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

interface Room {
  /** The least height of a line, as a multiple of its letters' size. */
  line: number;
  /** How far the lowest letters hang out of it all the same. */
  below: number;
}

/** For letters that carry marks above and below, by language tag. Our looks are made for Latin ones. */
const rooms: Readonly<Record<string, Room>> = {
  hi: { line: 1.4, below: 0 },
  th: { line: 1.45, below: 0 },
  te: { line: 1.55, below: 0.12 },
};

let room: Room | undefined;

/** From the next drawing on texts have the room that the letters of this language need. */
export function makeRoomFor(languageTag: string): void {
  room = rooms[languageTag];
}

/** A text that is cut to some lines shows nothing outside of them, a typed one nothing outside of any line. */
type Kind = "whole" | "cut" | "typed";

/** What a text needs beyond its style; nothing for most languages. */
export function roomForLetters(style: StyleProp<TextStyle>, kind: Kind): TextStyle | undefined {
  if (!room) return undefined;
  const { fontSize, lineHeight, fontFamily = "", ...box } = StyleSheet.flatten(style) ?? {};
  const isIcon = fontFamily !== "" && !fontFamily.startsWith("TavikSans");
  if (!fontSize || !lineHeight || isIcon) return undefined;
  const least = kind === "typed" ? room.line + 2 * room.below : room.line;
  const taller = { lineHeight: Math.max(lineHeight, Math.ceil(least * fontSize)) };
  const below = kind === "cut" ? Math.ceil(room.below * fontSize) : 0;
  const { paddingBottom = box.paddingVertical ?? box.padding ?? 0 } = box;
  const { marginBottom = box.marginVertical ?? box.margin ?? 0 } = box;
  if (below === 0 || typeof paddingBottom !== "number" || typeof marginBottom !== "number")
    return taller;
  return { ...taller, paddingBottom: paddingBottom + below, marginBottom: marginBottom - below };
}
