import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from "expo-secure-store";

import { random } from "../random";

const keyName = "deviceId";

/** Not part of backups, so that no other phone gets the id. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

let id: string | undefined;

/** The phone's own id for an app changes when the app is reinstalled. The keychain survives that. */
export const uniqueId = (): string => (id ??= keptId());

function keptId(): string {
  const made = random.uuid();
  try {
    const held = getItem(keyName);
    if (held) return held;
    setItem(keyName, made, options);
  } catch (failure) {
    console.warn("The keychain does not answer. The phone's id lasts until the app ends.", failure);
  }
  return made;
}
