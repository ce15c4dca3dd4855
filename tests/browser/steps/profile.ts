import type { Page } from "@playwright/test";

import { memberPicture } from "./home";

export const saveCall = { method: "PUT", path: "/api/user-service/consumer/*/in/update" };

/** A row of the profile, which shows its label and its value. */
export const profileRow = (app: Page, label: string) =>
  app.getByRole("button", { name: new RegExp(`^${label}`) });

/** From the home page. */
export async function openProfile(app: Page) {
  await memberPicture(app).click();
  await app.getByRole("button", { name: "Change Password" }).waitFor();
}
