import type { SystemParameterRow } from "#/foundation/store/records";

/** Letters and countries are in one list, so that an index is enough to scroll to a letter. */
export type CountryEntry =
  | { letter: string; country?: undefined }
  | { country: SystemParameterRow };

/** Orders Chinese texts by how they are read aloud. */
const { compare } = new Intl.Collator("zh-CN-u-co-pinyin");

/** For each letter the first common character whose reading (pinyin) begins with it. */
const firstReadings = Object.entries({
  A: "阿",
  B: "八",
  C: "擦",
  D: "搭",
  E: "讹",
  F: "发",
  G: "嘎",
  H: "哈",
  J: "讥",
  K: "咖",
  L: "垃",
  M: "妈",
  N: "拿",
  O: "哦",
  P: "趴",
  Q: "七",
  R: "然",
  S: "撒",
  T: "他",
  W: "挖",
  X: "夕",
  Y: "丫",
  Z: "匝",
});

/** "A" to "Z", or "#" for names that begin with anything else. */
function letterOf(name: string): string {
  const first = name.charAt(0).toUpperCase();
  if (/\p{Script=Han}/u.test(first)) {
    return firstReadings.findLast(([, character]) => compare(character, first) <= 0)?.[0] ?? "#";
  }
  return /[A-Z]/.test(first) ? first : "#";
}

/** Countries in alphabetical order, each letter above its own. Names that begin with anything else come last. */
export function indexCountries(countries: readonly SystemParameterRow[]): CountryEntry[] {
  const sorted = countries
    .map((country) => ({ country, letter: letterOf(country.description ?? "") }))
    .sort(
      (a, b) =>
        Number(a.letter === "#") - Number(b.letter === "#") ||
        compare(a.letter, b.letter) ||
        compare(a.country.description ?? "", b.country.description ?? ""),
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
