import { expect, test } from "vitest";

import { eloNumbers } from "./products";
import { getToolUIConfigByElo } from "./toolMasterData";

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
