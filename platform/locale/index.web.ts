import type { Locale } from "./contract";

const languageTags = typeof navigator === "undefined" ? ["en"] : navigator.languages;

export const locale: Locale = {
  languageTags: languageTags.length > 0 ? languageTags : ["en"],
  region: new Intl.Locale(languageTags[0] ?? "en").region ?? null,
  // The browser's first date format takes it long, so no start should wait for one.
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone;
  },
  setLanguage: (languageTag) => {
    document.documentElement.lang = languageTag;
  },
};
