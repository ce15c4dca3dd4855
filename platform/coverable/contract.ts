import type { ViewProps } from "react-native";

export interface CoverableProps extends ViewProps {
  /**
   * Something lies over the view that is to be answered first. Neither the keyboard nor a screen reader gets into it,
   * and when it is free again, the focus is back where it was.
   */
  isCovered: boolean;
  /** The view takes the focus when it appears. */
  takesFocus?: boolean;
}
