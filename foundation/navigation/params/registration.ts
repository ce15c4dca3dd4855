import type { SellerRecord } from "../../api/registration";

export interface ErrorParams {
  /** A text key; the general text without one. */
  errorMessage?: string;
  /** A scanned text that no screen knows what to do with. */
  scanResult?: string;
}

/** A seller of the list, or one that the member has typed. */
export type SellerSelection =
  | { type: "select"; value: SellerRecord }
  | { type: "input"; value: string };
