// Things that several pictures show: codes, labels, phones, confetti, a person.
import { brand, wordmark } from "../brand.mjs";
import { box, disc, star, toSvg } from "../paper.mjs";

let used = 0;

export const fill = (shape, colour, more = "") =>
  `<path d="${typeof shape === "string" ? shape : toSvg(shape)}" fill="${colour}" ${more}/>`;
export const stroke = (d, colour, width, more = "") =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const at = (drawing, x, y, size = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawing}</g>`;
/** Fills a shape with colours that run from its top (or left) to its end. */
export function fade(shape, colours, { x2 = 0, y2 = 1, more = "" } = {}) {
  const id = `f${++used}`;
  const stops = colours
    .map((colour, step) => `<stop offset="${step / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join("");
  return `<defs><linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="${y2}">${stops}</linearGradient></defs>${fill(shape, `url(#${id})`, more)}`;
}
export const shadow = (drawing, far = 4, strength = 0.25) => {
  const id = `s${++used}`;
  return `<defs><filter id="${id}" x="-30%" y="-30%" width="160%" height="160%"><feDropShadow dx="0" dy="${far}" stdDeviation="${far}" flood-color="#001a2e" flood-opacity="${strength}"/></filter></defs><g filter="url(#${id})">${drawing}</g>`;
};
export const clip = (shape, drawing) => {
  const id = `c${++used}`;
  return `<defs><clipPath id="${id}"><path d="${shape}"/></clipPath></defs><g clip-path="url(#${id})">${drawing}</g>`;
};

export const text = (
  words,
  x,
  y,
  size,
  colour = brand.deepBlue,
  { weight = "bold", anchor = "start", spacing = 0 } = {},
) =>
  `<text x="${x}" y="${y}" font-family="Noto Sans" font-weight="${{ regular: 400, medium: 500, bold: 700, black: 900 }[weight]}" font-size="${size}" fill="${colour}" text-anchor="${anchor}" letter-spacing="${spacing}">${words}</text>`;

/** The same dots each time. */
export const chance = (seed) => () => {
  seed = (seed * 48271) % 2147483647;
  return seed / 2147483647;
};

const cells = (rows, unit) =>
  rows
    .flatMap((row, y) =>
      row.map((dark, x) => (dark ? `M${x * unit} ${y * unit}h${unit}v${unit}h${-unit}z` : "")),
    )
    .join("");

export function qrCode(width, colour = "#10181f") {
  const count = 25;
  const next = chance(77);
  const rows = Array.from({ length: count }, () =>
    Array.from({ length: count }, () => next() > 0.52),
  );
  const eye = (left, top, reach, rings) => {
    for (let y = -1; y <= reach; y++)
      for (let x = -1; x <= reach; x++) {
        const row = rows[top + y];
        if (!row || left + x < 0 || left + x >= count) continue;
        const depth = Math.min(x, y, reach - 1 - x, reach - 1 - y);
        row[left + x] = rings.includes(depth);
      }
  };
  eye(0, 0, 7, [0, 2, 3]);
  eye(count - 7, 0, 7, [0, 2, 3]);
  eye(0, count - 7, 7, [0, 2, 3]);
  eye(16, 16, 5, [0, 2]);
  return fill(cells(rows, width / count), colour, 'shape-rendering="crispEdges"');
}

export function dataMatrix(width, colour = "#10181f") {
  const count = 18;
  const next = chance(4711);
  const rows = Array.from({ length: count }, (_, y) =>
    Array.from({ length: count }, (_, x) => {
      if (x === 0 || y === count - 1) return true;
      if (y === 0) return x % 2 === 0;
      if (x === count - 1) return y % 2 === 1;
      return next() > 0.5;
    }),
  );
  return fill(cells(rows, width / count), colour, 'shape-rendering="crispEdges"');
}

export const corners = (x, y, width, height, reach, colour, thick) =>
  stroke(
    `M${x} ${y + reach}V${y}H${x + reach}M${x + width - reach} ${y}H${x + width}V${y + reach}M${x + width} ${y + height - reach}V${y + height}H${x + width - reach}M${x + reach} ${y + height}H${x}V${y + height - reach}`,
    colour,
    thick,
  );

/** A ring with a number, as texts refer to it. */
export const marker = (number, x, y, r = 9) =>
  fill(disc(x, y, r), brand.red) +
  text(number, x, y + r * 0.42, r * 1.25, "#fff", { anchor: "middle" });

export const confetti = (width, height, seed = 5, count = 34) => {
  const next = chance(seed);
  const colours = ["#FFFFFF", brand.skyBlue, brand.red, "#FFCF00", brand.lightBlue];
  return Array.from({ length: count }, (_, step) => {
    const [x, y, turn] = [next() * width, next() * height, next() * 180];
    const colour = colours[step % colours.length];
    const piece =
      step % 3 ? fill(box(-3, -1.6, 6, 3.2, 0.8), colour) : fill(disc(0, 0, 1.9), colour);
    return at(piece, x.toFixed(1), y.toFixed(1), 0.7 + next() * 0.7, turn);
  }).join("");
};

export const phone = (width, height, screen) =>
  shadow(fade(box(0, 0, width, height, width * 0.13), ["#3b444c", "#15191d"]), width * 0.05, 0.3) +
  clip(
    box(width * 0.045, width * 0.045, width * 0.91, height - width * 0.09, width * 0.09),
    screen,
  ) +
  fill(box(width * 0.38, width * 0.075, width * 0.24, width * 0.045, width * 0.022), "#15191d");

export const coin = (r) =>
  fade(disc(0, 0, r), ["#FFE27A", "#F2B200"]) +
  stroke(disc(0, 0, r * 0.8), "#C98A00", r * 0.07) +
  fill(star(0, r * 0.03, r * 0.55, 5, 0.46), "#fff6d8");

export const parcel = (size, colour = brand.red) =>
  at(
    fade(box(-40, -22, 80, 62, 5), ["#0a76b4", brand.blue]) +
      fade(box(-46, -38, 92, 22, 5), ["#1b8fd0", "#00639f"]) +
      fade(box(-9, -38, 18, 78, 0), [colour, "#a8000f"]) +
      fill(
        "M0 -38C-30 -38 -42 -50 -34 -61C-25 -72 -5 -62 0 -38ZM0 -38C30 -38 42 -50 34 -61C25 -72 5 -62 0 -38Z",
        colour,
      ) +
      fill(
        "M-5 -41C-22 -43 -30 -50 -27 -55C-22 -61 -10 -54 -5 -41ZM5 -41C22 -43 30 -50 27 -55C22 -61 10 -54 5 -41Z",
        "#8c000c",
      ),
    0,
    0,
    size,
  );

/** Slanting stripes, the ground of large areas. Their colour is clear, not their group, which would be cut off inside a clip. */
export const weave = (width, height, colour, opacity, step = 26) =>
  stroke(
    Array.from(
      { length: Math.ceil((width + height) / step) + 1 },
      (_, n) => `M${n * step} -10L${n * step - height - 20} ${height + 10}`,
    ).join(""),
    colour,
    step * 0.36,
    `stroke-opacity="${opacity}"`,
  );

/** A nameplate; `rows` are [label, value, marked]. */
export function plate(width, height, rows, { code = "", size = 11 } = {}) {
  const gap = (height - 40) / rows.length;
  return (
    shadow(fade(box(0, 0, width, height, 7), ["#fbfcfd", "#dfe4e8"]), 3, 0.22) +
    stroke(box(3, 3, width - 6, height - 6, 5), "#aab3ba", 0.8) +
    fill(wordmark(12, 11, 0.62), brand.blue) +
    text("18 V", width - 12, 23, 10, brand.grey, { anchor: "end" }) +
    stroke(`M12 30H${width - 12}`, "#b8c0c6", 0.8) +
    rows
      .map(([label, value, marked], row) => {
        const y = 32 + gap * (row + 0.5) + size * 0.36;
        const wide = value.length * size * 0.63 + 10;
        return (
          text(label, 12, y, size * 0.82, brand.grey, { weight: "regular" }) +
          (marked
            ? fill(box(54, y - size * 1.08, wide, size * 1.5, 3), "#FFEFD1") +
              stroke(box(54, y - size * 1.08, wide, size * 1.5, 3), brand.red, 1.4)
            : "") +
          text(value, 59, y, size, marked ? brand.deepBlue : "#5a6268", {
            weight: marked ? "bold" : "medium",
          })
        );
      })
      .join("") +
    code
  );
}

const skin = "#E9B48E";
/** A fitter with a helmet, 110 by 220. */
export const fitter = (held) =>
  // legs and boots
  stroke("M45 140L42 200M65 140L69 200", "#0b4f80", 19) +
  fill("M28 200H52V213H25C24 207 25 202 28 200ZM60 200H82C86 202 87 207 86 213H60Z", "#2b3035") +
  stroke("M26 213H52M60 213H86", "#11161a", 3) +
  // far arm
  stroke("M36 84L24 112L38 130", "#c7d3db", 13) +
  fill(disc(40, 131, 6.5), skin) +
  // shirt, bib and straps
  fill("M32 84C32 75 40 71 48 71H64C72 71 80 75 80 84L77 148H35Z", "#E6EDF2") +
  fill("M39 96H73L76 150H34Z", brand.lightBlue) +
  stroke("M43 73L44 98M69 73L68 98", brand.lightBlue, 5.5) +
  fill(disc(44, 99, 2.4), "#FFCF00") +
  fill(disc(68, 99, 2.4), "#FFCF00") +
  fill(box(47, 108, 18, 13, 2), "#0076b0") +
  fill(box(34, 134, 42, 6, 1), "#0b4f80") +
  // head and helmet
  fill(box(50, 58, 13, 17, 6), "#d69c75") +
  fill("M41 40H72V52C72 62 66 67 57 67S41 62 41 52Z", skin) +
  fill(disc(50, 50, 1.7), "#2a2320") +
  fill(disc(63, 50, 1.7), "#2a2320") +
  stroke("M51 57.5C54 60.5 60 60.5 63 57.5", "#8a4f36", 1.7) +
  fill("M37 41C37 26 46 18 57 18S76 26 76 41Z", "#FFCF00") +
  fill("M52 18.4C55 17.8 59 17.8 62 18.4V36H52Z", "#ffe27a") +
  fill(box(33, 38, 48, 6, 3), "#E0A800") +
  // near arm with what it holds
  held +
  stroke("M76 86L90 108L78 122", "#f4f7f9", 13) +
  fill(disc(76, 123, 7), skin);

export const sparkle = (x, y, r, colour = "#fff") => fill(star(x, y, r, 4, 0.3), colour);

/** Where phone and tool speak with each other: two arcs that end in slanting strokes, 25 wide. */
export const nfcSign = (colour, width = 1.8) =>
  stroke(
    "M-5 6.4A7.5 7.5 0 0 1 -5 -6.4L1.2 4.4M5 -6.4A7.5 7.5 0 0 1 5 6.4L-1.2 -4.4",
    colour,
    width,
  );
