import { describe, expect, test } from "vitest";

import { tools } from "#/connectivity-module/catalogue/products";

import { barsOf, percentsOf, workSplitOf } from "./distributions";

test.each([
  ["thirds", [1, 1, 1], [34, 33, 33]],
  ["a larger remainder", [2, 1], [67, 33]],
  ["equal counts", [5, 9, 9, 0, 1], [21, 38, 37, 0, 4]],
  ["all in one", [0, 7, 0], [0, 100, 0]],
  ["what a fraction cannot hold", [29, 71], [29, 71]],
  ["nothing counted", [0, 0], undefined],
])("percents add up to 100: %s", (_what, counts, percents) => {
  expect(percentsOf(counts)).toEqual(percents);
});

const { quorlen, dalmet, talura, zandorPlus } = tools;
const shown = (...args: Parameters<typeof barsOf>) =>
  barsOf(...args).map(({ text, value, percent, color }) => [text, value, percent, color]);

describe("bars", () => {
  test("of protections: what happened most often on top, the later of equals first", () => {
    const logs = { TOOL_CUTOFF_HISTOGRAM: { value: [5, 9, 9, null, 1, 12] } };
    expect(shown("CutoffDistribution", logs, quorlen.dataLogBinNames)).toEqual([
      ["Battery Protection", 9, 37, "tavikGreen60"],
      ["Electronics Overheated", 9, 38, "tavikGreen60"],
      ["Battery Overheated", 5, 21, "lightGreen"],
      ["Low Voltage", 1, 4, "lightGreen"],
      ["Processor Overheated", 0, 0, "lightGreen"],
    ]);
  });

  test("leave out a bin that is not labelled", () => {
    const logs = { TOOL_CUTOFF_HISTOGRAM: { value: [1, 2, 3, 90, 4] } };
    const texts = barsOf("CutoffDistribution", logs, talura.dataLogBinNames).map(
      ({ text }) => text,
    );
    expect(texts).toEqual([
      "Motor Sensor Protection",
      "Electronics Overheated",
      "Overvoltage",
      "Overcurrent",
    ]);
  });

  test("of an NFC tool's protections: the first bin on top, although the labels run the other way", () => {
    const logs = { CUTOFF_HISTOGRAM: { value: [1, 1, 1, 0, 0, 50, 50] } };
    expect(shown("CutoffDistributionNfc", logs, zandorPlus.dataLogBinNames)).toEqual([
      ["Battery Overheated", 1, 33, "tavikGreen60"],
      ["Electronics Overheated", 1, 33, "tavikGreen60"],
      ["Battery Overloaded", 1, 34, "tavikGreen60"],
      ["Processor Overheated", 0, 0, "lightGreen"],
      ["Low Voltage", 0, 0, "lightGreen"],
    ]);
  });

  test("of loads: one for all bins of the same load", () => {
    const logs = { MOTOR_INPUT_POWER_HISTOGRAM: { value: [10, 0, 30, 0, 0, 60, 0, 0] } };
    expect(shown("LoadDistribution", logs, dalmet.dataLogBinNames)).toEqual([
      ["No\nLoad", 10, 10, "tavikGreen95"],
      ["Light\nLoad", 30, 30, "lightGreen"],
      ["Normal\nLoad", 60, 60, "tavikGreen60"],
      ["Heavy\nLoad", 0, 0, "yellow"],
      ["Over\nLoad", 0, 0, "tavikRedError"],
    ]);
  });

  test.each([
    ["above the head", [20, 60, 20], ["tavikRedError", "tavikBlue65", "tavikBlue65"]],
    ["level", [80, 10, 10], ["tavikBlue65", "tavikBlue65", "tavikBlue65"]],
  ])("of working directions warn of much work above the head: %s", (_how, value, colours) => {
    const bars = barsOf(
      "WorkDirection",
      { MOTOR_WORKING_DIRECTION_HISTOGRAM: { value } },
      dalmet.dataLogBinNames,
    );
    expect(bars.map(({ text }) => text)).toEqual(["Upwards", "Horizontal", "Downwards"]);
    expect(bars.map(({ color }) => color)).toEqual(colours);
  });

  test("of tightening: the last outcome and the first level on top", () => {
    const logs = {
      TIGHTENING_STATUS_HISTOGRAM: { value: [3, 1, 0, 0, 0] },
      TIGHTENING_MODE_HISTOGRAM: { value: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] },
    };
    const [top, ...outcomes] = barsOf(
      "TighteningStatusDistribution",
      logs,
      zandorPlus.dataLogBinNames,
    );
    expect([top?.text, outcomes.at(-1)?.text]).toEqual(["No Load", "Hard Joint Completed"]);
    const levels = barsOf("TighteningModeDistribution", logs, zandorPlus.dataLogBinNames);
    expect(levels.map(({ text, value }) => `${text}: ${value}`).join()).toMatch(
      /^Level 1: 1,.*,Level H: 10$/,
    );
  });

  test.each([
    ["was not read", {}],
    ["is empty", { TIGHTENING_MODE_HISTOGRAM: { value: [] } }],
    ["has fewer levels than the tool", { TIGHTENING_MODE_HISTOGRAM: { value: [1, 2] } }],
  ])("are none when the log %s", (_what, logs) => {
    expect(barsOf("TighteningModeDistribution", logs, zandorPlus.dataLogBinNames)).toEqual([]);
  });
});

test.each([
  ["nothing done", [0, 0, 0, 0], [50, 50, 0, 0]],
  ["a third", [3, 1, 10, 0], [33, 0, 0, 10]],
  ["drilling ahead of the whole", [0, 7, 5, 6], [100, 100, 6, 0]],
])("work is split into drilling and chiselling: %s", (_what, counts, split) => {
  const [all, drilling, cycles, drillingCycles] = counts.map((value) => ({ value }));
  const logs = {
    MOTOR_TOTAL_RUNTIME: all,
    MOTOR_TOTAL_DRILLING_RUNTIME: drilling,
    MOTOR_SWITCH_TOTAL_CYCLES: cycles,
    MOTOR_TOTAL_DRILLING_SWITCH_CYCLES: drillingCycles,
  };
  const [drillingRuntime, drillingSwitching, drillingDone, chisellingCycles] = split;
  expect(workSplitOf(logs)).toEqual({
    drillingRuntime,
    drillingSwitching,
    drillingCycles: drillingDone,
    chisellingCycles,
  });
  expect(workSplitOf({ ...logs, MOTOR_SWITCH_TOTAL_CYCLES: undefined })).toBeUndefined();
});
