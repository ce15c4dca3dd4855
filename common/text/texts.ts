import type { EntryKeyOf, EntryOf, Plural, Translation, TranslationTable } from "./tables";

export interface TextParams {
  /** Fills "%{count}", and chooses between the forms of a text that has several. */
  count?: number | string;
  /** The value of each placeholder. Whatever is falsy, 0 included, prints as nothing. */
  [placeholder: string]: unknown;
}

/** The tables of all languages. Sections can be added at any time: see `addTexts`. */
export interface TextTables {
  /** The code of the language that members read. English fills in for what its table lacks. */
  locale: string;
  readonly translations: Record<string, TranslationTable>;
}

/** The look-ups in tables whose English one has the type `English`. */
export interface Texts<English> {
  /** For an entry that has not loaded yet it returns a text that names the key. */
  t<Key extends EntryKeyOf<English>>(key: Key, params?: TextParams): EntryOf<English, Key>;
  /**
   * For keys that are built at run time, from a server's code for instance: `undefined` when no table has such a text.
   */
  find(key: string, params?: TextParams): string | undefined;
}

/** Looks up texts; with a section, only below it, and its keys are written without the section's name. */
export function textsIn<English>(tables: TextTables, section?: string): Texts<English> {
  const lookUp = (key: string, params: TextParams = {}) => {
    const path = (section === undefined ? key : `${section}.${key}`).split(".");
    const { locale, translations } = tables;
    const entry = entryAt(translations[locale], path) ?? entryAt(translations.en, path);
    return entry === undefined ? undefined : filled(entry, params);
  };
  return {
    t: <Key extends EntryKeyOf<English>>(key: Key, params?: TextParams) =>
      (lookUp(key, params) ?? `[missing text: ${key}]`) as EntryOf<English, Key>,
    find: (key, params) => {
      const text = lookUp(key, params);
      return typeof text === "string" ? text : undefined;
    },
  };
}

/** Adds whole sections to a language's table. */
export function addTexts(
  { translations }: TextTables,
  language: string,
  sections: TranslationTable,
): void {
  translations[language] = { ...translations[language], ...sections };
}

const isTable = (entry: Translation | undefined): entry is TranslationTable =>
  typeof entry === "object" && !Array.isArray(entry);

const isPlural = (entry: TranslationTable): entry is TranslationTable & Plural =>
  typeof entry.other === "string";

function entryAt(table: TranslationTable | undefined, path: string[]): Translation | undefined {
  let entry: Translation | undefined = table;
  for (const name of path) {
    if (!isTable(entry) || !Object.hasOwn(entry, name)) return undefined;
    entry = entry[name];
  }
  return entry;
}

function filled(entry: Translation, params: TextParams): Translation {
  if (typeof entry === "string") return fill(entry, params);
  // A copy, since a screen may shorten the list that it gets.
  if (!isTable(entry)) return entry.map((text) => fill(text, params));
  // Screens index a record with codes from the server. Without a prototype "constructor" is as unknown as any other
  // word.
  if (!isPlural(entry)) return Object.assign(Object.create(null) as TranslationTable, entry);
  return fill((Number(params.count) === 1 && entry.one) || entry.other, params);
}

function fill(text: string, params: TextParams): string {
  return text.replace(/%\{(\w+)\}|\{\{(\w+)\}\}/g, (_mark, plain: string, doubled: string) => {
    const value = params[plain ?? doubled];
    return typeof value === "string" || (typeof value === "number" && value) ? String(value) : "";
  });
}
