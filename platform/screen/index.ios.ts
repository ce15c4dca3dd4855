import { Dimensions } from "react-native";

import { type Screen, screenOf } from "./contract";

export const { windowWidth, windowHeight, scaleSizeW, scaleSizeH, setSpText }: Screen = screenOf(
  Dimensions.get("window"),
);
