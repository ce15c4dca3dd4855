import { expect, test, vi } from "vitest";

import { random } from "#/platform/random";

import { generateRandomAccessToken } from "./accessToken";

test("a token takes all that a double can hold but its largest number", () => {
  const drawn = [
    [0xff, 0xff, 0xff, 0xff, 0xff, 0xff, 0xff],
    [0xff, 0xff, 0xff, 0xff, 0xff, 0xff, 0xfe],
    [0xe0, 0, 0, 0, 0, 1, 2],
  ].values();
  vi.spyOn(random, "bytes").mockImplementation(() => Uint8Array.from(drawn.next().value ?? []));
  expect(generateRandomAccessToken()).toBe(2 ** 53 - 2);
  expect(generateRandomAccessToken()).toBe(258);
});
