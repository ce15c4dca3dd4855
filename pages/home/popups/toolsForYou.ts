import { toolsForYouApi, type ToolsForYouCampaign } from "#/foundation/api/toolsForYou";
import { appSettings } from "#/foundation/settings/appSettings";
import { clipboard } from "#/platform/clipboard";
import { keyValue } from "#/platform/keyValue";

import type { PopupQueue } from "./popupQueue";

/** The campaigns whose pop-up this phone has dealt with, by id. */
type Seen = Readonly<Record<string, SeenCampaign>>;
interface SeenCampaign {
  /** The last period with a pop-up; -1 for a campaign that has only one. */
  popupPeriod: number;
  /** When it was first seen, and when it was shown again. Nothing reads these. */
  lastPopupTimestamp?: number;
  lastPopupTime?: number;
}

const weekMs = 7 * 86_400_000;

function periodAt(now: number, campaign: ToolsForYouCampaign): number {
  const { repeatToolsForYouPopup, toolsForYouPopupFrequency: weeks } = campaign;
  if (!repeatToolsForYouPopup || !weeks) return -1;
  const start = (campaign.unlimitedTime ? campaign.publishDatetime : campaign.startTime) ?? 0;
  return Math.trunc((now - start) / (weeks * weekMs)) + 1;
}

const isRunning = (now: number, { unlimitedTime, startTime, endTime }: ToolsForYouCampaign) =>
  Boolean(unlimitedTime) || ((startTime ?? 0) <= now && now <= (endTime ?? 0));

/** Whether the pop-up is due for one of the campaigns, and what to store about all of them. */
export function tellCampaigns(
  campaigns: readonly ToolsForYouCampaign[],
  seen: Seen,
  now: number,
): { isDue: boolean; seen: Seen } {
  const next: Record<string, SeenCampaign> = { ...seen };
  let isDue = false;
  for (const campaign of campaigns) {
    if (!campaign.showToolsForYouPopup) continue;
    const known = seen[campaign.id];
    const popupPeriod = periodAt(now, campaign);
    if (!known) {
      next[campaign.id] = { popupPeriod, lastPopupTimestamp: now };
      isDue ||= isRunning(now, campaign);
    } else if (popupPeriod > known.popupPeriod && isRunning(now, campaign)) {
      next[campaign.id] = { popupPeriod, lastPopupTime: now };
      isDue = true;
    }
  }
  return { isDue, seen: next };
}

/** In the environment `dev`, a date in the clipboard takes the place of today's, to try out later periods. */
async function currentTime(): Promise<number> {
  const copied =
    appSettings.currentEnv.env === "dev" ? Date.parse(await clipboard.readText()) : NaN;
  return Number.isNaN(copied) ? Date.now() : copied;
}

const seenKey = "ToolsForYou-Popup-Info";

export async function loadCampaigns(country: string): Promise<readonly ToolsForYouCampaign[]> {
  const reply = await toolsForYouApi.queryCampagin({
    triggerEvent: "CONSUMER_COMPLETE_TOOLS_FOR_YOU_JOURNEY",
    country,
    status: 1,
  });
  return reply.data.data ?? [];
}

/** Offers the pop-up if it is due. Once offered, it counts as shown. */
export async function offerInvitation(
  queue: PopupQueue,
  campaigns: readonly ToolsForYouCampaign[],
): Promise<void> {
  try {
    const stored = JSON.parse((await keyValue.get(seenKey)) || "{}") as Seen;
    const { isDue, seen } = tellCampaigns(campaigns, stored, await currentTime());
    await keyValue.set(seenKey, JSON.stringify(seen));
    if (isDue) queue.offer({ kind: "toolsForYou" });
  } catch {
    // The next visit of the home page asks again.
  }
}
