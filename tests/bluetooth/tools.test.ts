import { expect, test, vi } from "vitest";

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import type { ToolRecord } from "#/connectivity-module/vocabulary/tools";
import { toolPlans } from "#/stand-in/tools/toolPlans";

import { desk } from "./desk";

const valueOf = (tool: ToolRecord, name: CapabilityName) => tool.capabilities.get(name)?.value;

test("a tool is found, woken, read, set and heard, and found again after its link was lost", async () => {
  const { tools, manager, told, during } = desk();
  const nearby = new Map<string, ToolRecord>();
  manager.eventEmitter.on("TOOL_DISCOVERED", (tool) => nearby.set(tool.id, tool));
  manager.startDiscoverTools();
  await vi.advanceTimersByTimeAsync(500);
  expect([...nearby.keys()]).toEqual(tools.tools().map(({ id }) => id));
  expect(nearby.get("talura")).toMatchObject({
    productName: "RTH 6-42 C Pro",
    additionalInfo: { isEloAwake: false },
  });

  // A connection does not wake this tool.
  const tool = nearby.get("fennic")!;
  const connecting = manager.connect(tool);
  await vi.advanceTimersByTimeAsync(3000);
  tools.wake("fennic");
  await during(connecting);
  expect(await manager.isConnected(tool)).toBe(true);

  const names = [...tool.capabilities.values()]
    .filter(({ readable }) => readable)
    .map(({ name }) => name);
  const read = await during(manager.readCapabilities(tool, names));
  expect(names.filter((name) => valueOf(read, name) === undefined)).toEqual([]);

  const settings = {
    TOOL_WORKLIGHT_BRIGHTNESS: 40,
    TOOL_WORKLIGHT_AFTERGLOW_DURATION: 30,
    TOOL_CONTROL_PANEL_BRIGHTNESS: 55,
    TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 90,
  };
  await expect(during(manager.writeCapabilities(tool, settings))).rejects.toThrow("NOT_PERMITTED");

  const letIn = manager.writeCapability(tool, "TOOL_ACCESS_TOKEN_ADD", 4_503_599_627_370_497);
  await vi.advanceTimersByTimeAsync(2000);
  tools.press("fennic");
  expect(valueOf(await during(letIn), "TOOL_SESSION_RESTRICTION_LEVEL")).toBe("LOW");

  await during(manager.writeCapabilities(tool, settings));
  expect(tools.tools().find(({ id }) => id === "fennic")?.settings).toMatchObject({
    WORKLIGHT_BRIGHTNESS: { BrightnessPercentage: 40, IsWorklightEnabled: true },
    WORKLIGHT_AFTERGLOW_DURATION: { AfterglowDuration: 30 },
    HCU_BRIGHTNESS: { BrightnessPercentage: 55 },
    HCU_AFTERGLOW_DURATION: { AfterglowDuration: 90 },
  });

  told.length = 0;
  tools.send("fennic", { alerts: ["POWERTRAIN_EVENT_MOTOR_TEMP_WARNING"] });
  await vi.advanceTimersByTimeAsync(20);
  tools.drop("fennic");
  expect(told).toEqual([
    ["updated", "fennic", ["POWERTRAIN_STATUS"]],
    ["disconnected", "fennic"],
  ]);
  expect(await manager.isConnected(tool)).toBe(false);

  const again = await during(manager.connect(tool));
  await vi.advanceTimersByTimeAsync(20);
  expect(valueOf(again, "POWERTRAIN_STATUS")).toMatchObject({
    status: "WARNING",
    warnings: ["MOTOR_OVERHEATING"],
  });
});

test.each(toolPlans)(
  "$name ($id) tells everything that the catalogue lists for it",
  async ({ id }) => {
    const { tools, manager, during } = desk();
    tools.wake(id);
    const tool = await during(manager.connect({ id }));
    const names = [...tool.capabilities.values()]
      .filter(({ readable }) => readable)
      .map(({ name }) => name);
    expect(names.length).toBeGreaterThan(10);
    await expect(during(manager.readCapabilities(tool, names))).resolves.toBeDefined();
  },
);
