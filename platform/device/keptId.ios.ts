import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from "expo-secure-store";

import { random } from "../random";

const keyName = "deviceId";

/**
 * Readable after the first unlock, since a push message can start the app on a locked phone. Not part of backups, so
 * that no other phone gets the id.
 */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

let made: string | undefined;
let kept: string | undefined;

/** The phone's own id for an app changes when the app is reinstalled. The keychain survives that. */
export function uniqueId(): string {
  if (kept) return kept;
  made ??= random.uuid();
  try {
    const held = getItem(keyName);
    if (!held) setItem(keyName, made, options);
    kept = held || made;
    return kept;
  } catch {
    // After a restart the keychain can't be read until the member unlocks the phone. The next call tries again.
    return made;
  }
}
