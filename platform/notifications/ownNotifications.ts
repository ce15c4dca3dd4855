import * as Phone from "expo-notifications";

/** Whether the app itself has created it. */
const isLocal = ({ request }: Phone.Notification) =>
  !(request.trigger && "type" in request.trigger && request.trigger.type === "push");

/** The app handles push messages that arrive while it is in front, so the phone shows at most their badge. */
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

/**
 * Calls the listener with the data of every notification that the member taps, including the one that started the app.
 * Returns the unsubscribe function.
 */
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
