const opening = /[([{<«“‘„¿¡'’\-–/]$/;
const closing = /^([)\]}>»”’.,;:!?…°،؛؟।]|%(?!\{))/;

/** Chinese and Thai words are written without spaces, and Chinese punctuation includes its own. */
const sideBySide = "[\\p{Script=Han}\\p{Script=Thai}\\u3000-\\u303f\\uff00-\\uff65]";
const endsSo = new RegExp(`${sideBySide}$`, "u");
const beginsSo = new RegExp(`^${sideBySide}`, "u");

/**
 * Whether a space belongs between two texts of a sentence: not between all letters, and not next to every punctuation
 * mark. The member's language does not decide it, since English fills in for missing texts.
 */
export const needsBlank = (before: string, after: string): boolean =>
  ![opening, endsSo].some((end) => end.test(before)) &&
  ![closing, beginsSo].some((start) => start.test(after));

/** The texts of a sentence, each with the gap before it: one space at most, whichever text brings it. */
export function joined(texts: readonly string[]): { gap: string; text: string }[] {
  let before = "";
  return texts.map((text) => {
    const word = text.trim();
    const isBrought = /\s$/.test(before) || /^\s/.test(text);
    const meets = before.trim() !== "" && word !== "";
    const gap = meets && (isBrought || needsBlank(before, text)) ? " " : "";
    before = word === "" ? before + text : text;
    return { gap, text: word };
  });
}

export const sentenceOf = (texts: readonly string[]): string =>
  joined(texts)
    .map(({ gap, text }) => gap + text)
    .join("");
