// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { ConnectivityModule } from "#/connectivity-module";

import { I18n } from "./I18n";
import { loadLanguage, setLanguage } from "./language";

const never = () => new Promise<never>(() => undefined);
vi.mock("#/i18n/languages", () => ({
  otherLanguages: {
    th: async () => ({ common: { ok: "ตกลง" } }),
    id: () => never(),
    vi: () => Promise.reject(new Error("offline")),
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  setLanguage("en");
});

test("a language is spoken once it is chosen, not once it is there", async () => {
  await loadLanguage("th");
  expect(I18n.t("common.ok")).toBe("Ok");
  setLanguage("th");
  expect(I18n.t("common.ok")).toBe("ตกลง");
});

test("the tools' texts come along, also when the tools arrive only meanwhile", async () => {
  const tools = new Promise<void>((resolve) => setTimeout(resolve, 4000));
  vi.spyOn(ConnectivityModule, "loadLanguage")
    .mockReturnValueOnce(undefined)
    .mockReturnValue(tools);
  const arrived = vi.fn<() => void>();
  void loadLanguage("th").then(arrived);
  await vi.advanceTimersByTimeAsync(3999);
  expect(arrived).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(arrived).toHaveBeenCalledOnce();
});

test.each([
  ["vi", 0],
  ["id", 5000],
])("who waits for %s hears of the failure after %i ms", async (code, ms) => {
  const failed = vi.fn<() => void>();
  loadLanguage(code).catch(failed);
  await vi.advanceTimersByTimeAsync(ms);
  expect(failed).toHaveBeenCalledOnce();
});
