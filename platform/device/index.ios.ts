import { modelId } from "expo-device";
import { Dimensions } from "react-native";

import { alike } from "./alike";
import type { Device } from "./contract";
import { uniqueId } from "./keptId";

const { width, height } = Dimensions.get("screen");

export const device: Device = {
  ...alike,
  product: modelId ?? "",
  os: "ios",
  store: "appStore",
  // Those with a home button have a screen of 16:9, all others something in a longer one.
  hasNotch: height / width > 2,
  uniqueId,
};
