import { AccessibilityInfo } from "react-native";

import type { PageTitle } from "./contract";

export const pageTitle: PageTitle = {
  show: () => () => undefined,
  takeFocus: (title) => AccessibilityInfo.sendAccessibilityEvent(title, "focus"),
};
