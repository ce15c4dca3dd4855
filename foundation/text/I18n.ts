import type { TextKeyOf } from "#/common/text/tables";
import { textsIn, type TextTables } from "#/common/text/texts";
import { type English, english } from "#/i18n/en";
import { locale } from "#/platform/locale";

/** The key of a text in the app. The compiler knows them all. */
export type TextKey = TextKeyOf<English>;

const tables: TextTables = {
  // The app's code for the language or, until one has been chosen at the start, the phone's language tag.
  locale: locale.languageTags[0] ?? "en",
  translations: { en: english },
};

/** The source of every text that the app shows. The tools' module adds its own section to the tables. */
export const I18n = Object.assign(tables, textsIn<English>(tables));

/** The phone's language tags ("en-US", "zh-Hant-TW"), the preferred one first. */
export const getLanguages = (): Promise<string[]> => Promise.resolve([...locale.languageTags]);
