import { combineFlows } from "../operators/combineFlows";
import { trackActions, trackAuthorizations, trackUsageViews } from "./flows/actions";
import { sendEvents } from "./flows/sendEvents";
import { trackNfcSettings, trackWrites } from "./flows/settings";

/** What members do with their tools and the tools' pages, for those who make these. */
export const trackingFlows = combineFlows(
  sendEvents,
  trackActions,
  trackUsageViews,
  trackWrites,
  trackAuthorizations,
  trackNfcSettings,
);
