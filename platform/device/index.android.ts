import { getAndroidId, nativeApplicationVersion, nativeBuildVersion } from "expo-application";
import { brand, modelName, osVersion } from "expo-device";

import type { Device } from "./contract";

export const device: Device = {
  model: modelName ?? "",
  brand: brand ?? "",
  os: "android",
  osVersion: osVersion ?? "",
  appVersion: nativeApplicationVersion ?? "",
  buildNumber: nativeBuildVersion ?? "",
  uniqueId: () => Promise.resolve(getAndroidId()),
};
