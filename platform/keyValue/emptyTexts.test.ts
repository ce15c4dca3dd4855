// @vitest-environment happy-dom
import { expect, test } from "vitest";

import { keyValue } from "#/platform/keyValue";

import { keyValue as phoneStorage } from "./index.native";
import { memoryStorage } from "./memoryStorage";

test.each([
  ["a phone", phoneStorage],
  ["a browser", keyValue],
  ["a test", memoryStorage().storage],
])("an empty text reads as none in the storage of %s", async (_where, storage) => {
  await storage.set("country", "");
  await storage.setAll({ language: "", version: "1.0" });
  expect(await storage.get("country")).toBeNull();
  expect(await storage.getAll(["country", "language", "version"])).toEqual(
    new Map([["version", "1.0"]]),
  );
});
