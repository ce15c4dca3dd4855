import type { Page } from "@playwright/test";

import { pressBack } from "./desk";
import { tile } from "./home";

/** Closes the question how members like the app, which the home page asks those with several tools. */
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

/** An action for the current tool, or for the first of several. */
export const action = (app: Page, name: string) =>
  app.getByRole("button", { name, exact: true }).filter({ visible: true }).first();

export const inventoryCall = {
  method: "GET",
  path: "/api/product-service/product/*/CONSUMER/CONSUMER/inventory",
};

/** Sends the repair service's form, and waits until the app has reported the request. */
export async function sendRepairForm(app: Page) {
  const report = app.waitForResponse("**/repair-request-callback");
  await app.frameLocator("iframe").getByRole("button", { name: "Send request" }).click();
  await (await report).finished();
}
