import { type Screen, screenOf } from "./contract";

// Unit tests run without a page, and get the sizes of the design.
const page = typeof document === "undefined" ? undefined : document.documentElement;

export const { windowWidth, windowHeight, scaleSizeW, scaleSizeH, setSpText }: Screen = screenOf({
  width: page?.clientWidth || 375,
  height: page?.clientHeight || 812,
});
