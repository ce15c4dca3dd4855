import { join, line, move, size, toSvg } from "./paper.mjs";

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

// Five strokes of one width; the A is a V turned over.
const lettering = line(
  "M2 2.6H15M8.5 2.6V20M17.4 20L25.4 1.2L33.4 20M33.6 2L41.6 20.8L49.6 2M55 2V20M62.4 2V20M75 2L63.4 11.2L75.4 20",
  4,
  true,
);

/** The maker's name as a path, from its top left corner; 20 units high at factor 1. */
export const wordmark = (x, y, factor = 1) => toSvg(move(size(lettering, factor, 0, 0), x, y));
export const wordmarkRatio = 77 / 22;

/** The app's sign: threads that cross, one of them red, the others forming a T. */
export const loom = (x, y, factor = 1) => {
  const place = (shape) => toSvg(move(size(shape, factor, 0, 0), x, y));
  return {
    threads: place(join(line("M4 20H96", 14, true), line("M50 20V96", 14, true))),
    weft: place(line("M4 52H38M62 52H96", 14, true)),
  };
};
