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
  // iPhones with a home button have a 16:9 screen; all others have a longer one with a notch or an island.
  hasNotch: height / width > 2,
  uniqueId,
};
