import { box, line, move, overlap, size, toSvg } from "./paper.mjs";

export const brand = {
  blue: "#005691",
  deepBlue: "#003D6A",
  nightBlue: "#00263F",
  lightBlue: "#008ECF",
  skyBlue: "#7EBDFF",
  paleBlue: "#E6F3FA",
  red: "#EA0016",
  grey: "#7D8389",
  lightGrey: "#E0E2E5",
  white: "#FFFFFF",
};

// Five letters from bars of one width, cut off level; the A is a V turned over.
const lettering = overlap(
  line(
    "M0 2H14M7 2V24M15.6 23L24.2 -1L32.8 23M33.4 -1L42 23L50.6 -1M56 -2V24M63.4 -2V24M77 -2.4L64 10L77.6 23.4",
    4,
    true,
  ),
  box(0, 0, 84, 20),
);

/** The maker's name as a path, from its top left corner; 78 by 20 at factor 1. */
export const wordmark = (x, y, factor = 1) => toSvg(move(size(lettering, factor, 0, 0), x, y));
