import type { View } from "react-native";

export interface PageTitle {
  /**
   * Shows the name of the current page where the platform has a place for it outside the app. Returns the function that
   * removes it.
   */
  show(title: string): () => void;
  /**
   * Moves the focus of keyboards and screen readers to the title of a new page, unless it is in use elsewhere. Returns
   * a cancel function where it takes a while.
   */
  takeFocus(title: View): void | (() => void);
}
