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
