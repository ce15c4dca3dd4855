import type { Locale } from "./contract";

const languageTags = typeof navigator === "undefined" ? ["en"] : navigator.languages;

export const locale: Locale = {
  languageTags: languageTags.length > 0 ? languageTags : ["en"],
  region: new Intl.Locale(languageTags[0] ?? "en").region ?? null,
  timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
};
