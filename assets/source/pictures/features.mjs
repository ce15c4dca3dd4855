// What the details of a product say about its features: a sign for each, and the pages behind it.
import { brand } from "../brand.mjs";
import { box, disc } from "../paper.mjs";
import { tools } from "../tools/index.mjs";
import { at, clip, fade, fill, phone, shadow, stroke, text, weave } from "./stock.mjs";

const ink = "#24343f";
const pale = "#EAF3F9";
const middle = { anchor: "middle" };

const shield = "M0 -22L18 -15V0C18 12 9 19 0 23C-9 19 -18 12 -18 0V-15Z";
const tickSign = "M-8 1L-2 7L9 -6";
const radio = "M-9 -9L9 8L0 17V-17L9 -8L-9 9";
const hand = "M-7 10V-2M-7 -2V-8M-2 -2V-10M3 -2V-9M8 0V-6M-7 10H6L8 4V0M-7 4L-11 -1";
const stop = "M-5 -11H5L11 -5V5L5 11H-5L-11 5V-5ZM-4 -4L4 4M4 -4L-4 4";
const again = "M9 -4A10 10 0 1 0 10 3M10 -10V-3H3";
const glasses = "M-12 -3H12M-12 -3V2A5 5 0 0 0 -2 2V-3M2 -3V2A5 5 0 0 0 12 2V-3";
const muffs = "M-10 2V-1A10 10 0 0 1 10 -1V2M-12 2H-7V10H-12ZM7 2H12V10H7Z";
const mask = "M-8 -5L0 -8L8 -5V3L0 8L-8 3ZM-8 -4L-13 -7M8 -4L13 -7M-4 -1H4M-4 2H4";
const clock = "M0 -10a10 10 0 1 0 0.1 0M0 -5V0L5 3";
const spring = "M-10 0L-7 -6L-3 6L1 -6L5 6L8 0H11";
const filter = "M-10 -9H10L3 0V9L-3 6V0Z";
const lungs =
  "M0 -10V-2M0 -2L-4 2M0 -2L4 2M-3 -6C-9 -4 -11 3 -10 9C-6 10 -4 8 -4 2M3 -6C9 -4 11 3 10 9C6 10 4 8 4 2";
const pack = "M-7 -8H7V10H-7ZM-3 -11H3M0 -4L-3 2H3L0 7";
const bolt = "M2 -11L-7 2H0L-2 11L7 -2H0Z";
const gauge = "M-10 6A11 11 0 1 1 10 6M0 3L5 -4";
const bell = "M-8 6H8L6 2V-3A6 6 0 0 0 -6 -3V2ZM-2 10H2";
const sliders = "M-10 -6H10M-10 0H10M-10 6H10M-4 -8V-4M5 -2V2M-1 4V8";

/** Copper coils around a turning magnet. */
const motor = (r) =>
  fade(disc(0, 0, r), ["#59636b", "#22282d"]) +
  fill(disc(0, 0, r * 0.84), "#dfe5e9") +
  [0, 60, 120, 180, 240, 300]
    .map((turn) =>
      at(
        fade(box(-r * 0.19, -r * 0.8, r * 0.38, r * 0.34, r * 0.06), ["#e39a52", "#a85b1c"]) +
          stroke(
            `M${-r * 0.19} ${-r * 0.69}H${r * 0.19}M${-r * 0.19} ${-r * 0.58}H${r * 0.19}`,
            "#7c3f0f",
            r * 0.025,
          ),
        0,
        0,
        1,
        turn,
      ),
    )
    .join("") +
  fade(disc(0, 0, r * 0.4), [brand.lightBlue, brand.blue]) +
  fill(`M0 ${-r * 0.4}A${r * 0.4} ${r * 0.4} 0 0 1 0 ${r * 0.4}Z`, brand.red) +
  fill(disc(0, 0, r * 0.12), "#f4f6f8");

const icon = (drawing) => [
  90,
  90,
  4,
  clip(
    box(0, 0, 90, 90, 12),
    fade(box(0, 0, 90, 90), ["#0a7cbd", brand.blue, brand.deepBlue], { x2: 0.6 }) +
      weave(90, 90, "#fff", 0.06, 18),
  ) + at(drawing, 45, 45),
];

const point = ([sign, name, ...lines], at0) => {
  const y = 410 + at0 * 96;
  return (
    fill(box(16, y, 343, 84, 10), "#fff") +
    fade(disc(52, y + 42, 23), [brand.lightBlue, brand.blue]) +
    at(stroke(sign, "#fff", 2.2), 52, y + 42) +
    text(name, 90, y + 26, 15, brand.deepBlue) +
    lines
      .map((line, row) => text(line, 90, y + 47 + row * 19, 13, ink, { weight: "regular" }))
      .join("")
  );
};

/** Nearly as high as the room below a title bar, which it is stretched to. */
const page = (title, intro, picture, points) => [
  375,
  712,
  3,
  fill(box(0, 0, 375, 712), pale) +
    clip(
      box(0, 0, 375, 390),
      fade(box(0, 0, 375, 390), ["#0a7cbd", brand.blue, brand.deepBlue], { x2: 0.6 }) +
        weave(375, 390, "#fff", 0.045, 34) +
        fill(disc(188, 256, 112), "#fff", 'fill-opacity=".12"') +
        fill(disc(188, 256, 86), "#fff", 'fill-opacity=".12"'),
    ) +
    // Not inside the clip, which would cut off what has a shadow.
    picture +
    fill(box(20, 28, 40, 5, 1), brand.red) +
    text(title, 20, 62, 23, "#fff") +
    intro
      .map((line, row) => text(line, 20, 88 + row * 20, 14, "#fff", { weight: "regular" }))
      .join("") +
    points.map(point).join(""),
];

const tool = (name, x, y, size, turn = 0) => at(shadow(tools[name], 12, 0.4), x, y, size, turn);

const vacuum =
  shadow(fade(box(0, 26, 92, 78, 10), ["#1b8fd0", "#005691"]), 5, 0.4) +
  fade(box(6, 0, 80, 32, 8), ["#4a545c", "#23292e"]) +
  fill(box(30, 8, 32, 8, 3), brand.red) +
  fill(disc(20, 106, 10), "#23292e") +
  fill(disc(74, 106, 10), "#23292e") +
  fill(disc(46, 62, 15), "#15191d");

export const features = {
  "healthAndSafety/heath_safety_icon": icon(fill(shield, "#fff") + stroke(tickSign, brand.red, 5)),
  "healthAndSafety/page_01": page(
    "It stops when the bit jams",
    ["A sensor feels the sudden turn of the tool", "and switches the motor off."],
    tool("dalmet/rth18v24c", 54, 150, 0.4) +
      stroke("M40 224A40 40 0 0 1 62 176M62 176L50 178M62 176L64 189", "#fff", 5),
    [
      [
        hand,
        "Hold it with both hands",
        "The side handle keeps the tool from",
        "turning your wrist.",
      ],
      [
        stop,
        "The motor stops by itself",
        "This happens faster than you could",
        "let go of the switch.",
      ],
      [
        again,
        "Go on when the bit is free",
        "Release the switch, pull the bit out",
        "and start again.",
      ],
    ],
  ),
  "healthAndSafety/page_02": page(
    "Less vibration, less strain",
    ["A damper between handle and hammer takes up", "much of each blow."],
    tool("fennic/rth18v36c", 60, 140, 0.4) +
      stroke("M34 226Q42 214 50 226T66 226M34 246Q42 234 50 246T66 246", "#fff", 4),
    [
      [spring, "Handles on springs", "They move with your hands, not with", "the hammer."],
      [
        clock,
        "Take breaks all the same",
        "Change the work before your fingers",
        "tingle or turn white.",
      ],
      [bolt, "Let the tool do the work", "A sharp bit needs little pressure and", "shakes less."],
    ],
  ),
  "healthAndSafety/page_03": page(
    "Before you switch it on",
    ["No technology replaces what you wear.", "It takes less than a minute."],
    at(fill(shield, "#fff") + stroke(tickSign, brand.red, 5), 188, 254, 3.2),
    [
      [
        glasses,
        "Protect your eyes",
        "Chips fly further than you think, also",
        "when you work overhead.",
      ],
      [muffs, "Protect your ears", "A hammer drill is loud enough to harm", "them within minutes."],
      [
        mask,
        "Protect your lungs",
        "Wear a mask of class P2 or better, even",
        "with a vacuum connected.",
      ],
    ],
  ),

  "dustFreeSystem/dust_free_system_icon": icon(
    at(vacuum, -31, -32, 0.56) + stroke("M20 2C34 2 34 -26 16 -28", "#fff", 5),
  ),
  "dustFreeSystem/page_01": page(
    "Dust goes where it belongs",
    ["Tool, hood and vacuum work together and", "catch dust where it arises."],
    fade(box(296, 120, 79, 270, 0), ["#eef1f3", "#c3cad0"], { x2: 1, y2: 0 }) +
      tool("dalmet/rth18v24c", 60, 114, 0.34) +
      fade(box(272, 130, 24, 62, 6), ["#4a545c", "#23292e"]) +
      stroke("M284 190C288 330 236 366 160 334", "#23292e", 12) +
      stroke("M284 190C288 330 236 366 160 334", "#6d7983", 7, 'stroke-dasharray="2 9"') +
      at(vacuum, 76, 282, 0.88),
    [
      [
        lungs,
        "Better for your health",
        "Fine dust of concrete stays in the lungs.",
        "Most of it never reaches you.",
      ],
      [
        filter,
        "A filter that cleans itself",
        "The vacuum keeps its power until the",
        "bag is full.",
      ],
      [
        clock,
        "Done when the hole is done",
        "No sweeping afterwards, and bits and",
        "motors last longer.",
      ],
    ],
  ),

  "brushlessMotor/brushless_motor_icon": icon(motor(33)),
  "brushlessMotor/page_01": page(
    "A motor without brushes",
    ["Nothing rubs, so nothing wears out. The coils", "stand still, and only the magnet turns."],
    at(shadow(motor(92), 8, 0.4), 188, 256),
    [
      [clock, "Longer motor life", "There are no carbon brushes to replace,", "and no sparks."],
      [pack, "More runtime", "Less heat is lost, so one battery drives", "more screws."],
      [gauge, "More power", "Electronics give the motor what the work", "needs at each moment."],
    ],
  ),

  "connectivity/connected_icon": icon(
    at(phone(34, 58, fade(box(0, 0, 34, 58), [brand.lightBlue, brand.blue])), -31, -29) +
      stroke("M12 -14A20 20 0 0 1 12 14M20 -23A32 32 0 0 1 20 23", "#fff", 5),
  ),
  "connectivity/page_01": page(
    "Your tool on your phone",
    ["Connect by Bluetooth and fit the tool to", "your work."],
    tool("rth18V40C/rth18v40c", 14, 168, 0.32) +
      at(
        phone(
          96,
          176,
          fade(box(0, 0, 96, 176), [brand.lightBlue, brand.blue]) +
            at(stroke(radio, "#fff", 4), 48, 62, 1.3) +
            text("Connected", 48, 112, 13, "#fff", middle) +
            fill(box(16, 126, 64, 8, 4), "#fff", 'fill-opacity=".5"') +
            fill(box(16, 126, 44, 8, 4), "#fff"),
        ),
        256,
        168,
      ),
    [
      [
        sliders,
        "Settings of your own",
        "Choose speed and soft start in the app.",
        "The tool remembers them.",
      ],
      [bell, "Told in time", "The app says when the tool is too hot or", "the battery is low."],
      [gauge, "See how it is doing", "Hours of work and state of the battery", "at one glance."],
    ],
  ),
};
