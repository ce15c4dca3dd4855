import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { pressBack } from "./steps/desk";
import { answer, comingBanner, connectTool, question, settled, visitTools } from "./steps/tools";
import { awaitsPress, heldBy, letIn, letInAndSave, openSetting, slide } from "./steps/toolSettings";

test.use({ member: "amir" });

const dialog = (app: Page) => app.getByRole("dialog");
const toggle = (app: Page, name: string) => app.getByRole("switch", { name, exact: true });
const slider = (app: Page, name: string) => app.getByRole("slider", { name, exact: true });
const applyButton = (app: Page) => app.getByRole("button", { name: "Apply Settings" });

const kickback = "Zozadedi Roduver";
const speedSettings = "POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS";
const inMode = "MODE_OF_OPERATION_FAVORITE_MODE APPLICATION_SELECT";
const general = `${inMode}_ALL SPINDLE_MOTION_ALL`;
const turning = (way: "LEFT" | "RIGHT") =>
  `${speedSettings} ${inMode}_HAMMER_DRILL SPINDLE_MOTION_ROTATE_${way}`;
const hammerKickback = `KICKBACK_CONTROL_SETTINGS ${inMode}_HAMMER_DRILL SPINDLE_MOTION_ALL`;

const holds = (app: Page, tool: string, setting: string, values: Record<string, unknown>) =>
  expect.poll(() => heldBy(app, tool, setting)).toMatchObject(values);

/** How often the phone has written this setting. */
const writesOf = (app: Page, setting: string) =>
  app.evaluate(
    (name) =>
      window.desk
        .wire()
        .filter(({ from, meaning }) => from === "phone" && meaning.includes(`Write ${name}`))
        .length,
    setting,
  );

test("a mode for all work is set at once, and high altitude takes it over", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "talura");
  await openSetting(app, "Favorite Mode Adjustment");
  await toggle(app, kickback).click();
  await letInAndSave(app, "talura");
  await expect(toggle(app, kickback)).toBeChecked();
  await holds(app, "talura", `KICKBACK_CONTROL_SETTINGS ${general}`, {
    KickbackControlSensitivitySetting: 1,
  });

  const altitude = toggle(app, "High Altitude Mode");
  const speed = slider(app, "Speed Level");
  const held = (MaxSpeedPercentageSetting: number, RampUpTimeSetting: number) =>
    holds(app, "talura", `${speedSettings} ${general}`, {
      MaxSpeedPercentageSetting,
      RampUpTimeSetting,
    });
  await slide(speed, "ArrowRight");
  await held(100, 150);
  await altitude.click();
  await expect(altitude).not.toBeChecked();
  await dialog(app).getByRole("checkbox").click();
  const before = await writesOf(app, speedSettings);
  await question(app, "Enabling High Altitude Mode").getByRole("button", { name: "OK" }).dblclick();
  await held(89, 160);
  await expect(altitude).toBeChecked();
  await expect(speed).toBeDisabled();
  expect(await writesOf(app, speedSettings)).toBe(before + 1);

  await altitude.click();
  await held(90, 150);
  await expect(speed).toBeEnabled();
  await altitude.click();
  await held(89, 160);
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("kickback control goes off only with a press on the tool, whatever comes between", async ({
    app,
  }) => {
    await visitTools(app);
    await connectTool(app, "fennic");
    await openSetting(app, "Favorite Mode Adjustment");
    await openSetting(app, "Hammer Drilling (EPC)");
    const control = toggle(app, kickback);
    const apply = applyButton(app);
    const confirmation = question(app, "Confirm on Your Tool");
    const isOnAgain = async () => {
      await expect(dialog(app)).toHaveCount(0);
      await expect(control).toBeChecked();
      await expect(apply).toBeDisabled();
      await holds(app, "fennic", hammerKickback, { KickbackControlEnableSetting: true });
    };
    const switchOff = async () => {
      await control.click();
      await apply.dblclick();
      await confirmation.getByRole("button", { name: "OK" }).dblclick();
      await awaitsPress(app);
    };

    await toggle(app, "Regular").click();
    await control.click();
    await expect(toggle(app, "Regular")).toBeDisabled();
    // The tool has not authorised the phone yet.
    await apply.click();
    await letIn(app, "fennic");
    await expect(dialog(app)).toHaveCount(0);
    await expect(control).not.toBeChecked();
    await apply.click();
    await answer(app, "Confirm on Your Tool", "Cancel");
    await expect(apply).toBeEnabled();
    expect(await writesOf(app, "KICKBACK_CONTROL_SETTINGS")).toBe(0);
    await control.click();
    await expect(apply).toBeDisabled();

    await switchOff();
    await app.clock.runFor(11_000);
    await answer(app, "Transfer Not Possible", "OK");
    await isOnAgain();

    await switchOff();
    await app.evaluate(() => window.desk.fail("fennic", "off"));
    await answer(app, "Transfer Not Possible", "OK");
    await expect(control).toBeDisabled();
    await app.evaluate(() => window.desk.wake("fennic"));
    await expect(control).toBeEnabled();
    await isOnAgain();

    const before = await writesOf(app, "KICKBACK_CONTROL_SETTINGS");
    await slide(slider(app, "EPC Soft Start(Reverse)"), "ArrowRight");
    await switchOff();
    const saved = comingBanner(app, "Adjustment saved!");
    await app.evaluate(() => window.desk.press("fennic"));
    await saved;
    await expect(dialog(app)).toHaveCount(0);
    await holds(app, "fennic", hammerKickback, { KickbackControlEnableSetting: false });
    await holds(app, "fennic", turning("LEFT"), { RampUpTimeSetting: 50 });
    expect(await writesOf(app, "KICKBACK_CONTROL_SETTINGS")).toBe(before + 1);

    // Turning it back on needs no press on the tool.
    await control.click();
    await toggle(app, "Regular").click();
    await apply.click();
    await holds(app, "fennic", hammerKickback, {
      KickbackControlEnableSetting: true,
      KickbackControlSensitivitySetting: 1,
    });
  });
});

test("all that is chosen for chiselling is written together", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "kolbit");
  await openSetting(app, "Favorite Mode Adjustment");
  await openSetting(app, "Chiseling (ASC)");
  const softStart = toggle(app, "ASC Soft Start");
  const choice = (name: string) => app.getByRole("radio", { name });
  await choice("Min.").click();
  await choice("Short").click();
  await softStart.click();
  await expect(choice("Short")).toHaveCount(0);
  await applyButton(app).dblclick();
  await letInAndSave(app, "kolbit");
  await holds(app, "kolbit", `${speedSettings} ${inMode}_CHISEL SPINDLE_MOTION_LINEAR`, {
    MaxSpeedPercentageSetting: 80,
    RampUpTimeSetting: 19,
  });
  await expect(softStart).not.toBeChecked();
  await expect(applyButton(app)).toBeDisabled();
});

test("a hammer that is set for both ways of turning at once keeps what was not changed", async ({
  app,
}) => {
  await visitTools(app);
  await connectTool(app, "yendra");
  await openSetting(app, "Favorite Mode Adjustment");
  await slide(slider(app, "EPC Speed Level"), "ArrowLeft");
  await applyButton(app).click();
  await letInAndSave(app, "yendra");
  await holds(app, "yendra", turning("LEFT"), {
    MaxSpeedPercentageSetting: 85,
    RampUpTimeSetting: 10,
  });
  await holds(app, "yendra", turning("RIGHT"), {
    MaxSpeedPercentageSetting: 85,
    RampUpTimeSetting: 100,
  });
});

test("a hammer is set for drilling and for chiselling by itself, and shows how while it is away", async ({
  app,
}) => {
  await visitTools(app);
  await connectTool(app, "RTH18V40C");
  await openSetting(app, "Favorite Mode Adjustment");
  await openSetting(app, "Hammer Drilling (EPC)");
  await slide(slider(app, "EPC Speed Level"), "Home");
  await toggle(app, kickback).click();
  await applyButton(app).click();
  await letInAndSave(app, "RTH18V40C");
  await holds(app, "RTH18V40C", turning("RIGHT"), {
    MaxSpeedPercentageSetting: 70,
    RampUpTimeSetting: 150,
  });
  await holds(app, "RTH18V40C", hammerKickback, { KickbackControlSensitivitySetting: 1 });
  await pressBack(app);

  await openSetting(app, "Chiseling (ASC)");
  await app.getByRole("radio", { name: "Short" }).click();
  await applyButton(app).click();
  await holds(app, "RTH18V40C", `${speedSettings} ${inMode}_CHISEL SPINDLE_MOTION_LINEAR`, {
    MaxSpeedPercentageSetting: 100,
    RampUpTimeSetting: 19,
  });
  await settled(app);
  await pressBack(app);

  await app.evaluate(() => window.desk.fail("RTH18V40C", "off"));
  await answer(app, "Phone lost connection", "OK");
  await openSetting(app, "Hammer Drilling (EPC)");
  await expect(slider(app, "EPC Speed Level")).toBeDisabled();
  await expect(slider(app, "EPC Speed Level")).toHaveValue("0");
});
