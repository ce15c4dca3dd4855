import { describe, expect, test } from "vitest";

import { eloNumbers, toolNames } from "./products";
import {
  getToolMasterDataByElo,
  getToolMasterDataByEloAndBareTool,
  getToolMasterDataByEloAndToolName,
  powerToolMasterData,
} from "./toolMasterData";

/** Of the first model with these electronics. */
const dataOf = (elo: keyof typeof eloNumbers) => getToolMasterDataByElo(eloNumbers[elo])![0]!;
const lastWord = (text: string) => text.slice(text.lastIndexOf(".") + 1);

test("torque levels are labelled in the order of their bins", () => {
  const levels = dataOf("noctarin").dataLogBinNames?.TIGHTENING_MODE_EXT_HISTOGRAM ?? [];
  expect(levels.map(lastWord)).toEqual([
    ...Array.from({ length: 12 }, (_, at) => `level${at + 1}`),
    "levelH",
  ]);
});

test("every model has its pictures, in its own record or in that of its family", () => {
  const records = [...powerToolMasterData.keys()].flatMap((elo) => getToolMasterDataByElo(elo)!);
  expect(records.filter(({ image, thumbImage }) => !image || !thumbImage)).toEqual([]);
});

describe("finding the record of a tool", () => {
  const { dalmet, wistel, ANX187_LI_BE } = eloNumbers;

  test("by its model", () => {
    const record = getToolMasterDataByEloAndBareTool(wistel, "3601NF0160");
    expect(record).toMatchObject({
      eloNumber: wistel,
      codeName: "wistel",
      toolName: toolNames.wistel.QTC18V30PHX,
      image: "wistel/qtc18v30phx",
      thumbImage: "wistel/qtc18v30phx",
    });
    expect(record).not.toHaveProperty("baretoolNumbers");
    expect(getToolMasterDataByEloAndToolName(wistel, toolNames.wistel.QTC18V30PHX)).toEqual(record);
  });

  test("of an unknown model: what its family shares", () => {
    expect(getToolMasterDataByEloAndBareTool(dalmet, "3601NF0160")).toEqual({
      eloNumber: dalmet,
      codeName: "dalmet",
      image: "dalmet/rth18v24c",
      thumbImage: "dalmet/rth18v24c",
    });
    expect(getToolMasterDataByEloAndBareTool(wistel, "")).toEqual({
      eloNumber: wistel,
      codeName: "wistel",
    });
  });

  test("the same name with other electronics is another tool", () => {
    const name = toolNames.ANX187.ANX187LI;
    expect(getToolMasterDataByEloAndToolName(ANX187_LI_BE, name)?.eloNumber).toBe(ANX187_LI_BE);
    expect(getToolMasterDataByEloAndToolName(ANX187_LI_BE, name.toLowerCase())).toBeUndefined();
  });

  test("of no offered tool", () => {
    expect(getToolMasterDataByElo("constructor")).toBeUndefined();
    expect(getToolMasterDataByEloAndBareTool("constructor", "name")).toBeUndefined();
    expect(getToolMasterDataByEloAndToolName("constructor", "name")).toBeUndefined();
  });

  test("a record may be changed, the lists that it shares may not", () => {
    const record = dataOf("dalmet");
    record.eloNumber = "";
    expect(dataOf("dalmet").eloNumber).toBe(dalmet);
    expect(Object.isFrozen(record.dataLogBinNames?.TOOL_CUTOFF_HISTOGRAM)).toBe(true);
  });
});
