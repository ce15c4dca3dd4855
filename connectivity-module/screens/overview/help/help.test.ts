import { expect, test } from "vitest";

import { powerToolMasterData } from "#/connectivity-module/catalogue/toolMasterData";
import { AppType, host, type HostOptions } from "#/connectivity-module/host/host";
import { tc } from "#/connectivity-module/host/texts";

import { compatibleTools } from "./compatibleTools";
import { helpSections } from "./helpSections";

const openWith = (config: HostOptions["config"]) => {
  host.options = { I18n: { locale: "en", translations: {} }, config };
};

test.each([
  ["prod", 9, "Coin Cell Battery Low"],
  ["uat", 10, "More Detail Information"],
])("in %s the help has %i sections", (env, count, last) => {
  openWith({ env });
  const titles = helpSections().map(({ title }) => title);
  expect(titles).toHaveLength(count);
  expect(titles.at(-1)).toBe(last);
});

test("the help shows the tools that are offered, each with its own picture", () => {
  openWith({ env: "prod" });
  const models = [...powerToolMasterData.values()].flatMap(({ tools, ...shared }) =>
    tools.map((model) => ({ ...shared, ...model })),
  );
  const shown = compatibleTools();
  expect(shown.slice(0, 6).map(({ name }) => tc(name))).toEqual([
    "RTH 18V-24 C Pro",
    "RVT 18V Pro",
    "CMB 18V-150 C Pro",
    "DRV 18V-150 C Pro",
    "DMH 11-16 Pro",
    "RTH 187-LI Pro",
  ]);
  for (const { name, picture } of shown)
    expect(models).toContainEqual(
      expect.objectContaining({ toolName: tc(name), thumbImage: picture }),
    );

  openWith({ env: "prod", appType: AppType.SELLER_APP });
  expect(compatibleTools().map(({ name }) => tc(name))).toEqual([
    "DMH 11-16 Pro",
    "RTH 6-42 C Pro",
  ]);
});
