import { describe, expect, test, vi } from "vitest";

import { getToolMasterDataByEloAndToolName } from "#/connectivity-module/catalogue/toolMasterData";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import { PTBleSdkError } from "#/connectivity-module/vocabulary/errors";
import type { ToolRecord } from "#/connectivity-module/vocabulary/tools";
import { BluetoothTools } from "#/stand-in/tools";
import { toolPlans } from "#/stand-in/tools/toolPlans";

import { desk } from "./desk";

const grinder = { id: "gravloSC" };

/** The desk during a scan, with the latest result for each tool. */
async function looking() {
  const all = desk();
  const found = new Map<string, ToolRecord>();
  const signals: Record<string, number[]> = {};
  all.manager.eventEmitter.on("TOOL_DISCOVERED", (tool) => {
    found.set(tool.id, tool);
    (signals[tool.id] ??= []).push(tool.rssi ?? 0);
  });
  all.manager.startDiscoverTools();
  await vi.advanceTimersByTimeAsync(5000);
  return { ...all, found, signals };
}

describe.each(toolPlans)("$name ($id)", ({ id }) => {
  test("begins with settings that the app's pages offer", async () => {
    const { tools, manager, during } = desk();
    tools.wake(id);
    const { capabilities, eloPartNumber = "", productName } = await during(manager.connect({ id }));
    const { capabilityMetaData = {} } =
      getToolMasterDataByEloAndToolName(eloPartNumber, productName) ?? {};
    const offered = Object.entries(capabilityMetaData).flatMap(([name, choice]) =>
      capabilities.has(name as CapabilityName) ? [{ name: name as CapabilityName, choice }] : [],
    );
    const read = await during(
      manager.readCapabilities(
        { id },
        offered.map(({ name }) => name),
      ),
    );
    const wrong = offered.filter(({ name, choice }) => {
      const value = Number(read.capabilities.get(name)?.value);
      // Pages show this value in seconds.
      const shown = name === "TOOL_VACUUM_AFTER_RUNTIME_DURATION" ? value / 100 : value;
      if ("availableValues" in choice)
        return !choice.availableValues.some((stop) => stop.value === shown);
      const { minValue, maxValue } = choice.numberOptionsGenerator;
      return !(shown >= minValue && shown < maxValue);
    });
    expect(wrong).toEqual([]);
  });
});

test("signals differ and waver, and one is weak", async () => {
  const { signals } = await looking();
  const means = Object.values(signals).map(
    (values) => values.reduce((sum, value) => sum + value, 0) / values.length,
  );
  expect(new Set(means.map(Math.round)).size).toBeGreaterThan(10);
  expect(Object.values(signals).every((values) => new Set(values).size > 2)).toBe(true);
  expect(signals.ANX187!.every((value) => value < -75)).toBe(true);
});

test("a tool out of reach is neither seen nor connected until it is woken", async () => {
  const { tools, manager, during, told, found } = await looking();
  await during(manager.connect(grinder));
  tools.fail("gravloSC", "off");
  expect(told.at(-1)).toEqual(["disconnected", "gravloSC"]);
  found.clear();
  await vi.advanceTimersByTimeAsync(2000);
  expect(found.has("gravloSC")).toBe(false);
  await expect(during(manager.connect(grinder))).rejects.toThrow("did not advertise");
  tools.wake("gravloSC");
  await expect(during(manager.connect(grinder))).resolves.toBeDefined();
});

test("another phone takes a tool and leaves it again", async () => {
  const { tools, manager, during, found } = await looking();
  const isTaken = async () => {
    await vi.advanceTimersByTimeAsync(500);
    return found.get("gravloSC")?.additionalInfo.isAppConnected;
  };
  tools.wake("gravloSC");
  tools.send("gravloSC", { heldByOther: true });
  expect(await isTaken()).toBe(true);
  await expect(during(manager.connect(grinder))).rejects.toThrow("Timeout");
  tools.send("gravloSC", { heldByOther: false });
  expect(await isTaken()).toBe(false);
  await expect(during(manager.connect(grinder))).resolves.toBeDefined();
});

test("a scan fails while it runs, or as soon as it begins", async () => {
  const { tools, manager } = await looking();
  const failures: unknown[] = [];
  manager.eventEmitter.on("DISCOVERY_ERROR", (error) => failures.push(error));
  tools.failScan();
  expect(failures).toHaveLength(1);
  tools.failScan();
  manager.startDiscoverTools();
  await vi.advanceTimersByTimeAsync(1000);
  expect(failures).toHaveLength(2);
  expect(tools.central.listenerCount).toBe(0);
});

test("a fault waits for its message", async () => {
  const { tools, manager, during } = desk();
  await during(manager.connect(grinder));
  tools.fail("gravloSC", "refused", "HCU_AFTERGLOW_DURATION");
  const read = (name: CapabilityName) => during(manager.readCapability(grinder, name));
  await expect(read("TOOL_CONTROL_PANEL_BRIGHTNESS")).resolves.toBeDefined();
  await expect(read("TOOL_CONTROL_PANEL_AFTERGLOW_DURATION")).rejects.toThrow("BUSY");
  await expect(read("TOOL_CONTROL_PANEL_AFTERGLOW_DURATION")).resolves.toBeDefined();

  tools.fail("gravloSC", "silent");
  await expect(read("TOOL_CONTROL_PANEL_BRIGHTNESS")).rejects.toThrow(PTBleSdkError);
  tools.drop("gravloSC");
  await during(manager.connect(grinder));
  await expect(read("TOOL_CONTROL_PANEL_BRIGHTNESS")).resolves.toBeDefined();
});

test("tools remain what they were when the app starts anew", async () => {
  const all = desk();
  const { tools, manager, during } = all;
  await letIn(grinder, all);
  await during(manager.writeCapabilities(grinder, { TOOL_CONTROL_PANEL_BRIGHTNESS: 40 }));
  tools.send("gravloSC", { batteryLevel: 12 });
  tools.fail("dalmet", "off");

  const text = JSON.stringify(tools.memories());
  const again = new BluetoothTools(JSON.parse(text) as ReturnType<typeof tools.memories>);
  expect(JSON.stringify(again.memories())).toBe(text);
  const states = again.tools().map(({ id, state }) => [id, state]);
  expect(Object.fromEntries(states)).toMatchObject({ gravloSC: "awake", dalmet: "off" });
});

/** Connects a tool that has authorised this phone. */
async function letIn(tool: { id: string }, { tools, manager, during }: ReturnType<typeof desk>) {
  tools.wake(tool.id);
  await during(manager.connect(tool));
  const access = manager.writeCapability(tool, "TOOL_ACCESS_TOKEN_ADD", 7);
  await vi.advanceTimersByTimeAsync(1000);
  tools.press(tool.id);
  await during(access);
}

test("after hours of work a tool calls for its maintenance, and counts it when it was done", async () => {
  const { tools, manager, during } = desk();
  const hammer = { id: "talura" };
  tools.wake("talura");
  await during(manager.connect(hammer));
  const counted = async () => {
    const { capabilities } = await during(
      manager.readCapabilities(hammer, [
        "MOTOR_TOTAL_RUNTIME",
        "MOTOR_CURRENT_HISTOGRAM",
        "TOOL_MAINTENANCE_TOTAL_DONE",
        "TOOL_MAINTENANCE_HISTOGRAM",
      ]),
    );
    const valueOf = (name: CapabilityName) => capabilities.get(name)?.value;
    const bins = valueOf("MOTOR_CURRENT_HISTOGRAM") as number[];
    return {
      hours: Number(valueOf("MOTOR_TOTAL_RUNTIME")) / 36_000,
      hoursByCurrent: Math.round(bins.reduce((sum, bin) => sum + bin) / 36_000),
      services: valueOf("TOOL_MAINTENANCE_TOTAL_DONE"),
      minutes: (valueOf("TOOL_MAINTENANCE_HISTOGRAM") as number[]).slice(0, 4),
    };
  };
  const alerts = () => tools.memories()["talura"]?.alerts;
  const worked = { hours: 262, hoursByCurrent: 262 };

  tools.send("talura", { hoursLater: 200 });
  expect(alerts()).toEqual(["POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_WARNING"]);
  expect(await counted()).toEqual({ ...worked, services: 2, minutes: [1500, 2980, 0, 0] });
  tools.send("talura", "maintenanceReset");
  expect(alerts()).toEqual([]);
  expect(await counted()).toEqual({ ...worked, services: 3, minutes: [1500, 2980, 15_720, 0] });
});

test.each([
  ["gravloSC", [3400, 5600, 7600, 9800]],
  ["ANX187", [2600, 4200, 5800, 7400]],
])("%s runs its levels at its own speeds once their number has changed", async (id, speeds) => {
  const all = desk();
  await letIn({ id }, all);
  const { manager, during } = all;
  await during(manager.writeCapabilities({ id }, { POWERTRAIN_SPEED_LEVELS_COUNT: 4 }));
  const read = await during(manager.readCapability({ id }, "POWERTRAIN_SPEED_LEVELS_RPM"));
  expect(read.capabilities.get("POWERTRAIN_SPEED_LEVELS_RPM")?.value).toEqual(speeds);
});
