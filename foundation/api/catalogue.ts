import { type Envelope, get, post } from "./http";
import { path } from "./path";

export interface CatalogueProduct {
  id: number | string;
  productName: string;
  name?: string | null;
  segmentName?: string;
  baretoolNum?: string;
  imgUrl?: string;
  gtin?: string;
  /** Average stars. */
  rating?: number;
  reviews?: number | null;
  price?: number | null;
  priceUnit?: string | null;
  sku?: number | string;
}

export interface CatalogueQuery {
  perPage: number;
  country: string;
  /** One of the three; a search can be for the hot ones. */
  hot?: "Y";
  segmentName?: string;
  searchName?: string;
}

export const catalogueApi = {
  getProductList: (query: CatalogueQuery) =>
    post<Envelope<{ content: CatalogueProduct[] }>>(
      "/product-service/productRating/productList",
      query,
    ),

  getRoughSegment: (country: string) =>
    get<Envelope<string[] | null>>(path`/product-service/productRating/${country}/getRoughSegment`),

  /** What the catalogue's search can find. */
  getProductNameAndSegmentName: (country: string) =>
    get<Envelope<string[] | null>>(
      path`/product-service/productRating/${country}/getProductNameAndSegmentName`,
    ),
};
