import { analytics } from "#/platform/analytics";
import type { AnalyticsData } from "#/platform/analytics/contract";

import { appSettings } from "../settings/appSettings";

/** Called once per start. Anything that was tracked before is sent then. */
export function initTealium(): void {
  try {
    analytics.start(appSettings.currentEnv.tealium);
    console.log("Tealium initialize success");
  } catch (error) {
    // The app works without analytics.
    console.warn("Tealium initialize failed", error);
  }
}

export function onTrackView(name: string, data?: AnalyticsData): void {
  console.log(`Tealium track view: ${name}`);
  analytics.view(name, data);
}

/** `data` names the `category`, and where it applies a `label` and the `screenName`. */
export function onTrackEvent(name: string, data?: AnalyticsData): void {
  analytics.event(name, data);
}
