export interface Locale {
  /** The member's language tags in order of preference, at least one: "pt-BR", "en". */
  languageTags: readonly string[];
  /** The region in the phone's settings, two capital letters; null when there is none. */
  region: string | null;
  timeZone: string;
  /**
   * Sets the language of the page: screen readers choose their voice by it, and browsers the regional forms of Han
   * characters.
   */
  setLanguage(languageTag: string): void;
}
