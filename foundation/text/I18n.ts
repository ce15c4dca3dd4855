import { en } from "../../i18n/en";
import { otherLanguages } from "../../i18n/languages";
import { movedKeys, supplement } from "../../i18n/supplement";
import type { Translation, TranslationTable } from "../../i18n/table";
import { locale } from "../../platform/locale";

export interface TextParams {
  /** Section in which the key and the `defaults` are looked up. */
  scope?: string;
  /** Fills "%{count}", and chooses between the texts `one` and `other` where an entry has both. */
  count?: number | string;
  /** Keys to try when no table has the first one. */
  defaults?: readonly { scope: string }[];
  /** The value of each placeholder. Whatever is falsy, 0 included, prints as nothing. */
  [placeholder: string]: unknown;
}

/** What the English table holds below a key: a text, a list or a record. Keys built at run time give texts. */
type EntryAt<Table, Key> = Key extends keyof Table
  ? Handed<Table[Key]>
  : Key extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Table
      ? EntryAt<Table[Name], Rest>
      : string
    : string;
type Handed<Entry> = Entry extends string
  ? string
  : Entry extends readonly string[]
    ? string[]
    : Readonly<Record<string, string>>;

const isTable = (entry: Translation | undefined): entry is TranslationTable =>
  typeof entry === "object" && !Array.isArray(entry);

function entryAt(table: TranslationTable | undefined, key: string): Translation | undefined {
  let entry: Translation | undefined = table;
  for (const name of key.split(".")) {
    if (!isTable(entry) || !Object.hasOwn(entry, name)) return undefined;
    entry = entry[name];
  }
  return entry;
}

function fill(text: string, params: TextParams): string {
  return text.replace(/%\{(\w+)\}|\{\{(\w+)\}\}/g, (_mark, plain: string, doubled: string) => {
    const value = params[plain ?? doubled];
    return typeof value === "string" || (typeof value === "number" && value) ? String(value) : "";
  });
}

function translate(key: string, params: TextParams): Translation {
  const prefix = params.scope ? `${params.scope}.` : "";
  const moved = Object.hasOwn(movedKeys, key) ? [{ scope: movedKeys[key]! }] : [];
  const keys = [{ scope: key }, ...moved, ...(params.defaults ?? [])].map(
    ({ scope }) => prefix + scope,
  );

  for (const wanted of keys) {
    for (const table of [I18n.translations[I18n.locale], I18n.translations.en, supplement]) {
      let entry = entryAt(table, wanted);
      if (isTable(entry) && params.count !== undefined) {
        entry = entry[Number(params.count) === 1 ? "one" : "other"] ?? entry;
      }
      if (typeof entry === "string") return fill(entry, params);
      // A screen may shorten the list that it was given, so it gets one of its own.
      if (Array.isArray(entry)) return entry.map((text: string) => fill(text, params));
      if (entry !== undefined) return entry;
    }
  }
  return `[missing text: ${keys[0]}]`;
}

/** Every text that the app shows comes from here. The tools' module adds its own section to `translations`. */
export const I18n = {
  /** One of the app's locale codes; until start-up has chosen one, the phone's own language tag. */
  locale: locale.languageTags[0] ?? "en",
  translations: { en } as Record<string, TranslationTable>,

  currentLocale: (): string => I18n.locale,

  /** A key that no table holds gives a text with the word "missing" in it. */
  t<Key extends string>(key: Key, params?: TextParams): EntryAt<typeof en, Key> {
    return translate(key, params ?? {}) as EntryAt<typeof en, Key>;
  },
};

/**
 * Fetches the texts of a language. Wait for it before the next drawing, which would be in English; without a
 * promise there is nothing to wait for. It never fails: English stands in for a table that cannot be had.
 */
export function loadLanguage(code: string): Promise<void> | undefined {
  const load = Object.hasOwn(otherLanguages, code) ? otherLanguages[code] : undefined;
  return load?.().then(
    (table) => {
      I18n.translations[code] = { ...table, ...I18n.translations[code] };
    },
    (error: unknown) => console.warn(`[I18n] No texts for ${code}`, error),
  );
}

/** The phone's languages as it names them ("en-US", "zh-Hant-TW"), the preferred one first. */
export const getLanguages = (): Promise<string[]> => Promise.resolve([...locale.languageTags]);
