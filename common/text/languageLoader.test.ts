import { expect, test, vi } from "vitest";

import { languageLoader } from "./languageLoader";
import type { TextTables } from "./texts";

test("a language is loaded once, and again only after a failure", async () => {
  const tables: TextTables = { locale: "en", translations: { th: { ok: "ตกลง" } } };
  const thai = vi.fn<() => Promise<{ on: string }>>(async () => ({ on: "เปิด" }));
  thai.mockRejectedValueOnce(new Error("offline"));
  const load = languageLoader(tables, { th: thai }, "tools");

  expect(load("en")).toBeUndefined();
  expect(load("constructor")).toBeUndefined();
  await expect(load("th")).rejects.toThrow("offline");
  await Promise.all([load("th"), load("th")]);
  expect(load("th")).toBeUndefined();
  expect(thai).toHaveBeenCalledTimes(2);
  expect(tables.translations).toEqual({ th: { ok: "ตกลง", tools: { on: "เปิด" } } });
});
