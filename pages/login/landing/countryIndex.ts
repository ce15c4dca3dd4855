import type { SystemParameterRow } from "../../../foundation/store/records";

/** The list is flat, so that a letter can be scrolled to by its place alone. */
export type CountryEntry =
  | { letter: string; country?: undefined }
  | { country: SystemParameterRow };

const chinese = /\p{Script=Han}/u;

/** How names are read aloud decides over their order. The dictionary for that is large: only Chinese names need it. */
async function readingsOf(names: readonly string[]): Promise<string[]> {
  if (!names.some((name) => chinese.test(name))) return [...names];
  const { pinyin } = await import("pinyin-pro");
  return names.map((name) =>
    chinese.test(name) ? pinyin(name, { toneType: "none", nonZh: "consecutive" }) : name,
  );
}

/** Countries in the order of their reading, each letter before the first of its own. Other characters come last. */
export async function indexCountries(
  countries: readonly SystemParameterRow[],
): Promise<CountryEntry[]> {
  const readings = await readingsOf(countries.map(({ description = "" }) => description));
  const sorted = countries
    .map((country, at) => {
      const reading = readings[at] ?? "";
      const first = reading.charAt(0).toUpperCase();
      return { country, reading, letter: /[A-Z]/.test(first) ? first : "#" };
    })
    .sort(
      (a, b) =>
        Number(a.letter === "#") - Number(b.letter === "#") ||
        a.letter.localeCompare(b.letter) ||
        a.reading.localeCompare(b.reading),
    );
  return sorted.flatMap(({ country, letter }, at) =>
    letter === sorted[at - 1]?.letter ? [{ country }] : [{ letter }, { country }],
  );
}

export function findCountries(entries: readonly CountryEntry[], text: string): CountryEntry[] {
  const wanted = text.toUpperCase();
  return entries.filter(
    ({ country }) => !text || country?.description?.toUpperCase().includes(wanted),
  );
}
