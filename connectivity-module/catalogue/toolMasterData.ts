import type { ToolPicture } from "#/assets/images/tools";

import type { CapabilityName } from "../vocabulary/capabilities";
import type { DataLogBinNames } from "./binNames";
import type { Electronics } from "./family";
import { type CodeName, tools, toolWith } from "./products";
import type { CapabilityMetaData } from "./settingChoices";
import type { Tool } from "./tool";
import type { ToolAlertDefinition } from "./toolAlerts";
import type { ToolUIConfig } from "./toolUIConfig";

/**
 * Both hold the name of the same picture. Pages show its small version for `thumbImage` and the full one for `image`.
 * The name must be the same in every build, because phones store it with the tools.
 */
interface Pictures {
  readonly thumbImage?: ToolPicture;
  readonly image?: ToolPicture;
}

interface ToolModel extends Pictures {
  readonly toolName: string;
  /** `capabilityMetaData` and `dataLogNames` exist for Bluetooth tools only. */
  readonly capabilityMetaData?: CapabilityMetaData;
  readonly dataLogNames?: readonly CapabilityName[];
  readonly dataLogBinNames: DataLogBinNames;
  readonly baretoolNumbers: readonly string[];
}

interface ToolEntry extends Pictures {
  readonly codeName: CodeName;
  readonly tools: readonly ToolModel[];
}

/** What the app knows of one model. A tool whose model is unknown has only the fields of its family. */
export interface ToolMasterData extends Partial<ToolModel> {
  eloNumber: string;
  codeName: CodeName;
}

/** Callers get the shared lists themselves and not copies, so the lists are frozen. */
function freeze<Value>(value: Value): Value {
  if (typeof value === "object" && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    Object.values(value).forEach(freeze);
  }
  return value;
}

function toEntry(codeName: CodeName, tool: Tool, { products }: Electronics): ToolEntry {
  const { looksAlike, capabilityMetaData, dataLogNames, dataLogBinNames } = tool;
  const models = products.flatMap(({ picture, ...model }) =>
    picture ? [{ picture, ...model }] : [],
  );
  const pictures = (picture?: ToolPicture): Pictures => ({ thumbImage: picture, image: picture });
  return {
    codeName,
    ...(looksAlike && pictures(models[0]?.picture)),
    tools: models.map(({ name, picture, bareToolNumbers }) => ({
      toolName: name,
      ...(!looksAlike && pictures(picture)),
      ...(dataLogNames && { capabilityMetaData, dataLogNames }),
      dataLogBinNames,
      baretoolNumbers: bareToolNumbers,
    })),
  };
}

/** The tools that the app offers to its users, by the number of their electronics. */
export const powerToolMasterData: ReadonlyMap<string, ToolEntry> = new Map(
  (Object.entries(tools) as [CodeName, Tool][]).flatMap(([codeName, tool]) =>
    tool.families.flatMap((family) => {
      const entry = freeze(toEntry(codeName, tool, family));
      return family.eloNumbers.map(({ number }) => [number, entry] as const);
    }),
  ),
);

function flatten(eloNumber: string, entry: ToolEntry, model?: ToolModel): ToolMasterData {
  const { tools: _tools, ...shared } = entry;
  return { eloNumber, ...shared, ...model };
}

function withoutNumbers(record: ToolMasterData): ToolMasterData {
  const { baretoolNumbers: _numbers, ...rest } = record;
  return rest;
}

/** Every model with these electronics. */
export function getToolMasterDataByElo(eloNumber: string): ToolMasterData[] | undefined {
  const entry = powerToolMasterData.get(eloNumber);
  return entry?.tools.map((model) => flatten(eloNumber, entry, model));
}

/** The choices for a tool that does not report its model. Models with the same name are offered once. */
export function getToolSelections(eloNumber: string): ToolMasterData[] {
  const models = getToolMasterDataByElo(eloNumber) ?? [];
  const names = models.map(({ toolName }) => toolName);
  return models.filter(({ toolName }, at) => names.indexOf(toolName) === at);
}

export function getToolMasterDataByEloAndBareTool(
  eloNumber: string,
  bareToolNumber: string,
): ToolMasterData | undefined {
  const entry = powerToolMasterData.get(eloNumber);
  const model = entry?.tools.find((tool) => tool.baretoolNumbers.includes(bareToolNumber));
  return entry && withoutNumbers(flatten(eloNumber, entry, model));
}

export function getToolMasterDataByEloAndToolName(
  eloNumber: string,
  toolName: string,
): ToolMasterData | undefined {
  const entry = powerToolMasterData.get(eloNumber);
  const model = entry?.tools.find((tool) => tool.toolName === toolName);
  return entry && model && withoutNumbers(flatten(eloNumber, entry, model));
}

/** After a repair a tool no longer knows which model it is. */
export const isRepairedPowerTool = (bareToolNumber?: string): boolean => !bareToolNumber;

/** Every alert that tools with these electronics can raise; none for others. */
export const getToolAlertsByElo = (eloNumber: string): readonly ToolAlertDefinition[] =>
  toolWith(eloNumber)?.alerts ?? [];

/** For a stored tool that this version of the app does not know. */
const nothing: ToolUIConfig = {
  detail: { card: [], feature: [] },
  usageInfo: { motorRunTime: false, simpleData: [], chart: [] },
  serviceInfo: [],
};

/** What the pages show. All models with the same electronics show the same. */
export const getToolUIConfigByElo = (eloNumber: string): ToolUIConfig =>
  toolWith(eloNumber)?.pages ?? nothing;
