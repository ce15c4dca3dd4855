import { expect, test } from "vitest";
import type { Translation } from "../../common/text/tables";
import { firstTexts } from "./firstTexts";
import { homeTexts } from "./homeTexts";
import { laterTexts } from "./laterTexts";

const textsOf = (entry: Translation): string[] =>
  typeof entry === "string" ? [entry] : Object.values(entry).flatMap(textsOf);

test("texts use only placeholders that screens fill", () => {
  const texts = textsOf({ ...firstTexts, ...homeTexts, ...laterTexts });
  const known =
    "advice amount baretoolNum cancel cash category count country couponID day days end field here hotline hotlinePhone label month months msg name num number percent phone point points random serialNum siteLink start time unit word";
  const used = new Set(
    texts.flatMap((text) => [...text.matchAll(/%\{(.*?)\}/g)].map((found) => found[1]!)),
  );
  expect([...used].sort().join(" ")).toBe(known);
  expect(texts.filter((text) => /\{\{|%[^{]*\{[^}]*$/.test(text))).toEqual([]);
});
