/**
 * What the first pages, too, call the maker. More of its names stand in names.ts, those in other languages in
 * translatedNames.ts.
 */
export const maker = "Tavik";

/** Holds the rights in the app; its name has no country in it. */
export const company = "Tavik Power Tools Ltd.";

/** An example for the name of a member's company. */
export const sampleCompany = "Tavik Power Tools (Malaysia) Sdn. Bhd.";

/** Where members in China find the maker in WeChat. */
export const wechatAccount = "塔维克电动工具";

/** For tools and accounts of members in China. */
export const chinaHotline = "400-000-0103";
