// Tools that are led over a workpiece, and a lamp. They have no radio: only the catalogue shows them.
import { box, disc } from "../paper.mjs";
import { flat, outline, part, place, screw, seam, vents } from "./kit.mjs";
import { nameplate, pack, twistDrill } from "./parts.mjs";

const knob = (x, y) =>
  part(
    outline([x - 34, y - 30, 26], [x + 34, y - 30, 26], [x + 24, y + 34, 10], [x - 24, y + 34, 10]),
    "rubber",
    10,
  );

export const router =
  place(twistDrill(70, 11), 300, 372, { turn: 90 }) +
  part(box(286, 318, 28, 60, 3), "steelUpright", 3) +
  knob(150, 236) +
  knob(450, 236) +
  part(outline([176, 216, 8], [424, 216, 8], [410, 276, 10], [190, 276, 10]), "darkSteel", 8) +
  part(outline([224, 70, 30], [376, 70, 30], [384, 262, 12], [216, 262, 12]), "blueUpright", 14) +
  place(pack(150, 54), 225, 26) +
  part(outline([216, 214, 6], [384, 214, 6], [384, 246, 6], [216, 246, 6]), "red", 5) +
  vents(262, 180, 7, { height: 22, step: 13, lean: 0 }) +
  nameplate(242, 118, 1.5) +
  part(box(206, 276, 20, 90, 3), "steelUpright", 3) +
  part(box(374, 276, 20, 90, 3), "steelUpright", 3) +
  part(outline([140, 356, 8], [460, 356, 8], [470, 382, 6], [130, 382, 6]), "darkSteel", 6);

export const planer =
  part(outline([96, 306, 10], [500, 306, 10], [520, 342, 4], [84, 342, 4]), "steel", 5) +
  place(pack(138, 60), 66, 170, { turn: 90 }) +
  part(
    outline(
      [64, 150, 40],
      [250, 120, 60],
      [306, 196, 20],
      [420, 196, 40],
      [506, 250, 30],
      [508, 314, 8],
      [92, 314, 8],
    ),
    "blue",
    15,
  ) +
  part(outline([108, 184, 24], [226, 168, 26], [258, 226, 22], [120, 234, 18]), "rubber", 8) +
  flat(outline([128, 200, 16], [214, 188, 18], [236, 218, 14], [136, 224, 12]), "#dfecf5") +
  part(outline([206, 182, 4], [232, 186, 6], [244, 214, 6], [220, 216, 4]), "red", 5) +
  knob(440, 180) +
  nameplate(290, 246, 1.6) +
  vents(148, 260, 7, { height: 30, step: 14, lean: 0 }) +
  screw(484, 290) +
  part(box(268, 300, 60, 22, 4), "rubber", 5);

export const sander =
  part(outline([120, 346, 8], [400, 346, 8], [408, 374, 6], [112, 374, 6]), "darkSteel", 6) +
  flat(outline([112, 372, 3], [408, 372, 3], [404, 386, 3], [116, 386, 3]), "#b5722e") +
  part(outline([380, 268, 12], [536, 236, 26], [548, 316, 26], [384, 318, 12]), "rubber", 11) +
  [420, 448, 476, 504].map((x) => seam(`M${x} 264V310`, 3)).join("") +
  part(outline([146, 236, 22], [380, 236, 22], [392, 350, 12], [134, 350, 12]), "blue", 14) +
  part(outline([160, 128, 60], [366, 128, 60], [372, 250, 14], [154, 250, 14]), "rubber", 14) +
  place(pack(124, 50), 200, 82) +
  part(box(236, 196, 52, 18, 8), "red", 5) +
  nameplate(196, 280, 1.6);

export const siteLight =
  part(outline([140, 366, 10], [460, 366, 10], [470, 392, 8], [130, 392, 8]), "rubber", 7) +
  part(box(164, 214, 24, 160, 4), "darkSteelUpright", 4) +
  part(box(412, 214, 24, 160, 4), "darkSteelUpright", 4) +
  place(pack(150, 54), 225, 314) +
  part(outline([120, 92, 26], [480, 92, 26], [480, 320, 26], [120, 320, 26]), "blue", 15) +
  part(outline([146, 116, 14], [454, 116, 14], [454, 296, 14], [146, 296, 14]), "rubber", 8) +
  flat(box(160, 130, 280, 152, 6), "#fff7d6") +
  Array.from({ length: 15 }, (_, at) =>
    flat(disc(188 + (at % 5) * 56, 156 + Math.floor(at / 5) * 50, 15), "#ffd84d"),
  ).join("") +
  part(disc(116, 206, 14), "red", 4) +
  part(disc(484, 206, 14), "red", 4);
