// What a tool has counted, and who has serviced it.
import { brand } from "../brand.mjs";
import { box, cut, disc, join, line } from "../paper.mjs";
import { tools } from "../tools/index.mjs";
import { at, clip, fade, fill, shadow, stroke } from "./stock.mjs";

/** The app gives these a colour of its own. */
const sign = (drawing) => [20, 20, 4, drawing];
const draw = (path) => stroke(path, "#000", 1.8);

const wrench = cut(
  join(disc(16.3, 7.7, 5.1), line("M14 10L5.9 18.1", 4.4)),
  line("M16.9 7.1L23 1", 4),
);

export const toolData = {
  /** It turns back against the hand. */
  allKKickback: sign(
    draw("M4 3.5V8.5H9M4.3 8.2A6.6 6.6 0 1 1 4.2 12.6") + fill(disc(10, 11, 1.9), "#000"),
  ),
  allSSwitches: sign(draw("M10 2.6V9.6M6 5A6.6 6.6 0 1 0 14 5")),
  allDDropped: sign(draw("M10 2.6V12M5.8 8.2L10 12.4L14.2 8.2M3.4 17H16.6")),
  /** It stays off when the power comes back. */
  allRRestart: sign(
    draw("M10 2L16.4 4.6V9.8C16.4 13.8 13.8 16.6 10 18C6.2 16.6 3.6 13.8 3.6 9.8V4.6Z") +
      draw("M10.8 6.4L8.2 10.2H11.8L9.2 14"),
  ),
  /** Two discs that grip each other. */
  allCClutches: sign(
    draw("M7.2 3.6V16.4M12.8 3.6V16.4M2.4 10H7.2M12.8 10H17.6") +
      draw("M10 6.4V7.2M10 9.6V10.4M10 12.8V13.6"),
  ),
  serviceComingSoon: [
    320,
    170,
    3,
    clip(
      box(0, 0, 320, 170, 12),
      fill(box(0, 0, 320, 170), brand.paleBlue) +
        at(shadow(tools["gravlo/anx18v15sc"], 10, 0.25), 14, 12, 0.38) +
        at(
          shadow(fade(disc(0, 0, 27), ["#0a7cbd", brand.blue]), 3) +
            stroke("M0 -14V0L10 7", "#fff", 4.6),
          262,
          122,
        ),
    ),
  ],
  /** Nothing is wrong with it. */
  noAlertImage: [
    220,
    150,
    3,
    fill(disc(110, 75, 74), "#fff") +
      at(shadow(tools["talura/rth642c"], 10, 0.25), 22, 24, 0.25) +
      shadow(fade(disc(164, 112, 20), ["#19b06b", "#00884A"]), 2) +
      stroke("M155 113L161 120L173 104", "#fff", 4.6),
  ],
  /** Marks a service that the maker's crew has done. */
  maintenanceIcon: [
    90,
    30,
    3,
    fill(box(1, 1, 88, 28, 14), brand.blue) +
      at(fill(wrench, "#fff"), 20, 4, 0.92) +
      stroke("M52 15.5L58 21L69 9.5", "#fff", 3.4),
  ],
};
