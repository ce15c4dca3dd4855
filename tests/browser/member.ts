import type { Page } from "@playwright/test";

import { test as base } from "./app";
import { chooseCountry, loginButton, signInAs } from "./loginSteps";

interface LoggedIn {
  page: Page;
  /** What the app keeps on the phone right after the login. */
  kept: string;
}

/**
 * `member` is the app of Amir Hassan in Malaysia, freshly started on its home page. He logs in once for all tests
 * of a worker, which takes longer than most of them.
 */
export const test = base.extend<{ member: Page }, { loggedIn: LoggedIn }>({
  loggedIn: [
    async ({ browser, backend }, use) => {
      const context = await browser.newContext({
        baseURL: backend.url,
        viewport: { width: 375, height: 812 },
        hasTouch: true,
        reducedMotion: "reduce",
      });
      const page = await context.newPage();
      await chooseCountry(page, backend, "MY");
      await loginButton(page).click();
      await signInAs(page, "Amir Hassan");
      await page.getByRole("button", { name: "REGISTER TOOLS" }).waitFor();
      await use({ page, kept: await page.evaluate(() => JSON.stringify(localStorage)) });
      await context.close();
    },
    { scope: "worker", timeout: 60_000 },
  ],
  member: async ({ backend, loggedIn: { page, kept } }, use) => {
    // A page of the same origin that is not the app, which would write its own state back.
    await page.goto("/pictures/members/amir.png");
    await page.evaluate((records) => {
      localStorage.clear();
      Object.assign(localStorage, JSON.parse(records));
    }, kept);
    backend.reset();
    backend.world.settings.edition = "global";
    await page.goto("/app/");
    await use(page);
    await page.unrouteAll();
  },
});

export { expect } from "@playwright/test";
