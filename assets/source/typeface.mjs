// The app's text face: five weights of an openly licensed family, cut to the scripts of its languages.
// Thai, Chinese, Arabic and the rest come from the phone's own faces.
import { copyFile, mkdir, readFile, writeFile } from "node:fs/promises";

import subsetFont from "subset-font";

const family = new URL("../../node_modules/@expo-google-fonts/noto-sans/", import.meta.url);

const faces = {
  "TavikSans-Light": "300Light/NotoSans_300Light.ttf",
  "TavikSans-Regular": "400Regular/NotoSans_400Regular.ttf",
  "TavikSans-Medium": "500Medium/NotoSans_500Medium.ttf",
  "TavikSans-Bold": "700Bold/NotoSans_700Bold.ttf",
  "TavikSans-Black": "900Black/NotoSans_900Black.ttf",
};

const blocks = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x100, 0x17f], // Latin of Europe
  [0x1a0, 0x1a1],
  [0x1af, 0x1b0],
  [0x1ea0, 0x1ef9], // Vietnamese
  [0x218, 0x21b], // Romanian
  [0x2c6, 0x2dd],
  [0x300, 0x303],
  [0x309, 0x309],
  [0x323, 0x323], // Vietnamese marks typed one by one
  [0x384, 0x3ce], // Greek
  [0x400, 0x45f],
  [0x490, 0x491], // Cyrillic
  [0x2010, 0x2027],
  [0x2030, 0x203a],
  [0x20a0, 0x20bf], // currencies
  [0x2116, 0x2116],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
  [0x2248, 0x2265],
];

const letters = blocks
  .flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, step) => String.fromCodePoint(first + step)),
  )
  .join("");

const cutting = {
  // Phones ignore hints; small capitals and other alternates are never asked for.
  noHinting: true,
  noLayoutClosure: true,
  keepFeatures: ["kern"],
  dropTables: ["gasp", "STAT"],
};

/** In a font: of its family, of itself in full and in short, and the longest, which no other font has. */
const nameIds = { family: 1, full: 4, short: 6, unique: 3 };

/**
 * An iPhone finds a font by the names inside. The new one stands in the place of the longest. Cutting the font then
 * drops what no name points to any more, and counts the sums anew.
 */
function renamed(font, name) {
  const face = Buffer.from(font);
  const number = (at) => face.readUInt16BE(at);
  const rows = (first, count, size) => Array.from({ length: count }, (_, at) => first + at * size);
  const isNames = (entry) => face.toString("latin1", entry, entry + 4) === "name";
  const table = face.readUInt32BE(rows(12, number(4), 16).find(isNames) + 8);
  const entries = rows(table + 6, number(table + 2), 12);
  const text = Buffer.from(name, "utf16le").swap16();
  const place = number(entries.find((entry) => number(entry + 6) === nameIds.unique) + 10);
  text.copy(face, table + number(table + 4) + place);
  for (const entry of entries) {
    if (!Object.values(nameIds).includes(number(entry + 6))) continue;
    face.writeUInt16BE(text.length, entry + 8);
    face.writeUInt16BE(place, entry + 10);
  }
  return face;
}

export async function makeTypeface(target) {
  await mkdir(target, { recursive: true });
  for (const [name, file] of Object.entries(faces)) {
    const source = renamed(await readFile(new URL(file, family)), name);
    const face = await subsetFont(source, letters, {
      targetFormat: "sfnt",
      ...cutting,
    });
    await writeFile(new URL(`${name}.ttf`, target), face);
  }
  await copyFile(new URL("LICENSE_FONT", family), new URL("LICENSE.txt", target));
}
