import { reloadAppAsync } from "expo";
import { Dimensions } from "react-native";

import { type Screen, screenOf } from "./contract";

const { width, height, scale } = Dimensions.get("window");

// A tablet turns even if the app asks to stay upright. The sizes of the upright window fit both ways.
export const { windowWidth, windowHeight, scaleSizeW, scaleSizeH, setSpText }: Screen = screenOf({
  width: Math.min(width, height),
  height: Math.max(width, height),
});

// When a member folds the phone, or changes the display size in its settings, the app goes on in another window. Pages of the
// former size would be cut off there.
Dimensions.addEventListener("change", ({ window }) => {
  if (window.width < windowWidth || window.scale !== scale) void reloadAppAsync();
});
