// What members get for their points, each on a sheet of 400 by 400.
import { brand, wordmark } from "./brand.mjs";
import { box, cut, disc, join, overlap, star } from "./paper.mjs";
import { at, coin, fill, stroke, text } from "./pictures/stock.mjs";
import { siteLight } from "./tools/bench.mjs";
import { flat, outline, part, place, seam } from "./tools/kit.mjs";
import { flatChisel, nameplate, twistDrill } from "./tools/parts.mjs";

const tin = (x, y) =>
  part(outline([x, y, 12], [x + 96, y, 12], [x + 96, y + 66, 12], [x, y + 66, 12]), "blue", 9) +
  nameplate(x + 16, y + 24, 0.85);
const pad = (x) =>
  part(box(x - 18, 150, 172, 24, 8), "rubber", 6) +
  part(box(x - 18, 262, 172, 24, 8), "rubber", 6) +
  part(box(x, 82, 136, 250, 52), "blue", 15) +
  part(box(x + 20, 116, 96, 150, 38), "rubber", 11) +
  seam(`M${x + 34} 168H${x + 102}M${x + 34} 208H${x + 102}`, 3) +
  nameplate(x + 31, 290, 0.95);
const glove = join(
  outline(
    [60, 320, 10],
    [60, 210, 20],
    [34, 176, 14],
    [18, 132, 12],
    [38, 118, 12],
    [70, 160, 10],
    [72, 66, 13],
    [98, 66, 13],
    [100, 130, 4],
    [104, 46, 13],
    [130, 46, 13],
    [132, 130, 4],
    [138, 58, 13],
    [162, 60, 13],
    [162, 140, 4],
    [168, 88, 12],
    [190, 92, 12],
    [184, 230, 30],
    [170, 320, 10],
  ),
);
const gloveDrawing =
  part(glove, "grey", 10) +
  part(overlap(glove, outline([0, 190, 0], [210, 150, 0], [210, 262, 0], [0, 262, 0])), "blue", 8) +
  part(outline([52, 268, 6], [176, 268, 6], [172, 330, 8], [56, 330, 8]), "rubber", 9) +
  flat(box(60, 292, 108, 9, 2), brand.red);
const sleeve =
  part(
    outline([112, 84, 20], [136, 130, 10], [104, 304, 8], [44, 292, 8], [58, 150, 40]),
    "deepBlue",
    11,
  ) + seam("M52 264L108 276");
export const gifts = {
  "drill-bits":
    part(outline([56, 84, 18], [344, 84, 18], [344, 316, 18], [56, 316, 18]), "blue", 14) +
    part(box(76, 104, 248, 192, 10), "rubber", 10) +
    Array.from({ length: 9 }, (_, step) =>
      place(twistDrill(158 - step * 10, 9.5 - step * 0.75), 96 + step * 26, 284, { turn: -90 }),
    ).join("") +
    part(box(76, 258, 248, 38, 6), "red", 6) +
    nameplate(160, 268, 1),
  gloves:
    place(gloveDrawing, 24, 34, { turn: -5 }) + place(gloveDrawing, 392, 46, { turn: 8, flip: -1 }),
  jacket:
    sleeve +
    `<g transform="translate(400 0) scale(-1 1)">${sleeve}</g>` +
    part(
      outline(
        [120, 74, 16],
        [168, 58, 8],
        [232, 58, 8],
        [280, 74, 16],
        [290, 190, 30],
        [286, 336, 10],
        [114, 336, 10],
        [110, 190, 30],
      ),
      "blue",
      14,
    ) +
    part(outline([116, 130, 0], [284, 130, 0], [287, 166, 0], [113, 166, 0]), "rubber", 5) +
    part(
      outline([160, 46, 10], [240, 46, 10], [248, 84, 10], [200, 104, 6], [152, 84, 10]),
      "rubber",
      8,
    ) +
    stroke("M200 96V334", "#0a0d10", 4) +
    flat(box(196.6, 104, 7, 18, 2), brand.red) +
    nameplate(220, 184, 0.62) +
    seam("M130 262L172 254M270 262L228 254", 3),
  "tool-bag":
    stroke("M130 170C130 60 270 60 270 170", "#23282c", 17) +
    stroke("M130 164C132 66 268 66 270 164", "#5a6168", 3) +
    part(
      outline(
        [60, 150, 16],
        [340, 150, 16],
        [362, 312, 18],
        [352, 330, 14],
        [48, 330, 14],
        [38, 312, 18],
      ),
      "blue",
      16,
    ) +
    part(outline([60, 142, 12], [340, 142, 12], [346, 184, 8], [54, 184, 8]), "rubber", 9) +
    part(box(92, 212, 216, 88, 12), "deepBlue", 10) +
    part(box(182, 172, 36, 48, 6), "red", 7) +
    nameplate(140, 246, 1.55),
  voucher:
    part(
      "M64 122H336A14 14 0 0 1 350 136V178A22 22 0 0 0 350 222V264A14 14 0 0 1 336 278H64A14 14 0 0 1 50 264V222A22 22 0 0 0 50 178V136A14 14 0 0 1 64 122Z",
      "blue",
      10,
    ) +
    stroke("M256 136V266", "#fff", 3, 'stroke-dasharray="7 9"') +
    fill(wordmark(88, 158, 1.7), "#fff") +
    fill(box(88, 202, 40, 6), brand.red) +
    fill(box(88, 226, 130, 8, 4), "#fff", 'fill-opacity=".5"') +
    at(coin(30), 303, 200),
  "cordless-work-light": place(siteLight, -77, -26, { size: 0.95 }),
  "thermos-flask":
    part(box(136, 130, 128, 232, 24), "steelUpright", 12) +
    part(box(136, 178, 128, 104, 4), "blueUpright", 8) +
    part(box(146, 108, 108, 30, 6), "rubber", 6) +
    part(outline([152, 40, 16], [248, 40, 16], [256, 112, 8], [144, 112, 8]), "red", 9) +
    nameplate(153, 220, 1.2),
  "site-radio":
    stroke("M300 116L338 32", "#6d7983", 6) +
    stroke("M96 126C96 62 304 62 304 126", "#23282c", 16) +
    part(box(48, 116, 304, 216, 34), "rubber", 13) +
    part(box(70, 136, 260, 176, 22), "blue", 12) +
    [126, 274]
      .map((x) => part(disc(x, 240, 50), "rubber", 8) + part(disc(x, 240, 20), "grey", 5))
      .join("") +
    part(box(112, 150, 176, 34, 6), "rubber", 5) +
    text("98.4", 200, 175, 22, "#c8dccb", { anchor: "middle" }) +
    part(disc(200, 214, 11), "red", 4) +
    nameplate(166, 292, 0.86),
  cap:
    part("M62 262C54 150 116 84 196 84C278 84 322 152 318 262Z", "blue", 15) +
    seam("M196 88C150 130 138 196 142 260M196 88C246 130 256 196 250 260", 3) +
    part(
      "M60 246C140 226 262 226 322 248C368 262 392 288 386 306C330 288 210 276 66 284Z",
      "deepBlue",
      9,
    ) +
    part(disc(196, 84, 10), "red", 4) +
    nameplate(156, 198, 1),
  "summer-hat":
    part(
      "M22 268C22 232 110 224 200 224S378 232 378 268S292 318 200 318S22 304 22 268Z",
      "grey",
      12,
    ) +
    part("M100 262C100 150 130 104 200 104S300 150 300 262C262 282 138 282 100 262Z", "grey", 13) +
    part("M98 232C140 250 260 250 302 232V262C262 282 138 282 98 262Z", "blue", 6) +
    nameplate(168, 254, 0.8),
  "dealer-display":
    part(outline([70, 40, 10], [330, 40, 10], [330, 348, 10], [70, 348, 10]), "deepBlue", 10) +
    part(box(70, 40, 260, 54, 10), "red", 7) +
    fill(wordmark(146, 54, 1.25), "#fff") +
    [188, 280].map((y) => part(box(62, y, 276, 14, 4), "steel", 4)).join("") +
    tin(92, 122) +
    tin(212, 122) +
    tin(92, 214) +
    tin(212, 214) +
    part(box(54, 336, 292, 26, 6), "rubber", 6),
  "spirit-level": place(
    part(box(-186, -34, 372, 68, 8), "blue", 10) +
      part(box(-186, -34, 18, 68, 5), "rubber", 5) +
      part(box(168, -34, 18, 68, 5), "rubber", 5) +
      part(box(-48, -24, 96, 34, 8), "steel", 5) +
      flat(box(-40, -18, 80, 22, 10), "#c9e265") +
      flat(box(-14, -15, 28, 12, 6), "#f3fbd0") +
      stroke("M-18 -18V4M18 -18V4", "#23282c", 2.5) +
      [-118, 118]
        .map((x) => part(disc(x, 0, 22), "steel", 4) + flat(disc(x, 0, 14), "#c9e265"))
        .join("") +
      nameplate(-26, 17, 0.7),
    200,
    200,
    { turn: -24 },
  ),
  "tape-measure":
    part(outline([250, 262, 2], [388, 262, 2], [388, 288, 2], [250, 288, 2]), "steel", 3) +
    stroke("M290 264V276M310 264V271M330 264V276M350 264V271M370 264V276", "#23282c", 2.5) +
    part(box(380, 256, 9, 44, 2), "darkSteel", 2) +
    part("M60 300V176C60 110 108 74 172 74H196C262 74 290 122 290 186V300Z", "blue", 16) +
    part(cut(disc(172, 188, 84), disc(172, 188, 66)), "rubber", 7) +
    part(outline([50, 284, 8], [296, 284, 8], [296, 312, 8], [50, 312, 8]), "rubber", 7) +
    part(box(226, 92, 44, 22, 8), "red", 6) +
    text("5 m", 172, 234, 26, "#fff", { anchor: "middle" }) +
    nameplate(133, 182, 1.1),
  "chisel-set": [70, 134, 200, 270, 336]
    .map(
      (x, step) =>
        place(flatChisel(172, 7 + step * 1.6), x, 196, { turn: 90 }) +
        part(box(x - 19, 50, 38, 146, 15), "blueUpright", 9) +
        part(box(x - 19, 50, 38, 30, 12), "red", 5) +
        part(box(x - 15, 186, 30, 18, 4), "darkSteel", 4),
    )
    .join(""),
  "saw-blade":
    part(cut(star(200, 200, 168, 36, 0.93), disc(200, 200, 20)), "steel", 5) +
    part(cut(disc(200, 200, 98), disc(200, 200, 46)), "blue", 6) +
    stroke(
      "M200 34C206 56 194 66 200 84M366 200C344 206 334 194 316 200M200 366C194 344 206 334 200 316M34 200C56 194 66 206 84 200",
      "#23292e",
      4,
    ) +
    nameplate(163, 128, 1.05),
  "tool-belt":
    part("M20 132C120 172 280 172 380 132V172C280 214 120 214 20 172Z", "rubber", 8) +
    part(box(172, 148, 56, 56, 8), "steel", 5) +
    part(cut(box(180, 156, 40, 40, 5), box(188, 164, 24, 24, 3)), "darkSteel", 3) +
    [52, 236]
      .map(
        (x) =>
          part(
            outline([x, 176, 10], [x + 112, 176, 10], [x + 104, 330, 26], [x + 8, 330, 26]),
            "blue",
            13,
          ) +
          part(box(x - 4, 172, 120, 28, 8), "deepBlue", 7) +
          seam(`M${x + 18} 226H${x + 94}V306H${x + 18}Z`, 2.5) +
          nameplate(x + 25, 258, 0.82),
      )
      .join(""),
  "knee-pads": pad(44) + pad(220),
};
