import type { Page } from "@playwright/test";

import { openTab } from "./home";

export const deletionCall = { method: "PUT", path: "/api/user-service//consumer/deletion-info" };
export const deletionPageCall = {
  method: "GET",
  path: "/api/oauth-service/v2/oauth/consumer/*/deleteAccountPage",
};

/** From the home page to the question why the member is leaving. */
export async function openDeletionForm(app: Page) {
  await openTab(app, "Settings");
  await app.getByRole("button", { name: "Account deletion" }).click();
  await app.getByRole("button", { name: "Next" }).click();
}

/** Chooses a reason by its position, and continues to the last question. */
export async function giveReason(app: Page, place: number, text = "Sold all my tools") {
  await app.getByRole("radio").nth(place).click();
  await app.getByRole("textbox").fill(text);
  await app.getByRole("button", { name: "Submit" }).click();
}

export const answer = (app: Page, name: "Cancel" | "Confirm") =>
  app.getByRole("dialog").getByRole("button", { name }).click();
