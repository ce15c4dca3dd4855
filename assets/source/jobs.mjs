// The questions of "Tools for you": what somebody works on, each with its tool at work, and of what it is made.
import { brand } from "./brand.mjs";
import { box, disc, star } from "./paper.mjs";
import { at, chance, clip, fade, fill, shadow, sparkle, stroke } from "./pictures/stock.mjs";
import { planer, router, sander, siteLight } from "./tools/bench.mjs";
import { tools } from "./tools/index.mjs";
import { flat, outline, part } from "./tools/kit.mjs";
import { drillDriver, heatGun } from "./tools/pistols.mjs";
import { largeGrinder } from "./tools/straight.mjs";

export const jobSize = [360, 240];
const [width, height] = jobSize;

const times = (count, draw) => Array.from({ length: count }, (_, at) => draw(at)).join("");

/** Surfaces of 360 by 240. */
const surfaces = {
  wood: () => {
    const next = chance(31);
    return (
      fade(box(0, 0, width, height), ["#dba869", "#c98f4e"]) +
      times(5, (plank) => {
        const y = plank * 48;
        return (
          fill(box(0, y, width, 48), plank % 2 ? "#b97c3c" : "#e4b77c", 'fill-opacity=".28"') +
          times(5, () => {
            const line = y + 5 + next() * 38;
            const bend = (next() - 0.5) * 16;
            return stroke(
              `M0 ${line.toFixed(1)}C90 ${(line + bend).toFixed(1)} 250 ${(line - bend).toFixed(1)} ${width} ${line.toFixed(1)}`,
              "#8a5523",
              1.1,
              'stroke-opacity=".45"',
            );
          }) +
          stroke(`M0 ${y}H${width}`, "#6b3f17", 1.6)
        );
      })
    );
  },
  concrete: () => {
    const next = chance(57);
    return (
      fade(box(0, 0, width, height), ["#c3c8cb", "#a3aaae"]) +
      times(170, (dot) =>
        fill(
          disc(
            +(next() * width).toFixed(1),
            +(next() * height).toFixed(1),
            +(0.7 + next() * 2.8).toFixed(1),
          ),
          dot % 3 ? "#7f888d" : "#e3e6e8",
          'fill-opacity=".6"',
        ),
      ) +
      stroke("M232 0L240 30L228 62L246 96L238 120", "#6d767b", 1.4, 'stroke-opacity=".6"')
    );
  },
  masonry: () => {
    const next = chance(83);
    const colours = ["#b9543a", "#c4634a", "#a94a33", "#bd5b3f"];
    return (
      fill(box(0, 0, width, height), "#d8cfc4") +
      times(48, (brick) => {
        const row = Math.floor(brick / 6);
        const x = (brick % 6) * 76 - (row % 2) * 38;
        return fill(box(x + 2, row * 31 + 2, 71, 26, 2), colours[Math.floor(next() * 4)]);
      })
    );
  },
  metal: () => {
    const next = chance(19);
    return (
      fade(box(0, 0, width, height), ["#8f9aa2", "#dfe5e9", "#a7b1b8", "#7b868e"], { x2: 0.7 }) +
      times(70, () => {
        const y = (next() * height).toFixed(1);
        return stroke(
          `M0 ${y}H${width}`,
          next() > 0.5 ? "#fff" : "#56616a",
          0.7,
          'stroke-opacity=".28"',
        );
      })
    );
  },
  tiles: () =>
    fill(box(0, 0, width, height), "#8fa3ae") +
    times(24, (tile) => {
      const [x, y] = [(tile % 6) * 60 + 1.5, Math.floor(tile / 6) * 60 + 1.5];
      return (
        fade(
          box(x, y, 57, 57, 3),
          tile % 5 === 2 ? ["#4fb0de", "#1784bd"] : ["#ffffff", "#d9e6ee"],
        ) +
        fill(
          `M${x + 6} ${y + 26}L${x + 26} ${y + 6}H${x + 38}L${x + 6} ${y + 38}Z`,
          "#fff",
          'fill-opacity=".55"',
        )
      );
    }),
};

/** Something to work on, cut out of its surface. */
const piece = (surface, x, y, wide, high) =>
  shadow(
    clip(box(x, y, wide, high, 3), surfaces[surface]()) +
      stroke(box(x, y, wide, high, 3), "#00182a", 1.2, 'stroke-opacity=".35"'),
    4,
    0.3,
  );
const wall = (surface) => piece(surface, 262, -10, 120, 260);
const board = (surface, y = 184) => piece(surface, -10, y, 380, 80);

const ground = (colours = ["#f4f9fc", "#cfe2ef"]) => fade(box(0, 0, width, height), colours);
const tool = (drawing, x, y, size, turn = 0) => at(shadow(drawing, 12, 0.35), x, y, size, turn);

/** What flies off, away from a point to the left. */
const chips = (x, y, colours, seed) => {
  const next = chance(seed);
  return times(16, (chip) => {
    const [far, up] = [8 + next() * 52, (next() - 0.5) * 90];
    const piece = fill(box(-3, -1.4, 6, 2.8, 1), colours[chip % colours.length]);
    return at(piece, (x - far).toFixed(1), (y + up).toFixed(1), 0.7 + next(), next() * 180);
  });
};
const sparks = (x, y) => {
  const next = chance(41);
  return times(30, () => {
    const [far, fall] = [30 + next() * 110, 10 + next() * 70];
    return stroke(
      `M${x} ${y}Q${(x + far * 0.6).toFixed(1)} ${(y + fall * 0.1).toFixed(1)} ${(x + far).toFixed(1)} ${(y + fall).toFixed(1)}`,
      next() > 0.4 ? "#FFB800" : "#ff7a1a",
      1 + next(),
      `stroke-dasharray="${(6 + next() * 14).toFixed(0)} ${(8 + next() * 20).toFixed(0)}"`,
    );
  });
};

const saw = (length, r, teeth) =>
  part(box(-4, -9, 40, 18, 3), "darkSteel", 3) +
  part(outline([30, -r, 3], [length, -r, 1], [length, r, 1], [30, r, 3]), teeth, 7) +
  flat(`M${length} ${-r}` + times(8, () => `l9 ${r / 8}l-9 ${r / 8}`) + "Z", "#59636b");
const paddle =
  part(box(0, -5, 210, 10, 3), "steel", 2) +
  stroke("M140 0C150 -46 196 -46 214 0S150 46 140 0M214 0C206 -30 160 -30 150 0", "#59636b", 9) +
  stroke("M140 0C150 -46 196 -46 214 0S150 46 140 0", "#c9d0d5", 3);
const bolt = (x, y) =>
  at(
    fade(star(0, 0, 13, 3, 1), ["#dfe5e9", "#87929a"]) +
      stroke(star(0, 0, 13, 3, 1), "#4c565e", 1.4),
    x,
    y,
  );
const hole = (x, y, r) =>
  fade(disc(x, y, r), ["#3b2208", "#7a4a1d"]) +
  stroke(disc(x, y, r), "#fff", 1, 'stroke-opacity=".35"');

const screwHead = fill(disc(0, 0, 6), "#c9d0d5") + stroke("M-3 0H3M0 -3V3", "#39424a", 1.6);
const curl = "M-14 12C-22 -8 4 -22 14 -6S0 12 -2 2";
const shaving = stroke(curl, "#e9c08a", 5) + stroke(curl, "#b97c3c", 1);

const woodChips = ["#e4b77c", "#b97c3c", "#f2d3a5"];
const dust = ["#a3aaae", "#d5d9db", "#7f888d"];

/** Held like a pistol, with its axis 90 below the upper edge. */
const pistol = (drawing, x) => tool(drawing, x, 20, 0.5);

export const applications = {
  drilling:
    ground() + pistol(tools["numbra4/cmb18v90c"], 2) + wall("wood") + chips(262, 90, woodChips, 3),
  fastening:
    ground() +
    wall("wood") +
    [34, 146].map((y) => at(screwHead, 290, y)).join("") +
    part(
      outline([242, 82, 1], [252, 87, 2], [270, 88, 1], [270, 92, 1], [252, 93, 2], [242, 98, 1]),
      "steel",
      1,
    ) +
    pistol(tools["ombrel/qtb18v125t"], 34),
  cutting:
    ground(["#e8eef2", "#b9c9d4"]) +
    piece("metal", -10, 176, 380, 34) +
    tool(largeGrinder({}), 6, 2, 0.52) +
    sparks(262, 180),
  chiselling:
    ground() +
    board("concrete", 172) +
    stroke(
      "M180 174L168 192L176 206L158 232M180 174L196 190L190 208L206 238M180 174L214 180L236 200",
      "#4a5358",
      2.6,
    ) +
    chips(216, 160, dust, 9) +
    tool(tools["selvane/dmh"], 36, -36, 0.48),
  coreDrilling:
    ground() +
    pistol(
      drillDriver({
        girth: 57,
        length: 212,
        hammer: true,
        handle: true,
        tip: saw(120, 50, "steel"),
      }),
      -24,
    ) +
    wall("concrete") +
    chips(264, 90, dust, 5),
  holeSawing:
    ground() +
    wall("wood") +
    hole(314, 34, 22) +
    hole(314, 150, 22) +
    pistol(drillDriver({ girth: 49, length: 180, tip: saw(78, 42, "red") }), 4) +
    chips(262, 90, woodChips, 13),
  driving:
    ground(["#eef2f5", "#c4d2dc"]) +
    wall("metal") +
    bolt(302, 32) +
    bolt(302, 148) +
    part(box(238, 73, 28, 34, 2), "darkSteel", 4) +
    pistol(tools["lurit/qta18v650t"], -2),
  mixing:
    ground() +
    tool(drillDriver({ girth: 57, length: 200, tip: paddle }), 238, -84, 0.42, 90) +
    shadow(
      fade("M84 176H276L264 260H96Z", ["#3b444c", "#1d2328"]) +
        fade("M84 176a96 15 0 0 1 192 0a96 15 0 0 1 -192 0z", ["#a3aaae", "#c9ced1"]),
      5,
      0.35,
    ) +
    stroke("M130 177C150 167 212 167 230 177S174 186 158 179", "#7f888d", 3) +
    part(box(177, 140, 5, 38, 1), "steelUpright", 1),
  routing:
    ground() +
    board("wood") +
    fill(box(-10, 184, 190, 16), "#7a4a1d") +
    chips(176, 168, woodChips, 21) +
    tool(router, 24, -13, 0.52),
  planing:
    ground() +
    board("wood", 176) +
    tool(planer, 2, -2, 0.52) +
    [
      [296, 156, 1],
      [322, 162, 0.8],
      [312, 136, 0.7],
    ]
      .map(([x, y, size]) => at(shaving, x, y, size))
      .join(""),
  sanding:
    ground() +
    board("wood") +
    tool(sander, 44, -18, 0.53) +
    chips(108, 170, ["#e9d3b4", "#d3ae7c"], 15),
  heating:
    ground(["#fff6ec", "#ffd9b5"]) +
    pistol(heatGun(), -2) +
    [62, 90, 118]
      .map((y) => stroke(`M250 ${y}q10 -12 20 0t20 0t20 0`, "#ff7a1a", 6, 'stroke-opacity=".75"'))
      .join("") +
    piece("metal", 326, -10, 40, 260),
  lighting:
    fade(box(0, 0, width, height), [brand.nightBlue, "#0b3a5c"]) +
    fill("M88 96L-60 -30H420L272 96Z", "#fff3c4", 'fill-opacity=".22"') +
    fill(disc(180, 90, 118), "#fff3c4", 'fill-opacity=".16"') +
    board("concrete", 208) +
    tool(siteLight, 24, 2, 0.52),
  polishing:
    ground(["#eef2f5", "#c4d2dc"]) +
    shadow(fade(box(-10, 178, 380, 80, 3), ["#ff4a54", brand.red, "#9c000e"]), 4, 0.3) +
    fill("M20 198H200L182 207H10Z", "#fff", 'fill-opacity=".4"') +
    tool(tools["gravlo/anx18v15c"], 6, 8, 0.52) +
    shadow(
      fade(
        "M164 148Q160 134 180 134H300Q320 134 316 148L308 172Q304 180 292 180H188Q176 180 172 172Z",
        ["#ffffff", "#d5dde3"],
      ),
      3,
      0.3,
    ) +
    times(17, (at) => stroke(`M${172 + at * 8.5} 142q4 16 0 32`, "#b4c0c8", 1.4)) +
    [
      [338, 204, 13],
      [50, 216, 9],
      [286, 224, 7],
    ]
      .map(([x, y, r]) => sparkle(x, y, r))
      .join(""),
};

export const materials = Object.fromEntries(
  Object.entries(surfaces).map(([name, draw]) => [name, draw()]),
);
