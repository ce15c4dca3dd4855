import { device } from "../device";
import { permissions } from "../permissions";
import { permissionNames } from "../permissions/contract";
import { phoneSignals } from "../standIn";
import type { Push } from "./contract";

export const push: Push = {
  isPermitted: async () => (await permissions.check(permissionNames.notifications)) === "granted",
  async requestPermission() {
    const [answer] = await permissions.request([permissionNames.notifications]);
    return answer === "granted";
  },
  deviceToken: async () => `browser-${device.uniqueId()}`,
  // A browser needs no topics: the desk sends its messages to this one only.
  subscribeToTopic: async () => undefined,
  unsubscribeFromTopic: async () => undefined,
  initialMessage: async () => null,
  onOpened: (listener) => phoneSignals.pushOpened.watch(listener),
  onReceived: (listener) => phoneSignals.pushReceived.watch(listener),
  // A closed page receives nothing.
  onReceivedInBackground: () => undefined,
  onTokenChanged: () => () => undefined,
};
