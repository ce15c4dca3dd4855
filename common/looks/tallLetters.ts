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

/** What a text needs beyond its style; nothing for most languages. One that is cut to some lines shows nothing outside of them. */
export function roomForLetters(style: StyleProp<TextStyle>, isCut: boolean): TextStyle | undefined {
  if (!room) return undefined;
  const { fontSize, lineHeight, fontFamily = "", ...box } = StyleSheet.flatten(style) ?? {};
  const isIcon = fontFamily !== "" && !fontFamily.startsWith("TavikSans");
  if (!fontSize || !lineHeight || isIcon) return undefined;
  const taller = { lineHeight: Math.max(lineHeight, Math.ceil(room.line * fontSize)) };
  const below = Math.ceil(room.below * fontSize);
  if (!isCut || below === 0) return taller;
  const { paddingBottom = box.paddingVertical ?? box.padding ?? 0 } = box;
  const { marginBottom = box.marginVertical ?? box.margin ?? 0 } = box;
  if (typeof paddingBottom !== "number" || typeof marginBottom !== "number") return taller;
  return { ...taller, paddingBottom: paddingBottom + below, marginBottom: marginBottom - below };
}
