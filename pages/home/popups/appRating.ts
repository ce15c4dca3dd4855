import { myToolsApi } from "../../../foundation/api/myTools";
import { surveyApi } from "../../../foundation/api/surveys";
import { appSettings } from "../../../foundation/settings/appSettings";
import { keyValue } from "../../../platform/keyValue";
import { platformName } from "../../../platform/name";
import { storeRating } from "../../../platform/storeRating";
import type { PopupQueue } from "./popupQueue";

const ratedKey = "androidRate";
const declinedKey = "LastShowRateTime";
const dayMs = 86_400_000;

/** Only members with some experience are asked, once a day at most, and never again after they have rated. */
export async function offerRating(queue: PopupQueue, memberId: number): Promise<void> {
  try {
    const tools = (await myToolsApi.getConsumerTools(memberId)).data.data ?? [];
    if (tools.length < 2) return;
    const declined = Number(await keyValue.get(declinedKey));
    if (Date.now() - declined < dayMs || (await keyValue.get(ratedKey))) return;
    queue.offer({ kind: "rating" });
  } catch {
    // There are other days.
  }
}

const ignored = () => {
  // At worst the member is asked once more.
};

export function rateApp(stars: number): void {
  const rating = {
    platform: platformName,
    ratingContent: stars,
    terminalType: appSettings.appName,
  };
  surveyApi.saveAppRating(rating).catch(ignored);
  keyValue.set(ratedKey, "true").catch(ignored);
  if (stars > 3) storeRating.ask().catch(ignored);
}

export function declineRating(): void {
  keyValue.set(declinedKey, String(Date.now())).catch(ignored);
}
