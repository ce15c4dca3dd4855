import type { StoreRating } from "./contract";
import { ask } from "./question";

export const storeRating: StoreRating = { ask, forbidsOwnStars: true };
