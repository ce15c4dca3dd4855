import { traitsOf } from "../settings/countries";
import { I18n } from "./I18n";

/** A country's name in the app's language, or else the back end's name for it, or else its code. */
export const countryName = (code: string, otherwise = code): string =>
  I18n.find(`country.${code}`) ?? otherwise;

/** The common label of states and cities in Hong Kong's Chinese. Elsewhere each has its own. */
export const districtName = (country: string): string | undefined =>
  traitsOf(country).callsAllDistricts && I18n.locale === "zh_hant" ? "地區" : undefined;

/** An address in one line. Sellers often lack a part of it. */
export const addressLine = (...parts: readonly (string | null | undefined)[]): string =>
  parts.filter((part) => part?.trim()).join(",");
