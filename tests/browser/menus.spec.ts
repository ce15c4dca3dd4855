import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { logInAs, pressBack } from "./steps/desk";
import { openTab } from "./steps/home";

/** The rows of the current page; headings and tabs are not buttons. */
const rows = (app: Page) =>
  app.getByRole("button").filter({ visible: true, hasNot: app.getByRole("img") });
const row = (app: Page, name: string) =>
  app.getByRole("button", { name, exact: true }).filter({ visible: true });

const everywhere = [
  "Product Catalog",
  "Follow us",
  "Referral",
  "Hot Deals",
  "Messages",
  "Redemption Center",
  "Online Repair Service",
];
const containing = (names: readonly string[]) => names.map((name) => new RegExp(name));

test("a member in Malaysia finds all areas and the maker's channels", async ({ app }) => {
  await logInAs(app, "amir");
  await openTab(app, "More");
  await expect(rows(app)).toHaveText(containing([...everywhere, "Review Center"]));
  await row(app, "Online Repair Service").click();
  await expect(app.getByRole("status")).toHaveText(/Coming\s+Soon!/);
  await row(app, "Follow us").click();
  await expect(row(app, "Back")).toHaveCount(0);

  // A browser can't open the phone's dialler, but the test can see its input.
  await app.evaluate(() => {
    HTMLAnchorElement.prototype.click = function () {
      document.title = this.href;
    };
  });
  await row(app, "Contact our hotline").click();
  await expect(app).toHaveTitle(/^tel:\d+$/);
  await row(app, "Contact our Service Email").click();
  await expect(app).toHaveTitle("mailto:service.my%40tavik.example");
  await row(app, "Dealer Locator").click();
  await expect(app.locator("iframe")).toHaveAttribute("src", /\/site\/dealers\?country=MY$/);
});

test("a member in Brazil comes back from the channels to the menu", async ({ app }) => {
  await logInAs(app, "bruna");
  // The home page first shows the pop-ups for an incomplete profile and a campaign.
  for (const name of ["Update later", "Close"]) await app.getByRole("button", { name }).click();
  await openTab(app, "More");
  await expect(rows(app)).toHaveText(containing([...everywhere, "My Points"]));
  await row(app, "Follow us").click();
  await expect(row(app, "Contact our hotline")).toBeVisible();
  await expect(row(app, "Dealer Locator")).toHaveCount(0);
  await row(app, "Back").click();
  await expect(row(app, "My Points")).toBeVisible();
});

test("a member in China also checks and sends in tools", async ({ app }) => {
  await logInAs(app, "mei");
  await openTab(app, "More");
  await expect(rows(app)).toHaveText(
    containing([...everywhere, "Review Center", "Anti fake", "repair"]),
  );
  await row(app, "Online Repair Service").click();
  await expect(row(app, "Anti fake")).toHaveCount(0);
  await pressBack(app);
  await expect(row(app, "Anti fake")).toBeVisible();
});
