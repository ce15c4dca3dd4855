import { expect, test } from "vitest";

import { english } from "#/scripts/texts/tables";

test("texts use only placeholders that screens fill", () => {
  const texts = [...english.app.values()];
  const known =
    "advice amount baretoolNum cancel cash category count country couponID day days end field here hotline hotlinePhone label month months msg name num number percent phone point points random serialNum siteLink start time unit word";
  const used = new Set(
    texts.flatMap((text) => [...text.matchAll(/%\{(.*?)\}/g)].map((found) => found[1]!)),
  );
  expect([...used].sort().join(" ")).toBe(known);
  expect(texts.filter((text) => /\{\{|%[^{]*\{[^}]*$/.test(text))).toEqual([]);
});
