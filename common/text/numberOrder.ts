import { Children, createElement, Fragment, type ReactNode } from "react";

/**
 * What begins with a digit beside Arabic letters, up to the next of them: a phone number, a date, "12 Market Street". A sign
 * between blanks ends it, too, since "from ~ to" and "this + that" are read from the right.
 */
const values =
  /(?<=^|[\p{Script=Arabic}،؛؟][^\p{L}]*)[+-]?(?:\(\d+\) ?)?\d(?:(?! [^\p{L}\d] )[^\p{Script=Arabic}،؛؟\n])*(?!\p{Script=Arabic})[\p{L}\d*]/gu;

/** Plain numbers, times and dates such as 02/12/2027 keep their order by themselves. */
const isPlain = (value: string) => /^[\d.,:/]*$/.test(value);

let isArabic = false;

/** From the next drawing on texts are read in this language. */
export function orderNumbersFor(languageTag: string): void {
  isArabic = languageTag === "ar";
}

/** Beside Arabic letters the parts of such a value would stand from right to left: "678 345 12 216+". */
export const withNumbersInOrder = (text: string): string =>
  text.replace(values, (value) => (isPlain(value) ? value : `\u2066${value}\u2069`));

const beginsArabic = /^[^\p{L}]*\p{Script=Arabic}/u;

/** The content of a text as the member's language needs it. */
export function readable(content: ReactNode): ReactNode {
  if (!isArabic) return content;
  const parts = Children.toArray(content).map((part) =>
    typeof part === "string" ? withNumbersInOrder(part) : part,
  );
  const words = parts.find(
    (part): part is string => typeof part === "string" && part.trim() !== "",
  );
  // A sign in front, which counts as a Latin letter, would turn the sentence round.
  const isTurned = typeof parts[0] !== "string" && beginsArabic.test(words ?? "");
  return isTurned ? ["\u200f", ...parts] : parts;
}

/** For a value beside its label that is drawn in several pieces: they keep together and in order. */
export const keptTogether = (value: ReactNode): ReactNode =>
  isArabic ? createElement(Fragment, null, "\u2068", value, "\u2069") : value;
