import type { ReactNode } from "react";

/** A row that is swiped to the left to reveal an action. The list keeps track of whether it is open. */
export interface SwipeRowProps {
  isOpen: boolean;
  /** Called when the row was swiped open or shut. A tap on an open row shuts it, too. */
  onTurn: (isOpen: boolean) => void;
  /** Rendered behind the right end of the row, as wide as it needs to be. */
  action: ReactNode;
  children: ReactNode;
}
