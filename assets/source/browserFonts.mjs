// The same faces for the browser, which takes a form half as large.
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";

import { convert } from "fontverter";

import { splitForBrowsers } from "./typeface.mjs";

export async function makeBrowserFonts(source, target) {
  await mkdir(target, { recursive: true });
  for (const file of await readdir(source)) {
    if (!file.endsWith(".ttf")) continue;
    const face = await readFile(new URL(file, source));
    const name = file.replace(".ttf", "");
    const write = (part, content) => writeFile(new URL(`${name}${part}.woff2`, target), content);
    if (name === "Tavik-Icon") {
      await write("", await convert(face, "woff2"));
    } else {
      const { plain, other } = await splitForBrowsers(face);
      await write("", plain);
      await write("-Other", other);
    }
  }
}
