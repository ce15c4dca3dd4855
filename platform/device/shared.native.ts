import { applicationName, nativeApplicationVersion, nativeBuildVersion } from "expo-application";
import { getBatteryLevelAsync } from "expo-battery";
import { getCarrierNameAsync } from "expo-cellular";
import Constants from "expo-constants";
import { brand, manufacturer, modelName, osVersion } from "expo-device";
import { PixelRatio } from "react-native";

import type { Device } from "./contract";

/** The same on both phones. */
export const shared = {
  model: modelName ?? "",
  brand: brand ?? "",
  maker: manufacturer ?? "",
  osVersion: osVersion ?? "",
  appName: applicationName ?? "",
  appVersion: nativeApplicationVersion ?? "",
  buildNumber: nativeBuildVersion ?? "",
  fontScale: () => PixelRatio.getFontScale(),
  carrier: async () => (await getCarrierNameAsync()) ?? "",
  webUserAgent: () => Constants.getWebViewUserAgentAsync(),
  batteryLevel: getBatteryLevelAsync,
} satisfies Partial<Device>;
