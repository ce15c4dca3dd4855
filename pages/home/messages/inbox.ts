import type { MessageKind, ServiceMessage } from "#/foundation/api/messages";
import type { UnreadList } from "#/foundation/store/records";
import { dateFormatMessage } from "#/foundation/text/dates";

/** The tabs of the inbox in the order of their labels. */
export const inboxTabs = [
  { kind: "", count: "total" },
  { kind: "MARKETING", count: "marketing" },
  { kind: "SERVICE", count: "service" },
  { kind: "SYSTEM", count: "system" },
] as const satisfies readonly { kind: MessageKind | ""; count: keyof UnreadList }[];

export interface InboxRow extends ServiceMessage {
  /** True as soon as the member opens the message here; `status` stays as it came. */
  read: boolean;
  time: string;
}

export const asRow = (message: ServiceMessage): InboxRow => ({
  ...message,
  read: message.status !== "N",
  time: dateFormatMessage(message.createDatetime) ?? "",
});

/** Sorts by `status`, not by `read`: a message must not jump away from under the finger when it is opened. */
export const unreadFirst = (rows: readonly InboxRow[]): InboxRow[] => [
  ...rows.filter(({ status }) => status === "N"),
  ...rows.filter(({ status }) => status !== "N"),
];

/** The counts after one message was read. */
export function countsAfterReading(
  counts: UnreadList,
  { msgType, messageType }: ServiceMessage,
): UnreadList {
  const tab = inboxTabs.find(({ kind }) => kind === (msgType ?? messageType));
  const unread = (tab && counts[tab.count]) ?? 0;
  if (!tab || unread <= 0) return counts;
  return { ...counts, [tab.count]: unread - 1, total: Math.max(0, (counts.total ?? 0) - 1) };
}
