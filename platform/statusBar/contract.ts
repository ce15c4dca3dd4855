import type { ReactNode } from "react";

export interface StatusBarProps {
  /** Colour of its signs. */
  content: "dark" | "light";
  hidden?: boolean;
}

/** Holds the whole app clear of the phone's own bars; a browser's frame has none. */
export interface ClearOfBarsProps {
  children: ReactNode;
}
