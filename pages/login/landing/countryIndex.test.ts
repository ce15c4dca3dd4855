import { expect, test } from "vitest";

import { type CountryEntry, findCountries, indexCountries } from "./countryIndex";

const rows = (names: string[]) => names.map((description) => ({ value: description, description }));
const shown = (entries: CountryEntry[]) =>
  entries.map((entry) => entry.country?.description ?? `[${entry.country ? "" : entry.letter}]`);

test.each([
  ["Latin names", ["Kenya", "india", "Indonesia"], ["[I]", "india", "Indonesia", "[K]", "Kenya"]],
  [
    "Chinese names by their reading",
    ["中国", "印度", "India", "巴西", "越南", "埃及", "臺灣"],
    [
      "[A]",
      "埃及",
      "[B]",
      "巴西",
      "[I]",
      "India",
      "[T]",
      "臺灣",
      "[Y]",
      "印度",
      "越南",
      "[Z]",
      "中国",
    ],
  ],
  [
    "what begins with no letter of the index comes last",
    ["Zambia", "Österreich", "2 Islands"],
    ["[Z]", "Zambia", "[#]", "2 Islands", "Österreich"],
  ],
  ["no country, no letter", [], []],
])("%s", (_case, names, expected) => {
  expect(shown(indexCountries(rows(names)))).toEqual(expected);
});

test("a search keeps the names that contain the text, without letters", () => {
  const all = indexCountries(rows(["China", "India", "Kenya", "Philippines"]));
  expect(shown(findCountries(all, "in"))).toEqual(["China", "India", "Philippines"]);
  expect(findCountries(all, "")).toEqual(all);
});
