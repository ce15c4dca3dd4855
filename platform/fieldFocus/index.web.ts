import type { FocusField } from "./contract";

export const focusField: FocusField = (field) => {
  const element = field as unknown as HTMLElement;
  // Browsers scroll to what gets the focus, but not to what has it already.
  element.scrollIntoView({ block: "center" });
  element.focus({ preventScroll: true });
};
