import type { ReactNode } from "react";

/**
 * Lets what it holds be enlarged with two fingers or a double tap, and be moved then. It takes the room that
 * its parent gives it.
 */
export interface ZoomProps {
  children: ReactNode;
  maxScale?: number;
  /** A sideways swipe over a picture that is not enlarged, for a row of pictures. */
  onSwipe?: (direction: "left" | "right") => void;
}
