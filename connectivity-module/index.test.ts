import { expect, test, vi } from "vitest";

import type { TextTables } from "#/common/text/texts";

import { connectivityPages, connectivityParts, ConnectivityModule } from ".";
import { getApp, getConfig } from "./host/config";

vi.mock("./shell/navigator", () => ({ ConnectivityNavigator: () => null }));
vi.mock("./sdk", () => ({}));
vi.mock("./state/moduleStore", () => ({}));
vi.mock("./screens/overview/landing/landingPage", () => import("./host/texts"));
vi.mock("./i18n/languages", () => ({
  otherLanguages: {
    pt: async () => ({ common: { on: "Ligado" } }),
    es: async () => ({ common: { on: "Encendido" } }),
    th: () => Promise.reject(new Error("offline")),
  },
}));

test("the module waits for its host, joins its texts to the host's, and follows language and country", async () => {
  const I18n: TextTables = { locale: "pt", translations: { en: { ok: "OK" } } };
  const pages = Promise.all([
    connectivityPages(),
    ...connectivityParts.map((part) => part.preload()),
  ]);
  await vi.dynamicImportSettled();
  ConnectivityModule.init({ I18n, config: { env: "prod" }, country: "IN" });
  await pages;
  const { tc } = await import("./host/texts");
  expect(tc("common.on")).toBe("Ligado");
  expect(Object.keys(I18n.translations["en"] ?? {})).toEqual(["ok", "connectivity"]);

  await ConnectivityModule.loadLanguage("es");
  I18n.locale = "es";
  expect(tc("common.on")).toBe("Encendido");
  vi.spyOn(console, "warn").mockReturnValueOnce();
  for (const withoutTexts of ["fr", "th"]) {
    I18n.locale = withoutTexts;
    await connectivityPages();
    expect(tc("common.on")).toBe("On");
  }

  expect(getConfig()).toMatchObject({ env: "prod", country: "IN" });
  ConnectivityModule.setCountry("PL");
  expect(getApp()).toBe("Kelvra");
});
