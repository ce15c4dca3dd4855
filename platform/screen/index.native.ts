import { reloadAppAsync } from "expo";
import { Dimensions } from "react-native";

import { type Screen, screenOf } from "./contract";

const window = Dimensions.get("window");

export const { windowWidth, windowHeight, scaleSizeW, scaleSizeH, setSpText }: Screen =
  screenOf(window);

// When a member changes the display size in an Android phone's settings, the phone makes only the app's window anew. Pages
// of the former size would be cut off there.
Dimensions.addEventListener("change", (now) => {
  if (now.window.scale !== window.scale) void reloadAppAsync();
});
