import { getAndroidId } from "expo-application";
import { productName } from "expo-device";
import { StatusBar } from "react-native";

import type { Device } from "./contract";
import { shared } from "./shared";

/** In points. Android does not report a notch, but phones with one have a higher status bar. */
const usualStatusBar = 24;

export const device: Device = {
  ...shared,
  product: productName ?? "",
  os: "android",
  store: "androidStores",
  hasNotch: (StatusBar.currentHeight ?? 0) > usualStatusBar,
  uniqueId: getAndroidId,
};
