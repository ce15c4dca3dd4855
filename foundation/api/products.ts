import { type Envelope, get, post } from "./http";
import { path } from "./path";

/** What is known of a product by its bare-tool number or the code on its box. */
export interface MasterProduct {
  battery?: boolean;
  charger?: boolean;
  segment?: { name?: string } | null;
  productName?: string;
  img_url?: string;
  bu?: string;
  /** 1 for heavy-duty tools. */
  isHeavyDuty?: number | null;
  countryOfOrigin?: string | null;
  price?: number | null;
  /** JSON text of three lists: technical data, features, contents of the box. */
  techinfo?: string | null;
}

/** A vacuum or an adapter that goes with a product. */
export interface MatchingProduct extends Pick<MasterProduct, "segment" | "img_url"> {
  productName: string;
  baretoolNum: string;
}

export const productApi = {
  /** JSON text of three lists: technical data, features, items included. */
  getProductDetail: (baretoolNumber: string) =>
    get<Envelope<string | null>>(path`/product-service/product/info/${baretoolNumber}`),

  getToolsForYouProductDetail: (baretoolNumber: string, toolsForYouId: number | string) =>
    get<Envelope<{ text?: string | null; productInfos?: MatchingProduct[] | null } | null>>(
      path`/product-service/tools-for-you/info/${baretoolNumber}/${toolsForYouId}`,
    ),

  /** The language is the code of `translate`. */
  getVideoList: (request: { ean?: string | null; language: string }) =>
    post<Envelope<unknown[] | null>>("/product-service/product/getvideo", request),

  getProductListByBaretool: (baretoolNumber: string, country: string) =>
    get<Envelope<MasterProduct[] | null>>(
      path`/masterdata-service/external/productInfo/${baretoolNumber}/${country}/bareToolAndCountry`,
    ),

  /** An empty record in place of the envelope, or nothing at all: no such box. */
  getBoxProductInfo: (code: string, country: string) =>
    get<Partial<Envelope<MasterProduct | null>>>(
      path`/masterdata-service/external/productInfo/${code}/byQrCode`,
      { params: { country }, mayBeEmpty: true },
    ),

  getSegment: (query: object) => post("/masterdata-service/segment/find", query),
};
