// What the pages of a tool's settings ask for: a press on the tool, its service, a look at its jaws, a new working day.
import { brand } from "../brand.mjs";
import { pointingHand } from "../films/hands.mjs";
import { box, disc } from "../paper.mjs";
import { tools } from "../tools/index.mjs";
import { panel } from "../tools/parts.mjs";
import { at, clip, fade, fill, shadow, stroke } from "./stock.mjs";

const [width, height] = [320, 170];
const picture = (drawing) => [
  width,
  height,
  3,
  clip(box(0, 0, width, height), fill(box(0, 0, width, height), brand.paleBlue) + drawing),
];

const badge = (sign, colours = ["#0a7cbd", brand.blue]) =>
  shadow(fade(disc(0, 0, 27), colours), 3) + sign;
const tick = badge(stroke("M-12 1L-4 10L13 -9", "#fff", 6), ["#19b06b", "#00884A"]);

/** An arrow that goes round to where it began. */
const again = stroke("M11 -9.6A14.6 14.6 0 1 0 14.2 3.4M12.6 -18L12 -8L2.4 -9.4", "#fff", 4.6);

const hammer = shadow(tools["talura/rth642c"], 10, 0.25);
const rivetGun = tools["quorlen/rvt18v"];

const person = (colour) =>
  fill(disc(0, -12, 12), colour) + fill("M-23 26C-23 10 -13 5 0 5S23 10 23 26Z", colour);

export const toolSettings = {
  rpmAdjustmentImage: picture(
    fade(box(-20, 34, 250, 160, 34), ["#0a7cbd", brand.blue]) +
      fill(box(-20, 128, 250, 20), brand.red) +
      at(panel(72, 34), 34, 52, 1.9) +
      stroke(disc(143, 84, 19), "#fff", 3, 'stroke-opacity=".8"') +
      at(pointingHand, 146, 86, 0.62, -38),
  ),
  maintenanceReminderImage: picture(at(hammer, 14, 10, 0.38) + at(badge(again), 262, 126)),
  /** Somebody else takes over. */
  elvReminderImage: picture(
    at(person(brand.grey), 44, 84, 1.25) +
      at(hammer, 94, 30, 0.2) +
      at(person(brand.blue), 276, 84, 1.25) +
      stroke("M124 140H196M182 126L196 140L182 154", brand.red, 6),
  ),
  /** Its jaws, as through a loupe. */
  permissionCenter02: picture(
    at(shadow(rivetGun, 10, 0.25), -20, 12, 0.36) +
      stroke("M247 116L276 146", "#2b3035", 13) +
      shadow(fill(disc(212, 80, 58), "#fff"), 3) +
      clip(disc(212, 80, 55), at(rivetGun, -190, -70, 1)) +
      stroke(disc(212, 80, 56), brand.blue, 6) +
      at(tick, 278, 40, 0.8),
  ),
  /** How far the tool leans. */
  allEEad: [
    30,
    30,
    4,
    stroke("M4 25H27M4 25L21 6", brand.blue, 2.4) +
      stroke("M17 25A13 13 0 0 0 12.7 15.3", brand.lightBlue, 2.4),
  ],
};
