import { expect, jest, test } from "@jest/globals";

import { forgetDocuments } from "#/platform/pdfView/fetched";

// The viewer names files by the SHA-1 of their address.
const invoice = "3b5d5c3712955042212316173ccf37be8000f2ab.pdf";
const mockCache = new Set([invoice, `${invoice}.tmp`, "manual.pdf", "image.jpg"]);

jest.mock("expo-file-system", () => {
  class File {
    name: string;
    constructor(name: string) {
      this.name = name;
    }
    delete() {
      mockCache.delete(this.name);
    }
  }
  const list = () => [{ name: "WebView" }, ...[...mockCache].map((name) => new File(name))];
  return { File, Paths: { cache: { list } } };
});

test("the documents that a member has read are deleted, and nothing else", async () => {
  await forgetDocuments();
  expect([...mockCache]).toEqual(["manual.pdf", "image.jpg"]);
});
