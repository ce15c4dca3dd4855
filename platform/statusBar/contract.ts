import type { ReactNode } from "react";

/** Keeps the whole app clear of the phone's system bars; a browser's frame has none. */
export interface ClearOfBarsProps {
  children: ReactNode;
}
