/** The app's languages, by the codes that phones store and our servers know, each with its tag for all others. */
export const languageTags = {
  en: "en",
  zh: "zh-Hans",
  id: "id",
  th: "th",
  ms: "ms",
  vi: "vi",
  fr: "fr",
  ar: "ar",
  zh_hant: "zh-Hant",
  hindi: "hi",
  te: "te",
  pt: "pt",
  es: "es",
} as const;

export type AppLanguage = keyof typeof languageTags;

/** English is built in; each other language has tables of its own. */
export type OtherLanguage = Exclude<AppLanguage, "en">;
