import type { View } from "react-native";

export interface PageTitle {
  /** Tells which page is in front, where the platform shows it outside of the app. Returns what ends that. */
  show(title: string): () => void;
  /**
   * Leads those who hear or type to the title of a page that has just come, unless they are at work elsewhere. Returns what
   * ends that where it takes a while.
   */
  takeFocus(title: View): void | (() => void);
}
