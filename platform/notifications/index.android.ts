import * as Phone from "expo-notifications";

import type { Notifications } from "./contract";
import { showOwn, watchTaps } from "./ownNotifications";
import { requestPermission } from "./permission";

export const notifications: Notifications = {
  configure(onOpened) {
    showOwn({ pushSetsBadge: true });
    // Android shows the permission dialog only once there is a channel.
    void Phone.setNotificationChannelAsync("default", {
      name: "Tradeloom",
      importance: Phone.AndroidImportance.DEFAULT,
    }).then(requestPermission);
    return watchTaps(onOpened);
  },
};
