import type { ReactNode } from "react";

/** A row that is pushed to the left to uncover what can be done with it. Open or not is for the list to keep. */
export interface SwipeRowProps {
  isOpen: boolean;
  /** Somebody has pushed the row open or shut. A tap on an open row shuts it, too. */
  onTurn: (isOpen: boolean) => void;
  /** Lies behind the right end of the row, as wide as it needs to be. */
  action: ReactNode;
  children: ReactNode;
}
