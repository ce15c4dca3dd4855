import { reloadAppAsync } from "expo";
import { Dimensions } from "react-native";

import { type Screen, screenOf } from "./contract";

const window = Dimensions.get("window");

export const { windowWidth, windowHeight, scaleSizeW, scaleSizeH, setSpText }: Screen =
  screenOf(window);

// When a member folds the phone, or changes the display size in its settings, the app goes on in another window. Pages of the
// former size would be cut off there.
Dimensions.addEventListener("change", ({ window: now }) => {
  if (now.width < window.width || now.scale !== window.scale) void reloadAppAsync();
});
