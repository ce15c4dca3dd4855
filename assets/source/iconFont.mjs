// The icon font and the tables by which screens find a glyph or a vector drawing.
import { mkdir, writeFile } from "node:fs/promises";

import svg2ttf from "svg2ttf";

import { glyphs } from "./glyphs.mjs";
import { toSvg } from "./paper.mjs";
import { vectors } from "./vectors.mjs";

const unit = 50;
// Icons stand a little below the line, so that they sit in the middle of capitals beside them.
const baseline = 20;

export async function makeIconFont(fonts, icons) {
  const rows = Object.entries(glyphs).sort(([, [a]], [, [b]]) => a - b);
  const twice = rows.filter(([, [code]], at) => code === rows[at - 1]?.[1][0]);
  if (twice.length) throw new Error(`A code point with two meanings: ${twice.join(", ")}`);

  const onGrid = ([x, y]) => [Math.round(x * unit), Math.round((baseline - y) * unit)];
  const drawn = rows.map(
    ([name, [code, shape]]) =>
      `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" d="${toSvg(shape, onGrid)}"/>`,
  );
  // Screens name it in two ways. An iPhone finds it by the one as a family, by the other as a font.
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="iconfont" horiz-adv-x="${24 * unit}">
<font-face font-family="Tavik-Icon" units-per-em="${24 * unit}" ascent="${baseline * unit}" descent="${(baseline - 24) * unit}"/>
<missing-glyph/>${drawn.join("\n")}</font></defs></svg>`;
  const ttf = Buffer.from(
    svg2ttf(font, { ts: 0, description: "Pictograms of Tradeloom", url: "" }).buffer,
  );
  await mkdir(icons, { recursive: true });
  await writeFile(new URL("Tavik-Icon.ttf", fonts), ttf);

  const made = "// Made by scripts/assets.mjs from assets/source/.\n";
  const table = rows.map(([name, [code]]) => `  ${name}: "\\u${code.toString(16)}",`).join("\n");
  await writeFile(
    new URL("glyphs.ts", icons),
    `${made}/** Characters of the icon font; the families "iconfont" and "Tavik-Icon" both hold all of them. */
export const glyphs = {\n${table}\n} as const;\n`,
  );
  const drawings = Object.entries(vectors)
    .map(
      ([name, { viewBox, shape }]) =>
        `  ${name}: {\n    viewBox: "${viewBox}",\n    d: "${toSvg(shape)}",\n  },`,
    )
    .join("\n");
  await writeFile(
    new URL("vectors.ts", icons),
    `${made}/** Single-path drawings for react-native-svg, filled in the colour that the caller gives. */
export const vectors = {\n${drawings}\n} as const;\n`,
  );
}
