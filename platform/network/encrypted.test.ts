import { expect, test } from "vitest";

import { encrypted } from "./encrypted";

test.each([
  ["http://shop.example/a?b=http://c", "https://shop.example/a?b=http://c"],
  ["HTTP://shop.example", "https://shop.example"],
  ["http://localhost.evil.example/", "https://localhost.evil.example/"],
  ["http://127.0.0.1:4600/site/home", "http://127.0.0.1:4600/site/home"],
  ["http://localhost", "http://localhost"],
  ["bundle-assets://manual.pdf", "bundle-assets://manual.pdf"],
])("%s is asked for as %s", (address, expected) => {
  expect(encrypted(address)).toBe(expected);
});
