import { country } from "../../i18n/en/country";

/** The countries that have a name in the app's texts. */
export const namedCountryCodes = Object.keys(country) as readonly string[];

/** The countries whose members may log in. */
export const ROW = namedCountryCodes;

/** Countries with prices in the catalogue, sellers to choose from and gifts by e-mail. */
export const RAF: readonly string[] = ["ZA", "KE", "TN", "NG", "MA"];
