import { beforeEach, expect, test } from "vitest";

import { eloNumbers } from "../catalogue/products";
import { getApp, getConfig, hostRegionSupported, SupportedCountry } from "./config";
import { addresses, publicKeys } from "./deployment";
import { AppType, host, type HostOptions } from "./host";

const setConfig = (config: HostOptions["config"]) => {
  host.options = { I18n: { locale: "en", translations: {} }, config };
};

beforeEach(() => {
  host.country = "";
});

const { nonProduction, production } = publicKeys;
test.each([
  ["dev", "BR", "dev", addresses.development.cn, nonProduction.cn],
  ["", "BR", "dev", addresses.development.cn, nonProduction.cn],
  ["local", "CN", "qa", addresses.qa.cn, nonProduction.cn],
  ["uat", "PL", "staging", addresses.staging.rap, nonProduction.rap],
  ["prod", "CN", "prod", addresses.production.cn, production.cn],
  ["prod", "TH", "prod", addresses.production.rap, production.rap],
  ["prod", "REE", "prod", addresses.production.ree, production.ree],
  ["prod", "ree", "prod", undefined, ""],
  ["uat", "constructor", "staging", undefined, nonProduction.rap],
])("%j in %j", (env, country, name, iotBaseUrl, TrlonRSAPublicKey) => {
  setConfig({ env });
  host.country = country;
  expect(getConfig()).toMatchObject({ env: name, iotBaseUrl, TrlonRSAPublicKey, country });
  expect(hostRegionSupported()).toBe(iotBaseUrl !== undefined);
});

test("some models are not offered, and sellers see only those that they look after", () => {
  const disabled = (env: string, appType: AppType) => {
    setConfig({ env, appType });
    return getConfig().disabledElos;
  };
  expect(disabled("prod", AppType.DEFAULT)).toEqual([eloNumbers.gravlo_ANQ_PSC]);
  expect(disabled("dev", AppType.SELLER_APP)).toEqual([]);
  const sellers = disabled("prod", AppType.SELLER_APP);
  expect(
    Object.entries(eloNumbers).flatMap(([tool, elo]) => (sellers.includes(elo) ? [] : [tool])),
  ).toEqual(["selvane", "selvane_REE", "selvane_LV", "talura_RTH", "talura_RTH_LV"]);
});

test("the app bears its region's name", () => {
  expect(Object.keys(SupportedCountry)).toHaveLength(21);
  expect(["CN", "IN", "HU", "DE"].map((country) => ((host.country = country), getApp()))).toEqual([
    "Tradeloom_CN",
    "Tradeloom",
    "Kelvra",
    undefined,
  ]);
});
