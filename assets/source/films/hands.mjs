// Hands at work, from lines as thick as fingers.
import { brand } from "../brand.mjs";
import { box } from "../paper.mjs";
import { at, fade, fill, stroke } from "../pictures/stock.mjs";

const skin = "#EDBB97";
const edge = "#B97E58";

/** Lies on what was drawn before it, with an edge of its own. */
const limb = (d, width) => stroke(d, edge, width + 3.2) + stroke(d, skin, width);

const nail = fill(box(-7, -9, 14, 17, 7), "#F9E0CE") + stroke(box(-7, -9, 14, 17, 7), edge, 0.8);

/** From the wrist at 0 0 downwards. */
const sleeve = (width, length = 460) =>
  fade(box(-width / 2, 0, width, length, 10), ["#0a7cbd", brand.blue]) +
  fade(box(-width / 2 - 6, -8, width + 12, 28, 9), [brand.blue, brand.deepBlue]);

/** Points upwards, with the tip of its finger at 0 0. */
export const pointingHand =
  limb("M8 190L36 222L64 190", 62) +
  limb("M94 140V180", 28) +
  limb("M64 122V176", 32) +
  limb("M32 114V176", 33) +
  limb("M0 17V166", 34) +
  fill("M-15 152H106V196L70 236H6L-15 200Z", skin) +
  limb("M-8 206C-30 194 -28 158 6 150", 28) +
  at(nail, 0, 13) +
  at(sleeve(96), 36, 232);

/** Behind a phone that is drawn between the two: the palm, and what reaches round to its front. */
export const holdingHand = (width, height) => ({
  behind:
    at(sleeve(104), width * 0.62, height + 66, 1, -8) +
    limb(`M${width * 0.5} ${height * 0.62}L${width * 0.62} ${height + 20}`, width * 0.8),
  before:
    [0.46, 0.58, 0.7, 0.82].map((share) => limb(`M-8 ${height * share}H9`, 24)).join("") +
    limb(
      `M${width + 8} ${height * 0.86}C${width + 22} ${height * 0.7} ${width + 14} ${height * 0.56} ${width - 12} ${height * 0.5}`,
      30,
    ),
});

/** Round the grip of a tool that is held like a pistol: the palm behind it, the fingers before it. */
export const grip = {
  behind:
    limb("M60 296L176 236", 84) + limb("M150 216L196 214", 34) + at(sleeve(104), 44, 304, 1, 63),
  /** The trigger goes in by `pulled`, and the finger with it. */
  before: (pulled) =>
    [262, 288, 313]
      .map((y, finger) => limb(`M${252 - finger * 4} ${y}H${206 - finger * 3}`, 25))
      .join("") + limb(`M${286 - pulled} 216H226`, 25),
};
