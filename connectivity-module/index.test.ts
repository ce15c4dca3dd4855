import { expect, test, vi } from "vitest";

import type { TextTables } from "../common/text/texts";
import { connectivityPages, ConnectivityModule } from ".";
import { getApp, getConfig } from "./host/config";

vi.mock("./shell/navigator", () => ({ ConnectivityNavigator: () => null }));

test("the module waits for its host, joins its texts to the host's, and follows the country", async () => {
  const I18n: TextTables = { locale: "fr", translations: { en: { ok: "OK" } } };
  const pages = connectivityPages();
  ConnectivityModule.init({ I18n, config: { env: "prod" }, country: "IN" });
  await pages;
  const { tc } = await import("./host/texts");
  expect(tc("common.on")).toBe("On");
  expect(Object.keys(I18n.translations["en"] ?? {})).toEqual(["ok", "connectivity"]);

  expect(getConfig()).toMatchObject({ env: "prod", country: "IN" });
  ConnectivityModule.setCountry("PL");
  expect(getApp()).toBe("Kelvra");
});
