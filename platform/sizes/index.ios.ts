import type { Sizes } from "./contract";

export const sizes: Sizes = {
  titleBarHeight: 65,
  menu: { top: 25, right: 12 },
  alertsMenu: { top: 48, right: 30 },
  pointer: { width: 20, height: 0.4 },
  menuPointerRight: 3,
  checkMark: 26,
  sliderMarkHeight: 15,
  nameFieldHeight: 30,
};
