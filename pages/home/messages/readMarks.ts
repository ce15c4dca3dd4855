import { messageApi, type ServiceMessage } from "#/foundation/api/messages";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo, UnreadList } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

import { countsAfterReading, type inboxTabs } from "./inbox";

/** A list that is asked for before the servers have these would show the messages as unread. */
let marking: Promise<unknown> = Promise.resolve();

interface Wanted {
  kind: (typeof inboxTabs)[number]["kind"];
  page: number;
  perPage: number;
}

/** A page of the inbox, and how many messages are unread. */
export async function loadMessages(
  { id, country }: Pick<ConsumerInfo, "id" | "country">,
  { kind, page, perPage }: Wanted,
) {
  await marking;
  const { data } = await messageApi.getServiceMessageList({
    msgType: kind,
    userId: id,
    userType: "CONSUMER",
    country,
    language: I18n.locale,
    page,
    perPage,
  });
  const messages = data.dataList ?? [];
  if (!data.summaryInfo) return { messages };
  const { totalNum: total, systemNum, marketingNum, serviceNum } = data.summaryInfo;
  const unread: UnreadList = {
    total,
    system: systemNum,
    marketing: marketingNum,
    service: serviceNum,
  };
  return { messages, unread };
}

/** For the labels of the inbox's tabs and the badge on the home page. */
export function storeUnread(unread: UnreadList): void {
  mainStore.dispatch(appActions.setUnreadList(unread));
  mainStore.dispatch(appActions.setUnreadMessageAmount(unread.total ?? 0));
}

/** Marks a message as read on the servers. If they can't be reached, it is unread again at the next load. */
export function markRead(message: ServiceMessage): void {
  const { unreadMessageAmount } = mainStore.getState().login;
  mainStore.dispatch(appActions.setUnreadMessageAmount(Math.max(0, unreadMessageAmount - 1)));
  const mark = messageApi.updateServiceMessage(message.id, { status: "Y" }).then(() => {
    const { unreadList } = mainStore.getState().global;
    mainStore.dispatch(appActions.setUnreadList(countsAfterReading(unreadList, message)));
  });
  marking = Promise.allSettled([marking, mark]);
}
