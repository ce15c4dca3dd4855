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
 * Fetches all that the app needs to speak a language, the tools' part included once that is there. It fails when
 * something of it cannot be had or comes too late.
 */
export async function loadLanguage(code: string): Promise<void> {
  await Promise.all([loadOwnTexts(code), ConnectivityModule.loadLanguage(code)]);
  // The tools' part may have come meanwhile, with the texts of the language before.
  await ConnectivityModule.loadLanguage(code);
}

/** Whatever is drawn from now on is in this language. Its texts have to be there: see `loadLanguage`. */
export function setLanguage(code: string): void {
  const tag = tagOf(code);
  I18n.locale = code;
  locale.setLanguage(tag);
  makeRoomFor(tag);
  orderNumbersFor(tag);
}
