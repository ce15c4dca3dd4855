import type { Locator, Page } from "@playwright/test";

import { expect } from "../app";
import { answer, comingBanner, question, send, settled, storedTool } from "./tools";

/** Opens a setting from the tool's page, by the title of its row. */
export async function openSetting(app: Page, title: string) {
  const row = app.getByRole("button", { name: title });
  await row.click();
  await expect(row).toBeHidden();
}

/** The tool's own value of a setting, by the name that the desk shows. */
export const heldBy = (app: Page, tool: string, setting: string) =>
  app.evaluate(
    ([id, name]) => window.desk.tools().find((each) => each.id === id)?.settings[name!],
    [tool, setting],
  );

/** Confirms the question before the first change, and presses the tool's button. */
export async function letIn(app: Page, tool: string) {
  await answer(app, "Authorize App", "OK");
  await pressButton(app, tool);
}

/** The same, and waits until the app reports that the tool has stored the change. */
export async function letInAndSave(app: Page, tool: string) {
  const saved = comingBanner(app, "Adjustment saved!");
  await letIn(app, tool);
  await saved;
  await settled(app);
}

/** Waits until a tool is waiting for a press of its button, which is a little after the app has asked for it. */
export async function awaitsPress(app: Page) {
  await expect(question(app, "seconds for authorizing")).toBeVisible();
  // A tool that has greeted the phone anew no longer waits for what it was asked before.
  const lastChange = () =>
    app.evaluate(
      () =>
        window.desk.wire().findLast(({ meaning }) => / (Write|Execute|Read OSTREL) /.test(meaning))
          ?.meaning,
    );
  await expect.poll(lastChange).toMatch(/^Request/);
}

export async function pressButton(app: Page, tool: string) {
  await awaitsPress(app);
  await app.evaluate((id) => window.desk.press(id), tool);
}

/** Moves a slider with a key, once the tool has stored the previous value. */
export async function slide(slider: Locator, key: "ArrowLeft" | "ArrowRight" | "Home" | "End") {
  await settled(slider.page());
  await slider.press(key);
}

/** Turns the open wheel. */
export async function turnWheel(app: Page, text: string) {
  await app.getByRole("option", { name: text, exact: true }).click();
  await app.getByRole("button", { name: "Save", exact: true }).click();
}

/** Holds an NFC tool to the phone, which is waiting for it. */
export async function tap(app: Page, tool: string) {
  await expect(app.getByRole("dialog")).toContainText("Ready to Scan");
  await app.evaluate((id) => window.desk.hold(id), tool);
  await expect(question(app, /Ready to Scan|Processing/)).toHaveCount(0);
  await app.evaluate(() => window.desk.takeAway());
}

/** Holds an NFC tool to the phone for the first time, which opens its page. */
export async function addNfcTool(app: Page, tool: string) {
  await send(app, { type: "nfc/TOOL_READ", caps: [] });
  await tap(app, tool);
  return storedTool(app, tool);
}

/** Turns animations on: only they keep the second press from whatever appears in the same place. */
export async function pressTwice(app: Page, target: Locator) {
  await app.emulateMedia({ reducedMotion: "no-preference" });
  await target.dblclick();
  await app.emulateMedia({ reducedMotion: "reduce" });
}
