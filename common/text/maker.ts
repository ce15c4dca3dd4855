/**
 * The maker's names that even the first pages need. More of them are in names.ts, those in other languages in
 * translatedNames.ts.
 */
export const maker = "Tavik";

/** Holds the rights in the app; its name does not mention a country. */
export const company = "Tavik Power Tools Ltd.";

/** A sample name of a member's company. */
export const sampleCompany = "Tavik Power Tools (Malaysia) Sdn. Bhd.";

/** Where members in China find the maker in WeChat. */
export const wechatAccount = "塔维克电动工具";

/** For the tools and accounts of members in China. */
export const chinaHotline = "400-000-0103";
