const opening = /[([{<«“‘„¿¡'’\-–/]$/;
const closing = /^([)\]}>»”’.,;:!?…°،؛؟।]|%(?!\{))/;

/** Chinese and Thai words stand side by side, and Chinese marks bring their own room. */
const sideBySide = "[\\p{Script=Han}\\p{Script=Thai}\\u3000-\\u303f\\uff00-\\uff65]";
const endsSo = new RegExp(`${sideBySide}$`, "u");
const beginsSo = new RegExp(`^${sideBySide}`, "u");

/**
 * Whether a blank belongs where two texts of a sentence meet: not between all letters, and not beside every mark. The
 * member's language would not tell, since English stands in for what it lacks.
 */
export const needsBlank = (before: string, after: string): boolean =>
  ![opening, endsSo].some((end) => end.test(before)) &&
  ![closing, beginsSo].some((start) => start.test(after));

/** The texts of a sentence, each after what parts it from the one before: one blank at most, whichever text brings it. */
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
