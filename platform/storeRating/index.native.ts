import { isAvailableAsync, requestReview } from "expo-store-review";

import type { StoreRating } from "./contract";

export const storeRating: StoreRating = {
  async ask() {
    if (await isAvailableAsync()) await requestReview();
  },
};
