import { messageApi, type ServiceMessage } from "#/foundation/api/messages";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo, UnreadList } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

import { countsAfterReading, type InboxRow, inboxTabs } from "./inbox";

/** When the servers learnt of each message that was read here; `Infinity` until they know. */
const knownAt = new Map<ServiceMessage["id"], number>();

interface Wanted {
  kind: (typeof inboxTabs)[number]["kind"];
  page: number;
  perPage: number;
}

/**
 * A page of the inbox, and how many messages are unread. Both count what was read here, even if the servers didn't know
 * of it yet when they were asked.
 */
export async function loadMessages(
  { id, country }: Pick<ConsumerInfo, "id" | "country">,
  { kind, page, perPage }: Wanted,
) {
  const askedAt = performance.now();
  const { data } = await messageApi.getServiceMessageList({
    msgType: kind,
    userId: id,
    userType: "CONSUMER",
    country,
    language: I18n.locale,
    page,
    perPage,
  });
  const isNews = (at = -Infinity) => at >= askedAt;
  const { dataList, summaryInfo } = data;
  const messages = (dataList ?? []).map((message) =>
    isNews(knownAt.get(message.id)) ? { ...message, status: "Y" } : message,
  );
  if (!summaryInfo) return { messages };
  const { totalNum: total, systemNum, marketingNum, serviceNum } = summaryInfo;
  const unread: UnreadList = {
    total,
    system: systemNum,
    marketing: marketingNum,
    service: serviceNum,
  };
  // The servers may not know yet what was just read, so the lower count holds. New messages count the next time.
  if ([...knownAt.values()].some(isNews)) {
    const known = mainStore.getState().global.unreadList;
    for (const { count } of inboxTabs)
      unread[count] = Math.min(unread[count] ?? 0, known[count] ?? Infinity);
  }
  return { messages, unread };
}

/** Marks the rows that were read since they were loaded, even in another tab. */
export const withReadMarks = (rows: readonly InboxRow[]): InboxRow[] =>
  rows.map((row) => (knownAt.has(row.id) ? { ...row, read: true } : row));

/** For the labels of the inbox's tabs and the badge on the home page. */
export function storeUnread(unread: UnreadList): void {
  mainStore.dispatch(appActions.setUnreadList(unread));
  mainStore.dispatch(appActions.setUnreadMessageAmount(unread.total ?? 0));
}

/** Marks a message as read, here and on the servers. If they can't be reached, it is unread again at the next load. */
export async function markRead(message: ServiceMessage): Promise<void> {
  const { global, login } = mainStore.getState();
  mainStore.dispatch(appActions.setUnreadList(countsAfterReading(global.unreadList, message)));
  mainStore.dispatch(appActions.setUnreadMessageAmount(Math.max(0, login.unreadMessageAmount - 1)));
  knownAt.set(message.id, Infinity);
  try {
    await messageApi.updateServiceMessage(message.id, { status: "Y" });
    knownAt.set(message.id, performance.now());
  } catch {
    knownAt.delete(message.id);
  }
}
