// Long bodies held from above: angle grinders and the angle screwdriver.
import { box, cut, disc, join, overlap } from "../paper.mjs";
import { flat, outline, part, place, seam, vents } from "./kit.mjs";
import { bitHolder, nameplate, pack, panel, screw, sideHandle } from "./parts.mjs";

const oval = (x, y, rx, ry) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

/** The disc seen a little from below, its guard on the side of the hands. */
function disk(radius, quickChange) {
  const ry = radius * 0.4;
  const spokes = Array.from({ length: 28 }, (_, at) => {
    const angle = (Math.PI * 2 * at) / 28;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return `M${(cos * radius * 0.56).toFixed(1)} ${(sin * ry * 0.56).toFixed(1)}L${(Math.cos(angle + 0.16) * radius * 0.93).toFixed(1)} ${(Math.sin(angle + 0.16) * ry * 0.93).toFixed(1)}`;
  }).join("");
  const starShape = Array.from({ length: 16 }, (_, at) => {
    const angle = (Math.PI * at) / 8;
    const reach = at % 2 ? 0.17 : 0.3;
    return `${(Math.cos(angle) * radius * reach).toFixed(1)} ${(Math.sin(angle) * ry * reach).toFixed(1)}`;
  }).join("L");
  // The hood lies over the far side; from below only its rim shows, longer than the disc is thick.
  const half = outline(
    [-radius * 1.4, -ry * 2, 0],
    [radius * 0.2, -ry * 2, 0],
    [-radius * 0.62, ry * 2, 0],
    [-radius * 1.4, ry * 2, 0],
  );
  const hood = overlap(
    join(
      oval(-2, -26, radius * 1.13, ry * 1.16),
      oval(-2, 3, radius * 1.13, ry * 1.16),
      box(-2 - radius * 1.13, -26, radius * 2.26, 29),
    ),
    half,
  );
  const lip = overlap(
    cut(oval(-2, 3, radius * 1.13, ry * 1.16), oval(-2, 1, radius * 1.07, ry * 1.08)),
    half,
  );
  return (
    part(hood, "darkSteel", 10) +
    part(lip, "steel", 2) +
    part(join(oval(0, 0, radius, ry), oval(0, -4, radius, ry)), "rubber", 0) +
    part(oval(0, 0, radius, ry), "grey", 7) +
    `<path d="${spokes}" stroke="#22272b" stroke-opacity=".4" stroke-width="2.4"/>` +
    flat(oval(0, 0, radius * 0.56, ry * 0.56), "#004d82") +
    flat(oval(0, 0, radius * 0.5, ry * 0.5), "#e9edf0") +
    `<path d="${oval(0, 0, radius * 0.43, ry * 0.43)}" fill="none" stroke="#ea0016" stroke-width="3"/>` +
    (quickChange
      ? part(oval(0, 0, radius * 0.36, ry * 0.36), "steel", 3) +
        flat(`M${starShape}Z`, "#11161a") +
        part(oval(0, 0, radius * 0.1, ry * 0.1), "steel", 2)
      : part(oval(0, 3, radius * 0.3, ry * 0.32), "darkSteel", 3) +
        part(oval(0, 5, radius * 0.17, ry * 0.18), "steel", 2) +
        [-1, 1].map((side) => flat(oval(side * radius * 0.235, 4, 3.4, 2), "#0c1013")).join(""))
  );
}

export function grinder({
  control = "slide",
  withPanel = false,
  quickChange = false,
  packSize = [128, 62],
}) {
  const axis = 150;
  const body = outline(
    [70, 104, 16],
    [150, 102, 30],
    [250, 116, 60],
    [330, 108, 40],
    [402, 100, 8],
    [402, 200, 8],
    [330, 194, 40],
    [250, 184, 60],
    [150, 200, 30],
    [70, 200, 16],
  );
  const head = outline(
    [398, 98, 8],
    [450, 92, 20],
    [486, 108, 24],
    [494, 160, 16],
    [486, 206, 12],
    [400, 206, 8],
  );
  return (
    place(disk(118, quickChange), 446, 252) +
    part(box(424, 200, 44, 22, 4), "steel", 4) +
    part(head, "darkSteel", 10) +
    [
      [414, 114],
      [474, 124],
      [414, 192],
      [472, 190],
    ]
      .map((at) => screw(...at))
      .join("") +
    part(box(434, 86, 26, 12, 4), "red", 4) +
    (control === "paddle"
      ? part(
          outline(
            [142, 192, 6],
            [172, 190, 8],
            [330, 196, 6],
            [336, 206, 5],
            [214, 219, 20],
            [150, 214, 8],
          ),
          "red",
          6,
        )
      : "") +
    place(pack(packSize[0], packSize[1]), 76, 152 - packSize[0] / 2, { turn: 90 }) +
    part(body, "blue", 15) +
    part(
      overlap(
        body,
        outline(
          [150, 90, 0],
          [318, 90, 0],
          [296, axis, 40],
          [318, 220, 0],
          [150, 220, 0],
          [176, axis, 40],
        ),
      ),
      "rubber",
      10,
    ) +
    vents(92, 128, 4, { height: 44, step: 12, lean: 0 }) +
    seam("M390 102V198") +
    nameplate(306, axis - 13, 1.02) +
    (control === "slide"
      ? part(outline([196, 132, 8], [276, 134, 8], [276, 160, 8], [196, 160, 8]), "rubber", 4) +
        part(outline([224, 136, 6], [264, 136, 6], [264, 156, 6], [224, 156, 6]), "red", 5) +
        seam("M236 140V152M244 140V152M252 140V152", 2)
      : "") +
    (withPanel ? place(panel(44, 25), 136, 106) : "") +
    place(sideHandle(112, 17), 452, 148, { turn: 196 }) +
    part(disc(452, 148, 15), "blackSteel", 5)
  );
}

export function largeGrinder({ quickChange = false }) {
  const axis = 142;
  const body = outline(
    [46, 128, 20],
    [120, 104, 40],
    [210, 112, 50],
    [262, 84, 30],
    [420, 82, 10],
    [420, 198, 10],
    [262, 198, 30],
    [214, 178, 40],
    [120, 186, 40],
    [46, 196, 16],
  );
  const head = outline(
    [416, 80, 8],
    [476, 76, 20],
    [516, 96, 26],
    [524, 156, 16],
    [514, 212, 12],
    [418, 212, 8],
  );
  return (
    place(disk(156, quickChange), 468, 274) +
    part(box(442, 206, 52, 30, 4), "steel", 4) +
    part(head, "darkSteel", 11) +
    [
      [434, 98],
      [502, 116],
      [434, 196],
      [498, 194],
    ]
      .map((at) => screw(...at))
      .join("") +
    part(box(452, 70, 30, 13, 4), "red", 4) +
    part(
      outline([96, 178, 6], [226, 172, 10], [232, 188, 8], [150, 212, 24], [104, 204, 10]),
      "red",
      7,
    ) +
    place(pack(150, 76), 52, 88, { turn: 90 }) +
    part(body, "blue", 15) +
    part(
      overlap(
        body,
        outline(
          [84, 80, 0],
          [226, 80, 0],
          [240, axis, 30],
          [226, 220, 0],
          [84, 220, 0],
          [96, axis, 30],
        ),
      ),
      "rubber",
      10,
    ) +
    seam("M126 112V182M142 110V180M158 110V180", 2) +
    vents(282, 100, 4, { height: 26, step: 13 }) +
    seam("M404 84V196") +
    nameplate(276, axis - 6, 1.5) +
    place(sideHandle(128, 19), 470, 146, { turn: 196 }) +
    part(disc(470, 146, 17), "blackSteel", 5)
  );
}

export function angleDriver() {
  const axis = 150;
  const body = outline(
    [70, 112, 14],
    [150, 110, 30],
    [240, 122, 50],
    [372, 120, 8],
    [372, 180, 8],
    [240, 178, 50],
    [150, 192, 30],
    [70, 190, 14],
  );
  return (
    place(bitHolder(36, 11), 536, 188, { turn: 90 }) +
    part(
      outline(
        [366, 124, 4],
        [430, 128, 8],
        [478, 134, 6],
        [478, 166, 6],
        [430, 172, 8],
        [366, 176, 4],
      ),
      "darkSteel",
      8,
    ) +
    part(box(384, 123, 10, 54, 3), "red", 3) +
    part(
      outline(
        [474, 130, 8],
        [520, 122, 14],
        [560, 124, 16],
        [562, 180, 8],
        [552, 192, 5],
        [520, 192, 5],
        [510, 172, 8],
        [474, 170, 8],
      ),
      "steel",
      9,
    ) +
    part(
      outline([196, 180, 6], [326, 178, 6], [332, 188, 6], [236, 206, 22], [200, 198, 8]),
      "red",
      6,
    ) +
    place(pack(128, 62), 76, 88, { turn: 90 }) +
    part(body, "blue", 14) +
    part(
      overlap(
        body,
        outline(
          [196, 90, 0],
          [330, 90, 0],
          [322, axis, 30],
          [330, 220, 0],
          [196, 220, 0],
          [206, axis, 30],
        ),
      ),
      "rubber",
      9,
    ) +
    vents(90, 130, 4, { height: 42, step: 12, lean: 0 }) +
    place(panel(64, 27, "digits"), 136, 120) +
    nameplate(232, axis - 9, 0.92) +
    [
      [352, 132],
      [352, 170],
      [184, 178],
    ]
      .map((at) => screw(...at))
      .join("")
  );
}
