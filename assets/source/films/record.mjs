// Films from drawings: a browser encodes them picture by picture, so that a busy computer makes the same ones.
import { writeFile } from "node:fs/promises";
import { fileURLToPath } from "node:url";

import { chromium } from "@playwright/test";

import { chromium as browserPath } from "../../../scripts/chromium.mjs";
import { savePng, svg } from "../paint.mjs";
import { scenes } from "./scenes.mjs";

const encoder = new URL(
  "../../../node_modules/mediabunny/dist/bundles/mediabunny.cjs",
  import.meta.url,
);
const [seconds, rate] = [3, 25];

/** Runs in the browser. */
async function encode({ pictures, width, height, rate }) {
  const { BufferTarget, CanvasSource, Output, Mp4OutputFormat } = globalThis.Mediabunny;
  const canvas = new OffscreenCanvas(width, height);
  const sheet = canvas.getContext("2d");
  const output = new Output({ format: new Mp4OutputFormat(), target: new BufferTarget() });
  const film = new CanvasSource(canvas, { codec: "avc", bitrate: 500_000, keyFrameInterval: 60 });
  output.addVideoTrack(film, { frameRate: rate });
  await output.start();
  for (const [at, picture] of pictures.entries()) {
    const image = new Image();
    image.src = URL.createObjectURL(new Blob([picture], { type: "image/svg+xml" }));
    await image.decode();
    sheet.drawImage(image, 0, 0, width, height);
    URL.revokeObjectURL(image.src);
    await film.add(at / rate, 1 / rate);
  }
  await output.finalize();
  return Array.from(new Uint8Array(output.target.buffer));
}

export async function makeFilms(target) {
  const browser = await chromium.launch({ executablePath: await browserPath() });
  try {
    const page = await browser.newPage();
    // Browsers encode only for pages that came over a safe way.
    await page.route("https://films/", (route) =>
      route.fulfill({ contentType: "text/html", body: "<!doctype html>" }),
    );
    await page.goto("https://films/");
    await page.addScriptTag({ path: fileURLToPath(encoder) });
    for (const [name, [wide, high, draw]] of Object.entries(scenes)) {
      const pictures = Array.from({ length: seconds * rate }, (_, at) =>
        svg(wide, high, draw(at / (seconds * rate))),
      );
      const film = await page.evaluate(encode, {
        pictures,
        width: 2 * wide,
        height: 2 * high,
        rate,
      });
      await writeFile(new URL(`${name}.mp4`, target), Uint8Array.from(film));
      await savePng(new URL(`${name}.png`, target), pictures[0], wide, { colours: 128 });
    }
  } finally {
    await browser.close();
  }
  const names = Object.keys(scenes);
  await writeFile(
    new URL("index.ts", target),
    `// Made by scripts/assets.mjs from assets/source/films/.
${names.flatMap((name) => [`import ${name} from "./${name}.mp4";`, `import ${name}Still from "./${name}.png";`]).join("\n")}

/** Each with its first picture. */
export const films = {
${names.map((name) => `  ${name}: { film: ${name}, still: ${name}Still },`).join("\n")}
};
`,
  );
}
