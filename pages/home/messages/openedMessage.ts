import type { MessageKind } from "../../../foundation/api/messages";
import type { OpenedMessage } from "../../../foundation/navigation/params/home";
import type { NotificationMessage } from "../../../foundation/store/records";

const kinds: readonly MessageKind[] = ["MARKETING", "SERVICE", "SYSTEM"];

/** What the data of a push message say of the message to show. Its page stays empty for one of no known kind. */
export const openedMessage = ({
  id,
  content,
  messageType,
}: NotificationMessage): OpenedMessage => ({
  id: typeof id === "number" ? id : textOf(id),
  content: textOf(content),
  messageType: kinds.find((kind) => kind === messageType),
});

const textOf = (value: unknown) => (typeof value === "string" ? value : "");
