import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { logInAs, pressBack } from "./steps/desk";
import { registerTools, tile, tiles } from "./steps/home";

const menu = (app: Page) => app.getByRole("button", { name: "Manually register tool" });

/** Matches the tiles in their order, from the top left to the bottom right. */
const inOrder = (...last: string[]) =>
  ["My Tools", "Coupon", "Messages", "Hot deals", "Product catalog", ...last, "Referral"].map(
    (name) => new RegExp(`${name}$`, "i"),
  );
const usual = inOrder("Review Center", "My Points", "Redemption Center");

for (const { country, member, expected, byHand } of [
  {
    country: "IN",
    member: "arjun",
    expected: inOrder("Review Center", "My Points", "My wallet"),
    byHand: 1,
  },
  {
    country: "BR",
    member: "bruna",
    expected: inOrder("Tools for you", "Review Center", "Redemption Center"),
    byHand: 1,
  },
  { country: "MY", member: "amir", expected: usual, byHand: 1 },
  { country: "TW", member: "lin", expected: usual, byHand: 0 },
  { country: "KE", member: "wanjiru", expected: usual, byHand: 1 },
]) {
  test(`a member in ${country} finds the areas that are open there`, async ({ app }) => {
    await logInAs(app, member);
    await expect(tiles(app)).toHaveText(expected);
    await expect(menu(app)).toHaveCount(byHand);
  });
}

test("a member in China also sees balances and grade", async ({ app }) => {
  await logInAs(app, "mei");
  await expect(tiles(app)).toHaveText(inOrder("Review Center", "My Points", "My wallet"));
  await expect(menu(app)).toHaveCount(0);
  await expect(app.getByText("Silver")).toBeVisible();
});

test("the home page works before its calls are answered, and when all of them fail", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await expect(tile(app, "Messages")).toContainText("3");

  for (const noAnswer of [
    () => new Promise<void>(() => undefined),
    (route: { abort(): Promise<void> }) => route.abort(),
  ]) {
    await app.unrouteAll();
    await app.route("**/api/**", noAnswer);
    await app.reload();
    // The last known value stays.
    await expect(tile(app, "Messages")).toContainText("3");
    await tile(app, "My Points").click();
    await expect(registerTools(app)).toBeHidden();
    await pressBack(app);
    await menu(app).click();
    await app.getByRole("menuitem", { name: "Manually register tool" }).click();
    await expect(app.getByText("Fill in the following")).toBeVisible();
    await pressBack(app);
    await expect(registerTools(app)).toBeVisible();
    await expect(app.getByRole("dialog")).toHaveCount(0);
  }
});

test("two quick presses open one page, and the first one after a return opens the next", async ({
  app,
}) => {
  await logInAs(app, "amir");
  const camera = app.getByText("Please scan the QR code");
  await registerTools(app).dblclick();
  await expect(camera).toBeVisible();
  await pressBack(app);
  await expect(camera).toBeHidden();
  await app.getByRole("button", { name: "Points for every tool" }).click();
  await expect(registerTools(app)).toBeHidden();
});

test("members read their banners, and learn which areas are still closed", async ({
  app,
  backend,
}) => {
  const disabled = backend.world.customParameters;
  disabled.push({ country: "MY", key: "CONSUMER_DISABLED_FEATURES_CORPORATE", value: "hotDeal" });
  await logInAs(app, "amir");
  await tile(app, "Hot deals").click();
  await expect(app.getByRole("status")).toHaveText(/Coming\s+Soon!/);

  await app.getByRole("button", { name: "Points for every tool" }).click();
  await expect(registerTools(app)).toBeHidden();
  await pressBack(app);

  // The focus moves into the menu, and back.
  await menu(app).press("Enter");
  await app.getByRole("menuitem").first().waitFor();
  await app.keyboard.press("Tab");
  await expect(app.getByRole("dialog").locator(":focus")).toBeVisible();
  await pressBack(app);
  await expect(menu(app)).toBeFocused();

  await app.getByRole("tab", { name: "Settings" }).click();
  await expect(registerTools(app)).toBeHidden();
  await pressBack(app);
  await expect(registerTools(app)).toBeVisible();
  await pressBack(app);
  await expect(app.getByText("Press back again to exit the app")).toBeVisible();
});

test("the focus moves to the title of a new page, and back on return", async ({ app }) => {
  await logInAs(app, "amir");
  const messages = tile(app, "Messages");
  await messages.press("Enter");
  const title = app.getByRole("heading", { name: "Message" }).first();
  await expect(title).toBeFocused();
  await expect(app).toHaveTitle(/^Messages? – Tradeloom$/);
  await pressBack(app);
  await expect(messages).toBeFocused();
  await expect(app).toHaveTitle("Home – Tradeloom");

  // Also for those who don't wait for the page.
  await app.route("**/campaign/hot/pageable", () => new Promise<void>(() => undefined));
  const deals = tile(app, "Hot deals");
  await deals.press("Enter");
  await expect(app.getByRole("progressbar")).toBeVisible();
  await pressBack(app);
  await expect(deals).toBeFocused();
});
