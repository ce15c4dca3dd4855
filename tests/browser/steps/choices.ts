import type { Page } from "@playwright/test";

/** A button of the page in front. */
export const button = (app: Page, name: string | RegExp) =>
  app.getByRole("button", { name, exact: true }).filter({ visible: true });

/** Turns the wheels that a button opens, each to one of its rows. */
export async function choose(app: Page, opener: string | RegExp, ...rows: string[]) {
  await button(app, opener).click();
  for (const row of rows) await app.getByRole("option", { name: row, exact: true }).click();
  await button(app, "Confirm").click();
}
