// What a phone and a browser show for the app itself: icon, start picture, tab icon.
import { brand, wordmark } from "./brand.mjs";
import { savePng, svg } from "./paint.mjs";
import { box } from "./paper.mjs";
import { appGround, appMark } from "./pictures/index.mjs";
import { at, clip, fill } from "./pictures/stock.mjs";

export async function makeLauncher(assets) {
  const save = (name, drawing, width) =>
    savePng(new URL(`${name}.png`, assets), svg(100, 100, drawing), width);
  await save("icon", appGround + appMark, 1024);
  // Phones cut their own shape out of these two layers and keep the middle two thirds.
  await save("adaptive-foreground", at(appMark, 19, 19, 0.62), 1024);
  await save("adaptive-background", appGround, 1024);
  // Beside the phone's clock, which takes its shape and none of its colours.
  await save("notification", appMark, 96);
  await save(
    "splash",
    fill(wordmark(13, 38, 0.95), "#fff") + fill(box(13, 61, 13.4, 3), brand.red),
    1024,
  );
  await save("favicon", clip(box(0, 0, 100, 100, 22), appGround + appMark), 64);
}
