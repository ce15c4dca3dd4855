import { modelId } from "expo-device";
import { Dimensions } from "react-native";

import type { Device } from "./contract";
import { uniqueId } from "./keptId";
import { shared } from "./shared";

const { width, height } = Dimensions.get("screen");

export const device: Device = {
  ...shared,
  product: modelId ?? "",
  os: "ios",
  store: "appStore",
  // Those with a home button have a screen of 16:9, all others something in a longer one.
  hasNotch: height / width > 2,
  uniqueId,
};
