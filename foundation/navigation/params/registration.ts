import type { SellerRecord } from "../../api/registration";
import type { TextKey } from "../../text/I18n";

export interface ErrorParams {
  /** The general text without one. */
  errorMessage?: TextKey;
  /** A scanned text that no screen knows what to do with. */
  scanResult?: string;
}

/** A seller of the list, or one that the member has typed. */
export type SellerSelection =
  | { type: "select"; value: SellerRecord }
  | { type: "input"; value: string };
