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

/** What the page behind each row lets members choose. Pages without an entry bring their choices themselves. */
const settingsBehind: {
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

/** Draws what the tool has counted, and tells the counts and data logs that this reads. */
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
  for (const setting of rows.flatMap((row) => settingsBehind[row]?.(pages) ?? []))
    need(`choices for ${setting}`, capabilityMetaData?.[setting]);

  const isNfc = dataLogNames === undefined;
  /** What the electronics can do. */
  const known: readonly string[] = Object.values(eloNumbers).flatMap((elo) =>
    isNfc
      ? [...getToolMasterDataByEloAndBaretool(elo).capabilities.keys()]
      : supportedTool(stBusToolCatalogue, elo).capabilities.map(({ name }) => name),
  );
  for (const name of [...(dataLogNames ?? []), ...Object.keys(capabilityMetaData ?? {})])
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
