import { readFileSync } from "node:fs";

import { build } from "esbuild";
import { expect, test } from "vitest";

import { firstTexts } from "./firstTexts";
import { homeTexts } from "./homeTexts";
import { lazyTexts } from "./lazyTexts";

const all = { ...firstTexts, ...homeTexts, ...lazyTexts };

/** All files that load together with one, but not those behind an `import()`. */
async function loadedWith(file: string): Promise<string[]> {
  const { metafile } = await build({
    entryPoints: [file],
    bundle: true,
    write: false,
    metafile: true,
    packages: "external",
    resolveExtensions: [".web.tsx", ".web.ts", ".tsx", ".ts"],
    loader: { ".png": "empty", ".jpg": "empty", ".ttf": "empty" },
    plugins: [
      {
        name: "not what comes later",
        setup: (build) =>
          build.onResolve({ filter: /^/ }, ({ kind, path }) =>
            kind === "dynamic-import" ? { path, external: true } : undefined,
          ),
      },
    ],
  });
  return Object.keys(metafile.inputs).filter((path) => !path.startsWith("i18n/"));
}

/** The sections whose keys stand in a file, whole or as the beginning of a key that is made at run time. */
function sectionsNamedIn(file: string): string[] {
  const keys = readFileSync(file, "utf8").matchAll(/["`](\w+)\.(\w*)/g);
  return [...keys].flatMap(([, section = "", entry = ""]) => {
    const entries = Object.hasOwn(all, section) && all[section as keyof typeof all];
    return typeof entries === "object" && (entry === "" || Object.hasOwn(entries, entry))
      ? [section]
      : [];
  });
}

const sorted = (names: Iterable<string>) => [...new Set(names)].toSorted();

test("the first pages load the sections of texts that they use, and no others", async () => {
  const first = sorted((await loadedWith("index.web.ts")).flatMap(sectionsNamedIn));
  expect(sorted(Object.keys(firstTexts))).toEqual(first);
  const home = sorted((await loadedWith("app/navigation/HomePage.tsx")).flatMap(sectionsNamedIn));
  expect(sorted(Object.keys(homeTexts))).toEqual(home.filter((name) => !first.includes(name)));
});
