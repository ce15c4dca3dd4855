import type { Locale } from "./contract";

const languageTags = typeof navigator === "undefined" ? ["en"] : navigator.languages;

export const locale: Locale = {
  languageTags: languageTags.length > 0 ? languageTags : ["en"],
  region: new Intl.Locale(languageTags[0] ?? "en").region ?? null,
  // Computed on first use: the first date format is slow in browsers, and would delay the start.
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone;
  },
  setLanguage: (languageTag) => {
    document.documentElement.lang = languageTag;
  },
};
