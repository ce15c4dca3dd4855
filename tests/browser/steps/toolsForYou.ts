import type { Page } from "@playwright/test";

import { button } from "./choices";

/** From the home page, which first asks members in Brazil for their profile, and then invites them. */
export async function startToolsForYou(app: Page) {
  await button(app, "Update later").click();
  await button(app, "Start").click();
}

/** A card of the current question. */
export const card = (app: Page, name: string) =>
  app.getByRole("radio", { name, exact: true }).filter({ visible: true });

export const buyNowCall = { method: "POST", path: "/api/product-service/tools-for-you/buy-now" };
export const materialsCall = {
  method: "POST",
  path: "/api/masterdata-service/tools-for-you/material/get",
};
