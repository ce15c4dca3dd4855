/**
 * The texts of one language by section and key. A text may hold placeholders, written "%{name}", and
 * marked runs, "<name>...</name>", that `Trans` draws in a style of their own.
 */
export interface TranslationTable {
  readonly [name: string]: Translation;
}

export type Translation = string | readonly string[] | TranslationTable;
