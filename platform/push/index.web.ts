import { keyValue } from "../keyValue";
import { permissions } from "../permissions";
import { permissionNames } from "../permissions/contract";
import { random } from "../random";
import { phone, phoneSignals } from "../standIn";
import type { Push } from "./contract";

const storedAs = "pushToken";

export const push: Push = {
  isPermitted: async () => (await permissions.check(permissionNames.notifications)) === "granted",
  async requestPermission() {
    const [answer] = await permissions.request([permissionNames.notifications]);
    return answer === "granted";
  },
  async deviceToken() {
    const held = await keyValue.get(storedAs);
    if (held) return held;
    const made = `browser-${random.uuid()}`;
    await keyValue.set(storedAs, made);
    return made;
  },
  async giveUpToken() {
    if (!navigator.onLine) throw new Error("The push service is out of reach.");
    await keyValue.remove(storedAs);
  },
  subscribeToTopic: async (topic) => phone.followTopic?.(topic, true),
  unsubscribeFromTopic: async (topic) => phone.followTopic?.(topic, false),
  initialMessage: async () => null,
  onOpened: (listener) => phoneSignals.pushOpened.watch(listener),
  onReceived: (listener) => phoneSignals.pushReceived.watch(listener),
  // A closed page receives nothing.
  onReceivedInBackground: () => undefined,
  onTokenChanged: () => () => undefined,
};
