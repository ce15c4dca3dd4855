import { expect, test, vi } from "vitest";

import type { TextTables } from "../common/text/texts";
import { connectivityPages, ConnectivityModule } from ".";
import { getApp, getConfig } from "./host/config";

vi.mock("./shell/navigator", () => ({ ConnectivityNavigator: () => null }));
const portuguese = vi.fn<() => Promise<object>>(async () => ({ common: { on: "Ligado" } }));
vi.mock("./i18n/languages", () => ({
  otherLanguages: { pt: () => portuguese(), es: () => Promise.reject(new Error("offline")) },
}));

test("the module waits for its host, joins its texts to the host's, and follows language and country", async () => {
  const I18n: TextTables = { locale: "fr", translations: { en: { ok: "OK" } } };
  const pages = connectivityPages();
  ConnectivityModule.init({ I18n, config: { env: "prod" }, country: "IN" });
  await pages;
  const { loadLanguage, tc } = await import("./host/texts");
  expect(tc("common.on")).toBe("On");
  expect(Object.keys(I18n.translations["en"] ?? {})).toEqual(["ok", "connectivity"]);

  I18n.locale = "pt";
  await Promise.all([loadLanguage(), loadLanguage()]);
  expect(portuguese).toHaveBeenCalledOnce();
  expect(tc("common.on")).toBe("Ligado");
  expect(loadLanguage()).toBeUndefined();
  I18n.locale = "es";
  vi.spyOn(console, "warn").mockReturnValue();
  await loadLanguage();
  expect(tc("common.on")).toBe("On");

  expect(getConfig()).toMatchObject({ env: "prod", country: "IN" });
  ConnectivityModule.setCountry("PL");
  expect(getApp()).toBe("Kelvra");
});
