import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { backendCalls, holdReply, pressBack, scriptReply, tapNotification } from "./steps/desk";
import { tile } from "./steps/home";
import { action, category, inventoryCall, openMyTools, sendRepairForm } from "./steps/myTools";
import { addPdf } from "./steps/registration";

const loads = async (app: Page) =>
  (await backendCalls(app)).filter(({ path }) => path.endsWith("/inventory")).length;
const serialNumbers = (app: Page) => app.getByText(/^SN:/).allTextContents();

test.describe("a member with many kinds of tools", () => {
  test.use({ member: "vikram" });

  test("finds one by its category, in the drawer, or by its name or number", async ({ app }) => {
    await openMyTools(app);
    await category(app, "Rotary hammers").click();
    await expect.poll(() => serialNumbers(app)).toEqual(["SN:306000102", "SN:306000104"]);
    await app.getByRole("button", { name: "More" }).click();
    await app.getByRole("radio", { name: "CHARGER" }).click();
    await expect.poll(() => serialNumbers(app)).toEqual(["SN:306000106"]);

    const find = async (typed: string, name: string) => {
      await button(app, "Segment/Product Name/Baretool").click();
      await app.getByRole("search").getByRole("textbox").fill(typed);
      await app.getByRole("dialog").getByRole("button", { name, exact: true }).click();
    };
    await find("TABLE", "Table Saw TS 1200");
    await expect(app.getByText("Korbach")).toBeVisible();
    await expect(app.getByRole("tab")).toHaveText(["Table Saw TS 1200"]);
    await find("3 601 jh6 ", "3601JH6E15");
    await expect.poll(() => serialNumbers(app)).toEqual(["SN:306000103"]);
    await find("serv", "In Service");
    await expect(category(app, "In Service")).toHaveAttribute("aria-selected", "true");
    await expect.poll(() => serialNumbers(app)).toEqual(["SN:306000103"]);

    // The order of closing: the sheet, the search, the page.
    await find("grind", "Grinders");
    await button(app, "Segment/Product Name/Baretool").click();
    await app.getByRole("search").getByRole("textbox").waitFor();
    await pressBack(app);
    await expect(app.getByRole("tab")).toHaveText(["Grinders"]);
    await pressBack(app);
    await expect(category(app, "All Products")).toHaveAttribute("aria-selected", "true");
    await pressBack(app);
    await expect(app.getByRole("button", { name: "REGISTER TOOLS" })).toBeVisible();
  });

  test("sees each kind of invoice, and brings the one that is missing", async ({ app }) => {
    await openMyTools(app);
    const dialog = app.getByRole("dialog");
    await category(app, "Grinders").click();
    await action(app, "Invoice").click();
    await expect(dialog.getByRole("img")).toBeVisible();
    await dialog.getByRole("button", { name: "View PDF" }).click();
    await expect(dialog.getByText("1/1")).toBeVisible();
    await dialog.getByRole("button", { name: "Back" }).click();

    // Two pictures and no document, so the viewer shows pictures again.
    await category(app, "Impact tools").click();
    await action(app, "Invoice").click();
    await expect(dialog.getByText("1 / 2")).toBeVisible();
    await expect(dialog.getByRole("button", { name: /^View/ })).toBeHidden();
    await pressBack(app);

    // The drawer builds the list anew.
    await app.getByRole("button", { name: "More" }).click();
    await app.getByRole("radio", { name: "Grinders" }).click();
    await action(app, "Invoice").click();
    await expect(dialog.getByRole("button", { name: "View PDF" })).toBeVisible();
    await pressBack(app);

    await category(app, "CHARGER").click();
    await expect(app.getByText("Manufacturing date")).toBeVisible();
    await expect(app.getByTestId("due")).toHaveCount(2);
    const before = await loads(app);
    await action(app, "Invoice").click();
    await addPdf(app);
    await app.getByRole("button", { name: "Next" }).click();
    await dialog.getByRole("button", { name: "OK" }).click();
    await dialog.getByRole("button", { name: "Close" }).click();
    await expect(app.getByText("Invoice uploaded, warranty activated!")).toBeVisible();
    await pressBack(app);
    await expect(app.getByText("Purchased Date :")).toBeVisible();
    await expect(app.getByTestId("due")).toHaveCount(1);
    expect(await loads(app)).toBe(before + 1);
    await action(app, "Invoice").click();
    await expect(action(app, "Invoice")).toBeHidden();
    await expect(app.getByText("Invoice", { exact: true }).last()).toBeVisible();
  });

  test("sets a repaired tool back to available, once and not before it worked", async ({ app }) => {
    await openMyTools(app);
    await category(app, "In Service").click();
    const progress = app.getByTestId("step-container");
    await expect(progress).toContainText("In Progress");
    await expect(progress).not.toContainText("Request ID");
    await progress.click();
    await expect(progress).toContainText("Request ID: RO-27-00103");

    const resume = { method: "PUT", path: "/api/product-service/repair/*/complete" };
    await scriptReply(app, { ...resume, status: 500 });
    const yes = app.getByRole("dialog").getByRole("button", { name: "Yes" });
    await action(app, "Resume").click();
    await yes.click();
    await expect(app.getByRole("status")).toHaveText("An unforeseen error has occurred");
    await expect(yes).toBeHidden();

    await action(app, "Resume").click();
    await yes.dblclick();
    await expect(app.getByText("No tools under repair")).toBeVisible();
    const sent = (await backendCalls(app)).filter(({ path }) => path.endsWith("/complete"));
    expect(sent.map(({ status }) => status)).toEqual([500, 200]);
  });

  test("sends two tools to repair, follows both and has one of them back", async ({ app }) => {
    await openMyTools(app);
    await action(app, "Service").click();
    for (const number of ["306000101", "306000108"])
      await app.getByRole("checkbox").filter({ hasText: number }).click();
    await app.getByRole("button", { name: "Confirm(2)" }).click();
    await app.getByRole("button", { name: "Go to Online Repair Service" }).click();
    await sendRepairForm(app);
    await app.frameLocator("iframe").getByRole("button", { name: "Send other tools" }).click();
    await expect(app.getByRole("button", { name: "Confirm(0)" })).toBeVisible();
    await pressBack(app);

    await category(app, "In Service").click();
    const sent = ["SN:306000101", "SN:306000108"];
    await expect.poll(() => serialNumbers(app)).toEqual([...sent, "SN:306000103"]);
    await expect(app.getByTestId("step-container").first()).toContainText("Request submitted");
    await action(app, "Resume").click();
    await app.getByRole("dialog").getByRole("button", { name: "Yes" }).click();
    await expect.poll(() => serialNumbers(app)).toEqual([sent[1], "SN:306000103"]);
  });

  test("gets a product's videos only on the page that asked for them", async ({ app }) => {
    await openMyTools(app);
    const search = await holdReply(app, { path: "/api/product-service/product/getvideo" });
    await action(app, "Video").click();
    await search.asked;
    await tapNotification(app);
    await search.arrive();

    await pressBack(app);
    await action(app, "Video").dblclick();
    await expect(app.frameLocator("iframe").getByText("Videos").first()).toBeVisible();
    await pressBack(app);
    await expect(action(app, "Video")).toBeVisible();
  });

  test("reads the terms of full service from the certificate", async ({ app }) => {
    await openMyTools(app);
    await category(app, "Rotary hammers").click();
    await action(app, "Certification").click();
    await expect(app.getByText("984****151")).toBeVisible();
    await expect(app.getByText("24M Full Service Valid Until :").last()).toBeVisible();
    await app.getByRole("link", { name: "here" }).click();
    await expect(app.frameLocator("iframe").getByText("Tavik Full Service")).toBeVisible();
  });
});

test.describe("a member in Indonesia", () => {
  test.use({ member: "budi" });

  test("reads the terms of the warranty, has no repairs, and is told when the tools do not come", async ({
    app,
  }) => {
    await openMyTools(app);
    await expect(app.getByRole("tab")).toHaveText([
      "All Products",
      "Cordless drills",
      "Demolition hammers",
    ]);
    await expect(action(app, "Service")).toBeHidden();
    await app.getByRole("link", { name: "Terms and Conditions of Warranty" }).first().click();
    await expect(app.getByRole("dialog").getByRole("img")).toBeVisible();
    await pressBack(app);

    await pressBack(app);
    await scriptReply(app, { ...inventoryCall, status: 500 });
    await tile(app, "My Tools").click();
    await expect(button(app, "Try again")).toBeVisible();
    await pressBack(app);
    await tile(app, "My Tools").click();
    await expect(action(app, "Certification")).toBeVisible();
  });
});
