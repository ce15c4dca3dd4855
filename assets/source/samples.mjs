// What the stand-in servers show: banners, gifts, and products that are no connected tools.
import { mkdir } from "node:fs/promises";
import { fileURLToPath } from "node:url";

import sharp from "sharp";

import { brand } from "./brand.mjs";
import { gifts } from "./gifts.mjs";
import { applications, jobSize, materials } from "./jobs.mjs";
import { fitted, render, savePng, svg } from "./paint.mjs";
import { box, cut, disc, overlap, star } from "./paper.mjs";
import {
  at,
  clip,
  coin,
  confetti,
  fade,
  fill,
  fitter,
  parcel,
  shadow,
  stroke,
  text,
  weave,
} from "./pictures/stock.mjs";
import { planer, router, sander, siteLight } from "./tools/bench.mjs";
import { tools } from "./tools/index.mjs";
import { flat, outline, part, place, vents } from "./tools/kit.mjs";
import { cable, nameplate, pack, screw } from "./tools/parts.mjs";
import { heatGun } from "./tools/pistols.mjs";

const poster = (colours, title, line, drawing, accent = brand.red) =>
  fade(box(0, 0, 375, 300), colours, { x2: 0.8 }) +
  weave(375, 300, "#fff", 0.05, 34) +
  drawing +
  title
    .map((words, row) => text(words, 24, 50 + row * 31, 27, "#fff", { weight: "black" }))
    .join("") +
  fill(box(24, 60 + (title.length - 1) * 31, 30, 4), accent) +
  text(line, 24, 86 + (title.length - 1) * 31, 14, "#fff", { weight: "medium" });

const glow = (x, y, r) =>
  fill(disc(x, y, r * 1.22), "#fff", 'fill-opacity=".12"') +
  fade(disc(x, y, r), ["#ffffff", "#cfe4f1"]);

const banners = {
  points: poster(
    ["#0a86c9", brand.blue, brand.deepBlue],
    ["100 points", "for every tool"],
    "Hold the phone over its code.",
    glow(250, 204, 82) +
      at(shadow(tools["numbra4/cmb18v90c"], 12, 0.4), 98, 88, 0.46) +
      at(coin(20), 64, 226) +
      at(coin(14), 100, 252) +
      at(coin(11), 44, 264),
  ),
  warranty: poster(
    ["#00629A", brand.deepBlue, brand.nightBlue],
    ["Six months more", "for your hammer"],
    "Register it and add the invoice.",
    glow(176, 204, 82) +
      at(shadow(tools["dalmet/rth18v24c"], 12, 0.4), 8, 112, 0.46) +
      at(
        shadow(
          fade("M0 -34L30 -23V0C30 18 18 31 0 38C-18 31 -30 18 -30 0V-23Z", ["#19b06b", "#00884A"]),
          6,
          0.4,
        ) + stroke("M-13 1L-3 11L14 -10", "#fff", 7),
        312,
        240,
      ),
  ),
  friends: poster(
    ["#ff3b45", brand.red, "#9c000e"],
    ["Bring a friend,", "earn together"],
    "You both get points.",
    glow(265, 196, 84) +
      at(confetti(200, 130, 8, 26), 160, 110) +
      at(fitter(""), 168, 96, 0.9) +
      `<g transform="translate(362 96) scale(-.9 .9)">${fitter("")}</g>` +
      at(shadow(parcel(0.66), 5, 0.35), 265, 240),
    "#fff",
  ),
};

const laserMeasure =
  part(
    outline(
      [230, 40, 20],
      [370, 40, 20],
      [376, 200, 30],
      [366, 400, 34],
      [234, 400, 34],
      [224, 200, 30],
    ),
    "blueUpright",
    15,
  ) +
  part(outline([212, 150, 16], [240, 160, 14], [240, 330, 14], [222, 350, 16]), "rubber", 7) +
  part(outline([388, 150, 16], [360, 160, 14], [360, 330, 14], [378, 350, 16]), "rubber", 7) +
  part(box(246, 64, 108, 112, 8), "rubber", 6) +
  flat(box(254, 72, 92, 96, 4), "#c8dccb") +
  text("4.207", 342, 140, 34, "#18241b", { anchor: "end" }) +
  text("m", 342, 160, 13, "#18241b", { anchor: "end" }) +
  text("2.115", 342, 98, 15, "#47594b", { anchor: "end", weight: "medium" }) +
  part(disc(300, 226, 27), "red", 8) +
  [
    [258, 276],
    [300, 284],
    [342, 276],
    [258, 320],
    [300, 328],
    [342, 320],
  ]
    .map(([x, y]) => part(box(x - 16, y - 11, 32, 22, 9), "rubber", 5))
    .join("") +
  nameplate(274, 360, 0.68) +
  part(box(268, 30, 64, 13, 4), "darkSteel", 3);

const jigsaw = () => {
  const body = cut(
    outline(
      [96, 112, 34],
      [200, 84, 40],
      [400, 92, 36],
      [426, 150, 30],
      [420, 300, 14],
      [150, 300, 20],
      [100, 250, 40],
    ),
    outline([172, 150, 26], [330, 140, 28], [330, 206, 24], [180, 212, 26]),
  );
  return (
    part(
      outline([378, 330, 0], [392, 330, 0], [392, 436, 0], [385, 446, 2], [378, 430, 0]),
      "steelUpright",
      1,
    ) +
    stroke("M378 350l-7 6 7 5-7 6 7 5-7 6 7 5-7 6 7 5-7 6 7 5-7 6 7 5-7 6", "#6a737b", 2) +
    part(box(352, 296, 52, 40, 6), "darkSteelUpright", 6) +
    place(pack(138, 62), 106, 112, { turn: 90 }) +
    part(body, "blue", 15) +
    part(
      overlap(body, outline([150, 60, 0], [350, 60, 0], [340, 150, 0], [160, 156, 0])),
      "rubber",
      9,
    ) +
    part(outline([248, 146, 4], [318, 143, 6], [314, 164, 8], [256, 166, 8]), "red", 6) +
    vents(352, 170, 4, { height: 50, step: 12, lean: 0 }) +
    nameplate(190, 240, 1.7) +
    screw(402, 280) +
    screw(128, 232) +
    part(outline([110, 322, 8], [470, 322, 20], [480, 338, 8], [110, 340, 6]), "steel", 4) +
    part(box(180, 298, 130, 28, 5), "darkSteel", 5)
  );
};

const charger =
  cable("M420 300C470 310 480 350 520 346S570 300 566 270") +
  part(
    outline(
      [130, 190, 30],
      [420, 190, 30],
      [446, 320, 26],
      [440, 356, 18],
      [112, 356, 18],
      [104, 320, 26],
    ),
    "rubber",
    15,
  ) +
  part(outline([178, 150, 10], [372, 150, 10], [384, 206, 8], [166, 206, 8]), "grey", 9) +
  [206, 246, 286, 326].map((x) => flat(box(x, 160, 14, 28, 2), "#c9a44c")).join("") +
  part(outline([140, 262, 10], [412, 262, 10], [418, 312, 12], [134, 312, 12]), "blue", 7) +
  nameplate(158, 276, 1.1) +
  flat(disc(372, 287, 7), "#6fe08a") +
  flat(disc(394, 287, 7), "#39424a") +
  vents(180, 324, 12, { height: 18, step: 17, lean: 0 });

const products = {
  "laser-measure": laserMeasure,
  "heat-gun": heatGun(),
  planer,
  router,
  sander,
  "site-light": siteLight,
  jigsaw: jigsaw(),
  /** Another maker's. */
  "table-saw":
    part(outline([150, 326, 0], [182, 326, 0], [132, 450, 4], [100, 450, 4]), "darkSteel", 4) +
    part(outline([450, 326, 0], [418, 326, 0], [468, 450, 4], [500, 450, 4]), "darkSteel", 4) +
    part(star(330, 196, 92, 32, 0.93), "steel", 2) +
    part(outline([130, 204, 4], [470, 204, 4], [450, 336, 14], [150, 336, 14]), "rubber", 12) +
    part(box(70, 190, 460, 22, 5), "steel", 5) +
    part(box(96, 150, 26, 44, 4), "darkSteel", 4) +
    part(disc(230, 272, 34), "darkSteel", 6) +
    part(disc(230, 272, 13), "red", 4) +
    vents(350, 250, 5, { height: 44, step: 13, lean: 0 }),
  battery: pack(380, 170),
  charger,
  vacuum:
    stroke("M420 150C520 130 540 260 500 330S420 420 520 430", "#23292e", 24) +
    stroke(
      "M420 150C520 130 540 260 500 330S420 420 520 430",
      "#6d7983",
      14,
      'stroke-dasharray="3 16"',
    ) +
    part(disc(190, 420, 34), "rubber", 8) +
    part(disc(380, 420, 34), "rubber", 8) +
    part(outline([140, 210, 16], [430, 210, 16], [416, 410, 26], [154, 410, 26]), "blue", 15) +
    part(outline([150, 90, 40], [420, 90, 40], [440, 222, 12], [130, 222, 12]), "rubber", 13) +
    part(box(220, 70, 130, 24, 11), "darkSteel", 6) +
    part(box(170, 216, 30, 44, 5), "red", 5) +
    part(box(370, 216, 30, 44, 5), "red", 5) +
    vents(200, 130, 9, { height: 36, step: 19, lean: 0 }) +
    nameplate(216, 310, 1.8),
  "dust-adapter":
    part(outline([330, 190, 10], [520, 236, 8], [510, 292, 8], [310, 270, 10]), "rubber", 10) +
    part(box(500, 226, 40, 76, 8), "darkSteel", 6) +
    part(cut(disc(230, 230, 130), disc(230, 230, 62)), "blue", 15) +
    part(cut(disc(230, 230, 74), disc(230, 230, 50)), "red", 6) +
    nameplate(200, 318, 0.9),
};

const sheet = (drawing) =>
  fade(box(0, 0, 400, 400), ["#f4f9fc", "#dfecf5"]) + shadow(drawing, 10, 0.28);

/** For drawings that fill their sheet. */
async function saveJpeg(file, [width, height], drawing) {
  await mkdir(new URL(".", file), { recursive: true });
  await sharp(render(svg(width, height, clip(box(0, 0, width, height), drawing)), 4 * width))
    .resize(2 * width)
    .flatten()
    .jpeg({ quality: 86, mozjpeg: true })
    .toFile(fileURLToPath(file));
}

export async function makeSamples(target) {
  for (const [folder, size, drawings] of [
    ["banners", [375, 300], banners],
    ["applications", jobSize, applications],
    ["materials", jobSize, materials],
  ])
    for (const [name, drawing] of Object.entries(drawings))
      await saveJpeg(new URL(`${folder}/${name}.jpg`, target), size, drawing);
  for (const [name, drawing] of Object.entries(products))
    await savePng(new URL(`tools/others/${name}.png`, target), fitted(drawing, 600, 450, 16), 600);
  const laser = place(laserMeasure, -55, 16, { size: 0.85 });
  for (const [name, drawing] of Object.entries({ ...gifts, "laser-measure": laser }))
    await savePng(new URL(`gifts/${name}.png`, target), svg(400, 400, sheet(drawing)), 400);
}
