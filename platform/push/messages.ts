import * as Phone from "expo-notifications";

import { requestPermission } from "../notifications/permission";
import type { Push, PushData, PushMessage } from "./contract";

function messageOf({ request }: Phone.Notification): PushMessage | null {
  const { trigger, content } = request;
  if (!trigger || !("type" in trigger) || trigger.type !== "push") return null;
  return {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: dataOf(trigger, content),
  };
}

function dataOf(
  trigger: Phone.PushNotificationTrigger,
  content: Phone.NotificationContent,
): PushData {
  if (trigger.payload) {
    // On an iPhone the back end's data lies beside what the phone shows.
    const { aps: _shown, ...data } = trigger.payload;
    return data;
  }
  // Messages that Android itself has shown carry their data only in the raw message.
  return { ...trigger.remoteMessage?.data, ...content.data };
}

/** The tapped message that started the app. The phone also passes it to listeners at some point. */
let first: string | undefined;

/** On an iPhone a message that replaces an older one has the same identifier. */
const nameOf = ({ date, request }: Phone.Notification) => `${request.identifier} ${date}`;

/** What both phones do alike. */
export const messages: Omit<Push, "onReceivedInBackground"> = {
  isPermitted: async () => (await Phone.getPermissionsAsync()).granted,
  requestPermission,
  async deviceToken() {
    try {
      return String((await Phone.getDevicePushTokenAsync()).data);
    } catch {
      // A build without a push account has no token, and works without it.
      return "";
    }
  },
  async giveUpToken() {
    try {
      await Phone.unregisterForNotificationsAsync();
    } catch (failure) {
      // A build without a push account has none to give up.
      if ((failure as { code?: unknown }).code !== "E_REGISTRATION_FAILED") throw failure;
    }
  },
  async subscribeToTopic(topic) {
    await Phone.subscribeToTopicAsync(topic);
  },
  async unsubscribeFromTopic(topic) {
    await Phone.unsubscribeFromTopicAsync(topic);
  },
  async initialMessage() {
    const response = await Phone.getLastNotificationResponseAsync();
    first = response ? nameOf(response.notification) : undefined;
    return response && messageOf(response.notification);
  },
  onOpened(listener) {
    const subscription = Phone.addNotificationResponseReceivedListener(({ notification }) => {
      const message = nameOf(notification) === first ? null : messageOf(notification);
      if (message) listener(message);
    });
    return () => {
      subscription.remove();
    };
  },
  onReceived(listener) {
    const subscription = Phone.addNotificationReceivedListener((notification) => {
      const message = messageOf(notification);
      if (message) listener(message);
    });
    return () => {
      subscription.remove();
    };
  },
  onTokenChanged(listener) {
    const subscription = Phone.addPushTokenListener(({ data }) => {
      listener(String(data));
    });
    return () => {
      subscription.remove();
    };
  },
};
