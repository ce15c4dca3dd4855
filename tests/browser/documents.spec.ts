/*
 * Checks how documents and pictures are shown: the warranty terms after a registration, a long
 * document, and the pages after the sale in China. Drawn pages are canvases, so the tests judge
 * them by their pixels, their size on screen and the width of their bitmaps instead of by text.
 * Missing files and made-up documents come from scripted replies and routes, which have to be in
 * place before the document is opened.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { logInAs, pressBack, scriptReply } from "./steps/desk";
import { openTab } from "./steps/home";
import { fillPurchase, openForm, scanFromHome } from "./steps/registration";

const terms = (app: Page) => app.getByRole("link", { name: "warranty terms and conditions" });

/** The share of the current page that is not white. */
const ink = (app: Page) =>
  app.locator("canvas").evaluate((canvas: HTMLCanvasElement) => {
    const { data } = canvas.getContext("2d")!.getImageData(0, 0, canvas.width, canvas.height);
    // Each pixel takes four values, red first, so the indexes 0, 4, 8 and so on are the reds.
    // White has a red of 255 and isn't counted; black print is. The result is a number of pixels.
    return data.filter((value, at) => at % 4 === 0 && value < 200).length;
  });

test("the registration of a heavy-duty tool opens its warranty terms, or an empty page when they are lost", async ({
  app,
  backend,
}) => {
  // Emptied before the login, so that the member starts without tools and the scanned one is new.
  backend.world.ownedTools = [];
  await logInAs(app, "arjun");
  await scanFromHome(app, "3611J20040401000088MYPx7Kq");
  await openForm(app);
  await fillPurchase(app);
  await app.getByRole("button", { name: "Next" }).click();
  await app.getByRole("link", { name: "Skip" }).click();
  await app.getByRole("dialog").getByRole("button", { name: "Next" }).click();
  const rewards = app.getByRole("dialog").filter({ hasText: "You have earned" });
  await rewards.getByRole("button", { name: "Close" }).click();

  await terms(app).click();
  await expect.poll(() => ink(app)).toBeGreaterThan(1000);
  const page = app.locator("canvas").first();
  // The width is polled because it may take a moment to settle. A double tap enlarges the page
  // from 375 to 2.5 * 375 = 937.5, and the next one takes it back.
  const isWide = (width: number) =>
    expect.poll(async () => (await page.boundingBox())?.width).toBe(width);
  await page.dblclick();
  await isWide(2.5 * 375);
  await page.dblclick();
  await isWide(375);
  await pressBack(app);

  const attributes = "/api/masterdata-service/external/sys/COUNTRY_ATTRIBUTE/IN/byTypeAndCountry";
  // The next visit gets an address where the terms can't be had. The page must still open under
  // its title, with neither a canvas nor an endless progress bar.
  const lost = [{ code: "Heavy Duty", value: `${backend.url}/pictures/lost.pdf` }];
  await scriptReply(app, { method: "GET", path: attributes, body: { data: lost } });
  await terms(app).click();
  await expect(terms(app)).toBeHidden();
  await expect(app.getByText("warranty terms and conditions").last()).toBeVisible();
  await expect(app.getByRole("progressbar")).toHaveCount(0);
  await expect(app.locator("canvas")).toHaveCount(0);
  await app.getByRole("button", { name: "Back" }).last().click();
  await expect(terms(app)).toBeVisible();
});

/** A document of white pages. Readers find its parts by themselves, as it has no table of them. */
const whitePages = (count: number) => {
  // Objects 1 and 2 are the catalog and the page tree, so the pages are numbered from 3. A count
  // of 2 gives the ids 3 and 4, and Kids becomes "3 0 R 4 0 R".
  const pages = Array.from({ length: count }, (_, at) => at + 3);
  return [
    "%PDF-1.4",
    "1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj",
    `2 0 obj <</Type/Pages/Count ${count}/Kids[${pages.map((id) => `${id} 0 R`).join(" ")}]>> endobj`,
    ...pages.map((id) => `${id} 0 obj <</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]>> endobj`),
    "trailer <</Root 1 0 R>>",
  ].join("\n");
};

test("a long document holds only the pages in sight, and draws them again on the way back", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await app.route("**/long.pdf", (route) => route.fulfill({ body: whitePages(12) }));
  await app.evaluate(async () => {
    const { navigation } = await window.desk.toolsEnvironment();
    navigation.openHostPage("pdfWebview", { url: `${location.origin}/long.pdf` });
  });
  const pages = app.locator("canvas");
  // A canvas counts as drawn while its bitmap is 750 wide; pages out of sight keep their canvas
  // with another width. The index goes up by one, so the first page is reported as 1.
  const drawn = () =>
    pages.evaluateAll((all: HTMLCanvasElement[]) =>
      all.flatMap(({ width }, at) => (width === 750 ? [at + 1] : [])),
    );
  await expect.poll(drawn).toEqual([1, 2, 3]);
  await pages.last().scrollIntoViewIfNeeded();
  // Pages 1 to 3 have to be given up by now, not just joined by the last three, or the memory in
  // use would grow with the length of the document.
  await expect.poll(drawn).toEqual([10, 11, 12]);
  await pages.first().scrollIntoViewIfNeeded();
  await expect.poll(drawn).toEqual([1, 2, 3]);
});

test.describe("in China", () => {
  test.use({ member: "mei" });

  test("the pages after the sale dial, and show their pictures from near", async ({ app }) => {
    // Calls of click() on a link now write its address into the title, where the tests can read
    // it, and nothing is opened or dialled. The change lives in the loaded page, so a reload would
    // undo it.
    await app.evaluate(() => {
      HTMLAnchorElement.prototype.click = function () {
        document.title = this.href;
      };
    });
    const viewer = app.getByRole("dialog");
    await openTab(app, "More");
    await app.getByRole("button", { name: "Anti fake" }).click();
    await app.getByRole("link", { name: "我要查询真伪" }).click();
    await expect(app).toHaveTitle(/\/site\/anti-fake$/);
    await app.getByRole("img", { name: "印刷说明：2" }).click();
    await expect(viewer.getByText("2 / 2")).toBeVisible();
    await pressBack(app);
    // The viewer is still open after the step back above, and its own Back button is what closes
    // it.
    await viewer.getByRole("button", { name: "Previous" }).click();
    await expect(viewer.getByText("1 / 2")).toBeVisible();
    await viewer.getByRole("button", { name: "Back" }).click();
    await expect(viewer).toBeHidden();

    await pressBack(app);
    await app.getByRole("button", { name: "repair", exact: true }).click();
    // The dialler gets the number without the menu options that follow it.
    await app.getByRole("link", { name: /-3-2$/ }).click();
    await expect(app).toHaveTitle("tel:400-000-0103");
  });
});
