/**
 * Every screen is designed on a canvas of 375 x 812 points. The window is measured once, when the app starts, so that
 * sizes computed early (in style sheets) and late (while rendering) always match.
 */
export interface Screen {
  windowWidth: number;
  windowHeight: number;
  scaleSizeW: (points: number) => number;
  scaleSizeH: (points: number) => number;
  /** Font sizes scale with the height, and ignore the font size in the phone's settings. */
  setSpText: (points: number) => number;
}

export function screenOf({ width, height }: { width: number; height: number }): Screen {
  return {
    windowWidth: width,
    windowHeight: height,
    scaleSizeW: (points) => (points * width) / 375,
    scaleSizeH: (points) => (points * height) / 812,
    setSpText: (points) => (points * height) / 812,
  };
}
