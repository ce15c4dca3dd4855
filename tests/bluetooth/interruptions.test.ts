import { describe, expect, test } from "vitest";

import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";

import { app, waitsOf } from "./app";

type App = Awaited<ReturnType<typeof app>>;

const id = "gravloSC";

/** Everything that a member waits for on the way from a new tool to its reset, and the steps that lead there. */
const phases: ReadonlyArray<[wait: object, lead: (app: App) => unknown]> = [
  [{ connecting: true }, ({ dispatch, tool }) => dispatch(deviceActions.connectDevice(tool(id))())],
  [{ loadingModal: "modal.loading.reading" }, () => {}],
  [
    { authorizeConfirming: true },
    async ({ dispatch, tool, pass }) => {
      await pass(1000);
      const values = { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 45 };
      dispatch(deviceActions.writeCapabilitiesDataToDevice(tool(id))(values));
    },
  ],
  [{ authorizing: 10 }, ({ confirm }) => confirm(id)],
  [{ loadingModal: "modal.loading.writing" }, ({ tools }) => tools.press(id)],
  [
    { loadingModal: "modal.loading.resetting" },
    async ({ dispatch, tool, pass }) => {
      await pass(1000);
      dispatch(deviceActions.resetFactory(tool(id))());
    },
  ],
];

const interruptions: ReadonlyArray<[name: string, interrupt: (app: App) => unknown]> = [
  ["the link is lost", ({ tools }) => tools.drop(id)],
  ["Bluetooth is switched off", ({ tools }) => tools.radio(false)],
  [
    "the tool falls silent",
    ({ tools, tool, confirm }) => {
      tools.fail(id, "silent");
      // An open question stays until the member answers it.
      return waitsOf(tool(id)).authorizeConfirming && confirm(id);
    },
  ],
  [
    "it is disconnected",
    ({ dispatch, tool }) => dispatch(deviceActions.disconnectDevice(tool(id))("MANUAL")),
  ],
];

describe.each(interruptions)("no wait outlasts its reason when %s", (_name, interrupt) => {
  test.each(phases.map(([wait], at) => [wait, at] as const))("during %o", async (wait, at) => {
    const all = await app();
    const { tools, tool, memory, pass } = all;
    tools.wake(id);
    await pass(500);
    for (const [reached, lead] of phases.slice(0, at + 1)) {
      await lead(all);
      for (let ms = 0; ms < 500 && !isIn(reached, waitsOf(tool(id))); ms++) await pass(1);
    }
    expect(waitsOf(tool(id))).toMatchObject(wait);

    const shown = () => tool(id).capabilities.TOOL_CONTROL_PANEL_AFTERGLOW_DURATION?.value;
    const known = shown();
    await interrupt(all);
    await pass(30_000);
    expect(waitsOf(tool(id))).toEqual({});
    // The tool's own value, or the last known one if it could not be read.
    expect([known, memory(id, "HCU_AFTERGLOW_DURATION")?.AfterglowDuration]).toContain(shown());
  });
});

function isIn(part: object, whole: object): boolean {
  return Object.entries(part).every(([name, value]) => Reflect.get(whole, name) === value);
}
