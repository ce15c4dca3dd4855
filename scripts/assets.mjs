// Generates everything in assets/ from assets/source/. The results are committed, so that a build needs no drawing tools.
// All of them, or only: node scripts/assets.mjs [typeface] [icons] [browserFonts] [images] [tools] [films] [samples] [launcher]
const assets = new URL("../assets/", import.meta.url);
const steps = {
  typeface: async () =>
    (await import("../assets/source/typeface.mjs")).makeTypeface(new URL("fonts/", assets)),
  icons: async () =>
    (await import("../assets/source/iconFont.mjs")).makeIconFont(
      new URL("fonts/", assets),
      new URL("icons/", assets),
    ),
  browserFonts: async () =>
    (await import("../assets/source/browserFonts.mjs")).makeBrowserFonts(
      new URL("fonts/", assets),
      new URL("../public/fonts/", assets),
    ),
  images: async () =>
    (await import("../assets/source/illustrations.mjs")).makeIllustrations(
      new URL("images/", assets),
    ),
  tools: async () =>
    (await import("../assets/source/toolPictures.mjs")).makeToolPictures(
      new URL("images/tools/", assets),
    ),
  films: async () =>
    (await import("../assets/source/films/record.mjs")).makeFilms(new URL("films/", assets)),
  samples: async () =>
    (await import("../assets/source/samples.mjs")).makeSamples(
      new URL("../stand-in/backend/pictures/", assets),
    ),
  launcher: async () => (await import("../assets/source/launcher.mjs")).makeLauncher(assets),
};

const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !(name in steps));
if (unknown.length) {
  console.error(`No such step: ${unknown.join(", ")}. There are: ${Object.keys(steps).join(", ")}`);
  process.exit(1);
}
for (const [name, make] of Object.entries(steps)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const start = performance.now();
  await make();
  console.log(`${name} ${Math.round(performance.now() - start)} ms`);
}
