import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { holdReply, logInAs, pressBack, scriptReply } from "./steps/desk";
import { openPage, registerTools, tile } from "./steps/home";
import { action } from "./steps/myTools";
import {
  addPdf,
  codes,
  fillPurchase,
  openForm,
  registrationCalls,
  scan,
  scanFromHome,
} from "./steps/registration";

const upload = { method: "POST", path: "/api/product-service/blob/banner/base64File" };
const campaigns = {
  method: "GET",
  path: "/api/campaign-service/campaign/calculation/effectiveCampaign",
};
const receipt = { method: "POST", path: "/api/product-service/product/receipt" };

const next = (app: Page) => app.getByRole("button", { name: "Next" });
const invoicePage = (app: Page) => app.getByText("Please upload invoice here");

async function registerDrill(app: Page, seller?: string) {
  await scanFromHome(app, codes.drillDriver);
  await openForm(app);
  await fillPurchase(app, seller);
  await next(app).click();
  await expect(invoicePage(app)).toBeVisible();
}

async function addPicture(app: Page, file: string) {
  const chooser = app.waitForEvent("filechooser");
  await app.getByRole("button", { name: "Add image" }).click();
  await app.getByRole("button", { name: "Choose from album" }).click();
  await (await chooser).setFiles(file);
}

const rewards = (app: Page) => app.getByRole("dialog").filter({ hasText: "You have earned" });

async function closeRewards(app: Page) {
  await rewards(app).getByRole("button", { name: "Close" }).click();
  await expect(rewards(app)).toBeHidden();
}

const receipts = async (app: Page) =>
  (await registrationCalls(app)).filter(({ path }) => path === receipt.path);

test("two pictures and a PDF are the invoice of a whole kit, also when it needs a second try", async ({
  app,
  backend,
}) => {
  await logInAs(app, "amir");
  await scanFromHome(app, codes.combiDrill);
  await openForm(app);
  await fillPurchase(app);
  await app.getByRole("button", { name: "Register All" }).click();
  await scriptReply(app, { ...campaigns, status: 500 });
  const failure = await holdReply(app, campaigns);
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();

  // The campaigns' rewards failed to load with the page; a press loads them again.
  await failure.arrive();
  await expect(app.getByText("to activate your e-warranty.")).toBeVisible();
  await next(app).click();
  await expect(app.getByText("to activate your e-warranty and rewards")).toBeVisible();
  await app
    .getByRole("dialog")
    .filter({ hasText: "Please upload invoice" })
    .getByText("OK")
    .click();
  await addPicture(app, "assets/images/logo.png");
  await addPicture(app, "stand-in/backend/pictures/banners/points.jpg");
  await expect(app.getByRole("button", { name: "Add image" })).toBeHidden();
  await addPdf(app);
  await expect(app.getByRole("button", { name: "Add PDF" })).toBeHidden();

  // The upload fails for the drill, and works for the battery and the charger.
  await scriptReply(app, { ...receipt, status: 500 });
  await next(app).click();
  await expect(app.getByRole("status")).toHaveText("Upload image failed!");
  await next(app).dblclick();
  await expect(rewards(app).getByText("300 Points")).toBeVisible();
  await expect(rewards(app).getByText("50 Points", { exact: true })).toBeVisible();
  await closeRewards(app);
  await expect(app.getByText("Invoice uploaded, warranty activated!")).toHaveCount(3);

  const posted = (await receipts(app)).slice(3).map(({ body }) => body as { productId: number });
  const kit = backend.world.ownedTools.slice(-3);
  const files = backend.world.files.map(({ name }) => `${backend.url}/files/${name}`);
  // In the member's order. Uploads and receipts are sent side by side, so any can be the first to arrive.
  const mediaId = [".png", ".jpg", ".pdf"]
    .map((kind) => files.findLast((address) => address.endsWith(kind)))
    .join(",");
  expect(posted.sort((one, other) => one.productId - other.productId)).toEqual(
    kit.map(({ id }) => ({
      mediaId,
      userType: "CONSUMER",
      country: "MY",
      productId: id,
      uploadReceiptFrom: "CONSUMER_APP",
    })),
  );
  expect(kit.map(({ receiptImage }) => receiptImage)).toEqual([mediaId, mediaId, mediaId]);
});

test("the result leads home, and nothing leads back into a registration that is over", async ({
  app,
  backend,
}) => {
  backend.world.ownedTools = [];
  await logInAs(app, "arjun");
  await registerDrill(app);
  await app.getByRole("link", { name: "Skip" }).click();
  const warning = app.getByRole("dialog").filter({ hasText: "Without an invoice" });
  await warning.getByRole("button", { name: "Next" }).click();
  await closeRewards(app);
  await expect(app.getByText("Invoice not uploaded")).toBeVisible();
  await expect(app.getByRole("link", { name: "warranty terms and conditions" })).toBeVisible();

  // Begins to register another tool, and gives up.
  await app.getByRole("button", { name: /Different Purchase/ }).click();
  await expect(app.getByText("Congratulations!")).toBeHidden();
  await pressBack(app);
  await expect(app.getByText("Congratulations!")).toBeVisible();

  await app.getByRole("button", { name: "Back" }).click();
  await expect(registerTools(app)).toBeVisible();
  await pressBack(app);
  await expect(app.getByRole("status")).toHaveText(/again to exit/i);
  await expect(registerTools(app)).toBeVisible();

  // The invoice can still be added.
  await tile(app, "My Tools").click();
  await action(app, "Invoice").click();
  await addPdf(app);
  await next(app).click();
  await app.getByRole("dialog").getByRole("button", { name: "OK" }).click();
  const pending = app.getByRole("dialog").filter({ hasText: "75 INR" });
  await pending.getByRole("button", { name: "Close" }).click();
  await expect(app.getByText("Invoice uploaded, warranty activated!")).toBeVisible();
  await expect(app.getByRole("link", { name: "warranty terms and conditions" })).toBeHidden();
  await pressBack(app);
  await expect(action(app, "Invoice")).toBeVisible();
});

/** Registers a tool with its invoice, and scans another one of the same purchase. */
async function beginSamePurchase(app: Page) {
  await registerDrill(app);
  await addPdf(app);
  await next(app).click();
  await closeRewards(app);
  await app.getByRole("button", { name: /Same Purchase/ }).click();
  await scan(app, codes.rotaryHammer);
}

test("a further tool that is given up leaves the last one and its invoice as they were", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await registerDrill(app);
  await addPdf(app);
  await next(app).click();
  await closeRewards(app);
  await app.getByRole("button", { name: /Different Purchase/ }).click();
  await scan(app, codes.fullService);
  const terms = app.getByRole("dialog").filter({ hasText: "Terms and Conditions of Use" });
  await terms.getByRole("button", { name: "I agree" }).click();
  await expect(terms).toBeHidden();
  await pressBack(app);
  await expect(app.getByText("Invoice uploaded, warranty activated!")).toBeVisible();

  await app.getByRole("button", { name: /Same Purchase/ }).click();
  await scan(app, codes.rotaryHammer);
  await next(app).click();
  await closeRewards(app);
  const activated = app.getByText("Invoice uploaded, warranty activated!");
  await expect(activated.filter({ visible: true })).toHaveCount(2);
  const [first, second] = await receipts(app);
  expect(second!.body).toMatchObject({ mediaId: (first!.body as { mediaId: string }).mediaId });
});

test("an invoice that fails late, for a tool whose page was left, is not taken from the next purchase", async ({
  app,
  backend,
}) => {
  await logInAs(app, "amir");
  await beginSamePurchase(app);
  await scriptReply(app, { ...receipt, status: 500 });
  const late = await holdReply(app, receipt);
  await next(app).click();
  await late.asked;
  await openPage(app, "HomePage");

  backend.world.ownedTools = [];
  await beginSamePurchase(app);
  await expect(app.getByRole("button", { name: /^Purchase Date \d/ })).toBeDisabled();
  await late.arrive();
  await next(app).click();
  const activated = app.getByText("Invoice uploaded, warranty activated!");
  await expect(activated.filter({ visible: true })).toHaveCount(2);
});

test("a further tool gets the invoice of its purchase although a link leads the member elsewhere", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await beginSamePurchase(app);
  const slow = await holdReply(app, upload);
  await next(app).click();
  await slow.asked;
  await openPage(app, "HomePage");
  await slow.arrive();
  await expect.poll(() => receipts(app)).toHaveLength(2);
});

test("a further tool with full service ends its registration, and can be reviewed with the others", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await registerDrill(app);
  await addPdf(app);
  await next(app).click();
  await closeRewards(app);
  await app.getByRole("button", { name: /Different Purchase/ }).click();
  await scan(app, codes.fullService);
  await app.getByRole("dialog").getByRole("button", { name: "I agree" }).click();
  await next(app).click();
  await closeRewards(app);
  await expect(app.getByText("Your Tavik tool is registered for Full Service.")).toBeVisible();

  const tools = app.getByText(/^Serial Number: 40100000[34]$/).filter({ visible: true });
  await expect(tools).toHaveCount(0);
  await pressBack(app);
  await expect(app.getByText("registered for Full Service")).toBeHidden();
  await expect(tools).toHaveCount(2);
  await app.getByRole("button", { name: "Complete & Review" }).click();
  await expect(app.getByRole("button", { name: "My Review" })).toHaveCount(2);
});

test("a PDF counts only once it has an address, and its receipt even if it tells nothing", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await registerDrill(app);
  const pdfUpload = { method: "POST", path: "/api/product-service/blob/other/base64File" };
  await scriptReply(app, { ...pdfUpload, body: { data: {} } });
  await addPdf(app);
  await expect(app.getByRole("status")).toHaveText("Upload image failed!");
  await addPdf(app);
  await scriptReply(app, { ...receipt, body: { data: null } });
  await next(app).click();
  await closeRewards(app);
  await expect(app.getByText("Invoice uploaded, warranty activated!")).toBeVisible();
  await app.getByRole("button", { name: "Complete & Review" }).click();
  await expect(app.getByText("SN:401000003")).toBeVisible();
});

test("back ends neither the upload nor its receipt", async ({ app }) => {
  await logInAs(app, "amir");
  await registerDrill(app);
  await addPicture(app, "assets/images/logo.png");
  const uploaded = await holdReply(app, upload);
  const sent = await holdReply(app, receipt);
  await next(app).click();
  for (const call of [uploaded, sent]) {
    await call.asked;
    await pressBack(app);
    await call.arrive();
  }
  await expect(rewards(app)).toBeVisible();
  expect(await receipts(app)).toHaveLength(1);
});

test("every kind of reward is told, and what still waits stands apart", async ({ app }) => {
  await logInAs(app, "amir");
  await registerDrill(app);
  const waits = { grantStatus: "WAITING_FOR_APPROVAL" };
  const participatedDetails = [
    { rewardType: "AMBRIL_POINTS_REWARD", reward: 120, excess: false, ...waits },
    { rewardType: "EXTENDED_WARRANTY", reward: 6, ...waits },
    { rewardType: "EXTENDED_WARRANTY", reward: 12, ...waits },
    { rewardType: "CASH_REWARD", reward: 1234567, rewardUint: "MYR" },
    { rewardType: "FULL_SERVICE", reward: 24 },
    {
      rewardType: "COUPON_REWARD",
      couponDtoList: [{ couponName: "Saw", couponSingleParticipant: 2 }],
    },
  ];
  const data = {
    id: 1,
    name: "Drill",
    baretoolNum: "1",
    participatedResponse: { participatedDetails },
  };
  await scriptReply(app, { ...receipt, body: { data } });
  await addPdf(app);
  await next(app).click();

  const [granted, pending] = (await rewards(app).innerText()).split("Waiting for approval");
  for (const text of [
    "120 AMBRIL Point(s)",
    "approved within 5 working days",
    "100 Points",
    "1,234,567 MYR",
    "24 months Tavik Full Service",
    /Saw\s+Validity: permanent\s+Saw/,
  ]) {
    expect(granted).toMatch(text);
  }
  expect(pending).toMatch(/18 months extended warranty\s+for Drill/);
});

test("a registration in China lets the membership grow", async ({ app }) => {
  await logInAs(app, "mei");
  await registerDrill(app, "杭州");
  await app.getByRole("link", { name: "Skip" }).click();
  await app.getByRole("dialog").getByRole("button", { name: "OK" }).click();
  await expect(rewards(app).getByText("20 membership growth value")).toBeVisible();
  await expect(rewards(app).getByRole("link", { name: "Tradeloom mini program" })).toBeVisible();
});
