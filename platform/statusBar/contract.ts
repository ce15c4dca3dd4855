import type { ReactNode } from "react";

export interface StatusBarProps {
  /** The colour of its icons. */
  content: "dark" | "light";
  hidden?: boolean;
}

/** Keeps the whole app clear of the phone's system bars; a browser's frame has none. */
export interface ClearOfBarsProps {
  children: ReactNode;
}
