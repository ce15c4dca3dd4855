import { expect, test } from "vitest";

import { eloNumbers } from "../catalogue/products";
import { host } from "./host";
import { isSupportedPowerTool } from "./supportedTools";

test.each([
  ["a listed model", "prod", eloNumbers.wistel, "3601NF0110", true],
  ["a repaired tool", "prod", eloNumbers.wistel, undefined, true],
  ["a model of other electronics", "prod", eloNumbers.wistel, "3601NF0210", false],
  ["unknown electronics", "prod", "constructor", "", false],
  ["a model that is not offered", "prod", eloNumbers.gravlo_ANQ_PSC, "3601AX0510", false],
  ["the same for developers", "dev", eloNumbers.gravlo_ANQ_PSC, "3601AX0510", true],
])("%s", (_name, env, elo, bareTool, isSupported) => {
  host.options = { I18n: { locale: "en", translations: {} }, config: { env } };
  expect(isSupportedPowerTool(elo, bareTool)).toBe(isSupported);
});
