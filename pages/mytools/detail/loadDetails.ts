import { type MatchingProduct, productApi } from "#/foundation/api/products";
import { parseProductDetails, type ProductDetails } from "#/foundation/products/productDetails";

interface Question {
  baretoolNum: string;
  country: string;
  /** Set if the product was found by "Tools for you". */
  toolsForYouId?: number | string;
}

export interface LoadedDetails extends ProductDetails {
  price?: number | null;
  /** Vacuums and adapters, which only products from "Tools for you" come with. */
  matching?: MatchingProduct[];
}

/** Loads all that is known of a product. Fails if any part of it can't be loaded. */
export async function loadDetails({
  baretoolNum,
  country,
  toolsForYouId,
}: Question): Promise<LoadedDetails> {
  const [{ text, matching }, products] = await Promise.all([
    toolsForYouId ? toolForYou(baretoolNum, toolsForYouId) : product(baretoolNum),
    productApi.getProductListByBaretool(baretoolNum, country),
  ]);
  return { ...parseProductDetails(text ?? ""), matching, price: products.data.data?.[0]?.price };
}

interface Answer {
  text?: string | null;
  matching?: MatchingProduct[];
}

async function product(baretoolNum: string): Promise<Answer> {
  return { text: (await productApi.getProductDetail(baretoolNum)).data.data };
}

async function toolForYou(baretoolNum: string, id: number | string): Promise<Answer> {
  const { data } = (await productApi.getToolsForYouProductDetail(baretoolNum, id)).data;
  return { text: data?.text, matching: data?.productInfos ?? [] };
}
