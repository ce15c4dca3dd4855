import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { backendCalls, holdReply, pressBack, scriptReply } from "./steps/desk";
import { buyNowCall, card, materialsCall, startToolsForYou } from "./steps/toolsForYou";

test.use({ member: "bruna" });

const attributesCall = {
  method: "GET",
  path: "/api/masterdata-service/external/sys/COUNTRY_ATTRIBUTE/BR/byTypeAndCountry",
};

const toolsCall = { method: "POST", path: "/api/product-service/tools-for-you/recommendedTool" };

const diameter = (app: Page) => app.getByRole("textbox");
const heading = (app: Page, name: string) => app.getByRole("heading", { name, exact: true });
const failed = (app: Page) => app.getByText("unforeseen error", { exact: false });

/** The answers by which the app has requested tools, newest last. */
async function queries(app: Page) {
  const calls = await backendCalls(app);
  return calls.filter(({ path }) => path.endsWith("/recommendedTool")).map(({ body }) => body);
}

const expectTools = (app: Page, ...names: string[]) =>
  expect(app.getByText(/^(Combi Drill|Drill Driver|Sander|Angle Grinder|Site Light)/)).toHaveText(
    names.map((name) => new RegExp(name)),
  );

async function findDrills(app: Page) {
  await startToolsForYou(app);
  await card(app, "Drilling").click();
  await card(app, "Wood").click();
  await diameter(app).fill("6");
  await button(app, "Next").click();
  await expectTools(app, "DRV 18V-90", "CMB 18V-90", "CMB 18V-150");
}

test("three questions lead to the tools, and each answer back to its question", async ({ app }) => {
  await startToolsForYou(app);
  await card(app, "Drilling").click();
  await card(app, "Wood").click();
  await expect(button(app, "Next")).toBeDisabled();
  await diameter(app).pressSequentially("100000");
  await expect(diameter(app)).toHaveValue("10000");
  await diameter(app).clear();
  await diameter(app).pressSequentially("33,5");
  await expect(diameter(app)).toHaveValue("33,5");
  await button(app, "Next").click();
  await expectTools(app, "CMB 18V-90", "CMB 18V-150");
  await button(app, "Sort by Driling Diameter").click();
  await expectTools(app, "CMB 18V-150", "CMB 18V-90");
  const query = { applicationName: "Drilling", materialName: "Wood", diameter: 33.5 };
  expect(await queries(app)).toMatchObject([
    { ...query, sortAsc: true },
    { ...query, sortAsc: false },
  ]);

  await button(app, "Back").click();
  await expect(diameter(app)).toHaveValue("33.5");
  await button(app, "Next").click();
  await expectTools(app, "CMB 18V-90", "CMB 18V-150");
  await button(app, "Main Material: Wood").click();
  await expect(card(app, "Wood")).toBeChecked();
  await card(app, "Metal").click();
  await expect(diameter(app)).toHaveValue("");
  await button(app, "Back").click();
  await expect(card(app, "Metal")).toBeChecked();
  await button(app, "Back").click();
  await expect(card(app, "Drilling")).toBeChecked();
  await expect(button(app, /^Main Material/)).toHaveCount(0);
  await button(app, "Back").click();
  await expect(button(app, /Tools for you$/i)).toBeVisible();
});

test("questions that do not matter for a job are left out", async ({ app }) => {
  await startToolsForYou(app);
  await card(app, "Sanding").click();
  await card(app, "Metal").click();
  await expectTools(app, "ANX 18V-15", "SDR 18V-125");
  await expect(button(app, /^Sort by/)).toHaveCount(0);

  await button(app, "Try again").click();
  await expect(card(app, "Sanding")).not.toBeChecked();
  await card(app, "Lighting").click();
  await expectTools(app, "SLT 18V-3000");
  const [sanding, lighting] = await queries(app);
  expect(sanding).toMatchObject({ applicationName: "Sanding", materialName: "Metal" });
  expect(sanding).not.toHaveProperty("diameter");
  expect(lighting).not.toHaveProperty("materialName");

  await button(app, "Focus applications: Lighting").click();
  // An option that the app does not know yet.
  await card(app, "Polishing").click();
  await card(app, "Metal").click();
  await expect(heading(app, "Diameter")).toBeVisible();
  // The phone's back key leaves all questions, not only the last one.
  await pressBack(app);
  await expect(button(app, /Tools for you$/i)).toBeVisible();
});

test("a tool is bought with a coupon or at a dealer's", async ({ app, backend }) => {
  await findDrills(app);
  await button(app, "Buy now").first().click();
  const coupon = app.getByRole("dialog").filter({ hasText: "YOU`VE GOT A COUPON!" });
  await expect(coupon).toContainText("Bit set, 25 pieces");
  await coupon.getByRole("button", { name: "Buy now" }).click();
  await expect(app.getByText("Workshop 1", { exact: true })).toBeVisible();
  await pressBack(app);
  await expect(coupon).toHaveCount(0);

  await button(app, "Buy now").last().click();
  await expect(app.locator("iframe")).toHaveAttribute("src", /\/site\/dealers\?country=BR$/);
  await expect(button(app, /^Main Material/)).toHaveCount(0);
  await button(app, "Back").click();
  await expectTools(app, "DRV 18V-90", "CMB 18V-90", "CMB 18V-150");
  await scriptReply(app, { method: "GET", path: "/site/dealers", status: 500 });
  await button(app, "Buy now").last().click();
  // The list of tools has a button of the same name.
  await expect(button(app, /^Main Material/)).toHaveCount(0);
  await button(app, /Try again$/).click();
  await expect(app.frameLocator("iframe").getByText("Dealer locator")).toBeVisible();

  // The address failed to load with the tools, and is requested again.
  await scriptReply(app, { ...attributesCall, status: 500 });
  await button(app, "Back").click();
  await button(app, "Buy now").last().click();
  await expect(app.locator("iframe")).toHaveAttribute("src", /dealers/);
  backend.world.countries.find(({ code }) => code === "BR")!.attributes = [];
  await button(app, "Back").click();
  await button(app, "Buy now").last().click();
  await expect(failed(app)).toBeVisible();
  await expect(app.locator("iframe")).toHaveCount(0);
  await expect(button(app, "Buy now").last()).toBeEnabled();
});

test("an offer that comes late waits for the member's return, or is dropped with its tools", async ({
  app,
}) => {
  await findDrills(app);
  const late = await holdReply(app, buyNowCall);
  await button(app, "Buy now").first().dblclick();
  await late.asked;
  await button(app, "Details").first().click();
  await late.arrive();
  await expect(app.getByText("Technical Data")).toBeVisible();
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await pressBack(app);
  await expect(app.getByRole("dialog").filter({ hasText: "Bit set" })).toBeVisible();
  await pressBack(app);
  expect((await backendCalls(app)).filter(({ path }) => path === buyNowCall.path)).toHaveLength(1);

  const dropped = await holdReply(app, buyNowCall);
  await button(app, "Buy now").last().click();
  await dropped.asked;
  await button(app, "Back").click();
  await dropped.arrive();
  await expect(diameter(app)).toHaveValue("6");
  await expect(app.locator("iframe")).toHaveCount(0);
});

test("a list that is late or fails does not hold the member up", async ({ app }) => {
  await startToolsForYou(app);
  const late = await holdReply(app, materialsCall);
  await card(app, "Planing").click();
  await late.asked;
  await expect(app.getByRole("progressbar")).toBeVisible();
  await button(app, "Back").click();
  await card(app, "Drilling").click();
  await expect(card(app, "Concrete")).toBeVisible();
  await late.arrive();
  await expect(card(app, "Concrete")).toBeVisible();

  await button(app, "Back").click();
  await scriptReply(app, { ...materialsCall, status: 500 });
  await card(app, "Drilling").click();
  await expect(failed(app)).toHaveCount(1);
  await expect(app.getByRole("progressbar")).toHaveCount(0);
  await button(app, "Try again").click();
  await expect(card(app, "Concrete")).toBeVisible();

  await button(app, "Back").click();
  await scriptReply(app, { ...toolsCall, status: 500 });
  await card(app, "Lighting").click();
  // Now there is only one such button, and it keeps the answers.
  await button(app, "Try again").click();
  await expectTools(app, "SLT 18V-3000");

  // The tools do not wait for the address of the dealers' page, either; only "Buy now" does.
  const address = await holdReply(app, attributesCall);
  await button(app, "Back").click();
  await card(app, "Lighting").click();
  await address.asked;
  await expectTools(app, "SLT 18V-3000");
  await button(app, "Buy now").click();
  await expect(app.locator("iframe")).toHaveAttribute("src", /dealers/);
  await address.arrive();
});
