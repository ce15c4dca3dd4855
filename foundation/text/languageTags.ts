import { type AppLanguage, currentAppLanguageList } from "../settings/constants";

/** The app's codes that are no language tags. */
const tags: Readonly<Record<string, string>> = { zh: "zh-Hans", zh_hant: "zh-Hant", hindi: "hi" };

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

/** The app's own code for a language of the phone ("pt-BR"); none for those that it does not speak. */
export function languageOf(phoneTag: string): AppLanguage | undefined {
  const language = phoneTag.split("-")[0];
  const code = regionalLanguage(phoneTag) ?? (language === tags["hindi"] ? "hindi" : language);
  return currentAppLanguageList.find((known) => known === code);
}
