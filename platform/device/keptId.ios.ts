import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from "expo-secure-store";

import { random } from "../random";

const keyName = "deviceId";

/** A push message can wake the app in a pocket. Another phone must not get the id with a backup. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

let made: string | undefined;
let kept: string | undefined;

/** The phone's own id for an app changes when that is installed anew. Its key chain outlives the app. */
export function uniqueId(): string {
  if (kept) return kept;
  made ??= random.uuid();
  try {
    const held = getItem(keyName);
    if (!held) setItem(keyName, made, options);
    kept = held || made;
    return kept;
  } catch {
    // After a restart of the phone the chain is shut until the member unlocks it. The next call tries again.
    return made;
  }
}
