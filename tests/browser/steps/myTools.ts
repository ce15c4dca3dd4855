import type { Page } from "@playwright/test";

import { pressBack } from "./desk";
import { tile } from "./home";

/** From the home page, which first asks members with several tools how they like the app. */
export async function openMyTools(app: Page) {
  const rating = app.getByRole("dialog").filter({ hasText: "Enjoy Tradeloom?" });
  await rating.waitFor();
  await pressBack(app);
  await rating.waitFor({ state: "detached" });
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
