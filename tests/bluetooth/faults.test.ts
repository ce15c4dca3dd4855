import { describe, expect, test, vi } from "vitest";

import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { STSApplicationError } from "#/connectivity-module/messages/errors";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import {
  BTStateInvalid,
  NotConnected,
  PTBleSdkError,
  PTBleSdkTimeout,
  UnsupportedValueError,
} from "#/connectivity-module/vocabulary/errors";
import type { Fault } from "#/stand-in/tools";
import { toolPlans } from "#/stand-in/tools/toolPlans";

import { desk } from "./desk";

const grinder = { id: "gravloSC" };
const token = 12_345;

/** A connected tool that has authorised the phone. */
async function session(tool = grinder) {
  const all = desk();
  const { tools, manager, during } = all;
  tools.wake(tool.id);
  await during(manager.connect(tool));
  const letIn = manager.writeCapability(tool, "TOOL_ACCESS_TOKEN_ADD", token);
  await vi.advanceTimersByTimeAsync(100);
  tools.press(tool.id);
  await during(letIn);
  const held = (record: string) => tools.tools().find(({ id }) => id === tool.id)?.settings[record];
  return { ...all, held };
}

describe("an answer that goes wrong", () => {
  const failing: Array<[Fault, new (...args: never[]) => Error]> = [
    ["timeout", PTBleSdkTimeout],
    ["late", PTBleSdkTimeout],
    ["wrongTool", PTBleSdkTimeout],
    ["refused", STSApplicationError],
    ["unsupported", STSApplicationError],
  ];

  test.each(failing)(
    "%s: the request fails, the link stands and the next request is served",
    async (how, cause) => {
      const { tools, manager, during, told } = await session();
      tools.fail("gravloSC", how);
      const failure = during(
        manager.writeCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", 10),
      );
      await expect(failure).rejects.toMatchObject({ cause: expect.any(cause) as unknown });

      const after = await during(
        manager.writeCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", 20),
      );
      // Long enough for a late answer to arrive.
      await vi.advanceTimersByTimeAsync(20_000);
      expect(after.capabilities.get("TOOL_CONTROL_PANEL_AFTERGLOW_DURATION")?.value).toBe(20);
      expect(told).not.toContainEqual(["disconnected", "gravloSC"]);
    },
  );

  test.each<Fault>(["twice", "inPieces"])("%s: it is still one answer", async (how) => {
    const { tools, manager, during, told } = await session();
    told.length = 0;
    tools.fail("gravloSC", how);
    const after = await during(
      manager.writeCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", 10),
    );
    await vi.advanceTimersByTimeAsync(100);
    expect(after.capabilities.get("TOOL_CONTROL_PANEL_AFTERGLOW_DURATION")?.value).toBe(10);
    expect(told).toHaveLength(1);
  });
});

test("an incomplete answer affects no message that comes two seconds later", async () => {
  const { tools, manager, during, told } = await session();
  tools.fail("gravloSC", "cutShort");
  const ends = Promise.allSettled([
    manager.readCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION"),
  ]);
  told.length = 0;
  for (let batteryLevel = 50; batteryLevel > 40; batteryLevel--) {
    tools.send("gravloSC", { batteryLevel });
    await vi.advanceTimersByTimeAsync(1500);
  }
  expect(await ends).toMatchObject([{ status: "rejected" }]);
  expect(told.length).toBeGreaterThanOrEqual(8);
  await during(manager.readCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION"));
});

describe("a write", () => {
  test.each([
    ["no number", { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: "50" }],
    ["a negative one", { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: -1 }],
    ["a fraction", { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 0.5 }],
    ["too wide", { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 2 ** 32 }],
    ["a speed between two steps", { POWERTRAIN_SPEED_LEVELS_RPM: [2600, 5005] }],
    ["speeds with a gap", { POWERTRAIN_SPEED_LEVELS_RPM: Object.assign([2600], { 2: 7400 }) }],
  ])("of %s stops before anything is sent, the good values included", async (_name, odd) => {
    const { tools, manager, during } = await session();
    const sent = tools.wire.entries.length;
    const write = manager.writeCapabilities(grinder, {
      TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 5,
      ...odd,
    });
    await expect(during(write)).rejects.toThrow(UnsupportedValueError);
    expect(tools.wire.entries).toHaveLength(sent);
  });

  test("of settings that share a name reaches the tool whole", async () => {
    const riveter = { id: "quorlen" };
    const { manager, during, held } = await session(riveter);
    await during(
      manager.writeCapabilities(riveter, {
        TOOL_MAINTENANCE_REMINDER_RESET: true,
        TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD: 2000,
        TOOL_MAINTENANCE_REMINDER_ON: false,
      }),
    );
    expect(held("SERVICE_REMINDER_SETTINGS")).toEqual({
      IsServiceReminderEnabled: false,
      ServiceReminderCounterCurrentValue: 0,
      ServiceReminderCounterAlertThreshold: 2000,
    });
  });

  test("starts from what the one before it has brought to the same record", async () => {
    const hammer = { id: "fennic" };
    const { manager, during, held } = await session(hammer);
    await during(manager.readCapability(hammer, "TOOL_WORKLIGHT_ON"));
    const writes = [
      manager.writeCapability(hammer, "TOOL_WORKLIGHT_ON", false),
      manager.writeCapability(hammer, "TOOL_WORKLIGHT_BRIGHTNESS", 40),
    ];
    await during(Promise.all(writes));
    expect(held("WORKLIGHT_BRIGHTNESS")).toMatchObject({
      IsWorklightEnabled: false,
      BrightnessPercentage: 40,
    });
  });

  test("succeeds even if a listener throws", async () => {
    const { manager, during } = await session();
    const heard: string[] = [];
    manager.eventEmitter.on("CAPABILITIES_UPDATED", () => {
      throw new Error("a fault in the app");
    });
    manager.eventEmitter.on("CAPABILITIES_UPDATED", (tool) => heard.push(tool.id));
    await during(manager.writeCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", 10));
    expect(heard).toEqual(["gravloSC"]);
  });

  test.each(toolPlans)("sets the lights of $name before anything was read", async ({ id }) => {
    const { manager, during } = await session({ id });
    const lights = {
      TOOL_WORKLIGHT_ON: true,
      TOOL_SECOND_WORKLIGHT_ON: true,
      TOOL_WORKLIGHT_BRIGHTNESS: 40,
      TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS: "FIXED",
      TOOL_CONTROL_PANEL_BRIGHTNESS: 60,
    };
    const { capabilities } = await manager.connect({ id });
    const own = Object.entries(lights).filter(
      ([name]) => capabilities.get(name as CapabilityName)?.writeable,
    );
    const after = await during(manager.writeCapabilities({ id }, Object.fromEntries(own)));
    for (const [name, value] of own)
      expect(after.capabilities.get(name as CapabilityName)?.value).toBe(value);
  });

  test("of no value writes nothing", async () => {
    const { tools, manager, during } = await session();
    const sent = tools.wire.entries.length;
    await during(
      manager.writeCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", undefined),
    );
    expect(tools.wire.entries).toHaveLength(sent);
  });

  test("that the tool wants confirmed fails unless somebody presses its button", async () => {
    const { tools, manager, during } = await session();
    const speeds = { POWERTRAIN_SPEED_LEVELS_RPM: [2000, 4000, 6000] };
    await expect(during(manager.writeCapabilities(grinder, speeds))).rejects.toThrow(
      "NOT_CONFIRMED",
    );
    const write = manager.writeCapabilities(grinder, speeds);
    await vi.advanceTimersByTimeAsync(9000);
    tools.press("gravloSC");
    await expect(during(write)).resolves.toBeDefined();
  });
});

test("the token by which a tool knows the phone stays out of the logs", async () => {
  const lines: string[] = [];
  const keep = (...line: unknown[]) => void lines.push(line.join(" "));
  for (const level of ["debug", "info", "warn", "error"] as const) {
    vi.spyOn(console, level).mockImplementation(keep);
  }
  const { manager, during } = desk();
  setLogLevel(LogLevel.Debug);
  await during(manager.connect(grinder));
  await during(manager.writeCapability(grinder, "TOOL_ACCESS_TOKEN_VALIDATE", 1_234_567_890));
  vi.restoreAllMocks();
  expect(lines.join()).toContain("TOOL_ACCESS_TOKEN_VALIDATE");
  // The serial number in decimal, and as the schema encodes it.
  expect(lines.join()).not.toMatch(/1234567890|d285d8cc04/);
});

describe("a lost link", () => {
  test.each([
    ["by the tool", "linkLost"],
    ["by switching Bluetooth off", "timeout"],
  ] as const)("%s fails what is under way and what waits, and is told once", async (_name, how) => {
    const { tools, manager, during, told } = await session();
    told.length = 0;
    tools.fail("gravloSC", how);
    const writes = (
      ["TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", "POWERTRAIN_SPEED_LEVELS_COUNT"] as const
    ).map((name) => manager.writeCapability(grinder, name, 5));
    const ends = Promise.allSettled(writes);
    await vi.advanceTimersByTimeAsync(50);
    tools.radio(false);
    for (const end of await during(ends)) {
      expect(end).toMatchObject({
        status: "rejected",
        reason: { cause: expect.any(NotConnected) as unknown },
      });
    }
    expect(told).toEqual([["disconnected", "gravloSC"]]);
    await expect(manager.readCapability(grinder, "BATTERY_LEVEL")).rejects.toThrow(NotConnected);
  });

  test("that is asked for is over before the next connection begins", async () => {
    const { manager, during } = await session();
    const ends = [
      manager.disconnect(grinder),
      manager.disconnect(grinder),
      manager.connect(grinder),
    ];
    expect(await during(Promise.allSettled(ends))).toMatchObject([
      { status: "fulfilled" },
      { status: "rejected", reason: expect.any(NotConnected) as unknown },
      { status: "fulfilled" },
    ]);
    expect(await manager.isConnected(grinder)).toBe(true);
  });

  test("leaves nothing behind, however often it happens", async () => {
    const { tools, manager, during, told } = desk();
    for (let time = 0; time < 5; time++) {
      await during(manager.connect(grinder));
      tools.drop("gravloSC");
    }
    expect(told.filter(([event]) => event === "disconnected")).toHaveLength(5);
    // The phone goes on looking for tools for a moment.
    await vi.advanceTimersByTimeAsync(10_000);
    expect(tools.central.listenerCount).toBe(0);
  });
});

test("requests to a silent tool time out, and it is polled again later", async () => {
  const { tools, manager, during } = await session();
  const names = [...(await manager.connect(grinder)).capabilities.values()]
    .filter(({ readable }) => readable)
    .map(({ name }) => name);
  const started = Date.now();
  tools.fail("gravloSC", "silent");
  await expect(during(manager.readCapabilities(grinder, names))).rejects.toThrow(PTBleSdkError);
  expect(Date.now() - started).toBeLessThan(30_000);
  tools.wake("gravloSC");
  await expect(during(manager.readCapabilities(grinder, names))).resolves.toBeDefined();
});

test("a write reaches the tool, although the reads before it were left unanswered", async () => {
  const { tools, manager, during, held } = await session();
  tools.fail("gravloSC", "timeout", undefined, 2);
  const reads = (
    [
      "TOOL_CONTROL_PANEL_BRIGHTNESS",
      "POWERTRAIN_SPEED_LEVELS_COUNT",
      "MOTOR_TOTAL_RUNTIME",
    ] as const
  ).map((name) => manager.readCapability(grinder, name));
  const ends = Promise.allSettled(reads);
  await during(manager.writeCapability(grinder, "TOOL_CONTROL_PANEL_AFTERGLOW_DURATION", 10));
  expect(await ends).toMatchObject(reads.map(() => ({ status: "rejected" })));
  expect(held("HCU_AFTERGLOW_DURATION")).toEqual({ AfterglowDuration: 10 });
});

describe("tools that connect at the same time", () => {
  test("all wake up, although each drops its first connection", async () => {
    const { manager, during } = desk();
    const tools = ["quorlen", "gravloSC", "dalmet"].map((id) => manager.connect({ id }));
    await expect(during(Promise.all(tools))).resolves.toHaveLength(3);
  });

  test("don't wait for the timeout of a silent one", async () => {
    const { manager, during } = desk();
    const started = Date.now();
    const mute = manager.connect({ id: "fennic" });
    const ends = Promise.allSettled([mute]);
    await during(manager.connect(grinder));
    expect(Date.now() - started).toBeLessThan(30_000);
    expect(await during(ends)).toMatchObject([{ status: "rejected" }]);
  });
});

describe("a connection that does not come about", () => {
  test.each([0, 1, 5, 200, 401, 402, 405, 410, 500])(
    "leaves no link when it is given up after %i ms",
    async (moment) => {
      const { tools, manager, during } = desk();
      const connecting = Promise.allSettled([manager.connect(grinder)]);
      await vi.advanceTimersByTimeAsync(moment);
      await during(Promise.allSettled([manager.disconnect(grinder)]));
      await during(connecting);
      await vi.advanceTimersByTimeAsync(20_000);
      expect(await tools.central.isDeviceConnected("gravloSC")).toBe(false);
    },
  );

  test("fails in time when the tool stays silent, and leaves no link", async () => {
    const { tools, manager, during } = desk();
    const started = Date.now();
    await expect(during(manager.connect({ id: "fennic" }))).rejects.toMatchObject({
      name: "PTBleSdkTimeout",
      message: "Timeout for connect operation",
    });
    expect(Date.now() - started).toBeGreaterThanOrEqual(36_000);
    expect(await tools.central.isDeviceConnected("fennic")).toBe(false);
  });

  test("is shared by all who ask for it, until somebody wants it closed", async () => {
    const { manager, during } = desk();
    const first = manager.connect(grinder);
    expect(manager.connect(grinder)).toBe(first);
    const closed = manager.disconnect(grinder);
    const anew = manager.connect(grinder);
    await during(Promise.all([first, closed, anew]));
    expect(await manager.isConnected(grinder)).toBe(true);
  });

  test("ends when the tool is nowhere, or Bluetooth is off", async () => {
    const { tools, manager, during } = desk();
    await expect(during(manager.connect({ id: "elsewhere" }))).rejects.toThrow(PTBleSdkTimeout);

    const errors: unknown[] = [];
    manager.eventEmitter.on("DISCOVERY_ERROR", (error) => errors.push(error));
    manager.startDiscoverTools();
    const search = manager.connect({ id: "elsewhere" });
    tools.radio(false);
    await expect(during(search)).rejects.toThrow(BTStateInvalid);
    expect(errors).toEqual([new BTStateInvalid("PoweredOff")]);
    // The phone's library also reports every later scan to listeners that were not removed.
    expect(tools.central.listenerCount).toBe(0);
  });
});
