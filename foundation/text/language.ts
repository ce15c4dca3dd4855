import { makeRoomFor } from "#/common/looks/tallLetters";
import { languageLoader } from "#/common/text/languageLoader";
import { orderNumbersFor } from "#/common/text/numberOrder";
import { ConnectivityModule } from "#/connectivity-module";
import { otherLanguages } from "#/i18n/languages";
import { locale } from "#/platform/locale";

import { I18n } from "./I18n";
import { tagOf } from "./languageTags";

const loadOwnTexts = languageLoader(I18n, otherLanguages);

/**
 * Loads all texts of a language, including those of the tools' part once that is loaded. Rejects when some can't be
 * loaded or take too long.
 */
export async function loadLanguage(code: string): Promise<void> {
  await Promise.all([loadOwnTexts(code), ConnectivityModule.loadLanguage(code)]);
  // The tools' part may have loaded meanwhile, with the texts of the previous language.
  await ConnectivityModule.loadLanguage(code);
}

/** Sets the language for everything that is rendered from now on. Load its texts first: see `loadLanguage`. */
export function setLanguage(code: string): void {
  const tag = tagOf(code);
  I18n.locale = code;
  locale.setLanguage(tag);
  makeRoomFor(tag);
  orderNumbersFor(tag);
}
