import { expo } from "#/app.json";

import { browserStorage } from "../keyValue/browserStorage";
import { random } from "../random";
import type { Device } from "./contract";

let madeId: string | undefined;

function uniqueId(): string {
  const held = madeId ?? browserStorage.getItem("deviceId");
  if (held) return held;
  madeId = random.uuid();
  try {
    browserStorage.setItem("deviceId", madeId);
  } catch {
    // The storage is full. The id then lasts only for this visit.
  }
  return madeId;
}

export const device: Device = {
  model: "Browser",
  product: "browser",
  brand: "Tradeloom",
  maker: "Tradeloom",
  os: "android",
  osVersion: "16",
  store: "androidStores",
  hasNotch: false,
  appName: expo.name,
  appVersion: expo.version,
  buildNumber: String(expo.android.versionCode),
  uniqueId,
  fontScale: () => 1,
  carrier: async () => "",
  webUserAgent: async () => navigator.userAgent,
  batteryLevel: async () => 1,
};
