import { expect, test } from "vitest";

import { capabilitiesBy, type CapabilityRights, executable, writeable } from "../capabilities";
import {
  eloNumbers,
  getToolCodeName,
  getToolEloNumberByBaretoolNumber,
  getToolMasterDataByEloAndBaretool,
  isToolSupported,
  powerToolMasterData,
  toolNames,
} from "./toolMasterData";

const { wistel, ombrel_qta: qta, ombrel_qtb: qtb, noctarin } = eloNumbers;
const firstNumberOf = (elo: string, model = 0) =>
  powerToolMasterData.get(elo)?.tools[model]?.baretoolNumbers[0] ?? "";

test("each family has its models, and the rights that its tools grant", () => {
  const size = (rights?: CapabilityRights) => [
    rights?.size,
    rights && capabilitiesBy(rights, writeable).length,
    rights && capabilitiesBy(rights, executable).length,
  ];
  const rows = Array.from(powerToolMasterData.values(), ({ codeName, tools }) => [
    codeName,
    tools.map(({ baretoolNumbers }) => baretoolNumbers.length),
    ...size(tools[0]?.capabilities),
  ]);
  expect(rows).toEqual([
    ["zandor+", [3], 28, 4, 0],
    ["wistel", [4, 4], 26, 0, 0],
    ["lurit", [3], 31, 6, 0],
    ["ombrel", [5], 30, 6, 0],
    ["ombrel", [5], 30, 6, 0],
    ["noctarin", [7], 30, 8, 0],
  ]);
  const names = Object.values(toolNames).flatMap((models) => Object.values(models));
  const models = [...powerToolMasterData.values()].flatMap(({ tools }) => tools);
  expect(models.map(({ toolName }) => toolName)).toEqual(names);
});

test.each([
  ["nothing", undefined, undefined, false, undefined],
  ["a bare tool", undefined, firstNumberOf(wistel), true, "wistel"],
  ["an unknown bare tool", undefined, "3601NF9999", false, undefined],
  ["electronics that differ from the bare tool", qta, firstNumberOf(wistel), true, "ombrel"],
  ["unknown electronics of a known bare tool", "1720NF9999", firstNumberOf(qtb), false, undefined],
  ["a name that every object has", "constructor", "constructor", false, undefined],
])("%s", (_given, elo, baretool, isSupported, codeName) => {
  expect(isToolSupported(elo, baretool)).toBe(isSupported);
  expect(getToolCodeName(elo, baretool)).toBe(codeName);
});

test("a tool that tells only its electronics may be any of their models", () => {
  const [first, second] = powerToolMasterData.get(wistel)?.tools ?? [];
  expect(getToolMasterDataByEloAndBaretool(wistel)).toEqual({
    toolName: `${first?.toolName}|${second?.toolName}`,
    capabilities: first?.capabilities,
  });
  expect(getToolMasterDataByEloAndBaretool(wistel, firstNumberOf(wistel, 1)).toolName).toBe(
    second?.toolName,
  );
  expect(getToolMasterDataByEloAndBaretool(qta, firstNumberOf(qtb))).toEqual({
    toolName: "",
    capabilities: new Map(),
  });
  expect(getToolEloNumberByBaretoolNumber(firstNumberOf(noctarin))).toBe(noctarin);
});
