// Every illustration as a picture file, and the module from which screens take them by name.
import { writeFile } from "node:fs/promises";
import { savePng, svg } from "./paint.mjs";
import { pictures } from "./pictures/index.mjs";

const exported = (name) =>
  name
    .replace(/[/_]+(.)/g, (_, letter) => letter.toUpperCase())
    .replace(/^[A-Z]/, (letter) => letter.toLowerCase());

export async function makeIllustrations(target) {
  await Promise.all(
    Object.entries(pictures).map(([name, [width, height, scale, drawing]]) =>
      savePng(new URL(`${name}.png`, target), svg(width, height, drawing), width * scale),
    ),
  );
  const lines = Object.keys(pictures).map(
    (name) => `export { default as ${exported(name)} } from "./${name}.png";`,
  );
  await writeFile(
    new URL("index.ts", target),
    `// Made by scripts/assets.mjs from assets/source/pictures/.\n${lines.join("\n")}\n`,
  );
}
