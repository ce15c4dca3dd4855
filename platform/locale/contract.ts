export interface Locale {
  /** Language tags in the member's order of preference, at least one: "pt-BR", "en". */
  languageTags: readonly string[];
  /** Region of the phone's settings, two capital letters; null when there is none. */
  region: string | null;
  timeZone: string;
  /** Tells by its tag in which language the app is: readers speak by it, and Han letters have forms of their own in each. */
  setLanguage(languageTag: string): void;
}
