import {
  eloNumbers as allEloNumbers,
  nfcFamilies,
  toolNames as allToolNames,
} from "../../catalogue/products";
import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import type { CapabilityActions, CapabilityRights } from "../capabilities";
import { toolRights } from "./toolRights";

export enum CodeName {
  Wistel = "wistel",
  ZandorPlus = "zandor+",
  Lurit = "lurit",
  Ombrel = "ombrel",
  Noctarin = "noctarin",
}

/** The numbers of the electronics in tools with NFC. */
export const eloNumbers = {
  zandor_plus: allEloNumbers.zandorPlus,
  wistel: allEloNumbers.wistel,
  lurit: allEloNumbers.lurit,
  ombrel_qta: allEloNumbers.ombrel_QTA,
  ombrel_qtb: allEloNumbers.ombrel_QTB,
  noctarin: allEloNumbers.noctarin,
} as const;

type ToolKey = keyof typeof eloNumbers;

const { QTA18V125T, QTB18V125T } = allToolNames.ombrel;

export const toolNames = {
  zandor_plus: allToolNames.zandorPlus,
  wistel: allToolNames.wistel,
  lurit: allToolNames.lurit,
  ombrel_qta: { QTA18V125T },
  ombrel_qtb: { QTB18V125T },
  noctarin: allToolNames.noctarin,
} satisfies Record<ToolKey, Record<string, string>>;

const families: Record<ToolKey, { codeName: CodeName; capabilities: CapabilityRights }> = {
  zandor_plus: { codeName: CodeName.ZandorPlus, capabilities: toolRights.zandor },
  wistel: { codeName: CodeName.Wistel, capabilities: toolRights.wistel },
  lurit: { codeName: CodeName.Lurit, capabilities: toolRights.lurit },
  ombrel_qta: { codeName: CodeName.Ombrel, capabilities: toolRights.ombrel },
  ombrel_qtb: { codeName: CodeName.Ombrel, capabilities: toolRights.ombrel },
  noctarin: { codeName: CodeName.Noctarin, capabilities: toolRights.noctarin },
};

interface ToolModel {
  readonly toolName: string;
  /** What the phone may read from the tool's tag and write to it. */
  readonly capabilities: CapabilityRights;
  readonly baretoolNumbers: readonly string[];
}

interface ToolEntry {
  readonly codeName: CodeName;
  readonly tools: readonly ToolModel[];
}

function toEntry(key: ToolKey): ToolEntry {
  const { codeName, capabilities } = families[key];
  const isOfFamily = ({ number }: { number: string }) => number === eloNumbers[key];
  const products = nfcFamilies.find((family) => family.eloNumbers.some(isOfFamily))?.products ?? [];
  return {
    codeName,
    tools: products.map(({ name, bareToolNumbers }) => ({
      toolName: name,
      capabilities,
      baretoolNumbers: bareToolNumbers,
    })),
  };
}

/** By the number of the electronics. */
export const powerToolMasterData: ReadonlyMap<string, ToolEntry> = new Map(
  (Object.keys(eloNumbers) as ToolKey[]).map((key) => [eloNumbers[key], toEntry(key)]),
);

const eloByBaretool: ReadonlyMap<string, string> = new Map(
  Array.from(powerToolMasterData, ([elo, { tools }]) =>
    tools.flatMap(({ baretoolNumbers }) => baretoolNumbers.map((number) => [number, elo] as const)),
  ).flat(),
);

export const getToolEloNumberByBaretoolNumber = (baretool: string): string | undefined =>
  eloByBaretool.get(baretool);

/** Where both numbers are known, that of the electronics decides. */
export const isToolSupported = (elo?: string, baretool?: string): boolean =>
  elo === undefined
    ? baretool !== undefined && eloByBaretool.has(baretool)
    : powerToolMasterData.has(elo);

export const getToolCodeName = (elo?: string, baretool = ""): CodeName | undefined =>
  powerToolMasterData.get(elo ?? eloByBaretool.get(baretool) ?? "")?.codeName;

/** Everything that at least one of the models allows. */
function mergedRights(tools: readonly ToolModel[]): CapabilityRights {
  const merged = new Map<CapabilityName, CapabilityActions>();
  for (const { capabilities } of tools)
    for (const [name, actions] of capabilities) merged.set(name, (merged.get(name) ?? 0) | actions);
  return merged;
}

/** Without a bare-tool number, as after a repair, the answer stands for all models with these electronics. */
export function getToolMasterDataByEloAndBaretool(
  elo: string,
  baretool?: string,
): Pick<ToolModel, "toolName" | "capabilities"> {
  const tools = powerToolMasterData.get(elo)?.tools ?? [];
  if (baretool === undefined)
    return {
      toolName: tools.map(({ toolName }) => toolName).join("|"),
      capabilities: mergedRights(tools),
    };
  const model = tools.find(({ baretoolNumbers }) => baretoolNumbers.includes(baretool));
  return { toolName: model?.toolName ?? "", capabilities: model?.capabilities ?? new Map() };
}
