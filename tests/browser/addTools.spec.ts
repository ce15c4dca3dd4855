import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { pressBack } from "./steps/desk";
import { answer, question, toolsPage, visitTools } from "./steps/tools";
import { pressButton } from "./steps/toolSettings";
import { drag } from "./steps/touch";

test.use({ member: "amir" });

/** A new tool in the list, by its serial number. */
const newTool = (app: Page, serialNumber: string) =>
  app.getByRole("button").filter({ hasText: `S/N: ${serialNumber}` });

const wake = (app: Page, tool: string) => app.evaluate((id) => window.desk.wake(id), tool);

const opened = (app: Page) => app.evaluate(() => window.desk.settings().opened);

async function openNewTools(app: Page) {
  await visitTools(app);
  await button(app, "Get Tools").dblclick();
  await answer(app, "ID Tool", "OK");
}

test("a sleeping tool is found once it wakes, added with a tap, and authorised with a press", async ({
  app,
}) => {
  await openNewTools(app);
  await expect(button(app, /S\/N/)).toHaveCount(0);
  const advice = app.getByText("Activate tool by inserting battery pack");
  await expect(advice).toBeVisible();
  await wake(app, "fennic");
  await expect(advice).toBeHidden();
  await newTool(app, "526001830").dblclick();
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  await answer(app, "Tool was added successfully", "OK");
  await pressButton(app, "fennic");
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await pressBack(app);
  await expect(toolsPage(app, "landingPage")).toBeVisible();
  await expect(app.getByText("S/N: 526001830")).toBeVisible();
});

test("a repaired tool is added as the model that its owner names", async ({ app }) => {
  await openNewTools(app);
  await wake(app, "numbra4Repaired");
  await newTool(app, "FFF000627").click();
  await answer(app, "Please select your tool", "Cancel");
  await newTool(app, "FFF000627").click();
  const choice = question(app, "Please select your tool");
  await expect(choice.getByRole("button")).toHaveText([
    /^CMB 18V-90 C Pro/,
    /^DRV 18V-90 C Pro/,
    /^DRV 18V-90 FC Pro/,
    "Cancel",
  ]);
  await choice.getByRole("button", { name: "DRV 18V-90 FC Pro" }).dblclick();
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  await expect(app.locator('img[src*="drv18v90fc"]').filter({ visible: true })).toHaveCount(1);
});

test("what the phone refuses or has switched off is asked for, one thing after the other", async ({
  app,
}) => {
  await openNewTools(app);
  const switchedOff = (what: string) =>
    question(app, what).getByRole("button", { name: "OK", exact: true });

  await app.evaluate(async () => {
    await window.desk.radio("location", false);
    await window.desk.radio("bluetooth", false);
    window.desk.permission("bluetooth", "denied");
  });
  const permission = switchedOff("would like to use Bluetooth");
  await permission.dblclick();
  await expect(async () => {
    // The phone asks once more. After that the permission can only be changed in its settings.
    await permission.click();
    expect(await opened(app)).toBe("app");
  }).toPass();
  await app.evaluate(() => window.desk.permission("bluetooth", "granted"));

  await switchedOff("enable your phone's Bluetooth").click();
  await expect.poll(() => opened(app)).toBe("bluetooth");
  await app.evaluate(() => window.desk.radio("bluetooth", true));

  await switchedOff("Location Service Disabled").click();
  await expect.poll(() => opened(app)).toBe("location");
  await app.evaluate(() => window.desk.radio("location", true));
  await expect(app.getByRole("dialog")).toHaveCount(0);

  await app.evaluate(() => window.desk.radio("bluetooth", false));
  await answer(app, "enable your phone's Bluetooth", "Cancel");
  await expect(toolsPage(app, "landingPage")).toBeVisible();
});

test("a scan that fails is told, and begins anew when the list is pulled down", async ({ app }) => {
  await openNewTools(app);
  await app.evaluate(() => window.desk.failScan());
  await answer(app, "Scan Error", "OK");
  await wake(app, "fennic");
  await drag(app.getByText("Activate tool by inserting battery pack"), { y: 200 });
  await expect(newTool(app, "526001830")).toBeVisible();
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a tool that does not answer can be tried again as soon as the app has given up", async ({
    app,
  }) => {
    await openNewTools(app);
    await wake(app, "fennic");
    const tool = newTool(app, "526001830");
    await expect(tool).toBeVisible();
    await app.clock.pauseAt(Date.now() + 10_000);
    await app.evaluate(() => window.desk.fail("fennic", "off"));
    await tool.click();
    const connecting = question(app, "Connecting");
    await expect(connecting).toBeVisible();
    await pressBack(app);
    while (await connecting.isVisible()) await app.clock.runFor(1000);
    await expect(app.getByText("Connection failed")).toBeVisible();

    await app.clock.resume();
    await wake(app, "fennic");
    await tool.click();
    await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  });
});
