import { expo } from "../../app.json";
import { keyValue } from "../keyValue";
import { random } from "../random";
import type { Device } from "./contract";

async function uniqueId(): Promise<string> {
  const held = await keyValue.get("deviceId");
  if (held) return held;
  const made = random.uuid();
  await keyValue.set("deviceId", made);
  return made;
}

export const device: Device = {
  model: "Browser",
  brand: "Tradeloom",
  os: "android",
  osVersion: "16",
  appVersion: expo.version,
  buildNumber: String(expo.android.versionCode),
  uniqueId,
};
