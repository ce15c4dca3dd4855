import type { ReactNode } from "react";

/** Lets its one child be enlarged with two fingers or a double tap, and be moved then. */
export interface ZoomProps {
  children: ReactNode;
  maxScale?: number;
  /** Sideways swipes of a child that is not enlarged, for a row of pictures. */
  onSwipe?: (direction: "left" | "right") => void;
  onTap?: () => void;
}
