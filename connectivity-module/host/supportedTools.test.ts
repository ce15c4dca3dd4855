import { expect, test } from "vitest";

import { eloNumbers } from "../catalogue/products";
import { getToolMasterDataByElo, powerToolMasterData } from "../catalogue/toolMasterData";
import { host } from "./host";
import { isSupportedPowerTool } from "./supportedTools";
import { findText } from "./texts";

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

test("every choice and every label of a tool has its text", () => {
  const keys = new Set<string>();
  JSON.stringify(
    [...powerToolMasterData.keys()].map((elo) => getToolMasterDataByElo(elo)),
    (_name, value: unknown) => {
      if (typeof value === "string" && value.startsWith("toolDetail.")) keys.add(value);
      return value;
    },
  );
  expect(keys.size).toBeGreaterThan(50);
  expect([...keys].filter((key) => findText(key) === undefined)).toEqual([]);
});
