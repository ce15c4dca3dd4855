import type { ConsumerTool } from "../../api/myTools";

/** A model, as far as the page that leads to its details knows it. */
export interface ProductModel {
  productName?: string;
  baretoolNum?: string;
  productImage?: string | null;
  segmentName?: string | null;
}

/** A tool of the member's list, with the names that `ProductInfo` and the product's details read. */
export interface RegisteredTool extends ConsumerTool {
  productName: string;
  imgUrl?: string | null;
}

export interface ProductDetailParams {
  /** Only a registered tool has a `purchaseDate`, be it empty. */
  toolData: ProductModel | RegisteredTool;
  toolsForYouId?: number | string;
}

export interface FeaturePageParams {
  /** Which feature's pictures; others than the app's own have none. */
  featureType: string;
  title: string;
}
