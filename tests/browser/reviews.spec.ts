/*
 * Follows tool reviews in a browser: a kit reviewed on one page after its registration, single
 * reviews from the Review Center, and a second review added to an earlier one. The helpers find
 * the controls, add photos through the file chooser and read from the backend's log which reviews
 * were sent. Most of the cases turn on timing, so a reply is failed, held or lost before the press
 * that causes the call. A held reply is used in three steps: wait until it is asked for, act, then
 * let it arrive.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { backendCalls, holdReply, logInAs, loseReply, pressBack, scriptReply } from "./steps/desk";
import { tile } from "./steps/home";
import { declineRating } from "./steps/myTools";
import { codes, fillPurchase, openForm, scanFromHome } from "./steps/registration";
import { scroll } from "./steps/touch";

const upload = { method: "POST", path: "/api/product-service/blob/banner/base64File" };
const save = { method: "POST", path: "/api/product-service/productRating/saveRating" };

/**
 * The order matters: the tests take slices of this list, and one photo is later deleted by its
 * position.
 */
const banners = ["points", "friends", "warranty"].map(
  (name) => `stand-in/backend/pictures/banners/${name}.jpg`,
);

const submit = (app: Page) => app.getByRole("button", { name: "Submit" });
const told = (app: Page) => app.getByRole("status");
const thanks = (app: Page) => app.getByText("Thank you for your review!");
const star = (app: Page, count: number) => app.getByRole("radio", { name: String(count) });

async function addPhotos(app: Page, files: string[]) {
  // The listener has to be there before the press on the album opens the chooser, so the promise
  // is kept and awaited only afterwards.
  const chooser = app.waitForEvent("filechooser");
  await app.getByRole("button", { name: "Add Image" }).click();
  await app.getByRole("button", { name: "Choose from album" }).click();
  await (await chooser).setFiles(files);
}

/** Sorted by tool: reviews that are sent together arrive in any order. */
const savedReviews = async (app: Page) =>
  (await backendCalls(app))
    .filter(({ path }) => path === save.path)
    .map(({ body }) => body as { productId: number })
    .sort((one, other) => one.productId - other.productId);

async function openReviewCentre(app: Page) {
  await declineRating(app);
  await tile(app, "Review Center").click();
  // Any count will do. The wait makes sure that the page is open before a test goes on.
  await expect(app.getByRole("tab", { name: /^To Review\(\d+\)$/ })).toBeVisible();
}

test("a kit is reviewed on one page, each tool once, whatever becomes of the replies", async ({
  app,
  backend,
}) => {
  await logInAs(app, "amir");
  await scanFromHome(app, codes.combiDrill);
  await openForm(app);
  await fillPurchase(app);
  await app.getByRole("button", { name: "Register All" }).click();
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await app.getByRole("link", { name: "Skip" }).click();
  await app.getByRole("dialog").getByRole("button", { name: "OK" }).click();
  await app.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await app.getByRole("button", { name: "Complete & Review" }).click();

  // The first card is open. One of its photos fails at first, and one is removed again.
  await scriptReply(app, { ...upload, status: 500 });
  await addPhotos(app, banners.slice(0, 1));
  await expect(told(app)).toHaveText("Upload image failed!");
  // The photo that failed still counts, so this second one brings 2/6 and not 1/6.
  await addPhotos(app, banners.slice(1, 2));
  await expect(app.getByText("2/6")).toBeVisible();
  await addPhotos(app, banners.slice(2));
  await expect(app.getByText("3/6")).toBeVisible();
  // Counting starts at 0, so this takes away the second photo and leaves the first and the third.
  await app.getByRole("button", { name: "Delete" }).nth(1).click();
  await expect(app.getByText("2/6")).toBeVisible();
  await app.getByRole("textbox").fill("Light and strong.");

  const toggles = app.getByRole("button", { name: "My Review" });
  // Closes the open card before the next one opens. The star and the text box are looked up on the
  // whole page, so two open cards would make them ambiguous.
  await toggles.nth(0).click();
  await toggles.nth(1).click();
  await star(app, 3).click();
  await toggles.nth(1).click();
  await submit(app).click();
  await expect(told(app)).toHaveText(/less than 5 stars/);
  // One card with 3 stars and no text holds back the whole page: the reviews of the other tools
  // are not sent either.
  expect(await savedReviews(app)).toHaveLength(0);

  await expect(app.getByText("Average")).toBeHidden();
  await toggles.nth(1).click();
  await app.getByRole("textbox").fill("Heavy.");
  await loseReply(app, save);
  // One of three saves loses its reply, so two cards report success and one keeps its button. The
  // next press has to finish that one without sending the others again.
  await submit(app).dblclick();
  await expect(app.getByLabel("Submitted Successfully")).toHaveCount(2);
  await expect(toggles).toHaveCount(1);
  await submit(app).click();
  await expect(thanks(app)).toBeVisible();
  await expect(told(app).filter({ hasText: "earned" })).toHaveText(/You've earned 20 points/);
  const kept = backend.world.files.slice(-2).map(({ name }) => `${backend.url}/files/${name}`);
  // The lengths must match as well, so a tool reviewed twice would fail here. The last entry was
  // never touched, which shows that 5 stars and no text are the starting values.
  expect(await savedReviews(app)).toMatchObject([
    { firstRating: 5, overallComments: "Light and strong.", imgs: kept },
    { firstRating: 3, overallComments: "Heavy.", imgs: [] },
    { firstRating: 5, overallComments: "", imgs: [] },
  ]);

  await app.getByRole("button", { name: "Check my review" }).click();
  await expect(app.getByRole("tab", { name: "Reviewed", selected: true })).toBeVisible();
  await expect(app.getByText("Light and strong.")).toBeVisible();
});

test.describe("in Morocco", () => {
  test.use({ member: "nadia" });

  test("back ends neither the upload nor the review, and after a failure what was typed stays", async ({
    app,
  }) => {
    await openReviewCentre(app);
    // The exact name keeps out other buttons that merely contain the word.
    await app.getByRole("button", { name: "Review", exact: true }).first().dblclick();
    await star(app, 4).click();
    await app.getByRole("textbox").fill("Goes through oak.");
    await addPhotos(app, banners);
    await expect(app.getByText("3/6")).toBeVisible();

    // The photos were added before this, yet the upload is caught here: on this page it starts
    // only with Submit, unlike on the page for a kit.
    const photo = await holdReply(app, upload);
    await scriptReply(app, { ...save, status: 500 });
    await submit(app).click();
    await photo.asked;
    // Pressed while the upload is under way. The error that follows comes from the save, which
    // proves that the work went on after it.
    await pressBack(app);
    await photo.arrive();
    await expect(told(app)).toHaveText("An unforeseen error has occurred");
    await expect(app.getByRole("textbox")).toHaveValue("Goes through oak.");
    await expect(app.getByText("3/6")).toBeVisible();

    const review = await holdReply(app, save);
    await submit(app).dblclick();
    await review.asked;
    await pressBack(app);
    await review.arrive();
    await expect(thanks(app)).toBeVisible();
    // The refused save is logged too: one call from the first press and one from the double press.
    // A third would mean that the second click got through.
    expect(await savedReviews(app)).toHaveLength(2);

    // Only new points are announced.
    const points = told(app).filter({ hasText: "You've earned 10 points." });
    await expect(points).toBeVisible();
    // The message has to be gone before the next review, or the count of 1 below could be met by
    // the old one.
    await expect(points).toBeHidden();
    await app.getByRole("button", { name: "Review more" }).click();
    await expect(app.getByRole("tab", { name: "To Review(1)" })).toBeVisible();
    // Back from the list returns to the thanks, not to the form that was already sent.
    await pressBack(app);
    await expect(thanks(app)).toBeVisible();
    await app.getByRole("button", { name: "Review more" }).click();
    await app.getByRole("button", { name: "Review", exact: true }).click();
    await submit(app).click();
    await expect(points).toHaveCount(1);
    await pressBack(app);
    await expect(tile(app, "Review Center")).toBeVisible();
  });

  test("25 reviews are read to the end, with their photos and the maker's answers", async ({
    app,
  }) => {
    await openReviewCentre(app);
    // Delays the list of one tab until the other is open. When it arrives late, its entries must
    // not appear under "To Review".
    const late = await holdReply(app, { path: "/api/product-service/productRating/reviewList" });
    await app.getByRole("tab", { name: "Reviewed" }).click();
    await late.asked;
    await app.getByRole("tab", { name: "To Review" }).click();
    await expect(app.getByText("SN:309000202")).toBeVisible();
    await late.arrive();
    await expect(app.getByText("Initial Review")).toHaveCount(0);

    await app.getByRole("tab", { name: "Reviewed" }).click();
    const answer = app.getByText("Thank you for the five stars!");
    const unfold = app.getByRole("button", { name: "Show All" });
    await unfold.nth(0).click();
    await app.getByRole("button", { name: "4 / 4" }).click();
    await expect(app.getByRole("dialog").getByText("4 / 4")).toBeVisible();
    // Back must close only the enlarged photo and leave the list in place, since the next steps go
    // on there.
    await pressBack(app);
    await expect(app.getByRole("dialog")).toHaveCount(0);
    await expect(answer).toBeHidden();
    await unfold.nth(0).click();
    await expect(answer).toBeVisible();

    const end = app.getByText("No more");
    // isVisible answers at once without waiting, so the list is scrolled again and again until its
    // end shows. The last entry is looked up anew each round, as the list grows meanwhile.
    while (!(await end.isVisible())) await scroll(app.getByText("Initial Review").last());
    await expect(app.getByText("SN:309000045")).toBeVisible();
  });
});

test("in Brazil reviews go without photos, and a second one follows the first", async ({
  app,
  backend,
}) => {
  // One of them would open a pop-up of its own on the home page.
  backend.world.campaigns = [];
  await logInAs(app, "thiago");
  await openReviewCentre(app);
  await app.getByRole("tab", { name: "Reviewed" }).click();
  await app.getByRole("button", { name: "Review again" }).first().click();
  await expect(app.getByPlaceholder(/used the product for a while/)).toBeVisible();
  // An absent button proves something only once the page is there, which the placeholder checked
  // before it ensures.
  await expect(app.getByRole("button", { name: "Add Image" })).toHaveCount(0);
  await app.getByRole("textbox").fill("Still light.");
  await loseReply(app, { path: "/api/product-service/productRating/saveSupplementRating" });
  await submit(app).click();
  await expect(told(app)).not.toBeEmpty();
  // Sent again without typing: the text must have outlived the lost reply.
  await submit(app).click();
  await expect(thanks(app)).toBeVisible();
  await app.getByRole("button", { name: "Check my review" }).click();
  // The first entry has had its second review already.
  await app.getByRole("button", { name: "Show All" }).nth(1).click();
  await expect(app.getByText("Still light.")).toBeVisible();
});
