import { I18n } from "./I18n";

/** A country's name in the app's language, else as the back end calls it, else its code. */
export const countryName = (code: string, otherwise = code): string =>
  I18n.find(`country.${code}`) ?? otherwise;
