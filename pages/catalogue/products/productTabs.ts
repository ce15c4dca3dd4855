import { glyphs } from "#/assets/icons/glyphs";
import type { CatalogueQuery } from "#/foundation/api/catalogue";
import { I18n } from "#/foundation/text/I18n";
import type { TopTab } from "#/foundation/widgets/topTabs";

/** What the list shows. */
export interface ProductChoice {
  /** The tab's text, which also identifies it. */
  tab: string;
  /** The text of the search, which replaces the tab's products. Empty without a search. */
  search: string;
}

const allProducts = () => I18n.t("myTools.all");
const hotProducts = () => I18n.t("productCatalogue.hot");

export const firstChoice = (): ProductChoice => ({ tab: allProducts(), search: "" });

/** All products, the hot ones, and each segment that is sold in the member's country. */
export const productTabs = (segments: readonly string[]): readonly TopTab<string>[] =>
  [...new Set([allProducts(), hotProducts(), ...[...segments].sort()])].map((text) => ({
    name: text,
    text,
    glyph: text === hotProducts() ? glyphs.hot : undefined,
  }));

/** One page holds the whole list. */
export function productQuery({ tab, search }: ProductChoice, country: string): CatalogueQuery {
  const isHot = (search || tab) === hotProducts();
  const segmentName = tab === allProducts() ? "" : tab;
  return {
    perPage: 10_000,
    country,
    ...(search ? { searchName: search } : !isHot && { segmentName }),
    ...(isHot && { hot: "Y" }),
  };
}
