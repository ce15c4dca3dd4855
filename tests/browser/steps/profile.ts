import type { Locator, Page } from "@playwright/test";

import { backendCalls } from "./desk";
import { memberPicture } from "./home";

export const saveCall = { method: "PUT", path: "/api/user-service/consumer/*/in/update" };

/** All records that the app has saved, oldest first. */
export async function savedRecords(app: Page) {
  const calls = await backendCalls(app);
  return calls.filter(({ method, path }) => method === "PUT" && path.endsWith("/in/update"));
}

/** A row of the profile, with its label and value. */
export const profileRow = (app: Page, label: string) =>
  app.getByRole("button", { name: new RegExp(`^${label}`) });

/** The topmost dialog; another one below it may still be fading out. */
export const dialog = (app: Page) => app.getByRole("dialog").last();
export const press = (place: Locator, name: string) => place.getByRole("button", { name }).click();

/** Changes the text in a row, and presses "Save". */
export async function type(app: Page, row: string, text: string) {
  await profileRow(app, row).click();
  await dialog(app).getByRole("textbox").fill(text);
  await press(dialog(app), "Save");
}

/** From the home page. */
export async function openProfile(app: Page) {
  await memberPicture(app).click();
  await app.getByRole("button", { name: "Change Password" }).waitFor();
}
