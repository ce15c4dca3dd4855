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
  // Whoever sends messages to a browser sends them to this one alone.
  subscribeToTopic: async () => undefined,
  unsubscribeFromTopic: async () => undefined,
  initialMessage: async () => null,
  onOpened: (listener) => phoneSignals.pushOpened.watch(listener),
  onReceived: (listener) => phoneSignals.pushReceived.watch(listener),
  // A page that is closed hears nothing.
  onReceivedInBackground: () => undefined,
  onTokenChanged: () => () => undefined,
};
