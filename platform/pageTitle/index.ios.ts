import { AccessibilityInfo } from "react-native";

import type { PageTitle } from "./contract";

/** How long a page slides in. Any earlier VoiceOver would look for the title at its old position. */
const arrivalMs = 500;

export const pageTitle: PageTitle = {
  show: () => () => undefined,
  takeFocus(title) {
    const arrival = setTimeout(
      () => AccessibilityInfo.sendAccessibilityEvent(title, "focus"),
      arrivalMs,
    );
    return () => clearTimeout(arrival);
  },
};
