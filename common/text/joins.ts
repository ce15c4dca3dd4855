/** Their words stand side by side. */
const languagesWithoutBlanks = ["zh", "zh_hant", "th"];

const opening = /[([{<«“‘„¿¡'’\-–/]$/;
const closing = /^([)\]}>»”’.,;:!?…°،؛؟।]|%(?!\{))/;

/** Whether a blank belongs where two texts of a sentence meet: not in every language, and not beside every mark. */
export const needsBlank = (before: string, after: string, language: string): boolean =>
  !languagesWithoutBlanks.includes(language) && !opening.test(before) && !closing.test(after);

/** The texts of a sentence, each after what parts it from the one before: one blank at most, whichever text brings it. */
export function joined(
  texts: readonly string[],
  language: string,
): { gap: string; text: string }[] {
  let before = "";
  return texts.map((text) => {
    const word = text.trim();
    const isBrought = /\s$/.test(before) || /^\s/.test(text);
    const meets = before.trim() !== "" && word !== "";
    const gap = meets && (isBrought || needsBlank(before, text, language)) ? " " : "";
    before = word === "" ? before + text : text;
    return { gap, text: word };
  });
}

export const sentenceOf = (texts: readonly string[], language: string): string =>
  joined(texts, language)
    .map(({ gap, text }) => gap + text)
    .join("");
