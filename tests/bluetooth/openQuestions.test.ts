import { describe, expect, test } from "vitest";

import { settingText } from "#/connectivity-module/screens/overview/cells/settingRows";
import type { Fault } from "#/stand-in/tools";

import { app, waitsOf } from "./app";

type App = Awaited<ReturnType<typeof app>>;

const id = "halvek4";
const light = "WORKLIGHT_BRIGHTNESS";
const held = "10 sec. / High";

const fail =
  (how: Fault, times?: number) =>
  ({ tools }: App) =>
    tools.fail(id, how, light, times);

/** While the tool has no link, somebody switches its light off. */
async function changeAway({ tools, connect, pass }: App) {
  await connect(id);
  await pass(1000);
  tools.fail(id, "off");
  await pass(1000);
  tools.send(id, { holds: { [light]: { IsWorklightEnabled: false } } });
  tools.wake(id);
}

describe("a page says of a setting only what the tool has told", () => {
  test.each<[string, prepare: (all: App) => unknown, texts: string[]]>([
    ["refuses a question", fail("refused"), ["N/A", held]],
    ["refuses it each time", fail("refused", Infinity), ["N/A"]],
    ["never answers it", fail("timeout", Infinity), ["N/A"]],
    ["answers it late", fail("late"), ["N/A", held]],
    ["was changed while away", changeAway, ["Off"]],
    [
      "was changed while away and refuses a question",
      (all) => changeAway(all).then(() => fail("refused")(all)),
      ["N/A", "Off"],
    ],
    [
      "was changed while away and falls silent",
      (all) => changeAway(all).then(() => fail("silent")(all)),
      ["N/A"],
    ],
  ])("when it %s", async (_name, prepare, texts) => {
    const all = await app();
    await prepare(all);
    const { tool, connect, pass } = all;
    if (!tool(id).lastSeenDate) await connect(id);
    const shown: Array<string | undefined> = [];
    for (let ms = 0; ms < 70_000; ms += 100) {
      await pass(100);
      // The page is covered while the tool is read.
      if (!tool(id).connected || waitsOf(tool(id)).loadingModal) continue;
      const text = settingText(tool(id), "FeatureWorkLightSettings");
      if (shown.at(-1) !== text) shown.push(text);
    }
    expect(shown).toEqual(texts);
  });
});

test("what a tool is and has counted stays known when it does not answer", async () => {
  const { tools, tool, connect, pass } = await app();
  await connect(id);
  await pass(1000);
  const known = () => {
    const { TOOL_IDENTITY_UUID, TOOL_SW_VERSION, MOTOR_TOTAL_RUNTIME } = tool(id).capabilities;
    return [TOOL_IDENTITY_UUID?.value, TOOL_SW_VERSION?.value, MOTOR_TOTAL_RUNTIME?.value];
  };
  const before = known();
  expect(before).not.toContain(undefined);
  tools.fail(id, "off");
  await pass(1000);
  tools.wake(id);
  tools.fail(id, "silent", light);
  await pass(40_000);
  expect(tool(id).capabilities.TOOL_WORKLIGHT_ON?.value).toBeUndefined();
  expect(known()).toEqual(before);
});
