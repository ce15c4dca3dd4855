import { expect, test } from "vitest";

import { isFrom } from "./contract";

const login = "https://id.example.com/login?country=CN";

test.each([
  ["the page itself", login, true],
  ["its origin alone", "https://id.example.com", true],
  ["another page there, written in capitals", "HTTPS://ID.example.com/next", true],
  ["without encryption", "http://id.example.com/login", false],
  ["another port", "https://id.example.com:8443/login", false],
  ["a longer host that begins alike", "https://id.example.com.evil.test/login", false],
  ["the host as a user name", "https://id.example.com@evil.test/", false],
  ["a page without an address", "about:blank", false],
  ["nothing", "", false],
])("a message from %s", (_name, sender, expected) => {
  expect(isFrom(login, sender)).toBe(expected);
});

test("without an expected address no sender is accepted", () => {
  expect(isFrom("", "")).toBe(false);
});
