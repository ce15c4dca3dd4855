// Every illustration as a picture file.
import { savePng, svg } from "./paint.mjs";
import { pictures } from "./pictures/index.mjs";

export async function makeIllustrations(target) {
  await Promise.all(
    Object.entries(pictures).map(([name, [width, height, scale, drawing]]) =>
      savePng(new URL(`${name}.png`, target), svg(width, height, drawing), width * scale),
    ),
  );
}
