import type { MessageKind, ServiceMessage } from "../../../foundation/api/messages";
import type { UnreadList } from "../../../foundation/store/records";
import { dateFormatMessage } from "../../../foundation/text/dates";

/** The tabs of the inbox in the order of their labels. */
export const inboxTabs = [
  { kind: "", count: "total" },
  { kind: "MARKETING", count: "marketing" },
  { kind: "SERVICE", count: "service" },
  { kind: "SYSTEM", count: "system" },
] as const satisfies readonly { kind: MessageKind | ""; count: keyof UnreadList }[];

export interface InboxRow extends ServiceMessage {
  read: boolean;
  time: string;
}

const asRow = (message: ServiceMessage): InboxRow => ({
  ...message,
  read: message.status !== "N",
  time: dateFormatMessage(message.createDatetime) ?? "",
});

const unreadFirst = (rows: readonly InboxRow[]) => [
  ...rows.filter(({ read }) => !read),
  ...rows.filter(({ read }) => read),
];

/** The list with one more page. Messages that arrived since have moved some rows onto it a second time. */
export function withPage(rows: readonly InboxRow[], page: readonly ServiceMessage[]): InboxRow[] {
  const repeated = new Set(page.map(({ id }) => id));
  return unreadFirst([...rows.filter(({ id }) => !repeated.has(id)), ...page.map(asRow)]);
}

export const withRead = (rows: readonly InboxRow[], id: InboxRow["id"]): InboxRow[] =>
  rows.map((row) => (row.id === id ? { ...row, read: true, status: "Y" } : row));

/** The counts after one message has been read, which may be known already. */
export function countsAfterReading(
  counts: UnreadList,
  { msgType, messageType }: ServiceMessage,
): UnreadList {
  const tab = inboxTabs.find(({ kind }) => kind === (msgType ?? messageType));
  const unread = (tab && counts[tab.count]) ?? 0;
  if (!tab || unread <= 0) return counts;
  return { ...counts, [tab.count]: unread - 1, total: Math.max(0, (counts.total ?? 0) - 1) };
}
