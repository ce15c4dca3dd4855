import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { backendCalls, failCalls, holdReply, pressBack, scriptReply } from "./steps/desk";
import { tile } from "./steps/home";
import { action, declineRating } from "./steps/myTools";
import { scroll } from "./steps/touch";

const service = "/api/product-service/productRating";
const listCall = { method: "POST", path: `${service}/productList` };
const likeCall = { method: "PUT", path: `${service}/addPraiseNumAndHistory` };
const videosCall = { path: "/api/product-service/product/getvideo" };
const unforeseen = "An unforeseen error has occurred";

const tab = (app: Page, name: string) => app.getByRole("tab", { name, exact: true });
const shown = (app: Page, text: string | RegExp) =>
  app.getByText(text, { exact: true }).filter({ visible: true });

/** The requests for lists of products, whose contents depend on the member's country. */
const listsAsked = async (app: Page) =>
  (await backendCalls(app)).filter(({ path }) => path === listCall.path).map(({ body }) => body);

const openCatalogue = (app: Page) => tile(app, "PRODUCT CATALOG").click();

async function openSearch(app: Page) {
  await button(app, "Segment/Product Name/Baretool").click();
  await app.getByRole("search").getByRole("textbox").waitFor();
}

async function search(app: Page, typed: string, name: string) {
  await openSearch(app);
  await app.getByRole("search").getByRole("textbox").fill(typed);
  await app.getByRole("dialog").getByRole("button", { name, exact: true }).click();
}

test.describe("a member", () => {
  test.use({ member: "amir" });

  test("finds products by tab, in the drawer and by name, number or segment", async ({ app }) => {
    await openCatalogue(app);
    await expect(shown(app, "Combi Drill CMB 18V-90 C")).toBeVisible();
    await expect(shown(app, "25 Review(s)")).toBeVisible();
    await expect(shown(app, /299/)).toBeHidden();
    const hot = app.waitForResponse(`**${listCall.path}`);
    await tab(app, "Hot").click();
    await tab(app, "Hot").click();
    // The request for the next list could overtake this one.
    await hot;
    await app.getByRole("button", { name: "More" }).click();
    await app.getByRole("radio").last().click();
    await expect(tab(app, "drill bits")).toHaveAttribute("aria-selected", "true");
    await expect(shown(app, "Drill Bit Set DBS 25")).toBeVisible();
    await expect(shown(app, "No more")).toBeVisible();

    // On return the search is unchanged, except for the text that "Cancel" has cleared.
    await search(app, "HAMMER", "Rotary hammers");
    await expect(app.getByRole("tab")).toHaveText(["Rotary hammers"]);
    await expect(shown(app, "Rotary Hammer RTH 18V-40 C")).toBeVisible();
    await openSearch(app);
    await expect(app.getByRole("search").getByRole("textbox")).toHaveValue("HAMMER");
    await app.getByRole("button", { name: "Cancel" }).last().click();
    await search(app, "3601JH", "3601JH6E15");
    await expect(shown(app, "Angle Grinder ANX 18V-15 SC")).toBeVisible();

    // The order of closing: the sheet, the search, the page.
    await openSearch(app);
    await pressBack(app);
    await expect(app.getByRole("tab")).toHaveText(["3601JH6E15"]);
    await pressBack(app);
    await expect(tab(app, "drill bits")).toHaveAttribute("aria-selected", "true");
    await expect(shown(app, "Drill Bit Set DBS 25")).toBeVisible();
    const whole = { perPage: 10_000, country: "MY" };
    expect(await listsAsked(app)).toEqual([
      { ...whole, segmentName: "" },
      { ...whole, hot: "Y" },
      { ...whole, segmentName: "drill bits" },
      { ...whole, searchName: "Rotary hammers" },
      { ...whole, searchName: "3601JH6E15" },
      { ...whole, segmentName: "drill bits" },
    ]);
    await pressBack(app);
    await expect(app.getByRole("button", { name: "REGISTER TOOLS" })).toBeVisible();
  });

  test("sees the products of the last tab that loaded, whatever comes late or fails", async ({
    app,
  }) => {
    await scriptReply(app, { method: "GET", path: `${service}/*/getRoughSegment`, status: 500 });
    await openCatalogue(app);
    await expect(app.getByRole("tab")).toHaveText([/All Products/, /Hot/]);
    await expect(shown(app, "Combi Drill CMB 18V-90 C")).toBeVisible();
    await expect(app.getByRole("status")).toBeEmpty();
    await pressBack(app);

    await openCatalogue(app);
    const late = await holdReply(app, listCall);
    await tab(app, "BATTERY").click();
    await late.asked;
    await tab(app, "CHARGER").click();
    await expect(shown(app, "Charger 18V-40")).toBeVisible();
    await late.arrive();
    await scriptReply(app, { ...listCall, status: 500 });
    await tab(app, "Grinders").click();
    await expect(app.getByRole("status")).toHaveText(unforeseen);
    await expect(tab(app, "CHARGER")).toHaveAttribute("aria-selected", "true");
    await expect(shown(app, "Charger 18V-40")).toBeVisible();
    await expect(app.getByRole("progressbar")).toBeHidden();
  });

  test("searches again for names that failed, and learns when there are none", async ({ app }) => {
    const namesCall = { path: `${service}/*/getProductNameAndSegmentName` };
    const mend = await failCalls(app, namesCall);
    await openCatalogue(app);
    await expect(shown(app, "Combi Drill CMB 18V-90 C")).toBeVisible();
    await openSearch(app);
    await expect(shown(app, unforeseen).last()).toBeVisible();
    await pressBack(app);
    await mend();
    const late = await holdReply(app, namesCall);
    await openSearch(app);
    await late.asked;
    await app.getByRole("search").getByRole("textbox").fill("3601JH");
    await expect(app.getByRole("dialog").getByRole("progressbar")).toBeVisible();
    await late.arrive();
    await expect(app.getByRole("dialog").getByRole("button", { name: "3601JH6E15" })).toBeVisible();
    await app.getByRole("search").getByRole("textbox").fill("No such tool");
    await expect(shown(app, "No results").last()).toBeVisible();
  });

  test("reads a product's details and sees its videos, if there are any", async ({ app }) => {
    await openCatalogue(app);
    await action(app, "Details").dblclick();
    await expect(shown(app, "Chuck")).toBeVisible();
    await pressBack(app);

    const late = await holdReply(app, videosCall);
    await action(app, "Video").click();
    await late.asked;
    await openSearch(app);
    await late.arrive();
    await pressBack(app);
    await expect(tab(app, "All Products")).toBeVisible();

    const later = await holdReply(app, videosCall);
    await action(app, "Video").click();
    await later.asked;
    await tab(app, "drill bits").click();
    await expect(shown(app, "Drill Bit Set DBS 25")).toBeVisible();
    await later.arrive();
    await action(app, "Video").click();
    await expect(app.getByRole("status")).toHaveText("There is no video for this product");
    await action(app, "Product Review").click();
    await expect(app.getByRole("status")).toHaveText("No reviews for this product");

    await tab(app, "Hot").click();
    await action(app, "Video").click();
    const page = app.frameLocator("iframe");
    await expect(page.getByText("How to change a drill bit")).toBeVisible();
    await expect(app.getByRole("progressbar")).toBeHidden();
    await expect(app.locator("iframe")).toHaveAttribute("src", /video\?4059952\d+&en$/);
    await pressBack(app);

    await scriptReply(app, { method: "GET", path: "/api/user-service/video", status: 503 });
    await action(app, "Video").click();
    await expect(app.getByRole("status")).toHaveText(unforeseen);
    await expect(page.getByText("This page is not available")).toBeVisible();
    await expect(app.getByRole("progressbar")).toBeHidden();
    await app.getByRole("button", { name: "Try again" }).click();
    await expect(page.getByText("How to change a drill bit")).toBeVisible();
  });

  test("reads all reviews of a product, and likes each of them once", async ({ app }) => {
    await openCatalogue(app);
    await action(app, "Product Review").click();
    const like = app.getByRole("checkbox").filter({ visible: true });
    await expect(like).toHaveCount(10);
    await action(app, "Show All").click();
    await expect(shown(app, /^Thank you for the photos!/)).toBeVisible();

    const reply = await holdReply(app, likeCall);
    await like.first().click();
    await like.nth(1).click();
    await expect(app.getByRole("status")).toHaveText("Your operation is too frequent.");
    await expect(like.first()).not.toBeChecked();
    await reply.arrive();
    await expect(like.first()).toBeChecked();
    await expect(like.first().locator("..")).toHaveText(/1$/);
    await expect(app.getByRole("status")).toBeEmpty();
    // A double tap counts once, even if the reply comes between the taps.
    await like.first().dblclick();
    await expect(app.getByRole("status")).toHaveText("Your operation is too frequent.");
    await expect(like.first()).not.toBeChecked();
    await expect(app.getByRole("status")).toBeEmpty();

    await scriptReply(app, { ...likeCall, status: 500 });
    await like.first().click();
    await expect(app.getByRole("status")).toHaveText("Like failed.");
    await expect(like.first()).not.toBeChecked();
    const likes = (await backendCalls(app)).filter(({ path }) => path === likeCall.path);
    expect(likes).toHaveLength(3);

    while (!(await shown(app, "No more").isVisible())) await scroll(like.last());
    await expect(like).toHaveCount(25);
  });
});

test.describe("a member in no hurry", () => {
  test.use({ member: "amir", ownClock: true });

  test("waits ten seconds for the segments, and gets them when they come", async ({ app }) => {
    const segments = await holdReply(app, { path: `${service}/*/getRoughSegment` });
    await openCatalogue(app);
    await segments.asked;
    await app.clock.runFor(10_000);
    await expect(shown(app, "Combi Drill CMB 18V-90 C")).toBeVisible();
    await segments.arrive();
    await tab(app, "drill bits").click();
    await expect(shown(app, "Drill Bit Set DBS 25")).toBeVisible();
  });
});

test.describe("a member with reviews of their own", () => {
  test.use({ member: "faisal" });

  test("goes on to those of others, to all products and to the reviews of another one", async ({
    app,
  }) => {
    await declineRating(app);
    await tile(app, "Review Center").click();
    await tab(app, "Reviewed").click();
    await action(app, "See all reviews").click();
    await expect(shown(app, "25 Review(s)")).toBeVisible();
    await action(app, "Check all products").click();
    await tab(app, "Grinders").click();
    await expect(shown(app, "5 Review(s)")).toBeVisible();
    await action(app, "Product Review").click();
    await expect(app.getByRole("checkbox")).toHaveCount(5);
    await expect(shown(app, "Angle Grinder ANX 18V-15 SC")).toBeVisible();
    await expect(shown(app, "Check all products")).toBeHidden();
    await pressBack(app);
    await expect(tab(app, "Reviewed")).toBeVisible();
  });
});

test.describe("a member in Kenya", () => {
  test.use({ member: "wanjiru" });

  test("sees what products cost, where that is known", async ({ app }) => {
    await openCatalogue(app);
    await expect(shown(app, "1,490.00 KES")).toBeVisible();
    await tab(app, "drill bits").click();
    await expect(shown(app, "Drill Bit Set DBS 25")).toBeVisible();
    await expect(shown(app, /KES/)).toBeHidden();
  });
});
