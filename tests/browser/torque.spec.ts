import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { pressBack } from "./steps/desk";
import { identityPage } from "./steps/login";
import { answer, comingBanner, send, visitTools } from "./steps/tools";
import { addNfcTool, heldBy, openSetting, tap, turnWheel } from "./steps/toolSettings";

test.use({ member: "amir" });

const button = (app: Page, name: string | RegExp) => app.getByRole("button", { name, exact: true });
const applyButton = (app: Page) => button(app, "Apply Settings");
const lock = (app: Page) => app.getByRole("switch", { name: "Torque Adjustment Lock" });
const joint = (app: Page, name: string) => app.getByRole("radio", { name });

async function apply(app: Page, tool: string) {
  await applyButton(app).dblclick();
  await answer(app, "Standby Mode Activation", "OK");
  const success = comingBanner(app, "Data transfer success!");
  await tap(app, tool);
  await success;
}

test("lock, level and joint type reach an impact tool together", async ({ app }) => {
  await visitTools(app);
  await addNfcTool(app, "lurit");
  await openSetting(app, "Torque Adjustment Lock");
  await joint(app, "Soft").click();
  const level = button(app, /^Torque Level/);
  await level.click();
  await turnWheel(app, "H");
  await expect(level).toContainText("H");
  await expect(joint(app, "Soft")).toBeHidden();
  await level.click();
  await turnWheel(app, "6");
  await expect(joint(app, "Hard")).toBeChecked();
  await lock(app).click();
  await apply(app, "lurit");
  expect([
    await heldBy(app, "lurit", "HMI_LOCK"),
    await heldBy(app, "lurit", "IMPACT_CONTROL_SETTINGS"),
    await heldBy(app, "lurit", "POWERTRAIN_MODE_OF_OPERATION"),
  ]).toMatchObject([{ isHmiLocked: 1 }, { impactControlModeId: 6 }, { modeOfOperation: 3 }]);
  await pressBack(app);
  await expect(button(app, /^Torque Adjustment Lock/)).toContainText("Locked/Hard/LV-6");
});

test("an impact tool offers the levels that its owner uses, and at least one", async ({ app }) => {
  await visitTools(app);
  await addNfcTool(app, "noctarin");
  await openSetting(app, "Favorite Torque Levels");
  const levels = app.getByRole("radiogroup");
  await expect(levels).toHaveCount(13);
  await expect(levels.last()).toHaveAccessibleName("Torque Level H");
  for (const level of await levels.all()) await level.getByText("Off").click();
  await expect(applyButton(app)).toBeDisabled();
  await levels.last().getByText("On").click();
  await levels.first().getByText("On").click();
  await apply(app, "noctarin");
  const flags = Array.from({ length: 32 }, (_none, level) => (level < 2 ? 1 : 0));
  expect(await heldBy(app, "noctarin", "FAVORITE_TORQUE_LEVEL")).toEqual({
    isTorqueLevelCustomized: flags,
  });
});

test("who has been logged out may look at what to choose, and no tool hears of it", async ({
  app,
}) => {
  await visitTools(app);
  await addNfcTool(app, "noctarin");
  await openSetting(app, "Torque Adjustment Lock");
  await send(app, { type: "external/LOGOUT" });
  await expect(button(app, "Log in")).toBeVisible();
  await lock(app).click();
  await answer(app, "Please Sign-in first", "Cancel");
  await expect(lock(app)).not.toBeChecked();
  await applyButton(app).click();
  await answer(app, "Please Sign-in first", "OK");
  await expect(identityPage(app).getByText("Who are you today?")).toBeVisible();
});
