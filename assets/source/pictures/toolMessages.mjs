// What the tools' pages and dialogs ask for: to get a tool, to let it in, to allow the app something, to switch NFC on.
import { brand } from "../brand.mjs";
import { grip, pointingHand } from "../films/hands.mjs";
import { box, disc } from "../paper.mjs";
import { pack, panel } from "../tools/parts.mjs";
import { impactWrench } from "../tools/pistols.mjs";
import { at, clip, fade, fill, marker, nfcSign, phone, shadow, stroke, text } from "./stock.mjs";

const [width, height] = [320, 170];
const picture = (drawing) => [
  width,
  height,
  3,
  fill(box(0, 0, width, height), brand.paleBlue) + drawing,
];

const tool = shadow(impactWrench({}), 10, 0.25);
const screen = (drawing) =>
  at(phone(92, 180, fill(box(0, 0, 92, 180), "#fff") + at(drawing, 46, 74)), 0, 0);

const drill =
  "M18.5 5.5H9V11H18.5ZM18.5 8.25H22M14 11L15 16.5M9.5 11V16.5M16.5 16.5H8.5V20.5H16.5Z";

const shield =
  shadow(
    fade("M0 -30L24 -20V2C24 18 12 27 0 33C-12 27 -24 18 -24 2V-20Z", ["#19b06b", "#00884A"]),
    3,
  ) + stroke("M-11 1L-3 10L12 -9", "#fff", 5.5);

const toggle = (colour, x) => fill(box(-15, -8, 30, 16, 8), colour) + fill(disc(x, 0, 6), "#fff");

/** From behind, with the place where it feels tools. */
const antenna = (x, [left, top]) =>
  at(
    shadow(fade(box(0, 0, 70, 138, 12), ["#59656f", "#2b333a"]), 4, 0.3) +
      fill(box(7, 7, 24, 30, 8), "#1a2025") +
      fill(disc(19, 16, 5), "#4d5a64") +
      fill(disc(19, 28, 5), "#4d5a64") +
      fill(disc(left, top, 20), brand.skyBlue, 'fill-opacity=".35"') +
      fill(disc(left, top, 14.5), brand.lightBlue) +
      at(nfcSign("#fff"), left, top, 1.1),
    x,
    16,
  );

/** A tool, and what the phone shows of it, 46 by 90. */
const besidePhone = (drawing) =>
  at(tool, 4, 6, 0.22) +
  stroke("M72 50H94", brand.lightBlue, 3.5, 'stroke-dasharray="1 8"') +
  at(phone(46, 90, fill(box(0, 0, 46, 90), "#fff") + drawing), 102, 6);

const person = (colour) =>
  fill(disc(0, -9, 10), colour) + fill("M-19 22C-19 9 -11 5 0 5S19 9 19 22Z", colour);

const vignette = (drawing, x) =>
  shadow(fill(disc(x, 85, 48), "#fff"), 3, 0.2) + clip(disc(x, 85, 45), drawing);

const arrow = (x, y) => at(stroke("M0 11V-9M-8 -2L0 -10L8 -2", brand.red, 4.5), x, y);

/** The Bluetooth sign, 22 wide. */
const rune = (colour) => stroke("M-11 -10L11 10L0 21V-21L11 -10L-11 10", colour, 4);

const pin = (colour) =>
  fill(
    "M0 26C-13 9 -19 2 -19 -8A19 19 0 0 1 19 -8C19 2 13 9 0 26ZM0 -15A7.5 7.5 0 1 0 0.1 -15Z",
    colour,
    'fill-rule="evenodd"',
  );

const alert = fill(disc(0, 0, 17), brand.red) + stroke("M0 -8V2M0 8V8.1", "#fff", 5);

/** Something that the phone has, and that is to be switched on. */
const switchedOff = (sign) =>
  picture(
    at(
      screen(
        sign +
          fill(box(-23, 34, 46, 24, 12), "#b8c0c6") +
          shadow(fill(disc(-11, 46, 10), "#fff"), 1),
      ),
      114,
      12,
    ) + at(alert, 204, 26),
  );

const waves = (colour) => stroke("M0 -9A12.7 12.7 0 0 1 0 9M8 -17A24 24 0 0 1 8 17", colour, 4);

export const toolMessages = {
  landingNoConnectedToolImage: [
    220,
    150,
    3,
    fill(disc(110, 75, 74), "#fff") +
      at(tool, 26, 4, 0.34) +
      at(waves(brand.lightBlue), 158, 38, 0.9, -24) +
      shadow(fill(disc(164, 118, 17), brand.blue), 2) +
      stroke("M164 110V126M156 118H172", "#fff", 4),
  ],
  permissionCenter: picture(
    at(
      screen(
        at(shield, 0, -22, 0.8) +
          [
            [24, brand.blue, 7],
            [46, brand.lightGrey, -7],
          ]
            .map(
              ([y, colour, x]) =>
                fill(box(-34, y - 4, 28, 8, 4), brand.lightGrey) + at(toggle(colour, x), 20, y),
            )
            .join(""),
      ),
      114,
      12,
    ),
  ),
  nfcAreaPrompt: picture(
    [antenna(32, [49, 22]), antenna(125, [35, 56]), antenna(218, [35, 84])].join(""),
  ),
  authorizeApp: picture(
    at(tool, 6, 4, 0.36) +
      at(
        screen(
          fill(box(-22, -22, 44, 44, 10), brand.blue) +
            at(stroke(drill, "#fff", 1.8), -20, -20, 1.6),
        ),
        216,
        14,
        0.86,
      ) +
      stroke("M142 86H212", brand.lightBlue, 4, 'stroke-dasharray="1 10"') +
      at(shield, 178, 86),
  ),
  loginRequired: picture(
    at(
      screen(
        at(person(brand.blue), 0, -14) +
          fill(box(-32, 22, 64, 12, 6), brand.lightGrey) +
          fill(box(-32, 42, 64, 14, 7), brand.red),
      ),
      114,
      12,
    ) +
      at(
        stroke("M0 0a15 15 0 1 0 0.1 0M15 15H58M46 15V27M58 15V30", "#F2B200", 7),
        214,
        66,
        1,
        -18,
      ),
  ),
  nfcNotEnabled: switchedOff(at(nfcSign(brand.grey), 0, -12, 2.6)),
  checkBLEAdapterModalImage: switchedOff(at(rune(brand.grey), 0, -14, 1.5)),
  locationServiceModalImage: switchedOff(at(pin(brand.grey), 0, -12, 1.15)),
  bluetoothActivation: [
    220,
    150,
    3,
    fill(disc(110, 75, 74), "#fff") +
      at(tool, 20, 16, 0.3) +
      at(phone(56, 108, fill(box(0, 0, 56, 108), "#fff") + at(rune(brand.grey), 28, 52)), 142, 22) +
      at(alert, 196, 28, 0.8),
  ],
  awakeForScanningModalImage: picture(
    vignette(
      at(
        clip(box(0, 0, 600, 365), impactWrench({})) + at(pack(164, 56), 124, 420),
        -26,
        -84,
        0.42,
      ) + arrow(56, 87),
      56,
    ) +
      vignette(
        at(grip.behind + impactWrench({ pulled: 10 }) + grip.before(10), 46, -34, 0.5),
        160,
      ) +
      vignette(
        fill(box(210, 30, 110, 110), brand.blue) +
          at(panel(72, 34), 228, 56) +
          at(pointingHand, 285.6, 73, 0.42, -32),
        264,
      ),
  ),
  /** To wake a tool, add it, let the phone in, and use it. */
  firstSteps: [
    375,
    230,
    3,
    fill(box(0, 0, 375, 230), brand.paleBlue) +
      [
        at(grip.behind + impactWrench({ pulled: 10 }) + grip.before(10), 10, -20, 0.32) +
          at(waves(brand.lightBlue), 136, 26, 0.8),
        besidePhone(
          at(tool, 5, 10, 0.095) +
            fill(disc(23, 67, 11), brand.blue) +
            stroke("M23 61V73M17 67H29", "#fff", 3),
        ),
        fill(box(0, 0, 92, 100), brand.blue) +
          at(panel(72, 34), 10, 26) +
          at(pointingHand, 67.6, 43, 0.42, -32) +
          at(shield, 128, 32, 0.72),
        besidePhone(
          [
            [24, brand.blue, 7],
            [44, brand.lightGrey, -7],
            [64, brand.blue, 7],
          ]
            .map(([y, colour, x]) => at(toggle(colour, x), 23, y, 0.85))
            .join(""),
        ),
      ]
        .map((step, index) => {
          const [x, y] = [index % 2 ? 195 : 20, index < 2 ? 10 : 120];
          const card = box(0, 0, 160, 100, 10);
          return (
            at(shadow(fill(card, "#fff"), 3, 0.2) + clip(card, step), x, y) +
            marker(index + 1, x + 3, y + 5, 10)
          );
        })
        .join(""),
  ],
  coinCellLowImage: picture(
    at(tool, 6, 4, 0.36) +
      stroke("M146 86H184", brand.lightBlue, 4, 'stroke-dasharray="1 10"') +
      shadow(fade(disc(236, 84, 49), ["#fbfcfd", "#aab3ba"], { x2: 0.7 }), 5, 0.3) +
      stroke(disc(236, 84, 42), "#98a3ac", 1.5) +
      stroke("M236 52V68M228 60H244", "#5a6268", 4) +
      text("CR2032", 236, 92, 15, "#5a6268", { anchor: "middle" }) +
      text("3 V", 236, 109, 12, "#5a6268", { anchor: "middle", weight: "medium" }) +
      at(fill(disc(0, 0, 17), brand.red) + stroke("M0 -8V2M0 8V8.1", "#fff", 5), 276, 44),
  ),
};
