import { expect, test } from "vitest";

import { secrets } from ".";
import { SealBrokenError } from "./contract";

test("an encrypted text can be decrypted, differs each time and reveals nothing", async () => {
  const token = "eyJhbGciOi.J9 – ключ 钥匙";
  const [once, again] = await Promise.all([secrets.seal(token), secrets.seal(token)]);
  expect(await secrets.open(once)).toBe(token);
  expect(once).not.toBe(again);
  expect(atob(once)).not.toContain("eyJ");
});

test.each([
  ["empty", () => ""],
  ["no base64", () => "%%%"],
  ["in the clear", () => "eyJhbGciOiJIUzI1NiJ9"],
  [
    "changed on the way",
    (sealed: string) => (sealed.startsWith("A") ? "B" : "A") + sealed.slice(1),
  ],
])("a text that is %s does not open", async (_name, damage) => {
  const damaged = damage(await secrets.seal("token"));
  await expect(secrets.open(damaged)).rejects.toBeInstanceOf(SealBrokenError);
});
