// Two pictures of each tool, for its own page and for lists, and the table that names them.
import { writeFile } from "node:fs/promises";

import { fitted, savePng } from "./paint.mjs";
import { tools } from "./tools/index.mjs";

export async function makeToolPictures(target) {
  const names = Object.keys(tools);
  await Promise.all(
    Object.entries(tools).map(async ([name, drawing]) => {
      const sheet = fitted(drawing, 600, 450, 10);
      await savePng(new URL(`${name}.png`, target), sheet, 600);
      await savePng(new URL(`${name}_thumb.png`, target), sheet, 200, { colours: 128 });
    }),
  );
  const variable = (name) => name.split("/")[1].toLowerCase();
  const imports = names.flatMap((name) => [
    `import ${variable(name)} from "./${name}.png";`,
    `import ${variable(name)}Thumb from "./${name}_thumb.png";`,
  ]);
  const rows = names.map(
    (name) => `  "${name}": { full: ${variable(name)}, thumb: ${variable(name)}Thumb },`,
  );
  await writeFile(
    new URL("index.ts", target),
    `// Made by scripts/assets.mjs from assets/source/tools/.
${imports.join("\n")}

/** By "<code name>/<picture>", as the tool catalogue stores them. */
export const toolPictures = {
${rows.join("\n")}
} as const;

export type ToolPicture = keyof typeof toolPictures;
`,
  );
}
