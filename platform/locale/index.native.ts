import { getCalendars, getLocales } from "expo-localization";

import type { Locale } from "./contract";

const locales = getLocales();

export const locale: Locale = {
  languageTags: locales.map(({ languageTag }) => languageTag),
  region: locales[0]?.regionCode ?? null,
  timeZone: getCalendars()[0]?.timeZone ?? "UTC",
  // Phones draw and read texts by their own language setting.
  setLanguage: () => undefined,
};
