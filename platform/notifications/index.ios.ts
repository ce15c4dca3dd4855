import * as Phone from "expo-notifications";

import { appState } from "../appState";
import type { Notifications } from "./contract";
import { showOwn, watchTaps } from "./ownNotifications";
import { requestPermission } from "./permission";

/** An iPhone keeps the badge that a message has put on the app's icon until the app clears it. */
async function clearBadge(): Promise<void> {
  if ((await Phone.getBadgeCountAsync()) > 0) await Phone.setBadgeCountAsync(0);
}

const ignored = (failure: unknown) => {
  console.warn("The phone refuses a call about notifications.", failure);
};

export const notifications: Notifications = {
  configure(onOpened) {
    showOwn({ pushSetsBadge: false });
    requestPermission().catch(ignored);
    const seen = () => {
      if (appState.current() === "active") clearBadge().catch(ignored);
    };
    seen();
    const endWatch = appState.watch(seen);
    const endTaps = watchTaps(onOpened);
    return () => {
      endWatch();
      endTaps();
    };
  },
};
