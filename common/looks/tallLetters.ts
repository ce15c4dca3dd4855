import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

interface Room {
  /** The minimum line height, as a multiple of the font size. */
  line: number;
  /** How far the lowest letters still reach below that line. */
  below: number;
}

/** Scripts with marks above and below the letters, by language tag. Our text styles are designed for Latin letters. */
const rooms: Readonly<Record<string, Room>> = {
  hi: { line: 1.4, below: 0 },
  th: { line: 1.45, below: 0 },
  te: { line: 1.55, below: 0.12 },
};

let room: Room | undefined;

/** Call this when the language changes: texts drawn afterwards get the room that its letters need. */
export function makeRoomFor(languageTag: string): void {
  room = rooms[languageTag];
}

/** A text that is limited to some lines is clipped at its edges, a typed one at the edges of each line. */
type Kind = "whole" | "cut" | "typed";

/** What a text needs on top of its own style; nothing for most languages. */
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
