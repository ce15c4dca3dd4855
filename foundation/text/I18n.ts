import type { TextKeyOf } from "#/common/text/tables";
import { addTexts, textsIn, type TextTables } from "#/common/text/texts";
import type { English } from "#/i18n/en";
import { firstTexts } from "#/i18n/en/firstTexts";
import { locale } from "#/platform/locale";

/** The key of a text in the app. The compiler knows them all. */
export type TextKey = TextKeyOf<English>;

const tables: TextTables = {
  // The app's code for the language or, until one has been chosen at the start, the phone's language tag.
  locale: locale.languageTags[0] ?? "en",
  translations: { en: firstTexts },
};

/** The source of every text that the app shows. The tools' module adds its own section to the tables. */
export const I18n = Object.assign(tables, textsIn<English>(tables));

/** Parts of the English texts that load later, together with the pages that use them. */
const parts = {
  home: async () => (await import("#/i18n/en/homeTexts")).homeTexts,
  later: async () => (await import("#/i18n/en/lazyTexts")).lazyTexts,
};
export type TextPart = keyof typeof parts;
const brought = new Set<TextPart>();

/** Loads English texts. Pages wait for it, so that none shows without its texts. */
export async function loadTexts(part: TextPart): Promise<void> {
  if (brought.has(part)) return;
  addTexts(I18n, "en", await parts[part]());
  brought.add(part);
}

/** The phone's language tags ("en-US", "zh-Hant-TW"), the preferred one first. */
export const getLanguages = (): Promise<string[]> => Promise.resolve([...locale.languageTags]);
