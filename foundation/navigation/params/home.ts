import type { ServiceMessage } from "../../api/messages";

/** A message of the inbox, or the id of one whose notification was tapped. */
export type MessageParams =
  | { item: Pick<ServiceMessage, "content" | "id" | "messageType"> }
  | { id: number | string };

/** Somebody from the phone's address book. */
export interface ReferralContact {
  displayName: string;
  /** As written there. */
  cellphone: string;
}
