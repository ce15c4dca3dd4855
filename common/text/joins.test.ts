import { expect, test } from "vitest";
import { sentenceOf } from "./joins";

test.each([
  ["nobody brings a blank", "en", ["Read the", "terms", "and go on"], "Read the terms and go on"],
  ["both bring one", "en", ["Read the ", " terms ", " and go on "], "Read the terms and go on"],
  ["beside marks", "fr", ["Lisez l’", "accord", "", "."], "Lisez l’accord."],
  ["an empty or blank text between", "te", ["a", "", "b", " ", "c"], "a b c"],
  ["words side by side", "zh", ["请阅读", "条款", "并确认"], "请阅读条款并确认"],
  ["a blank of the text's own", "zh_hant", ["同意 ", "Tavik ID", "條款"], "同意 Tavik ID條款"],
])("%s", (_name, language, texts, whole) => {
  expect(sentenceOf(texts, language)).toBe(whole);
});
