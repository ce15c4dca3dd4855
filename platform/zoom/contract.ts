import type { ReactNode } from "react";

/** Lets its children be zoomed with two fingers or a double tap, and then be moved. It fills its parent. */
export interface ZoomProps {
  children: ReactNode;
  maxScale?: number;
  /** Called for a horizontal swipe over a picture that is not enlarged, for a row of pictures. */
  onSwipe?: (direction: "left" | "right") => void;
}
