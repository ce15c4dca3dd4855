import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { holdReply, logInAs, pressBack, scriptReply, tapNotification } from "./steps/desk";
import { openPage, registerTools } from "./steps/home";
import { action } from "./steps/myTools";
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

/** Opens the inbox while the answer to a press is under way. */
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

async function fillForm(app: Page) {
  await scanFromHome(app, codes.drillDriver);
  await openForm(app);
  await fillPurchase(app);
}

/** Registers a tool with its invoice, and opens the camera for another one of the same purchase. */
async function beginOneMore(app: Page) {
  await fillForm(app);
  const next = () => app.getByRole("button", { name: "Next" }).click();
  await next();
  await addPdf(app);
  await next();
  await app.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await app.getByRole("button", { name: /Same Purchase/ }).click();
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
  await fillForm(app);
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

test("an invoice goes to the tool it is brought for while one for another tool is still open below a message", async ({
  app,
  backend,
}) => {
  backend.world.ownedTools = backend.world.ownedTools.filter(({ receiptImage }) => !receiptImage);
  await logInAs(app, "arjun");
  await fillForm(app);
  const next = app.getByRole("button", { name: "Next" }).filter({ visible: true });
  await next.click();
  await expect(app.getByRole("heading", { name: "Please upload invoice here" })).toBeVisible();
  const { id: newest } = backend.world.ownedTools.at(-1)!;

  await tapNotification(app);
  await openPage(app, "myTools");
  await action(app, "Invoice").click();
  await addPdf(app);
  await next.click();
  await expect(app.getByText("Invoice uploaded successfully")).toBeVisible();
  const invoiced = backend.world.ownedTools.filter(({ receiptImage }) => receiptImage);
  expect(invoiced).toHaveLength(1);
  expect(invoiced[0]!.id).not.toBe(newest);
});

test("a tool that is being registered gets no full service from one whose invoice the member looks at meanwhile", async ({
  app,
  backend,
}) => {
  backend.world.ownedTools = backend.world.ownedTools.filter(
    ({ serialNum }) => serialNum === "306000102",
  );
  await logInAs(app, "vikram");
  await fillForm(app);
  const title = (name: string) => app.getByRole("heading", { name, exact: true });
  await tapNotification(app);
  await openPage(app, "myTools");
  await action(app, "Invoice").click();
  await expect(title("Invoice")).toBeVisible();
  for (const next of ["My Tools", "Message", "Register Warranty, Registration"]) {
    await pressBack(app);
    await expect(title(next)).toBeVisible();
  }
  await app.getByRole("button", { name: "Next" }).click();
  await expect(title("Please upload invoice here")).toBeVisible();
});

for (const [from, page, button] of [
  ["the member's tools", "myTools", "Add Tools"],
  ["a redeemed coupon", "couponStatus", "Register Tool"],
] as const) {
  test(`a tool that is added from ${from} joins no purchase that is open below a message`, async ({
    app,
  }) => {
    await beginOneMore(app);
    await expect(app.getByText("Please scan the QR code")).toBeVisible();

    await tapNotification(app);
    await openPage(app, page);
    await app.getByRole("button", { name: button }).click();
    await scan(app, codes.rotaryHammer);
    await openForm(app);
    await expect(app.getByRole("button", { name: "Purchase Date", exact: true })).toBeVisible();
  });
}

test("a form that was left for a message is over once the member scans something there", async ({
  app,
  backend,
}) => {
  for (const { configs = [] } of backend.world.messages)
    for (const link of configs) if (link.destination) link.destination = "scan";
  await fillForm(app);
  await tapNotification(app);
  await app.getByRole("button", { name: "Your invoice could not be accepted" }).click();
  await app.frameLocator("iframe").getByText("here", { exact: true }).click();
  await scan(app, `06019K7100${codes.combiDrill}`);
  for (const name of ["Product Details", "Message details", "Message"]) {
    await expect(app.getByRole("heading", { name, exact: true })).toBeVisible();
    await pressBack(app);
  }
  await expect(registerTools(app)).toBeVisible();
});
