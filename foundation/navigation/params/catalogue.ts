/** A product with videos. A registered tool has its own `name`. */
export interface FilmedProduct {
  gtin?: string | null;
  name?: string | null;
  productName?: string;
}

export interface ProductReviewParams {
  /** A product of the catalogue, or the one that a member's review is about. */
  item: { productName?: string; segmentName?: string | null; imgUrl?: string | null };
  /** Opened from the member's own reviews; a button then leads on to the catalogue. */
  fromReviewed: boolean;
}
