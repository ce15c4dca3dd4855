// From a vector drawing to a small picture file.
import { mkdir, writeFile } from "node:fs/promises";
import { fileURLToPath } from "node:url";

import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

// Not the app's own faces: each bears another family's name, so a drawing wouldn't find its bold letters.
const family = "../../node_modules/@expo-google-fonts/noto-sans";
const faces = ["400Regular", "700Bold"].map((weight) =>
  fileURLToPath(new URL(`${family}/${weight}/NotoSans_${weight}.ttf`, import.meta.url)),
);
// For signs that these lack: the 3,755 most common Chinese ones.
const chinese = fileURLToPath(new URL("NotoSansSC-Medium.ttf", import.meta.url));
const font = {
  fontFiles: [...faces, chinese],
  loadSystemFonts: false,
  defaultFontFamily: "Noto Sans",
};

export const svg = (width, height, drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;

/** The drawing, moved and sized to fill the sheet up to a margin. */
export function fitted(drawing, width, height, margin) {
  const far = 400;
  const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="1400" viewBox="${-far} ${-far} 1600 1400">${drawing}</svg>`;
  const { x, y, width: wide, height: high } = new Resvg(sheet).getBBox();
  const factor = Math.min((width - 2 * margin) / wide, (height - 2 * margin) / high);
  return svg(
    width,
    height,
    `<g transform="translate(${width / 2} ${height / 2}) scale(${factor}) translate(${-(x + wide / 2)} ${-(y + high / 2)})">${drawing}</g>`,
  );
}

export const render = (source, width) =>
  new Resvg(source, { font, fitTo: { mode: "width", value: width } }).render().asPng();

export async function savePng(file, source, width, { colours = 256, dither = 0.6 } = {}) {
  await mkdir(new URL(".", file), { recursive: true });
  // Drawn at twice the size, because clipped edges would come out hard otherwise.
  const small = await sharp(render(source, 2 * width))
    .resize(width)
    .png({ palette: true, colours, dither, effort: 10 })
    .toBuffer();
  await writeFile(file, small);
}
