import { eventCategoryObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";

/** `label` is what was chosen; null for a question that did not have to be asked. */
export const track = (event: string, label: string | null) =>
  onTrackEvent(event, { category: eventCategoryObject.toolsForYou, label });
