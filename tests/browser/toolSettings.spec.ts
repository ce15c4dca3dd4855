import type { Locator, Page } from "@playwright/test";

import { expect, test } from "./app";
import { pressBack } from "./steps/desk";
import { answer, comingBanner, connectTool, question, settled, visitTools } from "./steps/tools";
import {
  addNfcTool,
  heldBy,
  letIn,
  letInAndSave,
  openSetting,
  slide,
  turnWheel,
} from "./steps/toolSettings";

test.use({ member: "amir" });

const dialog = (app: Page) => app.getByRole("dialog");

test("a light stores the settings from switches, wheels and sliders", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "numbra4");
  await openSetting(app, "Work Light");
  const light = app.getByRole("switch", { name: "Work Light" });
  const afterglow = app.getByRole("button", { name: "Afterglow" });
  await light.click();
  // Before the tool has answered.
  await expect(question(app, "Authorize App")).toBeVisible();
  await expect(light).not.toBeChecked();
  await letInAndSave(app, "numbra4");
  await expect(afterglow).toBeHidden();
  expect(await heldBy(app, "numbra4", "WORKLIGHT_BRIGHTNESS")).toMatchObject({
    IsWorklightEnabled: false,
  });

  await light.click();
  await settled(app);
  await afterglow.click();
  await pressBack(app);
  await expect(dialog(app)).toHaveCount(0);
  await afterglow.click();
  await turnWheel(app, "12 sec.");
  await expect(afterglow).toContainText("12 sec.");
  await slide(app.getByRole("slider", { name: "Brightness" }), "ArrowLeft");
  await expect
    .poll(async () => [
      await heldBy(app, "numbra4", "WORKLIGHT_AFTERGLOW_DURATION"),
      await heldBy(app, "numbra4", "WORKLIGHT_BRIGHTNESS"),
    ])
    .toMatchObject([
      { AfterglowDuration: 12 },
      { IsWorklightEnabled: true, BrightnessPercentage: 65 },
    ]);
  // The tool has stored the value before the app knows it, and until then the page can't be left.
  await settled(app);
  await pressBack(app);
  const connection = app.getByRole("switch", { name: "Connection" });
  await app.evaluate(() => window.desk.fail("numbra4", "off"));
  await expect(connection).not.toBeChecked();
  await app.evaluate(() => window.desk.wake("numbra4"));
  await expect(connection).toBeChecked();
  await expect(app.getByRole("button", { name: "Work Light" })).toContainText("12 sec. / Mid");
});

test("a light of which the tool tells nothing is off, and can be switched on", async ({ app }) => {
  await visitTools(app);
  await app.evaluate(() =>
    window.desk.fail("numbra4", "refused", "WORKLIGHT_BRIGHTNESS", Infinity),
  );
  await connectTool(app, "numbra4");
  await app.evaluate(() => window.desk.fail("numbra4", "refused", "WORKLIGHT_BRIGHTNESS", 0));
  await expect(app.getByRole("button", { name: "Work Light" })).toContainText("Off");
  await openSetting(app, "Work Light");
  const light = app.getByRole("switch", { name: "Work Light" });
  await expect(light).not.toBeChecked();
  await light.click();
  await letInAndSave(app, "numbra4");
  await expect(light).toBeChecked();
  await expect(app.getByRole("slider", { name: "Brightness" })).toBeVisible();
});

test.describe("on a small phone", () => {
  test.use({ ownClock: true });

  test("the message that a change was saved covers and moves nothing", async ({ app }) => {
    await app.setViewportSize({ width: 320, height: 568 });
    await app.reload();
    await visitTools(app);
    await connectTool(app, "quorlen");
    const flightMode = app.getByRole("switch", { name: "Tool Flight Mode" });
    const saved = app.getByRole("status").filter({ hasText: "Adjustment saved!" });
    const place = async () => (await flightMode.boundingBox())!;
    await flightMode.click();
    await letInAndSave(app, "quorlen");
    const middle = await place();
    await app.clock.runFor(3000);
    await expect(saved).toHaveCount(0);
    expect(await place()).toEqual(middle);

    await flightMode.evaluate((row) => row.scrollIntoView({ block: "end" }));
    await flightMode.click();
    await expect(saved).toBeVisible();
    const standsAbove = async (words: Locator) => {
      const { y: edge } = (await words.boundingBox())!;
      await expect.poll(async () => (await place()).y + (await place()).height).toBeLessThan(edge);
    };
    await standsAbove(saved);
    await app.evaluate(() => window.desk.radio("bluetooth", false));
    const isOff = app.getByRole("status").filter({ hasText: "Please enable Bluetooth" });
    await expect(isOff).toBeVisible();
    await standsAbove(isOff);
    const lifted = await place();
    await app.clock.runFor(3000);
    await expect(saved).toHaveCount(0);
    expect(await place()).toEqual(lifted);
  });
});

test("a hammer takes the times for its dust extraction, each by itself", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "yendra");
  await openSetting(app, "Dust Extraction");
  const afterRun = app.getByRole("button", { name: "After-Run" });
  await app.getByRole("switch", { name: "Pre-Run" }).click();
  await letInAndSave(app, "yendra");
  await afterRun.click();
  await turnWheel(app, "10 sec.");
  await expect(afterRun).toContainText("10 sec.");
  const held = () => heldBy(app, "yendra", "VACUUM_SETTINGS");
  await expect.poll(held).toMatchObject({ VacuumPreruntime: 30, VacuumAfterruntime: 1000 });
});

test("an angle can be set with the keys alone", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "halvek4");
  await openSetting(app, "Electronic Angle Detection");
  const angle = app.getByRole("button", { name: "angle" });
  await angle.press("Enter");
  const chosen = app.getByRole("option", { selected: true });
  await expect(chosen).toHaveText("90°");
  // Past both buttons to the wheel, and back to "Save".
  for (const key of ["Tab", "Tab", "Tab", "ArrowUp"]) await app.keyboard.press(key);
  await expect(chosen).toHaveText("89°");
  for (const key of ["Shift+Tab", "Enter"]) await app.keyboard.press(key);
  await letInAndSave(app, "halvek4");
  expect(await heldBy(app, "halvek4", "TOOL_ORIENTATION_SETTINGS")).toMatchObject({
    UserDefinedTargetPitchAngle: 89,
  });
  await expect(angle).toContainText("89°");
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a failed change is undone, with one message at most", async ({ app }) => {
    await visitTools(app);
    await connectTool(app, "numbra4");
    await openSetting(app, "Work Light");
    const light = app.getByRole("switch", { name: "Work Light" });
    const isBack = async (message?: string) => {
      if (message) await answer(app, message, "OK");
      await expect(dialog(app)).toHaveCount(0);
      await expect(light).toBeChecked();
    };

    await light.click();
    await answer(app, "Authorize App", "Cancel");
    await isBack();

    await light.click();
    await answer(app, "Authorize App", "OK");
    await app.clock.runFor(11_000);
    await isBack("Authorization Timeout");

    await light.click();
    await answer(app, "Authorize App", "OK");
    await app.evaluate(() => window.desk.fail("numbra4", "off"));
    await answer(app, "Phone lost connection", "OK");
    await app.clock.runFor(3000);
    await isBack();
    await app.evaluate(() => window.desk.wake("numbra4"));
    await expect(light).toBeEnabled();

    await light.click();
    await app.evaluate(() => window.desk.fail("numbra4", "refused", "WORKLIGHT_BRIGHTNESS"));
    await letIn(app, "numbra4");
    await isBack("Transfer Not Possible");

    await app.evaluate(() => window.desk.fail("numbra4", "silent", "WORKLIGHT_BRIGHTNESS"));
    await light.click();
    await expect(dialog(app)).toContainText("Writing");
    await app.evaluate(() => window.desk.fail("numbra4", "off"));
    await isBack("Transfer Not Possible");
    await expect(light).toBeDisabled();
  });
});

test("an NFC tool stores a change at the next tap, unless it was cancelled", async ({ app }) => {
  await visitTools(app);
  await addNfcTool(app, "lurit");
  await openSetting(app, "Buzzer");
  const buzzer = app.getByRole("switch", { name: "Buzzer" });
  const hold = (id: string) => app.evaluate((tool) => window.desk.hold(tool), id);
  const takeAway = () => app.evaluate(() => window.desk.takeAway());
  const isOff = async () => {
    await expect(dialog(app)).toHaveCount(0);
    await expect(buzzer).not.toBeChecked();
  };

  await buzzer.click();
  await expect(buzzer).toBeChecked();
  await answer(app, "Standby Mode Activation", "OK");
  await answer(app, "Ready to Scan", "Cancel");
  await isOff();

  await buzzer.click();
  await dialog(app).getByRole("checkbox").click();
  await answer(app, "Standby Mode Activation", "OK");
  await hold("ombrelQTA");
  await answer(app, "incorrect tool scanned", "OK");
  await takeAway();
  await isOff();

  // From here on without the question for standby.
  await app.evaluate(() => window.desk.radio("nfc", false));
  await buzzer.click();
  await answer(app, "Enable NFC Functionality!", "Cancel");
  await isOff();
  await app.evaluate(() => window.desk.radio("nfc", true));

  await buzzer.dblclick();
  await expect(dialog(app)).toContainText("Ready to Scan");
  const success = comingBanner(app, "Data transfer success!");
  await hold("lurit");
  await success;
  await expect(buzzer).toBeChecked();
  expect(await heldBy(app, "lurit", "BUZZER_SOUND")).toEqual({ isBuzzerSoundEnabled: 1 });
  await takeAway();

  // Somebody has switched it off at the tool.
  await app.evaluate(() =>
    window.desk.send("lurit", { holds: { BUZZER_SOUND: { isBuzzerSoundEnabled: 0 } } }),
  );
  await app.getByRole("button", { name: "Refresh" }).click();
  await hold("lurit");
  await isOff();
});
