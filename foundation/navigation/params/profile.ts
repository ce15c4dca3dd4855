import type { ReactNode } from "react";

/** The legal text to read. Any other type, or none, shows the terms of use without a title. */
export type ClauseParams =
  | { type?: "tc" | "pp" | "pr" | "license" | "redeem" }
  /** The full-service terms of one registered tool. */
  | { type: "fs"; baretoolNum: string; serialNum: string };

/** How asking for the account's deletion has ended. `showDeletionResult` fills it in. */
export interface StatusParams {
  /** The member is logged off after a moment. */
  success?: boolean;
  title?: string;
  /** Stands below the picture. */
  renderButtons?: ReactNode;
}
