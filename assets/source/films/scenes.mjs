// What the films show, at any moment from 0 to 1. The end is where the beginning was, so that they can run on and on.
import { brand } from "../brand.mjs";
import { box, disc } from "../paper.mjs";
import { at, clip, fade, fill, nfcSign, phone, shadow, stroke } from "../pictures/stock.mjs";
import { flat, part } from "../tools/kit.mjs";
import { impactWrench } from "../tools/pistols.mjs";
import { grip, holdingHand, pointingHand } from "./hands.mjs";

const ground = (width, height) => fill(box(0, 0, width, height), brand.paleBlue);

/** Goes softly from 0 to 1 between two moments. */
const rise = (moment, from, to) => {
  const share = Math.min(1, Math.max(0, (moment - from) / (to - from)));
  return share * share * (3 - 2 * share);
};
/** There from the second moment to the third. */
const stay = (moment, from, there, until, gone) =>
  rise(moment, from, there) - rise(moment, until, gone);

/** A ring that widens and goes. */
const ripple = (x, y, share, far, colour = brand.lightBlue) =>
  share > 0 && share < 1
    ? stroke(disc(x, y, 16 + share * far), colour, 7 * (1 - share) + 1, `opacity="${1 - share}"`)
    : "";

const wrench = impactWrench({});

/** The tool's own panel from near, with its button at 0 0. */
const panel = (isPressed, isOn) =>
  part(box(-206, -58, 288, 116, 28), "rubber", 14) +
  flat(box(-190, -42, 154, 84, 14), "#06121c") +
  [0, 1, 2]
    .map((light) => flat(disc(-158 + light * 45, 0, 13), isOn ? "#6fe08a" : "#35506a"))
    .join("") +
  flat(disc(20, 0, 44), "#10181f") +
  at(part(disc(0, 0, 38), "grey", 10), 20, isPressed ? 3 : 0, isPressed ? 0.94 : 1);

function pressButton(moment) {
  const there = stay(moment, 0.08, 0.36, 0.62, 0.9);
  const press = stay(moment, 0.36, 0.42, 0.52, 0.58);
  const far = 1 - there;
  return (
    ground(913, 477) +
    at(shadow(wrench, 10, 0.25), -10, 66, 0.86) +
    stroke(disc(172, 368, 44), brand.red, 5) +
    stroke("M210 344L420 160M212 388L470 350", brand.red, 3, 'stroke-dasharray="2 12"') +
    shadow(fill(disc(612, 232, 212), "#fff"), 8, 0.2) +
    clip(
      disc(612, 232, 206),
      fade(box(400, 20, 430, 430), ["#0f6fa9", brand.blue]) +
        at(panel(press > 0.5, moment > 0.44 && moment < 0.8), 668, 212),
    ) +
    ripple(688, 212, rise(moment, 0.42, 0.72), 90, "#6fe08a") +
    at(
      shadow(pointingHand, 8, 0.3),
      690 + far * 190 - press * 2,
      214 + far * 210,
      1.15 - press * 0.04,
      -36,
    )
  );
}

const [phoneWidth, phoneHeight] = [168, 330];
const hand = holdingHand(phoneWidth, phoneHeight);

/** A phone in a hand, held before the tool. `near` is 1 where the tool can hear it. */
const heldPhone = (near, screen) =>
  at(
    hand.behind +
      phone(
        phoneWidth,
        phoneHeight,
        fill(box(0, 0, phoneWidth, phoneHeight), "#fff") + at(screen, phoneWidth / 2, 128),
      ) +
      hand.before,
    96 + near * 290,
    220 - near * 60,
    1,
    -16 + near * 10,
  );

const waves = (moment) =>
  [0, 0.33, 0.66].map((late) => ripple(0, 0, (moment * 2 + late) % 1, 190)).join("");

/** With the sign of the place that the phone is to find. */
const nfcTool =
  at(shadow(wrench, 10, 0.25), 290, -10, 1.05) +
  fill(disc(497, 350, 27), "#fff") +
  at(nfcSign(brand.blue, 1.8), 497, 350, 2.2);

const holdToTool = (moment) => {
  const near = stay(moment, 0.05, 0.4, 0.75, 0.98);
  return (
    ground(792, 480) +
    nfcTool +
    ripple(497, 350, (moment * 3) % 1, 60) +
    heldPhone(near, at(nfcSign(brand.blue, 1.5), 0, 0, 5))
  );
};

const keepThere = (moment) =>
  ground(792, 480) +
  nfcTool +
  at(waves(moment), 480, 290) +
  heldPhone(
    1,
    at(nfcSign(brand.blue, 1.5), 0, 0, 3.4) +
      stroke(disc(0, 0, 50), brand.paleBlue, 9) +
      at(stroke("M0 -50A50 50 0 0 1 50 0", brand.lightBlue, 9), 0, 0, 1, moment * 720),
  );

function pullTrigger(moment) {
  const pulled = 14 * stay(moment, 0.2, 0.32, 0.44, 0.56);
  return (
    ground(792, 480) +
    at(
      grip.behind +
        shadow(impactWrench({ pulled }), 10, 0.25) +
        ripple(290, 216, rise(moment, 0.3, 0.6), 60, brand.red) +
        grip.before(pulled),
      150,
      -30,
      1.22,
    )
  );
}

export const scenes = {
  pressButton: [913, 477, pressButton],
  holdToTool: [792, 480, holdToTool],
  keepThere: [792, 480, keepThere],
  pullTrigger: [792, 480, pullTrigger],
};
