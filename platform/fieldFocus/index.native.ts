import { AccessibilityInfo, type HostInstance } from "react-native";

import { keyboard } from "../keyboard";
import type { FocusField } from "./contract";

/** Above the field, for its label. */
const room = 80;

export const focusField: FocusField = (field, form) => {
  // React Native's types lack it.
  const { getInnerViewRef } = form as unknown as { getInnerViewRef: () => HostInstance };
  field.measureLayout(getInnerViewRef(), (_x, y) =>
    // At once: screen readers look for the field where it is now.
    form.scrollTo({ y: Math.max(0, y - room), animated: false }),
  );
  if ("isFocused" in field) {
    field.focus();
  } else {
    keyboard.hide();
    AccessibilityInfo.sendAccessibilityEvent(field, "focus");
  }
};
