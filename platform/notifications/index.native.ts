import * as Phone from "expo-notifications";

import type { Notifications } from "./contract";

const isLocal = ({ request }: Phone.Notification) =>
  !(request.trigger && "type" in request.trigger && request.trigger.type === "push");

export const notifications: Notifications = {
  configure(onOpened) {
    Phone.setNotificationHandler({
      // A push message that arrives while the app is in front is the app's own affair.
      handleNotification: async (notification) => ({
        shouldShowBanner: isLocal(notification),
        shouldShowList: isLocal(notification),
        shouldPlaySound: isLocal(notification),
        shouldSetBadge: true,
      }),
    });
    const open = (response: Phone.NotificationResponse | null) => {
      const data =
        response && isLocal(response.notification) && response.notification.request.content.data;
      if (data) onOpened(data);
    };
    // Android shows its permission dialog only once there is a channel.
    void Phone.setNotificationChannelAsync("default", {
      name: "Tradeloom",
      importance: Phone.AndroidImportance.DEFAULT,
    }).then(() => Phone.requestPermissionsAsync());
    open(Phone.getLastNotificationResponse());
    const subscription = Phone.addNotificationResponseReceivedListener(open);
    return () => {
      subscription.remove();
    };
  },
};
