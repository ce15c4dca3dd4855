import type { Page } from "@playwright/test";

import type { RecordedCall } from "#/stand-in/backend/ledger";

import { expect } from "../app";
import { backendCalls } from "./desk";
import { registerTools } from "./home";

export const codes = {
  combiDrill: "3601JK7100401000001MYPx7Kq",
  rotaryHammer: "80103611J100248011401000002",
  drillDriver: "3601JK7200401000003MYPx7Kq",
  fullService: "3611J20040401000004MYPx7Kq",
  owned: "3601JH6E15401000005MYPx7Kq",
  withdrawn: "3601J58100401000006MYPx7Kq",
};

interface HeldCode {
  text: string;
  kind?: "qr" | "dataMatrix" | "nameplate";
  /** Light on dark. */
  inverted?: boolean;
}

export async function holdBeforeCamera(app: Page, code: string | HeldCode) {
  await app.evaluate((held) => window.desk.show(held), code);
}

/** Scans a code, and accepts that the photo is sent with the registration. */
export async function scan(app: Page, code: string | HeldCode) {
  await holdBeforeCamera(app, code);
  const consent = app.getByRole("dialog").filter({ hasText: "take a photo" });
  await consent.getByRole("button", { name: "Confirm" }).click();
  await holdBeforeCamera(app, "");
}

export async function scanFromHome(app: Page, code: string | HeldCode) {
  await registerTools(app).click();
  await scan(app, code);
}

/** The app offers to read a nameplate after ten seconds without a code. Needs a test with `ownClock`. */
export async function openNameplateReader(app: Page) {
  await registerTools(app).click();
  await app.getByText("Please scan the QR code").waitFor();
  await app.clock.fastForward(10_000);
  await app.getByRole("button", { name: "Try Character Recognition" }).click();
}

export async function openForm(app: Page) {
  await app.getByRole("button", { name: /^Register (Warranty|Tool)$/ }).click();
  await expect(app.getByText("Fill in the following")).toBeVisible();
}

/** Bought today, from the first seller that the search finds. */
export async function fillPurchase(app: Page, seller = "Toolhouse") {
  await app.getByRole("button", { name: /^Purchase Date/ }).click();
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await app.getByRole("button", { name: /From Seller/ }).click();
  await app.getByPlaceholder(/Lookup by name/).fill(seller);
  await app.getByRole("button", { name: new RegExp(seller) }).click();
}

/** Registers the tool in the form, which may be in any language: its buttons are found by their order. */
export async function registerInAnyLanguage(app: Page) {
  const button = (at: number) => app.getByRole("button").filter({ visible: true }).nth(at);
  const [purchaseDate, seller, register] = [button(1), button(2), button(4)];
  await purchaseDate.click();
  await app.getByRole("dialog").getByRole("button").last().click();
  await seller.click();
  await app.getByRole("search").getByRole("textbox").fill("Toolhouse");
  await app.getByRole("button", { name: /Toolhouse/ }).click();
  await register.click();
  await app.getByRole("dialog").getByRole("button").first().click();
  // The form is open until the answer has come.
  await expect(app.getByText("Toolhouse").filter({ visible: true })).toHaveCount(0);
}

/** Lies over the page that a photo is for. */
export const photoCamera = (app: Page) =>
  app.getByRole("dialog").filter({ has: app.locator("video") });

/** Starts with the question for a picture's source. */
export async function takePhoto(app: Page) {
  await app.getByRole("button", { name: "Take Photo" }).click();
  await photoCamera(app).getByRole("button", { name: "Take Photo" }).click();
}

/** Starts on the page for the invoice. */
export async function addPdf(app: Page) {
  const chooser = app.waitForEvent("filechooser");
  await app.getByRole("button", { name: "Add PDF" }).click();
  const buffer = Buffer.from("%PDF-1.4\n%%EOF");
  await (await chooser).setFiles({ name: "invoice.pdf", mimeType: "application/pdf", buffer });
}

/** All calls of the app to the services for registrations, oldest first. */
export async function registrationCalls(app: Page): Promise<RecordedCall[]> {
  return (await backendCalls(app)).filter(({ path }) =>
    /^\/api\/(?:product-service|full-service|campaign-service\/flows)/.test(path),
  );
}

export const kitRegister = {
  method: "POST",
  path: "/api/product-service/product/*/kitRegister",
};

export async function registrations(app: Page): Promise<RecordedCall[]> {
  return (await registrationCalls(app)).filter(({ path }) => path.endsWith("/kitRegister"));
}
