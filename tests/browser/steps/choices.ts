import type { Page } from "@playwright/test";

/** A button on the current page. */
export const button = (app: Page, name: string | RegExp) =>
  app.getByRole("button", { name, exact: true }).filter({ visible: true });

/** Opens wheels with a button, and turns each to one of its rows. */
export async function choose(app: Page, opener: string | RegExp, ...rows: string[]) {
  await button(app, opener).click();
  for (const row of rows) await app.getByRole("option", { name: row, exact: true }).click();
  await button(app, "Confirm").click();
}
