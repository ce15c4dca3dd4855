import { combineFlows } from "../operators/combineFlows";
import { trackActions, trackAuthorizations, trackUsageViews } from "./flows/actions";
import { sendEvents } from "./flows/sendEvents";
import { trackNfcSettings, trackWrites } from "./flows/settings";

/** Tracks how members use their tools and the tools' pages, to help improve both. */
export const trackingFlows = combineFlows(
  sendEvents,
  trackActions,
  trackUsageViews,
  trackWrites,
  trackAuthorizations,
  trackNfcSettings,
);
