import { isAvailableAsync, requestReview } from "expo-store-review";

export async function ask(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
