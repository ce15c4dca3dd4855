import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { answer, comingBanner, connectTool, question, toolsPage, visitTools } from "./steps/tools";
import {
  awaitsPress,
  heldBy,
  letIn,
  letInAndSave,
  openSetting,
  pressButton,
  pressTwice,
  slide,
  turnWheel,
} from "./steps/toolSettings";

test.use({ member: "amir" });

const dialog = (app: Page) => app.getByRole("dialog");
const button = (app: Page, name: string) => app.getByRole("button", { name, exact: true });
const level = (app: Page, number: number) =>
  app.getByRole("slider", { name: `Speed Level ${number}` });
const edit = (app: Page) => app.getByRole("switch", { name: "Edit RPM" });
/** In tens of rpm, as the tool stores them. */
const speedsOf = (app: Page) => heldBy(app, "gravloSC", "POWERTRAIN_RPM_PER_SPEED_LEVEL");

async function openSpeeds(app: Page) {
  await visitTools(app);
  await connectTool(app, "gravloSC");
  await openSetting(app, "RPM Adjustment");
}

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a grinder takes new speeds when its button is pressed in time, and no others", async ({
    app,
  }) => {
    await openSpeeds(app);
    await edit(app).click();
    await slide(level(app, 2), "ArrowRight");
    await expect(button(app, "6800")).toBeVisible();
    await button(app, "9800").click();
    await turnWheel(app, "6000");
    await expect(level(app, 2)).toHaveValue("6000");

    await button(app, "OK").click();
    await letIn(app, "gravloSC");
    await expect(dialog(app)).toHaveCount(0);
    await expect(level(app, 3)).toHaveValue("6000");
    const apply = async () => {
      await button(app, "OK").click();
      await pressTwice(
        app,
        question(app, "Confirm on Your Tool").getByRole("button", { name: "OK" }),
      );
    };
    await apply();
    const saved = comingBanner(app, "Adjustment saved!");
    await pressButton(app, "gravloSC");
    await saved;
    await expect(dialog(app)).toHaveCount(0);
    expect(await speedsOf(app)).toMatchObject({ RpmPerSpeedLevel: [340, 600, 600] });

    const change = async () => {
      await edit(app).click();
      await slide(level(app, 3), "End");
      await apply();
      await expect(level(app, 3)).toHaveValue("9800");
    };
    const isBack = async () => {
      await expect(dialog(app)).toHaveCount(0);
      await expect(level(app, 3)).toHaveValue("6000");
      expect(await speedsOf(app)).toMatchObject({ RpmPerSpeedLevel: [340, 600, 600] });
    };
    await change();
    await awaitsPress(app);
    await app.clock.runFor(11_000);
    await answer(app, "Transfer Not Possible", "OK");
    await isBack();

    await change();
    await awaitsPress(app);
    await app.evaluate(() => window.desk.fail("gravloSC", "off"));
    await answer(app, "Transfer Not Possible", "OK");
    await isBack();
    await expect(edit(app)).toBeDisabled();
  });
});

test("a grinder that no longer lets the phone in asks first, and forgets what was cancelled", async ({
  app,
}) => {
  await openSpeeds(app);
  await edit(app).click();
  await slide(level(app, 2), "Home");
  await button(app, "OK").click();
  await letIn(app, "gravloSC");
  await expect(dialog(app)).toHaveCount(0);
  await button(app, "OK").click();
  await expect(question(app, "Confirm on Your Tool")).toBeVisible();
  await app.evaluate(() => window.desk.send("gravloSC", { restrictionLevel: "MEDIUM" }));
  await answer(app, "Confirm on Your Tool", "OK");
  await answer(app, "Authorize App", "Cancel");
  await expect(dialog(app)).toHaveCount(0);
  await expect(level(app, 2)).toHaveValue("6600");
});

test("a grinder with another number of levels runs as preset, and its speeds show at the next connection if it has not told them", async ({
  app,
}) => {
  await openSpeeds(app);
  const refuse = (times: number) =>
    app.evaluate(
      (count) => window.desk.fail("gravloSC", "refused", "POWERTRAIN_RPM_PER_SPEED_LEVEL", count),
      times,
    );
  await refuse(Infinity);
  await app.getByRole("button", { name: "Number of Speed Levels" }).click();
  await turnWheel(app, "6");
  await answer(app, "RPM Settings Will Be Lost", "OK");
  await letInAndSave(app, "gravloSC");
  await edit(app).click();
  await expect(level(app, 3)).toHaveValue("9800");
  await expect(button(app, "OK")).toBeDisabled();
  await refuse(0);
  await app.evaluate(() => window.desk.drop("gravloSC"));
  await expect(level(app, 6)).toHaveValue("9800");
  await expect(button(app, "OK")).toBeEnabled();
  expect(await speedsOf(app)).toMatchObject({ RpmPerSpeedLevel: [340, 460, 600, 720, 860, 980] });
});

test("a grinder is as new after one reset, and has to let the phone in again", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "gravloSC");
  await openSetting(app, "User Interface");
  const brightness = app.getByRole("slider", { name: "Brightness" });
  await slide(brightness, "End");
  await letIn(app, "gravloSC");
  const panel = () => heldBy(app, "gravloSC", "HCU_BRIGHTNESS");
  await expect.poll(panel).toMatchObject({ BrightnessPercentage: 100 });
  await expect(dialog(app)).toHaveCount(0);
  await button(app, "Back").click();

  await openSetting(app, "Reset to Factory Default");
  const reset = button(app, "Reset");
  await reset.click();
  await answer(app, "All your customized tool settings", "Cancel");
  await reset.click();
  const resetting = comingBanner(app, "Resetting");
  const told = comingBanner(app, "have been reset to the factory default");
  await pressTwice(app, dialog(app).getByRole("button", { name: "OK" }));
  await resetting;
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  await told;
  const resets = await app.evaluate(
    () =>
      window.desk.wire().filter(({ meaning }) => /^Request .* TOOL_COMMAND/.test(meaning)).length,
  );
  expect(resets).toBe(1);
  expect(await panel()).toMatchObject({ BrightnessPercentage: 70 });

  await expect(app.getByRole("button", { name: "User Interface" })).toContainText("Mid");
  await openSetting(app, "User Interface");
  await slide(brightness, "Home");
  await answer(app, "Authorize App", "Cancel");
  await expect(brightness).toHaveValue("1");
});
