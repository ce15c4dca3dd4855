import { type MatchingProduct, productApi } from "#/foundation/api/products";
import { parseProductDetails, type ProductDetails } from "#/foundation/products/productDetails";

interface Question {
  baretoolNum: string;
  country: string;
  /** The product was found among the tools for the member. */
  toolsForYouId?: number | string;
}

export interface LoadedDetails extends ProductDetails {
  price?: number | null;
  /** Vacuums and adapters. Only a tool for the member comes with them. */
  matching?: MatchingProduct[];
}

/** What is known of a product; all of it or, when anything fails, nothing. */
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
