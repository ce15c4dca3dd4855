import { getRandomValues, randomUUID } from "expo-crypto";

import type { Random } from "./contract";

export const random: Random = {
  // Not `getRandomBytes`, which falls back to Math.random in a development build.
  bytes: (count) => getRandomValues(new Uint8Array(count)),
  uuid: randomUUID,
};
