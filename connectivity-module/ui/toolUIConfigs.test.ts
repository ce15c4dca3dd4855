import { describe, expect, test } from "vitest";

import { eloNumbers, nfcFamilies } from "../catalogue/products";
import { isCapability } from "../vocabulary/capabilities";
import { isCapability as isNfcCapability } from "../vocabulary/nfcCapabilities";
import { getToolUIConfigByElo } from "./toolUIConfigs";

type Tool = keyof typeof eloNumbers;
const configOf = (tool: Tool) => getToolUIConfigByElo(eloNumbers[tool]);

const marks: Readonly<Record<string, string>> = {
  "table-cell": "_",
  section: "|",
  "section-header": "<",
  "section-footer": ">",
};
/** A list as its page shows it: "_" for a line, "|", "<" and ">" for the gaps. */
const drawn = (items: readonly { type: string; value: string }[] = []) =>
  items.map(({ type, value }) => (type === "separator" ? marks[value] : value)).join(" ");

describe("each of the 33 tools", () => {
  const nfcNumbers = nfcFamilies.flatMap(({ eloNumbers: numbers }) =>
    numbers.map(({ number }) => number),
  );

  test.each(Object.keys(eloNumbers) as Tool[])("%s", (tool) => {
    const config = configOf(tool);
    const { detail, usageInfo, workLight, hcu, favoriteMenu, favoriteMode } = config;
    const features = detail.feature.map(({ value }) => value);
    expect(features.length).toBeGreaterThan(3);

    // Pages read these settings without asking whether they are there.
    expect(workLight !== undefined).toBe(features.includes("FeatureWorkLightSettings"));
    expect(hcu !== undefined).toBe(features.includes("FeatureUserInterfaceSettings"));
    expect([favoriteMenu, favoriteMode].filter(Boolean)).toHaveLength(
      features.includes("FeatureFavoriteModeAdjustment") ? 1 : 0,
    );

    const isNfc = nfcNumbers.includes(eloNumbers[tool]);
    const logs = [...usageInfo.simpleData.flat(), ...usageInfo.chart].flatMap((item) =>
      "capabilityName" in item && item.capabilityName ? [item.capabilityName] : [],
    );
    expect(logs.filter((name) => !(isNfc ? isNfcCapability : isCapability)(name))).toEqual([]);
    expect(detail.components?.length).toBe(isNfc ? 1 : undefined);
  });
});

test.each<[Tool, cards: string, features: string]>([
  [
    "quorlen",
    "AlertsCard UsageDataCard ToolInfoCard",
    "FeatureDisableBroadcasting _ | FeatureWorkLightSettings _ FeatureUserInterfaceSettings _ " +
      "FeatureJawsCheckingReminderSettings _ < ResetToFactoryDefault _ >",
  ],
  [
    "talura_RTH_LV",
    "AlertsCard UsageDataCard ToolInfoCard MaintenanceCard",
    "| FeatureFavoriteModeAdjustment _ FeatureMaintenanceReminderSettings _ FeatureRestReminderSettings _ " +
      "FeatureDailyELVReminderSettings _ FeatureUserInterfaceSettings _ < ResetToFactoryDefault _ >",
  ],
  [
    "lurit",
    "AlertsCard UsageDataCard ToolInfoCard MaintenanceCard JournalCard",
    "< FeatureServiceReminderNFC _ FeatureTorqueLevelAdjustment _ FeaturePowerGuard _ FeatureBuzzerSound _ >",
  ],
])("the page of %s", (tool, cards, features) => {
  const { detail } = configOf(tool);
  expect(drawn(detail.card)).toBe(cards);
  expect(drawn(detail.feature)).toBe(features);
});

test("usage, service and favourite mode", () => {
  const { usageInfo, serviceInfo } = configOf("gravlo_ANQ_PSC");
  expect(usageInfo.simpleData.map(drawn)).toEqual(["Kickback _ Restart", "Dropped"]);
  expect(drawn(serviceInfo)).toBe("EmptyView");
  expect(drawn(configOf("kolbit_RTH_C").favoriteMenu?.menu)).toBe(
    "| FavoriteDrilling _ FavoriteChiselling _",
  );
  expect(drawn(configOf("talura_RTH").favoriteMode)).toBe(
    "| KickbackControl _ | HighAltitudeMode _ SpeedLevel _ SoftStart",
  );
});

test("the tool with more torque levels shows all of them", () => {
  const { detail, usageInfo, serviceInfo } = configOf("noctarin");
  expect(detail.feature.filter((item) => "extraParams" in item)).toEqual([
    { type: "feature", value: "FeatureFavoriteTorqueLevels", extraParams: { levelsCount: 13 } },
  ]);
  expect(usageInfo.chart).toContainEqual({
    type: "chart",
    value: "TighteningModeDistribution",
    capabilityName: "TIGHTENING_MODE_EXT_HISTOGRAM",
  });
  expect(drawn(serviceInfo)).toBe("BasicInfo MaintenanceInfo");
});

test("a tool that this version does not know shows nothing, and breaks no page", () => {
  expect(getToolUIConfigByElo("constructor")).toEqual({
    detail: { card: [], feature: [] },
    usageInfo: { motorRunTime: false, simpleData: [], chart: [] },
    serviceInfo: [],
  });
});
