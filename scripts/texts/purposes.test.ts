import { readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";

import { expect, test } from "vitest";

import { tagOf } from "#/foundation/text/languageTags";

import { chineseForms, letters } from "./rules/letters";
import { codes } from "./tables";

const folder = "i18n/purposes";
const read = (tag: string): Record<string, string> =>
  JSON.parse(readFileSync(join(folder, `${tag}.json`), "utf8")) as Record<string, string>;
const english = read("en");

test("an iPhone gives its reasons in each language of the app", () => {
  const tags = readdirSync(folder).map((file) => basename(file, ".json"));
  expect(tags.toSorted()).toEqual(["en", ...codes.app.map(tagOf)].toSorted());
  // The texts are inserted between such quotation marks, where another one would break the build.
  expect(tags.flatMap((tag) => Object.values(read(tag))).join("")).not.toContain('"');
});

test.each(codes.app)("an iPhone's reasons hold together in %s", (code) => {
  const texts = read(tagOf(code));
  expect(Object.keys(texts)).toEqual(Object.keys(english));
  const table = {
    code,
    of: "app" as const,
    texts: new Map(Object.entries(texts)),
    english: new Map(Object.entries(english)),
  };
  expect([letters, chineseForms].flatMap((rule) => rule(table))).toEqual([]);
});
