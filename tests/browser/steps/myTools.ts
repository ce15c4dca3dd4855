import type { Page } from "@playwright/test";

import { pressBack } from "./desk";
import { tile } from "./home";

/** The home page first asks members with several tools how they like the app. */
export async function declineRating(app: Page) {
  const rating = app.getByRole("dialog").filter({ hasText: "Enjoy Tradeloom?" });
  await rating.waitFor();
  await pressBack(app);
  await rating.waitFor({ state: "detached" });
}

/** From the home page, for a member with several tools. */
export async function openMyTools(app: Page) {
  await declineRating(app);
  await tile(app, "My Tools").click();
  await app.getByRole("tab", { name: "All Products" }).waitFor();
}

export const category = (app: Page, name: string) => app.getByRole("tab", { name, exact: true });

/** What can be done with the tool in front; of several the first. */
export const action = (app: Page, name: string) =>
  app.getByRole("button", { name, exact: true }).filter({ visible: true }).first();

export const inventoryCall = {
  method: "GET",
  path: "/api/product-service/product/*/CONSUMER/CONSUMER/inventory",
};
