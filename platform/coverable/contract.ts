import type { ViewProps } from "react-native";

export interface CoverableProps extends ViewProps {
  /**
   * Something lies over the view that has to be answered first. Neither the keyboard nor a screen reader can reach the
   * view; when it is uncovered, the focus returns to where it was.
   */
  isCovered: boolean;
  /** The view takes the focus when it appears. */
  takesFocus?: boolean;
}

/** Most waits are shorter. Nobody should see or hear of them, or lose the place where they were. */
export const quickMs = 200;

/**
 * Lies over the rest of its parent while a page waits. Neither fingers nor keys nor screen readers can press or change
 * what it covers; when it is gone, the focus returns to where it was.
 */
export interface ShadeProps extends ViewProps {
  /** Asked when the shade is gone. Phones would also focus what lies below another page or a dialog. */
  isPageInFront: () => boolean;
}
