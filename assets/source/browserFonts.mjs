// The same faces for the browser, which takes a form half as large.
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import { convert } from "fontverter";

export async function makeBrowserFonts(source, target) {
  await mkdir(target, { recursive: true });
  for (const name of await readdir(source)) {
    if (!name.endsWith(".ttf")) continue;
    const face = await convert(await readFile(new URL(name, source)), "woff2");
    await writeFile(new URL(name.replace(".ttf", ".woff2"), target), face);
  }
}
