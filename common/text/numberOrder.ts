import { Children, createElement, Fragment, type ReactNode } from "react";

/**
 * What starts with a digit in an Arabic text, up to the next Arabic letter: a phone number, a date, "12 Market Street".
 * A sign between spaces also ends it, since "from ~ to" and "this + that" are read from the right.
 */
const values =
  /(?<=^|[\p{Script=Arabic}،؛؟][^\p{L}]*)[+-]?(?:\(\d+\) ?)?\d(?:(?! [^\p{L}\d] )[^\p{Script=Arabic}،؛؟\n])*(?!\p{Script=Arabic})[\p{L}\d*]/gu;

/** Plain numbers, times and dates such as 02/12/2027 keep their order without help. */
const isPlain = (value: string) => /^[\d.,:/]*$/.test(value);

let isArabic = false;

/** Call this when the language changes: texts drawn afterwards are ordered for it. */
export function orderNumbersFor(languageTag: string): void {
  isArabic = languageTag === "ar";
}

/** In Arabic text the parts of such a value would be drawn from right to left: "678 345 12 216+". */
export const withNumbersInOrder = (text: string): string =>
  text.replace(values, (value) => (isPlain(value) ? value : `\u2066${value}\u2069`));

const beginsArabic = /^[^\p{L}]*\p{Script=Arabic}/u;

/** The contents of a text, ordered as the member's language needs it. */
export function readable(content: ReactNode): ReactNode {
  if (!isArabic) return content;
  const parts = Children.toArray(content).map((part) =>
    typeof part === "string" ? withNumbersInOrder(part) : part,
  );
  const words = parts.find(
    (part): part is string => typeof part === "string" && part.trim() !== "",
  );
  // A mark in front counts as a Latin letter, and would reverse the sentence.
  const isTurned = typeof parts[0] !== "string" && beginsArabic.test(words ?? "");
  return isTurned ? ["\u200f", ...parts] : parts;
}

/** For a value that is drawn in several pieces beside its label: keeps them together and in order. */
export const keptTogether = (value: ReactNode): ReactNode =>
  isArabic ? createElement(Fragment, null, "\u2068", value, "\u2069") : value;
