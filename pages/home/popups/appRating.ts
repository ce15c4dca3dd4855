import { myToolsApi } from "#/foundation/api/myTools";
import { surveyApi } from "#/foundation/api/surveys";
import { appSettings } from "#/foundation/settings/appSettings";
import { device } from "#/platform/device";
import { keyValue } from "#/platform/keyValue";
import { storeRating } from "#/platform/storeRating";

import type { PopupQueue } from "./popupQueue";

const ratedKey = "androidRate";
const lastOfferKey = "LastShowRateTime";
const dayMs = 86_400_000;

/** Asks members with two tools or more, once a day at most, and never again after they have rated. */
export async function offerRating(queue: PopupQueue, memberId: number): Promise<void> {
  try {
    const tools = (await myToolsApi.getConsumerTools(memberId)).data.data ?? [];
    if (tools.length < 2) return;
    const lastOffer = Number(await keyValue.get(lastOfferKey));
    if (Date.now() - lastOffer < dayMs) return;
    if (storeRating.forbidsOwnStars) {
      postponeRating();
      await storeRating.ask();
    } else if (!(await keyValue.get(ratedKey))) queue.offer({ kind: "rating" });
  } catch {
    // Another visit asks again.
  }
}

const ignored = () => {
  // At worst the member is asked once more.
};

export function rateApp(stars: number): void {
  const rating = {
    platform: device.os,
    ratingContent: stars,
    terminalType: appSettings.appName,
  };
  surveyApi.saveAppRating(rating).catch(ignored);
  keyValue.set(ratedKey, "true").catch(ignored);
  if (stars > 3) storeRating.ask().catch(ignored);
}

/** Asks again after a day at the earliest. */
export function postponeRating(): void {
  keyValue.set(lastOfferKey, String(Date.now())).catch(ignored);
}
