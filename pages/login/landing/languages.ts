import { currentAppLanguageList, languageDict } from "../../../foundation/settings/constants";

const known: readonly string[] = currentAppLanguageList;

/** The app's own code for one of the phone's language tags ("pt-BR"). */
function codeOf(tag: string): string {
  const name = tag.toUpperCase();
  const language = tag.split("-")[0]!;
  if (name.includes("PT-PT")) return "es";
  if (language === "hi") return "hindi";
  if (name.includes("ZH-HANT") || name.includes("ZH-TW")) return "zh_hant";
  return language;
}

/** Display names of the languages that both the phone's owner and the app speak. */
export function offeredLanguages(deviceTags: readonly string[]): string[] {
  const spoken = deviceTags.map(codeOf).filter((code) => known.includes(code));
  const names = Object.keys(languageDict).filter((name) => spoken.includes(languageDict[name]!));
  return names.length > 0 ? names : ["English"];
}

export const languageName = (code: string): string =>
  Object.keys(languageDict).find((name) => languageDict[name] === code) ?? "";
