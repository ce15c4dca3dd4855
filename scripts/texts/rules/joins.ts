import { needsBlank } from "#/common/text/sentences";

import { type Sentence, sentencesIn } from "../sentences";
import type { Fault, Rule, Texts } from "./rule";

interface Piece {
  /** Undefined for what the screen itself inserts. */
  key?: string;
  /** Undefined where the table has no text, or not yet. */
  text?: string;
}

const piecesOf = (sentence: Sentence, texts: Texts, form: 0 | 1): Piece[] =>
  [...sentence.matchAll(/\{([^}]+)\}|[^{]+/g)].map(([text, keys]) => {
    const key = keys?.split("|").at(form ? -1 : 0);
    return key === undefined ? { text } : { key, text: texts.get(key) };
  });

/** The maker's own wording. */
const asGiven = new Set(["hu modal.appAuthorization.confirmationFor1stTime"]);

const between = (before: string, blanks: string, after: string): string =>
  (/\s*$/.exec(before)?.[0] ?? "") + blanks + (/^\s*/.exec(after)?.[0] ?? "");

/** The screen itself takes care of the space at such a place. */
const isSettled = ({ key, text = "" }: Piece, place: RegExp) =>
  key === undefined && place.test(text);

/**
 * Where the texts of a sentence meet, there must be exactly one space or line break, or a punctuation mark that needs
 * none.
 */
export const joins: Rule = ({ code, of, texts }) => {
  // These languages need no spaces, and may put one beside Latin letters.
  if (["zh", "zh_hant", "th"].includes(code)) return [];
  const faults = new Map<string, Fault>();
  for (const sentence of sentencesIn(of, code)) {
    for (const form of [0, 1] as const) {
      let last: Piece | undefined;
      let blanks = "";
      for (const piece of piecesOf(sentence, texts, form)) {
        if (piece.text !== undefined && piece.text.trim() === "") {
          blanks += piece.text;
          continue;
        }
        const fault = last && faultAt(last, blanks, piece, code);
        if (fault) faults.set(fault.key + fault.fault, fault);
        last = piece;
        blanks = "";
      }
    }
  }
  return [...faults.values()];
};

function faultAt(before: Piece, blanks: string, after: Piece, code: string): Fault | undefined {
  const key = before.key ?? after.key;
  if (before.text === undefined || after.text === undefined || key === undefined) return undefined;
  if (isSettled(before, /[~_]$/) || isSettled(after, /^[~_]/)) return undefined;
  const found = between(before.text, blanks, after.text);
  const next = JSON.stringify(after.text.trim().slice(0, 20));
  if (found === "") {
    const isMissing = needsBlank(before.text, after.text) && !/[:：]$/.test(before.text);
    if (!isMissing || asGiven.has(`${code} ${key}`)) return undefined;
    return { key, fault: `needs a blank where ${next} follows` };
  }
  // The countdown has three non-breaking spaces of its own.
  if (/^(\s|\u00a0{3})$/.test(found)) return undefined;
  return { key, fault: `has ${found.length} blanks where ${next} follows` };
}
