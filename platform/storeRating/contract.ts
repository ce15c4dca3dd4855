export interface StoreRating {
  /** Requests the store's own dialog. The store may show nothing, and never reports the member's answer. */
  ask(): Promise<void>;
  /** The store allows no star rating but its own. */
  readonly forbidsOwnStars: boolean;
}
