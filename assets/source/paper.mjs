// Geometry on paper: outlines that are joined, cut and traced like cardboard. Fonts know filled shapes only.
import { readFile } from "node:fs/promises";
import { createRequire } from "node:module";

const require = createRequire(import.meta.url);
const kit = await require("pathkit-wasm/bin/pathkit.js")({
  wasmBinary: await readFile(require.resolve("pathkit-wasm/bin/pathkit.wasm")),
});

const path = (shape) => (typeof shape === "string" ? kit.FromSVGString(shape) : shape.copy());
const combine = (shapes, how) => {
  const whole = path(shapes[0]);
  for (const shape of shapes.slice(1)) whole.op(path(shape), how);
  return whole;
};

export const join = (...shapes) => combine([kit.NewPath(), ...shapes], kit.PathOp.UNION);
export const cut = (...shapes) => combine(shapes, kit.PathOp.DIFFERENCE);
export const overlap = (...shapes) => combine(shapes, kit.PathOp.INTERSECT);

/** The line along a shape as a filled shape of its own. */
export const line = (shape, width = 1.8, sharp = false) =>
  path(shape)
    .stroke({
      width,
      join: sharp ? kit.StrokeJoin.MITER : kit.StrokeJoin.ROUND,
      cap: sharp ? kit.StrokeCap.BUTT : kit.StrokeCap.ROUND,
      miter_limit: 4,
    })
    .simplify();

/** Turned by degrees about a point. */
export const turn = (shape, degrees, x = 12, y = 12) => {
  const [cos, sin] = [Math.cos, Math.sin].map((of) => of((degrees * Math.PI) / 180));
  return path(shape).transform(
    cos,
    -sin,
    x - cos * x + sin * y,
    sin,
    cos,
    y - sin * x - cos * y,
    0,
    0,
    1,
  );
};
export const move = (shape, x, y) => path(shape).transform(1, 0, x, 0, 1, y, 0, 0, 1);
/** Sized by a factor about a point. */
export const size = (shape, factor, x = 12, y = 12) =>
  path(shape).transform(factor, 0, x - factor * x, 0, factor, y - factor * y, 0, 0, 1);

export const disc = (x, y, r) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
export const box = (x, y, width, height, r = 0) =>
  r
    ? `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`
    : `M${x} ${y}h${width}v${height}h${-width}z`;
/** A star or, with `inner` 1, an even-sided shape. */
export const star = (x, y, r, points = 5, inner = 0.45) =>
  "M" +
  Array.from({ length: points * 2 }, (_, step) => {
    const angle = (Math.PI * step) / points - Math.PI / 2;
    const far = step % 2 ? r * inner : r;
    return `${(x + far * Math.cos(angle)).toFixed(3)} ${(y + far * Math.sin(angle)).toFixed(3)}`;
  }).join("L") +
  "z";

/** Contours as lists of SVG commands, outer ones turning one way and holes the other, as fonts want them. */
export function contours(shape) {
  const [MOVE, LINE, QUAD, CONIC, CUBIC] = [
    kit.MOVE_VERB,
    kit.LINE_VERB,
    kit.QUAD_VERB,
    kit.CONIC_VERB,
    kit.CUBIC_VERB,
  ];
  const all = [];
  // Reading the text form back turns conics into quadratics.
  const whole = kit.FromSVGString(path(shape).simplify().toSVGString());
  for (const [verb, ...at] of whole.toCmds()) {
    if (verb === MOVE) all.push({ start: at, steps: [] });
    else if (verb === LINE || verb === QUAD || verb === CUBIC) all.at(-1).steps.push(at);
    else if (verb === CONIC) throw new Error("A conic in a glyph");
  }
  const drawn = all.filter(({ steps }) => steps.length > 1);
  const corners = drawn.map(({ start, steps }) => [start, ...steps.map((step) => step.slice(-2))]);
  const area = (points) =>
    points.reduce((sum, [x, y], at) => {
      const [nextX, nextY] = points[(at + 1) % points.length];
      return sum + (x * nextY - nextX * y) / 2;
    }, 0);
  const inside = ([x, y], points) =>
    points.reduce((odd, [ax, ay], at) => {
      const [bx, by] = points[(at + 1) % points.length];
      return ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax ? !odd : odd;
    }, false);
  return drawn.map((contour, at) => {
    contour = smooth(contour);
    const depth = corners.filter(
      (other, index) => index !== at && inside(corners[at][0], other),
    ).length;
    const clockwise = area(corners[at]) > 0;
    return clockwise === (depth % 2 === 0) ? contour : reversed(contour);
  });
}

/** Arcs come as many short curves; one curve takes the place of those that it follows closely. */
function smooth({ start, steps }) {
  const kept = [];
  for (let at = 0, from = start; at < steps.length; from = steps[at].slice(-2), at++) {
    let curve = steps[at];
    const passed = [];
    while (curve.length === 4 && steps[at + 1]?.length === 4) {
      passed.push(middle(at ? steps[at - 1].slice(-2) : start, steps[at]), steps[at].slice(-2));
      const longer = bridge(from, curve, steps[at + 1]);
      if (!longer || passed.some((point) => distance(point, from, longer) > 0.02)) break;
      curve = longer;
      at++;
    }
    kept.push(curve);
  }
  return { start, steps: kept };
}

const middle = ([ax, ay], [bx, by, cx, cy]) => [(ax + 2 * bx + cx) / 4, (ay + 2 * by + cy) / 4];

/** The curve that leaves like the first one and arrives like the second, unless there is a corner between them. */
function bridge([ax, ay], [bx, by, cx, cy], [dx, dy, ex, ey]) {
  const [ux, uy, vx, vy] = [bx - ax, by - ay, ex - dx, ey - dy];
  const [inX, inY, outX, outY] = [cx - bx, cy - by, dx - cx, dy - cy];
  const turned = Math.atan2(inX * outY - inY * outX, inX * outX + inY * outY);
  const across = ux * vy - uy * vx;
  const angle = Math.atan2(across, ux * vx + uy * vy);
  if (Math.abs(turned) > 0.05 || Math.abs(angle) < 0.02 || Math.abs(angle) > 0.95) return;
  const along = ((ex - ax) * vy - (ey - ay) * vx) / across;
  return along > 0 ? [ax + along * ux, ay + along * uy, ex, ey] : undefined;
}

function distance([x, y], [ax, ay], [bx, by, cx, cy]) {
  let nearest = Infinity;
  for (let t = 0; t <= 1; t += 1 / 32) {
    const [p, q, r] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
    nearest = Math.min(
      nearest,
      Math.hypot(p * ax + q * bx + r * cx - x, p * ay + q * by + r * cy - y),
    );
  }
  return nearest;
}

function reversed({ start, steps }) {
  const points = [start, ...steps.flatMap((step) => pairs(step))].reverse();
  const lengths = steps.map((step) => step.length / 2).reverse();
  let next = 1;
  return {
    start: points[0],
    steps: lengths.map((length) => points.slice(next, (next += length)).flat()),
  };
}

const pairs = (numbers) =>
  Array.from({ length: numbers.length / 2 }, (_, at) => numbers.slice(2 * at, 2 * at + 2));

export const toSvg = (shape, place = ([x, y]) => [+x.toFixed(2), +y.toFixed(2)]) =>
  contours(shape)
    .map(
      ({ start, steps }) =>
        `M${place(start).join(" ")}` +
        steps
          .map((step) => {
            const letter = { 2: "L", 4: "Q", 6: "C" }[step.length];
            return (
              letter +
              pairs(step)
                .map((point) => place(point).join(" "))
                .join(" ")
            );
          })
          .join("") +
        "Z",
    )
    .join("");
