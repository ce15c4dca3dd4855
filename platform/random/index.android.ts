import { getRandomBytes, randomUUID } from "expo-crypto";

import type { Random } from "./contract";

export const random: Random = {
  bytes: getRandomBytes,
  uuid: randomUUID,
};
