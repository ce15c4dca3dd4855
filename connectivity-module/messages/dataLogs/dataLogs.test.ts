import { expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import { CommandType } from "../../vocabulary/messageKinds";
import { FeatureFactory } from "../featureFactory";
import { DataLog } from "./dataLog";
import { FeatureNodeMcuDataLog } from "./featureNodeMcuDataLog";
import { isDataLogName, type DataLogName } from "./layouts";

test.each<[DataLogName, Array<number | null | undefined>, unknown[]]>([
  ["MOTOR_TOTAL_RUNTIME", [0xffffffff], [0xffffffff]],
  [
    "TOOL_CUTOFF_HISTOGRAM",
    [7, 7, 0xffff0001, 0xffff0001],
    [7, 0, 1, 0xffff, undefined, undefined],
  ],
  [
    "TOOL_FAILURE_MEMORY_HISTOGRAM",
    [0x84030201, 0x84030201, 0x84030201, 0x84030201, null],
    [1, 2, 3, 0x84, null, ...Array<undefined>(11).fill(undefined)],
  ],
])("%s takes its parts of the words %j", (name, words, values) => {
  expect(new DataLog(name, ...words).values).toEqual(values);
});

/** Reads a log whose parts are answered with these records; a missing answer is a refusal. */
function read(name: DataLogName, ...answers: Array<string | undefined>) {
  const log = new FeatureNodeMcuDataLog(name);
  const parts = log.distributeForReading();
  for (const [index, answer] of answers.entries()) {
    if (answer !== undefined) parts[index]!.decode(fromHex(answer));
  }
  const requests = parts.map((part) => toHex(part.encode()));
  return { requests, value: log.patchValues(parts).getCapabilityValue(name) };
}

// Each record holds a list of addresses (133 is 85 01), and answers also hold a list of words.

test.each<[string, DataLogName, Array<string | undefined>, unknown]>([
  [
    "all parts",
    "TOOL_CUTOFF_HISTOGRAM",
    ["0a0485018601 1204 83801402", "0a028701 1203 808004"],
    [3, 5, 2, 0, 0, 1],
  ],
  [
    "a refused part",
    "TOOL_CUTOFF_HISTOGRAM",
    ["0a0485018601 1204 83801402", undefined],
    [3, 5, 2, 0, null, null],
  ],
  [
    "an answer for other words",
    "TOOL_CUTOFF_HISTOGRAM",
    ["0a0486018501 1204 83801402", "0a028701 1203 808004"],
    [null, null, null, null, 0, 1],
  ],
  [
    "a missing word",
    "TOOL_CUTOFF_HISTOGRAM",
    ["0a0485018601 1203 838014", "0a028701 1203 808004"],
    [3, 5, undefined, undefined, 0, 1],
  ],
  ["a single value", "TOOL_KICKBACK_TOTAL_ACTIVATIONS", ["0a028b01 1203 858008"], 5],
  [
    "its neighbour in the same word",
    "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
    ["0a028b01 1203 858008"],
    2,
  ],
])("a log is read in parts of two words: %s", (_case, name, answers, value) => {
  expect(read(name, ...answers).value).toEqual(value);
});

test("requests carry the addresses alone", () => {
  expect(read("TOOL_CUTOFF_HISTOGRAM").requests).toEqual(["0a0485018601", "0a028701"]);
});

test("logs are told apart by their key, and only read", () => {
  const log = FeatureFactory.create("MOTOR_TOTAL_RUNTIME")!;
  expect(log.key).toBe("NODE_MCU_DATALOG***MOTOR_TOTAL_RUNTIME");
  expect(log.isAllowedFor(CommandType.Read)).toBe(true);
  expect(log.isAllowedFor(CommandType.Write)).toBe(false);
  expect(["MOTOR_TOTAL_RUNTIME", "MOTOR_RPM", "constructor"].map(isDataLogName)).toEqual([
    true,
    false,
    false,
  ]);
});
