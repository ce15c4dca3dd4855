import type { MessageKind, ServiceMessage } from "../../api/messages";

/** A message of the inbox, or what a push message tells of one. */
export interface OpenedMessage extends Pick<ServiceMessage, "content" | "id"> {
  messageType?: MessageKind;
}

/** Somebody from the phone's address book. */
export interface ReferralContact {
  displayName: string;
  /** As written there. */
  cellphone: string;
}
