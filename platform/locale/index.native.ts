import { getCalendars, getLocales } from "expo-localization";

import type { Locale } from "./contract";

const locales = getLocales();

export const locale: Locale = {
  languageTags: locales.map(({ languageTag }) => languageTag),
  region: locales[0]?.regionCode ?? null,
  timeZone: getCalendars()[0]?.timeZone ?? "UTC",
  // Texts are drawn and read out by the phone's own language.
  setLanguage: () => undefined,
};
