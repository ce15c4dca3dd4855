import { host } from "../host/host";
import { Logger } from "../link/logger";
import type { AnalyticsClient } from "../state/environment";
import { wordsOf } from "../vocabulary/words";

/** "toolDetailsPage" and "tool_details page" both give "Tool Details Page". */
const startCase = (name: string): string =>
  wordsOf(name)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(" ");

/** Passes views and events of the module's pages to the host, which counts them with its own. */
export const analyticsClient: AnalyticsClient = {
  trackView(name, data) {
    Logger.debug(`on track view ${startCase(name)}`);
    host.options?.onTrackView?.(startCase(name), data);
  },
  trackEvent(name, data) {
    Logger.debug(`on track event ${startCase(name)}`);
    host.options?.onTrackEvent?.(startCase(name), { ...data, label: "Connectivity" });
  },
};
