import type { TextKeyOf } from "#/common/text/tables";
import { addTexts, textsIn, type TextTables } from "#/common/text/texts";
import type { English } from "#/i18n/en";
import { firstTexts } from "#/i18n/en/firstTexts";
import { locale } from "#/platform/locale";

/** Names a text of the app. The compiler knows them all. */
export type TextKey = TextKeyOf<English>;

const tables: TextTables = {
  // One of the app's language codes; until start-up has chosen one, the phone's own language tag.
  locale: locale.languageTags[0] ?? "en",
  translations: { en: firstTexts },
};

/** Every text that the app shows comes from here. The tools' module adds its own section to the tables. */
export const I18n = Object.assign(tables, textsIn<English>(tables));

/** What of the English texts comes later, each as the pages want it that name them. */
const parts = {
  home: async () => (await import("#/i18n/en/homeTexts")).homeTexts,
  later: async () => (await import("#/i18n/en/lazyTexts")).lazyTexts,
};
export type TextPart = keyof typeof parts;
const brought = new Set<TextPart>();

/** Fetches English texts. What names them waits for it, so that nobody sees a page without its texts. */
export async function loadTexts(part: TextPart): Promise<void> {
  if (brought.has(part)) return;
  addTexts(I18n, "en", await parts[part]());
  brought.add(part);
}

/** The phone's languages as it names them ("en-US", "zh-Hant-TW"), the preferred one first. */
export const getLanguages = (): Promise<string[]> => Promise.resolve([...locale.languageTags]);
