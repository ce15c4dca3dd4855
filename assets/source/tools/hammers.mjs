// Two-handed hammers: rotary hammers with the motor in line or upright, and the breaker.
import { box, cut, disc, overlap } from "../paper.mjs";
import { flat, outline, part, place, seam, vents } from "./kit.mjs";
import {
  cable,
  chisel,
  flatChisel,
  hammerChuck,
  hammerDrill,
  keylessChuck,
  nameplate,
  pack,
  screw,
  sideHandle,
} from "./parts.mjs";

const collar = (girth, handle) =>
  part(box(-13, -girth - 7, 26, girth * 2 + 14, 6), "blackSteel", 5) +
  place(sideHandle(handle, 19), 0, girth + 8);

const spareChuck = (x, y) =>
  place(part(box(-14, -22, 18, 44, 4), "red", 4) + keylessChuck(32, 90), x, y);

const tools = {
  drill: (length, r) => hammerDrill(length, r),
  chisel: (length, r) => chisel(length, r),
  flatChisel: (length, r) => flatChisel(length, r),
};

const selector = (x, y) =>
  part(disc(x, y, 19), "rubber", 6) +
  flat(box(x - 3.5, y - 15, 7, 20, 3), "#ea0016") +
  flat(disc(x, y, 4), "#0b0f12");

/** Motor behind the barrel: low and long, the pack under the D-handle. */
export function inlineHammer({
  barrel = 420,
  girth = 50,
  tool = "drill",
  bit = [170, 8],
  chuck = [30, 88],
  neck = true,
  exchangeable = false,
  plain = false,
  big = false,
  cord = false,
}) {
  const axis = 140;
  const [top, bottom] = [axis - girth, axis + girth];
  const floor = big ? 342 : 326;
  const outer = outline(
    [44, top + 26, 30],
    [150, top + 2, 40],
    [barrel - 40, top + 4, 20],
    [barrel, top + 16, 10],
    [barrel, bottom - 14, 10],
    [barrel - 50, bottom - 4, 16],
    [294, bottom + 4, 30],
    [262, bottom + 74, 40],
    [256, floor, 12],
    [58, floor, 12],
    [50, floor - 50, 24],
    [38, axis + 60, 60],
  );
  const hole = outline(
    [100, axis + 14, 22],
    [186, axis + 22, 22],
    [178, floor - 48, 24],
    [106, floor - 46, 24],
  );
  const body = cut(outer, hole);
  const grip = overlap(
    body,
    outline(
      [0, axis - 6, 0],
      [96, axis - 12, 20],
      [103, axis + 40, 20],
      [108, floor - 36, 14],
      [0, floor - 30, 0],
    ),
  );
  const front = barrel - 2;
  return (
    place(tools[tool](...bit), front + (neck ? 28 : 0) + chuck[1] - 6, axis) +
    place(hammerChuck(...chuck), front + (neck ? 28 : 0), axis) +
    (neck
      ? part(
          outline(
            [front, -girth * 0.74 + axis, 3],
            [front + 32, axis - chuck[0] * 0.9, 6],
            [front + 32, axis + chuck[0] * 0.9, 6],
            [front, axis + girth * 0.74, 3],
          ),
          "darkSteel",
          6,
        )
      : "") +
    part(
      outline(
        [94, axis + 34, 2],
        [124, axis + 38, 9],
        [117, axis + 70, 20],
        [121, axis + 98, 8],
        [96, axis + 100, 2],
      ),
      "red",
      7,
    ) +
    (cord
      ? cable(
          `M70 ${floor - 6}C64 ${floor + 40} 20 ${floor + 30} -6 ${floor + 62}S-60 ${floor + 70} -70 ${floor + 40}`,
        )
      : place(pack(big ? 214 : 188, big ? 76 : 64), 54, floor)) +
    part(body, plain ? "deepBlue" : "blue", 15) +
    part(grip, "rubber", 9) +
    (plain
      ? ""
      : part(
          overlap(
            body,
            outline([210, 0, 0], [420, 0, 0], [barrel + 10, top + 22, 10], [250, top + 20, 20]),
          ),
          "rubber",
          7,
        )) +
    vents(214, bottom - 12, 5, { height: 42, step: 12 }) +
    seam(`M${barrel - 62} ${top + 6}V${bottom - 6}`) +
    nameplate(204, axis - 17, plain ? 1 : 1.22) +
    selector(barrel - 92, axis + 14) +
    place(collar(girth - 12, 128), barrel - 24, axis) +
    [
      [240, floor - 22],
      [176, top + 26],
    ]
      .map((at) => screw(...at))
      .join("") +
    (exchangeable ? spareChuck(430, 322) : "")
  );
}

/** Motor upright under the barrel, the handle behind it closing the frame. */
export function uprightHammer({
  barrel = 430,
  girth = 47,
  tool = "chisel",
  bit = [180, 9],
  chuck = [31, 90],
  exchangeable = false,
  big = false,
  cord = false,
}) {
  const axis = 128;
  const [top, bottom] = [axis - girth, axis + girth];
  const floor = big ? 372 : 344;
  const [columnLeft, columnRight] = big ? [214, 330] : [214, 316];
  const outer = outline(
    [48, top + 34, 30],
    [130, top + 14, 40],
    [210, top, 30],
    [barrel - 60, top, 20],
    [barrel, top + 14, 10],
    [barrel, bottom - 12, 10],
    [barrel - 40, bottom, 14],
    [columnRight + 12, bottom + 4, 24],
    [columnRight, bottom + 60, 30],
    [columnRight - 4, floor, 22],
    [62, floor, 16],
    [52, floor - 60, 26],
    [42, axis + 60, 60],
  );
  const hole = outline(
    [106, axis + 12, 24],
    [columnLeft - 6, axis + 20, 24],
    [columnLeft - 10, floor - 52, 24],
    [112, floor - 50, 24],
  );
  const body = cut(outer, hole);
  const grip = overlap(
    body,
    outline(
      [0, axis - 4, 0],
      [100, axis - 12, 20],
      [108, axis + 40, 20],
      [114, floor - 40, 14],
      [0, floor - 30, 0],
    ),
  );
  const front = barrel - 2;
  return (
    place(tools[tool](...bit), front + 24 + chuck[1] - 6, axis) +
    place(hammerChuck(...chuck), front + 26, axis) +
    part(
      outline(
        [front, axis - girth * 0.74, 3],
        [front + 30, axis - chuck[0] * 0.9, 6],
        [front + 30, axis + chuck[0] * 0.9, 6],
        [front, axis + girth * 0.74, 3],
      ),
      "darkSteel",
      6,
    ) +
    part(
      outline(
        [100, axis + 34, 2],
        [130, axis + 38, 9],
        [123, axis + 72, 20],
        [127, axis + 102, 8],
        [102, axis + 104, 2],
      ),
      "red",
      7,
    ) +
    (cord
      ? cable(
          `M74 ${floor - 6}C66 ${floor + 40} 22 ${floor + 22} -4 ${floor + 48}S-56 ${floor + 50} -66 ${floor + 20}`,
        )
      : place(pack(big ? 226 : 196, big ? 74 : 64), 62, floor)) +
    part(body, "blue", 15) +
    part(grip, "rubber", 9) +
    part(
      overlap(
        body,
        outline(
          [columnLeft - 30, floor - 34, 14],
          [columnRight + 20, floor - 34, 0],
          [columnRight + 20, floor + 9, 0],
          [columnLeft - 30, floor + 9, 14],
        ),
      ),
      "rubber",
      7,
    ) +
    vents(columnLeft + 28, bottom + 52, big ? 6 : 5, { height: 58, step: 13, lean: 0 }) +
    seam(`M${columnLeft + 4} ${bottom + 30}H${columnRight + 6}`) +
    seam(`M${barrel - 60} ${top + 2}V${bottom - 2}`) +
    nameplate(202, axis - 18, big ? 1.5 : 1.3) +
    selector(barrel - 88, axis + 4) +
    place(collar(girth - 8, 132), barrel - 22, axis) +
    [
      [columnRight - 18, floor - 50],
      [150, top + 42],
    ]
      .map((at) => screw(...at))
      .join("") +
    (exchangeable ? spareChuck(450, 322) : "")
  );
}

/** The breaker stands on its chisel; two handles stick out at the shoulders. */
export function breaker() {
  const x = 300;
  const shoulder = (flip) =>
    place(
      part(
        cut(
          outline(
            [0, 92, 20],
            [96, 84, 18],
            [150, 92, 26],
            [158, 128, 22],
            [150, 164, 26],
            [96, 172, 18],
            [0, 168, 20],
          ),
          outline([52, 114, 12], [108, 112, 12], [108, 146, 12], [52, 144, 12]),
        ),
        "rubber",
        11,
      ) + seam("M118 100V158M130 100V158M142 104V154", 2),
      x,
      0,
      { flip },
    );
  const hull = outline(
    [x - 62, 24, 34],
    [x + 62, 24, 34],
    [x + 74, 120, 30],
    [x + 66, 236, 26],
    [x + 46, 276, 10],
    [x - 46, 276, 10],
    [x - 66, 236, 26],
    [x - 74, 120, 30],
  );
  return (
    cable("M352 44C400 20 420 40 452 26S520 14 532 40") +
    place(chisel(150, 11), x, 380, { turn: 90 }) +
    part(
      outline([x - 28, 340, 6], [x + 28, 340, 6], [x + 21, 392, 8], [x - 21, 392, 8]),
      "blackSteelUpright",
      5,
    ) +
    part(box(x - 30, 346, 60, 9, 3), "red", 3) +
    part(
      outline(
        [x - 42, 270, 6],
        [x + 42, 270, 6],
        [x + 38, 322, 10],
        [x + 29, 344, 6],
        [x - 29, 344, 6],
        [x - 38, 322, 10],
      ),
      "darkSteelUpright",
      7,
    ) +
    [286, 298, 310].map((y) => seam(`M${x - 36} ${y}H${x + 36}`, 3)).join("") +
    shoulder(1) +
    shoulder(-1) +
    part(hull, "blueUpright", 16) +
    part(overlap(hull, box(x - 90, 0, 180, 58)), "rubber", 9) +
    part(
      overlap(
        hull,
        outline(
          [x - 90, 214, 0],
          [x, 232, 50],
          [x + 90, 214, 0],
          [x + 90, 300, 0],
          [x - 90, 300, 0],
        ),
      ),
      "rubber",
      9,
    ) +
    vents(x - 26, 70, 5, { step: 13, lean: 0, height: 30 }) +
    nameplate(x - 51, 136, 1.34) +
    flat(box(x - 51, 172, 30, 6, 2), "#ea0016") +
    part(outline([x + 84, 84, 6], [x + 118, 84, 6], [x + 112, 98, 5], [x + 88, 98, 5]), "red", 4) +
    [
      [x - 52, 196],
      [x + 52, 196],
      [x - 54, 78],
      [x + 54, 78],
    ]
      .map((at) => screw(...at))
      .join("")
  );
}
