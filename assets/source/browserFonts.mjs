// The same faces for the browser, which takes a form half as large.
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";

import { convert } from "fontverter";

export async function makeBrowserFonts(source, target) {
  await mkdir(target, { recursive: true });
  for (const file of await readdir(source)) {
    if (!file.endsWith(".ttf")) continue;
    const face = await convert(await readFile(new URL(file, source)), "woff2");
    await writeFile(new URL(file.replace(".ttf", ".woff2"), target), face);
  }
}
