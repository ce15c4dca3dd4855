import type { TranslationOf } from "../common/text/tables";
import type { English } from "./en";

/** The table of a language beside English. */
export type Language = TranslationOf<English>;

/**
 * The languages beside English, by locale code, each behind an `import()` of its own: a member needs one
 * of them, and the first screen none. English stands in for every text that a table lacks.
 */
export const otherLanguages: Readonly<Record<string, () => Promise<Language>>> = {};
