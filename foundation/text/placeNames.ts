import { traitsOf } from "../settings/countries";
import { I18n } from "./I18n";

/** A country's name in the app's language, else as the back end calls it, else its code. */
export const countryName = (code: string, otherwise = code): string =>
  I18n.find(`country.${code}`) ?? otherwise;

/** What Hong Kong's Chinese calls states and cities alike. Elsewhere each has a name of its own. */
export const districtName = (country: string): string | undefined =>
  traitsOf(country).callsAllDistricts && I18n.locale === "zh_hant" ? "地區" : undefined;
