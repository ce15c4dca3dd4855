import { languageLoader } from "#/common/text/languageLoader";
import type { TextKeyOf } from "#/common/text/tables";
import {
  addTexts,
  type TextParams,
  type Texts,
  textsIn,
  type TextTables,
} from "#/common/text/texts";

import { en, type ModuleEnglish } from "../i18n/en";
import { otherLanguages } from "../i18n/languages";
import { host } from "./host";

/** Names a text of the module. The compiler knows them all. */
export type ModuleTextKey = TextKeyOf<ModuleEnglish>;

const SECTION = "connectivity";

// This file loads after the host has handed over its texts. A test without a host reads English.
const tables: TextTables = host.options?.I18n ?? { locale: "en", translations: {} };
addTexts(tables, "en", { [SECTION]: en });
const texts = textsIn<ModuleEnglish>(tables, SECTION);

/** Every text that the module shows comes from here. */
export const tc: Texts<ModuleEnglish>["t"] = (key, params) => texts.t(key, params);

/** For keys made at run time: `undefined` when no table holds such a text. */
export const findText = (key: string, params?: TextParams) => texts.find(key, params);

host.loadLanguage = languageLoader(tables, otherLanguages, SECTION);

/**
 * Fetches the texts in the member's language. The module's pages wait for them as they do for their own code, so that
 * nobody sees English first. If the texts can't be fetched, the pages are in English.
 */
export async function loadTexts(): Promise<void> {
  const { locale } = tables;
  try {
    await host.loadLanguage(locale);
  } catch (failure) {
    console.warn(`[I18n] The tools have no texts for ${locale}`, failure);
  }
}
