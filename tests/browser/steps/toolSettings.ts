import type { Page } from "@playwright/test";

import { expect } from "../app";
import { answer, question } from "./tools";

/** From the tool's page, by the title of its row. */
export async function openSetting(app: Page, title: string) {
  const row = app.getByRole("button", { name: title });
  await row.click();
  await expect(row).toBeHidden();
}

/** What the tool itself holds of a setting, by the name under which the desk shows it. */
export const heldBy = (app: Page, tool: string, setting: string) =>
  app.evaluate(
    ([id, name]) => window.desk.tools().find((each) => each.id === id)?.settings[name!],
    [tool, setting],
  );

/** Before its first change a tool wants to be asked, and its button to be pressed. */
export async function letIn(app: Page, tool: string) {
  await answer(app, "Authorize App", "OK");
  await expect(question(app, "seconds for authorizing")).toBeVisible();
  await app.evaluate((id) => window.desk.press(id), tool);
}

/** Turns the wheel that is open. */
export async function turnWheel(app: Page, text: string) {
  await app.getByRole("option", { name: text, exact: true }).click();
  await app.getByRole("button", { name: "Save", exact: true }).click();
}
