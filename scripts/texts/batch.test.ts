import { expect, test } from "vitest";

import { entriesOf, parsed } from "./batch";
import { literal, referencesOf } from "./references";

test("texts are assigned by number, and misplaced lines are refused", () => {
  const [first, second, third] = entriesOf("th", ["app"]);
  const slipped = `${parseInt(second!.id)}${first!.id.at(-1)}`;
  const lines = [`${third!.id} " ดี\\n"`, "", "# done", `${slipped} "ดี"`, `${first!.id} ดี`];
  const { texts, refused } = parsed(lines.join("\n"), [first!, second!, third!]);
  expect(texts).toEqual([{ ...third, text: " ดี\n" }]);
  expect(refused).toEqual([
    `${slipped} "ดี"\n    has a number that is not in the list`,
    `${first!.id} ดี\n    is no number and JSON string`,
  ]);
});

test.each([
  ["保存", '"保存"'],
  ["塔维克", "own.maker"],
  ["致电塔维克：\n%{hotline} `$`", "`致电${own.maker}：\\n%{hotline} \\`$\\``"],
  ["塔维克电动工具（中国）有限公司", "own.chineseCompany"],
  ["3\u00a0个", '"3\\u00a0个"'],
])("%j is written as source", (text, source) => {
  expect(literal(text, referencesOf("zh"), new Set())).toBe(source);
});
