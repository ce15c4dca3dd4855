import type { Page } from "@playwright/test";

import { expect, test } from "./app";

/** The library that the app uses for its tools, in a page of its own, together with its events. */
async function library(app: Page) {
  await app.goto("/app/");
  await app.waitForFunction(() => "desk" in window);
  return app.evaluateHandle(async () => {
    const manager = await window.desk.toolsSdk();
    const nearby = new Set<string>();
    const told: string[] = [];
    manager.eventEmitter.on("TOOL_DISCOVERED", (tool) => nearby.add(tool.productName));
    manager.eventEmitter.on("CAPABILITIES_UPDATED", (_tool, names) => told.push(...names));
    manager.eventEmitter.on("TOOL_DISCONNECTED", (tool) => told.push(`${tool.id} lost`));
    manager.eventEmitter.on("BLE_STATE_CHANGED", (state) => told.push(state));
    return { manager, nearby, told };
  });
}

test("a tool is found among others, woken, read, set and heard, and found again", async ({
  app,
}) => {
  const sdk = await library(app);
  await sdk.evaluate(({ manager }) => manager.startDiscoverTools());
  await expect.poll(() => sdk.evaluate(({ nearby }) => nearby.size)).toBeGreaterThanOrEqual(12);

  // The tool sleeps until somebody picks it up.
  const connecting = sdk.evaluate(async ({ manager }) => {
    const { productName } = await manager.connect({ id: "fennic" });
    return productName;
  });
  await app.evaluate(() => window.desk.wake("fennic"));
  expect(await connecting).toBe("RTH 18V-34 CF Pro");

  const unread = await sdk.evaluate(async ({ manager }) => {
    const { capabilities } = await manager.readCapabilities({ id: "fennic" }, []);
    const names = [...capabilities.values()].filter(({ readable }) => readable).map((c) => c.name);
    const read = await manager.readCapabilities({ id: "fennic" }, names);
    return names.filter((name) => read.capabilities.get(name)?.value === undefined);
  });
  expect(unread).toEqual([]);

  const letIn = sdk.evaluate(async ({ manager }) => {
    const tool = await manager.writeCapability({ id: "fennic" }, "TOOL_ACCESS_TOKEN_ADD", 12_345);
    return tool.capabilities.get("TOOL_SESSION_RESTRICTION_LEVEL")?.value;
  });
  await expect
    .poll(() => app.evaluate(() => window.desk.wire().at(-1)?.meaning))
    .toContain("Execute TOOL_ACCESS_TOKEN");
  await app.evaluate(() => window.desk.press("fennic"));
  expect(await letIn).toBe("LOW");

  await sdk.evaluate(async ({ manager }) => {
    await manager.writeCapabilities(
      { id: "fennic" },
      {
        TOOL_WORKLIGHT_BRIGHTNESS: 40,
        TOOL_WORKLIGHT_AFTERGLOW_DURATION: 30,
        TOOL_CONTROL_PANEL_BRIGHTNESS: 55,
        TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 90,
      },
    );
  });
  const held = await app.evaluate(
    () => window.desk.tools().find(({ id }) => id === "fennic")?.settings,
  );
  expect(held).toMatchObject({
    WORKLIGHT_BRIGHTNESS: { BrightnessPercentage: 40 },
    WORKLIGHT_AFTERGLOW_DURATION: { AfterglowDuration: 30 },
    HCU_BRIGHTNESS: { BrightnessPercentage: 55 },
    HCU_AFTERGLOW_DURATION: { AfterglowDuration: 90 },
  });

  await sdk.evaluate(({ told }) => told.splice(0));
  await app.evaluate(() =>
    window.desk.send("fennic", { alerts: ["POWERTRAIN_EVENT_MOTOR_TEMP_WARNING"] }),
  );
  const told = () => sdk.evaluate((all) => all.told);
  await expect.poll(told).toEqual(["POWERTRAIN_STATUS"]);
  await app.evaluate(() => window.desk.drop("fennic"));
  await expect.poll(told).toEqual(["POWERTRAIN_STATUS", "fennic lost"]);

  const isBack = await sdk.evaluate(async ({ manager }) => {
    await manager.connect({ id: "fennic" });
    return manager.isConnected({ id: "fennic" });
  });
  expect(isBack).toBe(true);

  // After a restart of the app the tool still knows the phone.
  const again = await library(app);
  const isKnown = await again.evaluate(async ({ manager }) => {
    await manager.connect({ id: "fennic" });
    const tool = await manager.writeCapability(
      { id: "fennic" },
      "TOOL_ACCESS_TOKEN_VALIDATE",
      12_345,
    );
    return tool.capabilities.get("TOOL_SESSION_RESTRICTION_LEVEL")?.value;
  });
  expect(isKnown).toBe("LOW");
  const kept = await app.evaluate(
    () => window.desk.tools().find(({ id }) => id === "fennic")?.settings,
  );
  expect(kept).toEqual(held);
});

test("a refusal is reported to its caller, and Bluetooth being off to everybody", async ({
  app,
}) => {
  const sdk = await library(app);
  await sdk.evaluate(async ({ manager }) => {
    await manager.connect({ id: "dalmet" });
  });
  const read = () =>
    sdk.evaluate(({ manager }) =>
      manager.readCapability({ id: "dalmet" }, "TOOL_HW_VERSION").then(
        () => "read",
        (error: Error) => error.message,
      ),
    );
  await app.evaluate(() => window.desk.fail("dalmet", "refused"));
  expect(await read()).toContain("ErrorCode: BUSY");
  expect(await read()).toBe("read");

  await app.evaluate(() => window.desk.radio("bluetooth", false));
  await expect
    .poll(() => sdk.evaluate(({ told }) => told))
    .toEqual(expect.arrayContaining(["PoweredOff", "dalmet lost"]));
  expect(await read()).toContain("not connected");
});
