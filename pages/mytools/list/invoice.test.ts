import { expect, test } from "vitest";

import { invoiceOf, onlyPdf } from "./invoice";

const home = "https://files.example";
const copy = (name: string) =>
  expect.stringMatching(
    new RegExp(`/imageproxy/100/scale/60/quantity\\?url=${home}/${name}$`),
  ) as unknown;

test.each([
  ["a picture", `${home}/a.png`, [copy("a.png")], undefined, undefined],
  ["a document", `${home}/a.pdf`, [], `${home}/a.pdf`, `${home}/a.pdf`],
  [
    "a document with a query",
    `${home}/a.pdf?x=1&y=a+b%20c`,
    [],
    `${home}/a.pdf?x=1&y=a+b%20c`,
    `${home}/a.pdf?x=1&y=a+b%20c`,
  ],
  [
    "pictures and documents",
    `${home}/a.png,${home}/b.pdf?x=1&y=2,${home}/c.jpg,${home}/d.pdf`,
    [copy("a.png"), copy("c.jpg")],
    `${home}/b.pdf?x=1&y=2`,
    undefined,
  ],
  [
    "a picture and a document that a query names",
    `${home}/a.png,${home}/get?name=b.pdf`,
    [copy("a.png")],
    `${home}/get?name=b.pdf`,
    undefined,
  ],
])("an invoice of %s", (_case, receipt, pictures, pdf, only) => {
  expect(invoiceOf(receipt)).toEqual({ pictures, pdf });
  expect(onlyPdf(receipt)).toBe(only);
});
