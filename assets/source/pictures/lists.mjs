// What stands in the place of a list's rows.
import { brand } from "../brand.mjs";
import { box, disc } from "../paper.mjs";
import { at, fade, fill, shadow, sparkle, stroke } from "./stock.mjs";

/** A tool case, 132 by 100, that stands open: the place for the drill is empty. */
const emptyCase =
  fade("M14 0H118A7 7 0 0 1 125 7L128 68H4L7 7A7 7 0 0 1 14 0Z", ["#0a7cbd", brand.blue]) +
  fade("M17 7H115A3 3 0 0 1 118 10L120 68H12L14 10A3 3 0 0 1 17 7Z", ["#f4f7f9", "#cfd8de"]) +
  at(
    stroke(
      "M9 0H42L46 4H56V10H70V14H56V20H46L42 25H33L28 47H36V60H5V47H11L15 25H9A9 9 0 0 1 0 16V9A9 9 0 0 1 9 0Z",
      brand.grey,
      2.4,
      'stroke-dasharray="5 4.6"',
    ),
    41,
    14,
    0.78,
  ) +
  shadow(fade(box(0, 66, 132, 34, 6), ["#0a76b4", brand.deepBlue]), 4, 0.25) +
  fill(box(20, 62, 12, 13, 2), "#dfe4e8") +
  fill(box(100, 62, 12, 13, 2), "#dfe4e8") +
  fill(box(46, 80, 40, 7, 3.5), brand.red);

/** A plug that looks to the right, 54 by 28, with the end of its cable. */
const plug =
  stroke("M-58 44C-40 44 -34 14 -2 14", "#2b3035", 5) +
  fade(box(-4, 7, 14, 14, 3), ["#3b444c", "#15191d"]) +
  fade("M8 0H30A4 4 0 0 1 34 4V24A4 4 0 0 1 30 28H8A8 8 0 0 1 4 20V8A8 8 0 0 1 8 0Z", [
    "#0a7cbd",
    brand.blue,
  ]) +
  fill(box(34, 5, 13, 4, 1.5), "#aab3ba") +
  fill(box(34, 19, 13, 4, 1.5), "#aab3ba");

const socket =
  stroke("M92 14C122 14 126 -16 146 -16", "#2b3035", 5) +
  fade(box(80, 7, 14, 14, 3), ["#3b444c", "#15191d"]) +
  fade(box(58, -2, 26, 32, 5), ["#0a7cbd", brand.blue]) +
  fill(box(58, -2, 5, 32, 2), brand.deepBlue);

export const lists = {
  emptyList: [
    200,
    140,
    3,
    fill(disc(100, 70, 68), brand.paleBlue) +
      at(emptyCase, 34, 24) +
      sparkle(22, 40, 6, brand.skyBlue) +
      sparkle(176, 24, 9, brand.lightBlue) +
      sparkle(186, 46, 5, brand.skyBlue),
  ],
  failedList: [
    200,
    140,
    3,
    fill(disc(100, 70, 68), brand.paleBlue) +
      shadow(at(plug, 44, 58) + at(socket, 62, 58), 3, 0.2) +
      stroke("M104 42L108 32M114 42L122 34M104 102L108 112M114 102L122 110", brand.red, 4),
  ],
};
