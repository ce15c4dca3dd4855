import { type AppLanguage, languageTags } from "#/common/text/languages";

import { currentAppLanguageList } from "../settings/constants";

const tags: Readonly<Record<string, string>> = languageTags;

export const tagOf = (code: string): string => tags[code] ?? code;

/** What the app speaks on a phone with one of these in its language tag. */
const regional: Readonly<Record<string, AppLanguage>> = {
  "PT-PT": "es",
  "ZH-HANT": "zh_hant",
  "ZH-TW": "zh_hant",
};

export function regionalLanguage(phoneTag: string): AppLanguage | undefined {
  const tag = phoneTag.toUpperCase();
  return Object.entries(regional).find(([part]) => tag.includes(part))?.[1];
}

/** The app's own code for a language of the phone ("pt-BR") or a stored one; none for those that it does not speak. */
export function languageOf(phoneTag: string): AppLanguage | undefined {
  const language = phoneTag.split("-")[0];
  return (
    regionalLanguage(phoneTag) ??
    currentAppLanguageList.find((code) => code === language || tags[code] === language)
  );
}
