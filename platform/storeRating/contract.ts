export interface StoreRating {
  /** The store's own dialog. The store may show nothing, and never says what the member answered. */
  ask(): Promise<void>;
  /** The store wants to be the only one that asks for stars. */
  readonly forbidsOwnStars: boolean;
}
