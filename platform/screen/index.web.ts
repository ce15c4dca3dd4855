import { type Screen, screenOf } from "./contract";

// Unit tests run without a page: sizes are then those of the design.
const page = typeof document === "undefined" ? undefined : document.documentElement;

export const { windowWidth, windowHeight, scaleSizeW, scaleSizeH, setSpText }: Screen = screenOf({
  width: page?.clientWidth || 375,
  height: page?.clientHeight || 812,
});
