import type { Page } from "@playwright/test";

import { started } from "./desk";

export const registerTools = (app: Page) => app.getByRole("button", { name: "REGISTER TOOLS" });

/** The member's picture, which opens the profile. */
export const memberPicture = (app: Page) => app.getByTestId("profile");

export const tiles = (app: Page) => app.getByRole("navigation").getByRole("button");
export const tile = (app: Page, name: string) => tiles(app).filter({ hasText: name });

export const openTab = (app: Page, name: string) =>
  app.getByRole("tab", { name, exact: true }).filter({ visible: true }).click();

/** Opens any page above the current one. */
export async function openPage(app: Page, name: string, params?: object) {
  await started(app);
  await app.evaluate(
    async ([page, given]) => {
      const { navigation } = await window.desk.toolsEnvironment();
      navigation.openHostPage(page, given);
    },
    [name, params] as const,
  );
}
