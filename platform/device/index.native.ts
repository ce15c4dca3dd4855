import {
  applicationName,
  getAndroidId,
  nativeApplicationVersion,
  nativeBuildVersion,
} from "expo-application";
import { getBatteryLevelAsync } from "expo-battery";
import { getCarrierNameAsync } from "expo-cellular";
import {
  brand,
  manufacturer,
  modelName,
  osVersion,
  platformApiLevel,
  productName,
} from "expo-device";
import { PixelRatio, StatusBar } from "react-native";

import type { Device } from "./contract";

/** In points. Android tells apps nothing of a notch, but makes the bar beside it higher. */
const usualStatusBar = 24;

export const device: Device = {
  model: modelName ?? "",
  product: productName ?? "",
  brand: brand ?? "",
  maker: manufacturer ?? "",
  os: "android",
  osVersion: osVersion ?? "",
  apiLevel: platformApiLevel ?? 0,
  hasNotch: (StatusBar.currentHeight ?? 0) > usualStatusBar,
  appName: applicationName ?? "",
  appVersion: nativeApplicationVersion ?? "",
  buildNumber: nativeBuildVersion ?? "",
  uniqueId: getAndroidId,
  fontScale: () => PixelRatio.getFontScale(),
  carrier: async () => (await getCarrierNameAsync()) ?? "",
  batteryLevel: getBatteryLevelAsync,
};
