import { Children, type ReactNode } from "react";

/** Digits with what parts them in phone numbers, dates and serial numbers; "*" stands for hidden ones. */
const numbers = /(?<![\p{L}\d])[+-]?(?:\(\d+\) ?)?\d[\d*]*(?:(?: ?\(\d+\) ?|[ .,:/+-])[\d*]+)*/gu;

/** Between digits these alone keep their place among Arabic letters. */
const isSafe = (number: string) => /^[\d.,:/]*$/.test(number);

let isArabic = false;

/** From the next drawing on texts are read in this language. */
export function orderNumbersFor(languageTag: string): void {
  isArabic = languageTag === "ar";
}

/** Beside Arabic letters the groups of a number would stand from right to left: "678 345 12 216+". */
export const withNumbersInOrder = (text: string): string =>
  text.replace(numbers, (number) => (isSafe(number) ? number : `\u2066${number}\u2069`));

/** The content of a text as the member's language needs it. */
export const readable = (content: ReactNode): ReactNode =>
  isArabic
    ? Children.map(content, (part) => (typeof part === "string" ? withNumbersInOrder(part) : part))
    : content;
