import type { Sizes } from "./contract";

export const sizes: Sizes = {
  titleBarHeight: 55,
  menu: { top: 30, right: 8 },
  alertsMenu: { top: 40, right: 26 },
  pointer: { width: 32, height: 0.5 },
  menuPointerRight: 1,
  checkMark: 32,
  sliderMarkHeight: 11,
  // A phone's own switch is as high; the browser's would be hard to hit.
  switchHeight: 28,
};
