import type { Page } from "@playwright/test";

import type { Backend } from "#/stand-in/backend/server";

import { expect, test } from "./app";
import { pressBack, scriptReply } from "./steps/desk";
import { registerTools } from "./steps/home";
import { action, category, openMyTools } from "./steps/myTools";

const section = (app: Page, name: string) => app.getByRole("button", { name, exact: true });
const texts = (app: Page, pattern: RegExp) =>
  app.getByText(pattern).filter({ visible: true }).allTextContents();

/** Opens the details of a product that the member does not own, through a message that links to them. */
async function openModel(
  app: Page,
  { world }: Backend,
  member: string,
  { name, ...more }: { name: string; toolsForYouId?: number },
) {
  const { consumer } = world.members.find(({ key }) => key === member)!;
  const model = world.tools.find((tool) => tool.name === name)!;
  const toolData = {
    productName: name,
    baretoolNum: model.baretoolNum,
    productImage: model.picture,
    segmentName: model.segment,
  };
  world.messages.push({
    id: 90_000,
    userId: consumer.id,
    title: "A tool for you",
    content: "Look #here#",
    messageType: "SERVICE",
    status: "N",
    createDatetime: Date.now(),
    configs: [
      {
        actionType: "RENDER_CLICK_HERE_NAVIGATE",
        placeholder: "#here#",
        destination: "productDetail",
        params: { toolData, ...more },
      },
    ],
  });
  await app.getByRole("button", { name: "Messages" }).click();
  await app.getByRole("button", { name: "A tool for you" }).click();
  await app.frameLocator("iframe").getByText("here", { exact: true }).click();
  await expect(app.getByText("Product Detail")).toBeVisible();
}

test.describe("a member's own tools", () => {
  test.use({ member: "vikram" });

  test("tell what has happened to them", async ({ app }) => {
    await openMyTools(app);
    await category(app, "Grinders").click();
    await action(app, "Details").click();
    await expect(app.getByText("125 mm")).toBeVisible();
    await app.getByRole("tab", { name: "History" }).click();
    await expect(app.getByText("Serial Number: 306000103")).toBeVisible();
    await expect(app.getByText("In Progress")).toBeHidden();
    await section(app, "Online Repair").click();
    await expect(app.getByText("In Progress")).toBeVisible();
    expect(await texts(app, /^(In Progress|Order created|Request submitted)$/)).toEqual([
      "In Progress",
      "Order created",
      "Request submitted",
    ]);
    await section(app, "Online Repair").click();
    await expect(app.getByText("In Progress")).toBeHidden();

    await pressBack(app);
    await category(app, "CHARGER").click();
    await action(app, "Details").click();
    await app.getByRole("tab", { name: "History" }).click();
    await expect(app.getByText(/^Manufacturing date: \d\d\/\d{4}$/)).toBeVisible();
    await expect(section(app, "Online Repair")).toHaveCount(0);
    await section(app, "Purchase from seller").click();
    await expect(app.getByText("Purchase Date: Invoice not uploaded")).toBeVisible();
    await expect(app.getByText(/^Manufacturing date: \d\d\/\d\d\/\d{4}$/)).toBeVisible();
  });

  test("explain their features in pictures, and lead home", async ({ app }) => {
    await openMyTools(app);
    await category(app, "Rotary hammers").click();
    await action(app, "Details").click();
    await app.getByRole("button", { name: "Safety technologies" }).click();
    await expect(app.getByText("1 / 3")).toBeVisible();
    await expect(app.getByText("Safety technologies").filter({ visible: true })).toHaveCount(1);
    await pressBack(app);
    await app.getByRole("button", { name: "Go to homepage" }).click();
    await expect(registerTools(app)).toBeVisible();
  });
});

test.describe("a member who sees prices", () => {
  test.use({ member: "thabo" });

  test("never reads the data of one product under the name of another", async ({
    app,
    backend,
  }) => {
    await openModel(app, backend, "thabo", { name: "Combi Drill CMB 18V-90 C", toolsForYouId: 1 });
    await expect(app.getByText("299.00 ZAR")).toBeVisible();
    await expect(app.getByText("64 Nm")).toBeVisible();
    await expect(app.getByRole("tab", { name: "History" })).toHaveCount(0);
    // A link to a page that the app does not have.
    await app.getByRole("button", { name: "One battery for all" }).click();

    const info = { method: "GET", path: "/api/product-service/product/info/*" };
    await scriptReply(app, { ...info, status: 500 });
    await app.getByRole("link", { name: "Vacuum VCX 18V-10 L" }).click();
    await expect(app.getByText("Dust extraction", { exact: true })).toBeVisible();
    await expect(app.getByRole("progressbar")).toHaveCount(0);
    for (const text of ["64 Nm", "Bits without a key", /ZAR/])
      await expect(app.getByText(text)).toHaveCount(0);

    const prices = "/api/masterdata-service/external/productInfo/*/ZA/bareToolAndCountry";
    const unpriced = { data: [{ price: "on request" }] };
    await scriptReply(app, { method: "GET", path: prices, body: unpriced });
    const technicalData = [{ dataName: "Drill bits", dataValue: "up to 16 mm" }];
    const cards = [{ firstText: "Certified", hyperLink: "certification" }];
    const details = { data: JSON.stringify([technicalData, cards, []]) };
    await scriptReply(app, { ...info, body: details });
    await app.getByRole("link", { name: "Dust Adapter DAX 16" }).click();
    await expect(app.getByText("up to 16 mm")).toBeVisible();
    await expect(app.getByText(/ZAR/)).toHaveCount(0);
    // That page needs a tool that the member owns.
    await app.getByRole("button", { name: "Certified" }).click();
    await expect(app.getByText("up to 16 mm")).toBeVisible();
  });
});
