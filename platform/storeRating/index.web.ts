import type { StoreRating } from "./contract";

// A browser has no store that could ask.
export const storeRating: StoreRating = { ask: () => Promise.resolve(), forbidsOwnStars: false };
