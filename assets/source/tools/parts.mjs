// What members of several families carry: chucks, bits, packs, handles. Noses start at 0 0 and point to the right.
import { wordmark } from "../brand.mjs";
import { box, disc } from "../paper.mjs";
import { flat, outline, part, place, screw, seam } from "./kit.mjs";

const knurls = (x, r, length, count, colour = "#000") =>
  Array.from({ length: count }, (_, at) => {
    const y = -r + ((at + 0.5) * 2 * r) / count;
    return `<path d="M${x} ${y.toFixed(1)}h${length}" stroke="${colour}" stroke-opacity=".4" stroke-width="1.8"/>`;
  }).join("");

export const twistDrill = (length, r) => {
  const turns = Math.round(length / (r * 3.2));
  const pitch = (length - r * 2) / turns;
  const grooves = Array.from({ length: turns }, (_, at) => {
    const x = at * pitch;
    return `<path d="M${x} ${r}C${x + pitch * 0.3} ${r} ${x + pitch * 0.5} ${-r} ${x + pitch * 0.85} ${-r}" fill="none" stroke="#2b3137" stroke-opacity=".75" stroke-width="${(r * 0.6).toFixed(1)}"/>`;
  }).join("");
  const shape = outline(
    [0, -r, 1],
    [length - r * 1.6, -r, 1],
    [length, 0, 1],
    [length - r * 1.6, r, 1],
    [0, r, 1],
  );
  return part(shape, "steel", 2) + grooves;
};
export const hammerDrill = (length, r) =>
  part(box(-4, -r * 0.9, 34, r * 1.8, 1), "darkSteel", 2) +
  place(twistDrill(length - 46, r), 28, 0) +
  part(
    outline(
      [length - 20, -r * 1.25, 2],
      [length - 6, -r * 1.1, 1],
      [length, 0, 1],
      [length - 6, r * 1.1, 1],
      [length - 20, r * 1.25, 2],
    ),
    "blackSteel",
    2,
  );
export const chisel = (length, r) =>
  part(box(-4, -r * 0.85, length * 0.5, r * 1.7, 1), "darkSteel", 2) +
  part(
    outline(
      [length * 0.45, -r * 1.1, 3],
      [length * 0.72, -r * 1.1, 4],
      [length, -0.8, 0.5],
      [length, 0.8, 0.5],
      [length * 0.72, r * 1.1, 4],
      [length * 0.45, r * 1.1, 3],
    ),
    "darkSteel",
    3,
  );
export const flatChisel = (length, r) =>
  part(box(-4, -r * 0.85, length * 0.55, r * 1.7, 1), "darkSteel", 2) +
  part(
    outline(
      [length * 0.5, -r, 6],
      [length * 0.74, -r * 1.9, 10],
      [length - 3, -r * 2, 1],
      [length, -r * 1.8, 1],
      [length, r * 1.8, 1],
      [length - 3, r * 2, 1],
      [length * 0.74, r * 1.9, 10],
      [length * 0.5, r, 6],
    ),
    "darkSteel",
    3,
  );

export const keylessChuck = (r = 34, length = 92) =>
  part(box(0, -r * 0.8, 12, r * 1.6, 2), "blackSteel", 3) +
  part(
    outline(
      [10, -r, 5],
      [length * 0.62, -r, 6],
      [length * 0.66, -r * 0.94, 3],
      [length * 0.66, r * 0.94, 3],
      [length * 0.62, r, 6],
      [10, r, 5],
    ),
    "blackSteel",
    5,
  ) +
  knurls(22, r * 0.86, length * 0.62 - 32, 9, "#000") +
  part(
    outline(
      [length * 0.66, -r * 0.84, 3],
      [length * 0.9, -r * 0.5, 4],
      [length, -r * 0.42, 3],
      [length, r * 0.42, 3],
      [length * 0.9, r * 0.5, 4],
      [length * 0.66, r * 0.84, 3],
    ),
    "steel",
    4,
  ) +
  part(
    outline(
      [length - 2, -r * 0.2, 1],
      [length + 10, -r * 0.12, 1],
      [length + 10, r * 0.12, 1],
      [length - 2, r * 0.2, 1],
    ),
    "darkSteel",
    1,
  );

/** The rubber-nosed sleeve of rotary hammers. */
export const hammerChuck = (r = 30, length = 86) =>
  part(box(0, -r * 0.82, 16, r * 1.64, 3), "steel", 3) +
  part(
    outline([14, -r, 5], [length * 0.56, -r * 0.94, 8], [length * 0.56, r * 0.94, 8], [14, r, 5]),
    "blackSteel",
    5,
  ) +
  part(box(20, -r * 0.98, 6, r * 1.96, 2), "red", 2) +
  part(
    outline(
      [length * 0.54, -r * 0.72, 5],
      [length, -r * 0.42, 7],
      [length, r * 0.42, 7],
      [length * 0.54, r * 0.72, 5],
    ),
    "rubber",
    6,
  );

export const bitHolder = (length = 46, r = 12) =>
  part(
    outline([0, -r * 1.1, 2], [length * 0.7, -r, 3], [length * 0.7, r, 3], [0, r * 1.1, 2]),
    "darkSteel",
    3,
  ) +
  part(box(length * 0.18, -r * 1.16, length * 0.22, r * 2.32, 2), "red", 2) +
  part(box(length * 0.68, -r * 0.52, length * 0.5, r * 1.04, 1), "steel", 2) +
  part(
    outline(
      [length * 1.16, -r * 0.4, 1],
      [length * 1.5, -r * 0.34, 1],
      [length * 1.62, 0, 1],
      [length * 1.5, r * 0.34, 1],
      [length * 1.16, r * 0.4, 1],
    ),
    "blackSteel",
    1,
  );

export const squareDrive = (r = 13, length = 34) =>
  part(box(0, -r * 1.25, 9, r * 2.5, 2), "darkSteel", 2) +
  part(outline([8, -r, 2], [length, -r, 3], [length, r, 3], [8, r, 2]), "steel", 3) +
  flat(disc(length * 0.66, 0, r * 0.26), "#3b4248") +
  `<path d="M9 ${-r * 0.4}H${length}" stroke="#fff" stroke-opacity=".5" stroke-width="1.6"/>`;

/** A slide-on pack; 0 0 is the left end of its upper edge. */
export const pack = (width, height, volts = true) => {
  const shape = outline(
    [0, 0, 5],
    [width, 0, 5],
    [width + 7, height * 0.3, 9],
    [width + 4, height, 13],
    [3, height, 13],
    [-4, height * 0.3, 9],
  );
  return (
    part(shape, "rubber", 9) +
    seam(`M-1 ${height * 0.36}H${width + 4}`) +
    part(box(width - 26, height * 0.1, 24, height * 0.36, 4), "red", 4) +
    flat(box(width * 0.12, height * 0.5, width * 0.52, height * 0.3, 4), "#d7dde1", 0.92) +
    (volts
      ? flat(wordmark(width * 0.16, height * 0.55, (height * 0.2) / 22), "#003D6A") +
        flat(box(width * 0.5, height * 0.56, width * 0.1, height * 0.18, 2), "#ea0016")
      : "") +
    [0, 1, 2]
      .map((at) =>
        flat(disc(width * 0.74 + at * 8, height * 0.66, 2.3), at < 2 ? "#6fe08a" : "#49515a"),
      )
      .join("")
  );
};

/** A bar to hold with the second hand, hanging from 0 0. */
export const sideHandle = (length = 130, r = 17) =>
  part(box(-r * 0.55, -10, r * 1.1, 30, 3), "blackSteelUpright", 3) +
  part(
    outline(
      [-r * 1.35, 14, 6],
      [r * 1.35, 14, 6],
      [r * 1.1, 32, 8],
      [r, length * 0.55, 40],
      [r * 1.15, length, 14],
      [-r * 1.15, length, 14],
      [-r, length * 0.55, 40],
      [-r * 1.1, 32, 8],
    ),
    "rubber",
    9,
  ) +
  [0.36, 0.48, 0.6, 0.72, 0.84]
    .map((share) => seam(`M${-r * 0.7} ${length * share}H${r * 0.7}`, 2.2))
    .join("");

export const cable = (d) =>
  `<path d="${d}" fill="none" stroke="#15181b" stroke-width="11" stroke-linecap="round"/><path d="${d}" fill="none" stroke="#5a6168" stroke-width="2.6" stroke-linecap="round" transform="translate(-1 -2.4)"/>`;

/** A lit panel with a mode lamp and level dots. */
export const panel = (width = 56, height = 26, digits = false) =>
  part(box(0, 0, width, height, 6), "rubber", 4) +
  flat(box(4, 4, width - 8, height - 8, 3), "#06121c") +
  (digits
    ? `<path d="M${width * 0.2} ${height * 0.3}h7l-2 ${height * 0.4}M${width * 0.2 + 13} ${height * 0.3}h7v${height * 0.2}h-7v${height * 0.2}h7" fill="none" stroke="#7ed4ff" stroke-width="2"/>`
    : [0, 1, 2]
        .map((at) =>
          flat(disc(width * 0.26 + at * 8, height / 2, 2.3), at < 2 ? "#7ed4ff" : "#35506a"),
        )
        .join("")) +
  flat(disc(width * 0.8, height / 2, 3), "#6fe08a");

export const nameplate = (x, y, factor, colour = "#fff") =>
  flat(wordmark(x, y, factor), colour, 0.96);
export { screw };
