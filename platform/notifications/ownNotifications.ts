import * as Phone from "expo-notifications";

/** Whether the app itself has put it up. */
const isLocal = ({ request }: Phone.Notification) =>
  !(request.trigger && "type" in request.trigger && request.trigger.type === "push");

/** A push message that arrives while the app is in front is the app's own affair, and shows at most on its icon. */
export function showOwn({ pushSetsBadge }: { pushSetsBadge: boolean }): void {
  Phone.setNotificationHandler({
    async handleNotification(notification) {
      const isOwn = isLocal(notification);
      return {
        shouldShowBanner: isOwn,
        shouldShowList: isOwn,
        shouldPlaySound: isOwn,
        shouldSetBadge: isOwn || pushSetsBadge,
      };
    },
  });
}

/** Tells the data of every one that the member taps, also of the one that started the app. Returns what ends that. */
export function watchTaps(onOpened: (data: Record<string, unknown>) => void): () => void {
  const open = (response: Phone.NotificationResponse | null) => {
    const data =
      response && isLocal(response.notification) && response.notification.request.content.data;
    if (data) onOpened(data);
  };
  open(Phone.getLastNotificationResponse());
  const subscription = Phone.addNotificationResponseReceivedListener(open);
  return () => {
    subscription.remove();
  };
}
