import { expect, test } from "vitest";

import { sentenceOf } from "./sentences";

test.each([
  ["nobody brings a blank", ["Read the", "terms", "and go on"], "Read the terms and go on"],
  ["both bring one", ["Read the ", " terms ", " and go on "], "Read the terms and go on"],
  ["beside marks", ["Lisez l’", "accord", "", "."], "Lisez l’accord."],
  ["an empty or blank text between", ["a", "", "b", " ", "c"], "a b c"],
  [
    "words side by side",
    ["请阅读", "《条款》", "《声明》", "并确认"],
    "请阅读《条款》《声明》并确认",
  ],
  ["a blank of the text's own", ["同意 ", "Tavik ID", "條款"], "同意 Tavik ID條款"],
])("%s", (_name, texts, whole) => {
  expect(sentenceOf(texts)).toBe(whole);
});
