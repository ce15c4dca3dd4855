import { expect, test } from "vitest";

import { type CountryEntry, findCountries, indexCountries } from "./countryIndex";

const rows = (names: string[]) => names.map((description) => ({ value: description, description }));
const shown = (entries: CountryEntry[]) =>
  entries.map((entry) => entry.country?.description ?? `[${entry.country ? "" : entry.letter}]`);

test.each([
  ["Latin names", ["Kenya", "india", "Indonesia"], ["[I]", "india", "Indonesia", "[K]", "Kenya"]],
  [
    "Chinese names by their reading",
    ["中国", "印度", "India", "巴西", "越南"],
    ["[B]", "巴西", "[I]", "India", "[Y]", "印度", "越南", "[Z]", "中国"],
  ],
  [
    "what begins with no letter of the index comes last",
    ["Zambia", "Österreich", "2 Islands"],
    ["[Z]", "Zambia", "[#]", "2 Islands", "Österreich"],
  ],
  ["no country, no letter", [], []],
])("%s", async (_case, names, expected) => {
  expect(shown(await indexCountries(rows(names)))).toEqual(expected);
});

test("a search keeps the names that contain the text, without letters", async () => {
  const all = await indexCountries(rows(["China", "India", "Kenya", "Philippines"]));
  expect(shown(findCountries(all, "in"))).toEqual(["China", "India", "Philippines"]);
  expect(findCountries(all, "")).toEqual(all);
});
