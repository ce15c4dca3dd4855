import { expect, test } from "vitest";

import { type ContactLine, contactLines, searched } from "./contactGroups";

const names = ["张敏", "Zoe", "J", "anna", "李伟", "7 Tools", "Ben", "Anna", "单田芳", "Élodie"];
const lines = await contactLines(
  names.map((displayName, at) => ({ displayName, cellphone: `+60 ${at}2-34` })),
);
const shown = (list: readonly ContactLine[]) =>
  list.map((line) => (line.kind === "header" ? `[${line.label}]` : line.contact.displayName));

test("contacts stand below the letter with which the reading of their name begins", () => {
  expect(shown(lines).join(" ")).toBe(
    "[A] anna Anna [B] Ben [L] 李伟 [S] 单田芳 [Z] 张敏 Zoe [#] 7 Tools Élodie J",
  );
});

test.each([
  ["NN", ["anna", "Anna"]],
  ["42-3", ["李伟"]],
  ["423", []],
])("a search for %s looks into names and numbers as written", (text, found) => {
  expect(shown(searched(lines, text))).toEqual(found);
});
