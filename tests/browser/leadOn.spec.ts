import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { holdReply, pressBack, scriptReply, tapNotification } from "./steps/desk";
import { openPage } from "./steps/home";
import {
  addPdf,
  codes,
  fillPurchase,
  kitRegister,
  openForm,
  scan,
  scanFromHome,
} from "./steps/registration";

test.use({ member: "amir" });

const codeCheck = { path: "/api/product-service/validate/qrCode" };

/** Opens the inbox while the answer to a press is under way, which must not cover it. */
async function openInboxMeanwhile(
  app: Page,
  awaited: Parameters<typeof holdReply>[1],
  press: () => Promise<void>,
) {
  const reply = await holdReply(app, awaited);
  await press();
  await reply.asked;
  await tapNotification(app);
  await reply.arrive();
  await expect(app.getByRole("heading", { name: "Message", exact: true })).toBeVisible();
}

test("a refused scan waits for a member who reads messages, and is over for one who goes home", async ({
  app,
}) => {
  const boxCheck = { path: "/api/product-service/validate/qrCodeBox", status: 500 };
  for (const [code, check, reason] of [
    [codes.owned, codeCheck, "this tool has been registered by others"],
    [`06019K7100${codes.combiDrill}`, boxCheck, "An unforeseen error has occurred"],
  ] as const) {
    await openInboxMeanwhile(app, check, () => scanFromHome(app, code));
    await openPage(app, "HomePage");
    await openInboxMeanwhile(app, check, () => scanFromHome(app, code));
    await pressBack(app);
    await expect(app.getByText(reason)).toBeVisible();
    await pressBack(app);
  }
});

test("every step from the form to the review waits for a member who reads messages", async ({
  app,
}) => {
  await scanFromHome(app, codes.drillDriver);
  await openForm(app);
  await fillPurchase(app);
  const next = () => app.getByRole("button", { name: "Next" }).click();
  await scriptReply(app, { ...kitRegister, status: 500 });
  await openInboxMeanwhile(app, kitRegister, next);
  await pressBack(app);
  await expect(app.getByText("An unforeseen error has occurred")).toBeVisible();
  await pressBack(app);
  await openInboxMeanwhile(app, kitRegister, next);
  await pressBack(app);
  await expect(app.getByRole("heading", { name: "Please upload invoice here" })).toBeVisible();

  await addPdf(app);
  await openInboxMeanwhile(app, { path: "/api/product-service/product/receipt" }, next);
  await pressBack(app);
  await app.getByRole("dialog").getByRole("button", { name: "Close" }).click();

  await app.getByRole("button", { name: /Same Purchase/ }).click();
  await openInboxMeanwhile(app, codeCheck, () => scan(app, codes.owned));
  await pressBack(app);
  await expect(app.getByText("this tool has been registered by others")).toBeVisible();
  await pressBack(app);

  await app.getByRole("button", { name: "Complete & Review" }).click();
  const review = { path: "/api/product-service/productRating/saveRating" };
  await openInboxMeanwhile(app, review, () => app.getByRole("button", { name: "Submit" }).click());
  await pressBack(app);
  await expect(app.getByText("Thank you for your review!")).toBeVisible();
});
