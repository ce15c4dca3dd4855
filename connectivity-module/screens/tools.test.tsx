// @vitest-environment happy-dom
import { existsSync } from "node:fs";

import { cleanup, render } from "@testing-library/react";
import { expect, test } from "vitest";

import { type CodeName, tools } from "#/connectivity-module/catalogue/products";
import { supportedTool } from "#/connectivity-module/catalogue/selection";
import { stBusToolCatalogue } from "#/connectivity-module/catalogue/stBusTools";
import type { Tool } from "#/connectivity-module/catalogue/tool";
import type { FeatureItem, ToolUIConfig } from "#/connectivity-module/catalogue/toolUIConfig";
import { findText } from "#/connectivity-module/host/texts";
import { getToolMasterDataByEloAndBaretool } from "#/connectivity-module/nfc/tags/toolMasterData";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import type { CapabilityName as NfcCapabilityName } from "#/connectivity-module/vocabulary/nfcCapabilities";

import { RuntimeCard } from "./data/usage/runtimeCard";
import { ToolChart } from "./data/usage/toolChart";
import { UsageTiles } from "./data/usage/usageTiles";
import { hammerSliders } from "./features/favourite/hammerSlider";

type Rows = { afterGlow?: true; brightness?: true };

const light = (name: "WORKLIGHT" | "CONTROL_PANEL", rows: Rows = {}): CapabilityName[] => [
  ...(rows.afterGlow ? [`TOOL_${name}_AFTERGLOW_DURATION` as const] : []),
  ...(rows.brightness ? [`TOOL_${name}_BRIGHTNESS` as const] : []),
];
const rightHammer: CapabilityName[] = [
  "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED",
  "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME",
];

/** The settings for which the page behind each row takes the choices from the tool's record. */
const choicesBehind: {
  readonly [Row in FeatureItem["value"]]?: (pages: ToolUIConfig) => readonly CapabilityName[];
} = {
  FeatureWorkLightSettings: ({ workLight }) => light("WORKLIGHT", workLight),
  FeatureUserInterfaceSettings: ({ hcu }) => light("CONTROL_PANEL", hcu),
  FeatureFavoriteModeAdjustment: ({ favoriteMenu }) =>
    favoriteMenu
      ? hammerSliders.filter(({ row }) => favoriteMenu.drilling[row]).map(({ name }) => name)
      : ["POWERTRAIN_FAVORITE_MODE_MAX_SPEED", "POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME"],
  FeatureFavoriteModeAdjustmentYendra: () => rightHammer,
  FeatureFavoriteModeAdjustmentRTH18V40C: () => rightHammer,
  FeatureFavoriteModeSpeedLevelAdjustment: () => ["POWERTRAIN_FAVORITE_MODE_MAX_SPEED"],
  FeatureRPMAdjustmentSettings: () => ["POWERTRAIN_SPEED_LEVELS_COUNT"],
  FeatureElectronicAngleDetection: () => ["TOOL_CUSTOM_TARGET_PITCH_ANGLE"],
  FeatureDustExtractionCellSettings: () => ["TOOL_VACUUM_AFTER_RUNTIME_DURATION"],
};

const maintenance = [
  "TOOL_MAINTENANCE_REMINDER_ON",
  "TOOL_MAINTENANCE_REMINDER_COUNTER",
  "TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD",
  "TOOL_MAINTENANCE_REMINDER_RESET",
] as const;
const chiselling = {
  speedLevel: "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED",
  softStart: "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON",
  softStartAdjustment: "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME",
} as const;
const hammerKickback = {
  kickbackControl: "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON",
  kickbackSensitivity: "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY",
} as const;
const torque = [
  "HMI_LOCK",
  "IMPACT_CONTROL_SETTINGS",
  "POWERTRAIN_MODE_OF_OPERATION",
] as const satisfies NfcCapabilityName[];

/** The settings of those rows that the page has. */
const settingsOf = <Name,>(
  names: Readonly<Record<string, Name>>,
  rows: Readonly<Record<string, true | undefined>> = {},
): Name[] => Object.entries(names).flatMap(([row, name]) => (rows[row] ? [name] : []));

/** The other settings that each row and its page need. The pages know the choices for these themselves. */
const settingsBehind: {
  readonly [Row in FeatureItem["value"]]: (
    pages: ToolUIConfig,
  ) => readonly (CapabilityName | NfcCapabilityName)[];
} = {
  FeatureDisableBroadcasting: () => ["TOOL_COMO_BATTERY_SAVER_ON"],
  FeatureHighAltitudeMode: () => [
    "POWERTRAIN_MODE_OF_OPERATION_HIGH_ALTITUDE",
    "POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION",
  ],
  FeatureWorkLightSettings: ({ workLight }) => (workLight?.switch ? ["TOOL_WORKLIGHT_ON"] : []),
  FeatureUserInterfaceSettings: () => [],
  FeatureFavoriteModeAdjustment: ({ favoriteMenu, favoriteMode }) => [
    ...settingsOf(hammerKickback, favoriteMenu?.drilling),
    ...settingsOf(chiselling, favoriteMenu?.chiselling),
    ...(favoriteMode?.some(({ value }) => value === "KickbackControl")
      ? ["TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY" as const]
      : []),
  ],
  FeatureFavoriteModeAdjustmentYendra: () => [
    "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED",
    "POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME",
  ],
  FeatureFavoriteModeAdjustmentRTH18V40C: () => [
    hammerKickback.kickbackSensitivity,
    ...Object.values(chiselling),
  ],
  FeatureFavoriteModeSpeedLevelAdjustment: () => [],
  FeatureRestReminderSettings: () => [
    "TOOL_REST_REMINDER_ON",
    "TOOL_REST_REMINDER_ALERT_THRESHOLD",
    "TOOL_REST_REMINDER_RESET",
  ],
  FeatureMaintenanceReminderSettings: () => maintenance,
  FeatureJawsCheckingReminderSettings: () => maintenance,
  FeatureElectronicAngleDetection: () => [],
  FeatureRPMAdjustmentSettings: () => ["POWERTRAIN_SPEED_LEVELS_RPM"],
  FeatureDustExtractionCellSettings: () => ["TOOL_VACUUM_PRE_RUNTIME_DURATION"],
  FeatureDailyELVReminderSettings: () => [
    "TOOL_ELV_REMINDER_ON",
    "TOOL_ELV_REMINDER_COUNTER",
    "TOOL_ELV_REMINDER_ALERT_THRESHOLD",
    "TOOL_ELV_REMINDER_RESET",
  ],
  // The app keeps this reminder.
  FeatureServiceReminderWistel: () => [],
  FeatureServiceReminderNFC: () => ["SERVICE_REMINDER_SETTINGS"],
  FeatureTorqueLevelAdjustment: () => torque,
  FeatureTorqueLevelAdjustmentNoJointType: () => torque,
  FeaturePowerGuard: () => ["POWER_GUARD"],
  FeatureBuzzerSound: () => ["BUZZER_SOUND"],
  FeatureKickbackControl: () => ["KICKBACK_CONTROL_SETTINGS"],
  FeatureFavoriteTorqueLevels: () => ["FAVORITE_TORQUE_LEVEL"],
  ResetToFactoryDefault: () => ["TOOL_RESTORE_FACTORY_SETTING"],
};

/** Renders the tool's usage data. Returns the names of the logs that were read, and the charts that stayed empty. */
function logsShown({ pages, dataLogBinNames }: Tool, isNfc: boolean) {
  const read = new Set<string>();
  const undrawn: string[] = [];
  const logs = new Proxy(
    {},
    {
      get(_none, name: string) {
        read.add(name);
        return { value: /HISTOGRAM/.test(name) ? Array.from({ length: 32 }, () => 1) : 1 };
      },
    },
  );
  const { simpleData, chart: charts } = pages.usageInfo;
  render(<RuntimeCard logs={logs} isNfc={isNfc} />);
  render(<UsageTiles rows={simpleData} logs={logs} />);
  for (const chart of charts) {
    const { container } = render(
      <ToolChart chart={chart} logs={logs} binNames={dataLogBinNames} />,
    );
    if (!container.textContent) undrawn.push(chart.value);
  }
  cleanup();
  return { read: [...read], undrawn };
}

/** Every key of a text in the record. */
function textsOf(record: unknown): string[] {
  if (typeof record === "string") return record.startsWith("toolDetail.") ? [record] : [];
  return typeof record === "object" && record ? Object.values(record).flatMap(textsOf) : [];
}

/** What the pages of a tool show or ask for, but its record lacks. */
function lackOf(tool: Tool): string[] {
  const { eloNumbers, families, pages, capabilityMetaData, dataLogNames } = tool;
  const lacks: string[] = [];
  const need = (what: string, isThere: unknown) => {
    if (!isThere) lacks.push(what);
  };

  for (const [name, number] of Object.entries(eloNumbers)) {
    const family = families.find((each) => each.eloNumbers.some((elo) => elo.number === number));
    need(`a family for ${name}`, family);
    need(
      `a model with a picture for ${name}`,
      family?.products.some(({ picture }) => picture),
    );
  }
  for (const { picture } of families.flatMap(({ products }) => products))
    for (const file of picture ? [picture, `${picture}_thumb`] : [])
      need(`the picture ${file}`, existsSync(`assets/images/tools/${file}.png`));

  const rows = pages.detail.feature.flatMap((item) =>
    item.type === "feature" ? [item.value] : [],
  );
  need("workLight", !rows.includes("FeatureWorkLightSettings") || pages.workLight);
  need("hcu", !rows.includes("FeatureUserInterfaceSettings") || pages.hcu);
  need(
    "favoriteMenu or favoriteMode",
    !rows.includes("FeatureFavoriteModeAdjustment") || pages.favoriteMenu || pages.favoriteMode,
  );
  for (const setting of rows.flatMap((row) => choicesBehind[row]?.(pages) ?? []))
    need(`choices for ${setting}`, capabilityMetaData?.[setting]);

  const isNfc = dataLogNames === undefined;
  /** What the electronics can do. */
  const known: readonly string[] = Object.values(eloNumbers).flatMap((elo) =>
    isNfc
      ? [...getToolMasterDataByEloAndBaretool(elo).capabilities.keys()]
      : supportedTool(stBusToolCatalogue, elo).capabilities.map(({ name }) => name),
  );
  const settings = rows.flatMap((row) => settingsBehind[row](pages));
  for (const name of [
    ...(dataLogNames ?? []),
    ...Object.keys(capabilityMetaData ?? {}),
    ...settings,
  ])
    need(`the capability ${name}`, known.includes(name));
  const { read, undrawn } = logsShown(tool, isNfc);
  const told: readonly string[] = dataLogNames ?? known;
  for (const name of read) need(`the data log ${name}`, told.includes(name));
  for (const chart of undrawn) need(`labels for ${chart}`, false);
  for (const key of textsOf(tool)) need(`the text ${key}`, findText(key));
  return lacks;
}

test.each(Object.keys(tools) as CodeName[])("%s has all that its pages show", (name) => {
  expect(lackOf(tools[name])).toEqual([]);
});
