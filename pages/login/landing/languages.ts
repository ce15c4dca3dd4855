import { languageDict } from "#/foundation/settings/constants";
import { languageOf } from "#/foundation/text/languageTags";

/** Display names of the languages that both the phone's owner and the app speak. */
export function offeredLanguages(deviceTags: readonly string[]): string[] {
  const spoken = deviceTags.map(languageOf);
  const names = Object.keys(languageDict).filter((name) => spoken.includes(languageDict[name]!));
  return names.length > 0 ? names : ["English"];
}

export const languageName = (code: string): string =>
  Object.keys(languageDict).find((name) => languageDict[name] === code) ?? "";
