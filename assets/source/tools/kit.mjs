// Plastic, rubber and steel: a flat outline becomes a solid part by light from above and shade along its edge.
import { toSvg } from "../paper.mjs";

let used = 0;
const id = () => `p${++used}`;

const across = (stops, vertical) => (name) =>
  `<linearGradient id="${name}" x1="0" y1="0" x2="${vertical ? 1 : 0}" y2="${vertical ? 0 : 1}">${stops
    .map(([offset, colour]) => `<stop offset="${offset}" stop-color="${colour}"/>`)
    .join("")}</linearGradient>`;

const metal = (tone) =>
  ({
    bright: [
      [0, "#7b858d"],
      [0.14, "#c9d0d5"],
      [0.3, "#fbfcfd"],
      [0.46, "#b9c1c7"],
      [0.72, "#6a737b"],
      [0.9, "#9aa3aa"],
      [1, "#596169"],
    ],
    dark: [
      [0, "#2d3237"],
      [0.16, "#6d757c"],
      [0.3, "#a3abb1"],
      [0.48, "#5b636a"],
      [0.78, "#272c31"],
      [1, "#454c53"],
    ],
    black: [
      [0, "#24282c"],
      [0.18, "#5a6167"],
      [0.32, "#6f777d"],
      [0.5, "#33383d"],
      [0.82, "#15181a"],
      [1, "#2c3135"],
    ],
  })[tone];

const materials = {
  blue: across([
    [0, "#1b7fbd"],
    [0.3, "#00639f"],
    [0.7, "#004d82"],
    [1, "#00365c"],
  ]),
  deepBlue: across([
    [0, "#0b5d92"],
    [0.5, "#003f6c"],
    [1, "#002a49"],
  ]),
  rubber: across([
    [0, "#4a5157"],
    [0.5, "#2b3035"],
    [1, "#1a1d20"],
  ]),
  red: across([
    [0, "#ff3b45"],
    [0.5, "#ea0016"],
    [1, "#a8000f"],
  ]),
  grey: across([
    [0, "#8d959c"],
    [0.5, "#656c73"],
    [1, "#474d53"],
  ]),
  steel: across(metal("bright")),
  darkSteel: across(metal("dark")),
  blackSteel: across(metal("black")),
  steelUpright: across(metal("bright"), true),
  darkSteelUpright: across(metal("dark"), true),
  blackSteelUpright: across(metal("black"), true),
  blueUpright: across(
    [
      [0, "#1b7fbd"],
      [0.3, "#00639f"],
      [0.7, "#004d82"],
      [1, "#00365c"],
    ],
    true,
  ),
};

const text = (shape) => (typeof shape === "string" ? shape : toSvg(shape));

/** A solid part. `depth` is how far the rounding of its edge reaches inwards. */
export function part(shape, material, depth = 9) {
  const [d, fill, clip, blur] = [text(shape), id(), id(), id()];
  const edge =
    depth > 0
      ? `<g clip-path="url(#${clip})">
<path d="${d}" fill="none" stroke="#000c18" stroke-opacity=".5" stroke-width="${depth}" filter="url(#${blur})"/>
<g transform="translate(0 ${(depth * 0.55).toFixed(1)})"><path d="${d}" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="${(depth * 0.32).toFixed(1)}" filter="url(#${blur})"/></g>
<path d="${d}" fill="none" stroke="#000c18" stroke-opacity=".45" stroke-width="1.6"/></g>`
      : "";
  return `<defs>${materials[material](fill)}<clipPath id="${clip}"><path d="${d}"/></clipPath>
<filter id="${blur}" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="${(depth * 0.28).toFixed(2)}"/></filter></defs>
<path d="${d}" fill="url(#${fill})"/>${edge}`;
}

/** A line pressed into a surface, with the light on its lower lip. */
export const seam = (d, width = 1.6) =>
  `<path d="${d}" transform="translate(0 1.4)" fill="none" stroke="#fff" stroke-opacity=".2" stroke-width="${width}"/><path d="${d}" fill="none" stroke="#000c18" stroke-opacity=".6" stroke-width="${width}" stroke-linecap="round"/>`;

export const flat = (shape, colour, opacity = 1) =>
  `<path d="${text(shape)}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ""}/>`;

export const vents = (x, y, count, { step = 11, height = 34, lean = 8, width = 5 } = {}) =>
  Array.from({ length: count }, (_, at) => {
    const left = x + at * step;
    const slot = `M${left} ${y}L${left - lean} ${y + height}`;
    return `<path d="${slot}" transform="translate(1.2 1)" stroke="#fff" stroke-opacity=".22" stroke-width="${width}" stroke-linecap="round"/><path d="${slot}" stroke="#00121f" stroke-width="${width}" stroke-linecap="round"/>`;
  }).join("");

export const screw = (x, y, r = 5) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#0a0d10" fill-opacity=".75"/><circle cx="${x}" cy="${y + 0.5}" r="${r * 0.62}" fill="#8b939a"/><circle cx="${x}" cy="${y + 0.5}" r="${r * 0.28}" fill="#1b1f23"/>`;

export const place = (drawing, x, y, { turn = 0, size = 1, flip = 1 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size * flip} ${size})">${drawing}</g>`;

/** A closed outline through corners [x, y, radius]. */
export function outline(...corners) {
  const toward = ([x, y], [toX, toY], reach) => {
    const length = Math.hypot(toX - x, toY - y);
    const share = Math.min(reach, length / 2) / length;
    return [x + (toX - x) * share, y + (toY - y) * share];
  };
  const number = (point) => point.map((value) => value.toFixed(2)).join(" ");
  return (
    corners
      .map((corner, at) => {
        const before = corners.at(at - 1);
        const after = corners[(at + 1) % corners.length];
        const radius = corner[2] ?? 0;
        const [from, to] = [toward(corner, before, radius), toward(corner, after, radius)];
        return `${at ? "L" : "M"}${number(from)}Q${number(corner.slice(0, 2))} ${number(to)}`;
      })
      .join("") + "Z"
  );
}
