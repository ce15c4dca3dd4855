import { getRandomValues, randomUUID } from "expo-crypto";

import type { Random } from "./contract";

export const random: Random = {
  // Not `getRandomBytes`: in a development build it makes them up with Math.random.
  bytes: (count) => getRandomValues(new Uint8Array(count)),
  uuid: randomUUID,
};
