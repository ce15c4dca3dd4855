import { createContext } from "react";

import type { MessageBanner, MessageModal } from "../vocabulary/messages";

/** What the module tells the member at the moment, and what takes it away again. */
export interface Messages {
  banner?: MessageBanner;
  modal?: MessageModal;
  clearBanner: () => void;
  clearModal: () => void;
}

const nothing = () => undefined;

/** Whoever keeps the messages provides them around the module's navigator. */
export const ShownMessages = createContext<Messages>({
  clearBanner: nothing,
  clearModal: nothing,
});
