import { describe, expect, test } from "vitest";

import { PTBleSdkError, ToolInfoNotFoundError } from "../vocabulary/errors";
import type { ToolCapability } from "../vocabulary/tools";
import { overrideCapabilities, setRanges } from "./capabilities";
import { eloNumbers, nfcFamilies, toolNames } from "./products";
import { isToolSupported, supportedTool, unknownTool, type ToolCatalogue } from "./selection";
import { commonCapabilities, defaultCapabilities } from "./stBusCapabilities";
import { stBusToolCatalogue } from "./stBusTools";
import { powerToolMasterData } from "./toolMasterData";
import { ptBusToolCatalogue } from "./tools/firstGeneration";
import { floodlightNumbers, gattToolCatalogue } from "./tools/floodlights";

describe("part numbers", () => {
  const families = [...stBusToolCatalogue, ...ptBusToolCatalogue, ...nfcFamilies];
  const electronics = families.flatMap((family) => family.eloNumbers.map(({ number }) => number));
  const tools = [...families, ...gattToolCatalogue]
    .flatMap(({ products }) => products)
    .flatMap(({ bareToolNumbers }) => bareToolNumbers);

  test("no number stands for two things", () => {
    const all = [...electronics, ...tools];
    expect(all.filter((number, index) => all.indexOf(number) !== index)).toEqual([]);
  });

  test("their form fits the tool's identity and the camera", () => {
    // The nameplate reader takes every O for a zero.
    expect(electronics.filter((number) => !/^1\d{3}[0-9A-NP-Z]{6}$/.test(number))).toEqual([]);
    expect(tools.filter((number) => !/^[02-9]\d{3}[0-9A-NP-Z]{6}$/.test(number))).toEqual([]);
  });

  test("every tool that the app offers is known to the Bluetooth or the NFC side", () => {
    expect([...powerToolMasterData.keys()].toSorted()).toEqual(
      Object.values(eloNumbers).toSorted(),
    );
    const models = [...powerToolMasterData.values()].flatMap((entry) => entry.tools);
    expect(new Set(models.map(({ toolName }) => toolName))).toEqual(
      new Set(Object.values(toolNames).flatMap((group) => Object.values(group))),
    );
  });
});

describe("finding a tool", () => {
  const catalogue: ToolCatalogue = [
    {
      name: "Family",
      category: "HAMMER_DRILL",
      capabilities: commonCapabilities,
      eloNumbers: [{ number: "1000AAAAAA", validUntil: "2022-01" }, { number: "1000BBBBBB" }],
      products: [
        { name: "Plain", bareToolNumbers: ["2000AAAAAA"] },
        { name: "Other", bareToolNumbers: ["2000BBBBBB"], category: "DRILL", capabilities: [] },
      ],
    },
  ];

  test.each([
    [
      "1000AAAAAA",
      { productName: "Family", category: "HAMMER_DRILL", capabilities: commonCapabilities },
    ],
    [
      "2000AAAAAA",
      { productName: "Plain", category: "HAMMER_DRILL", capabilities: commonCapabilities },
    ],
    ["2000BBBBBB", { productName: "Other", category: "DRILL", capabilities: [] }],
  ])("%s", (toolId, descriptor) => {
    expect(supportedTool(catalogue, toolId)).toEqual({
      ...descriptor,
      eloPartNumber: "1000BBBBBB",
    });
  });

  test.each([
    ["2021-12-15", "1000AAAAAA"],
    ["2022-01-01T00:00:00.000Z", "1000AAAAAA"],
    ["2022-01-01T00:00:00.001Z", "1000BBBBBB"],
    ["no date", "1000AAAAAA"],
  ])("made %s it has the electronics %s", (made, number) => {
    expect(supportedTool(catalogue, "2000AAAAAA", new Date(made)).eloPartNumber).toBe(number);
  });

  test("a number that no family holds", () => {
    expect(isToolSupported(catalogue, "2000aaaaaa")).toBe(false);
    const find = () => supportedTool(catalogue, "2000aaaaaa");
    expect(find).toThrow(ToolInfoNotFoundError);
    expect(find).toThrow(PTBleSdkError);
    expect(unknownTool([], "PTBUS")).toEqual({
      capabilities: [],
      category: "UNKNOWN",
      eloPartNumber: "0000000000",
      productName: "Unknown Tool (PTBUS)",
    });
  });

  test("lamps without a number of their own are found by the fixed one", () => {
    const found = Object.values(floodlightNumbers).map((number) =>
      supportedTool(gattToolCatalogue, number),
    );
    expect(found.map(({ eloPartNumber }) => eloPartNumber)).toEqual(
      Object.values(floodlightNumbers),
    );
  });
});

describe("capabilities", () => {
  test("a changed definition stands first and leaves the shared one alone", () => {
    const own: ToolCapability = {
      ...defaultCapabilities.TOOL_ACCESS_TOKEN_ADD,
      requiresUserConfirmation: false,
    };
    const changed = overrideCapabilities(commonCapabilities, own);
    expect(changed).toHaveLength(commonCapabilities.length);
    expect(changed[0]).toBe(own);
    expect(defaultCapabilities.TOOL_ACCESS_TOKEN_ADD.requiresUserConfirmation).toBe(true);
  });

  test("ranges go to a copy", () => {
    const { BATTERY_LEVEL: level, TOOL_LASER_ON: laser } = defaultCapabilities;
    const ranges = { min: 0, max: 100, default: 0 };
    expect(setRanges([level, laser], { BATTERY_LEVEL: ranges })).toEqual([
      { ...level, ranges },
      laser,
    ]);
    expect(level.ranges).toBeUndefined();
  });

  test.each([
    [eloNumbers.selvane, "TOOL_ACCESS_TOKEN_ADD", { requiresUserConfirmation: false }],
    [eloNumbers.talura_RTH, "TOOL_ACCESS_TOKEN_ADD", { requiresUserConfirmation: true }],
    [eloNumbers.quorlen, "TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD", { writeable: true }],
    [eloNumbers.selvane, "TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD", { writeable: false }],
    [
      eloNumbers.dalmet,
      "POWERTRAIN_FAVORITE_MODE_MAX_SPEED",
      { ranges: { min: 51, max: 100, values: [51, 72, 100], default: 51 } },
    ],
  ])("%s has its own %s", (number, name, definition) => {
    const { capabilities } = supportedTool(stBusToolCatalogue, number);
    expect(capabilities.find((capability) => capability.name === name)).toMatchObject(definition);
  });
});
