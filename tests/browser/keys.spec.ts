import type { Locator } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { failCalls, pressBack, scriptReply } from "./steps/desk";
import { openPage, registerTools, tile } from "./steps/home";
import { pressByKeys, tabTo } from "./steps/keys";
import { codes, holdBeforeCamera, photoCamera, registrations } from "./steps/registration";
import { lastOfTerms, question, settled } from "./steps/tools";
import { pressButton } from "./steps/toolSettings";

test.use({ member: "amir" });

/** What a screen reader says of a wheel that is turned. */
const activeRow = (wheel: Locator) =>
  wheel.evaluate(
    (list) => document.getElementById(list.getAttribute("aria-activedescendant") ?? "")?.innerText,
  );

test("a tool is registered by keys alone", async ({ app }) => {
  const dialog = app.getByRole("dialog");
  await pressByKeys(registerTools(app));
  await holdBeforeCamera(app, codes.rotaryHammer);
  await pressByKeys(dialog.getByRole("button", { name: "Confirm" }));
  await pressByKeys(button(app, /^Register (Warranty|Tool)$/));

  await pressByKeys(app.getByRole("link", { name: "Click for product details" }));
  await expect(app.getByRole("heading", { name: "Product Detail" })).toBeFocused();
  await pressBack(app);

  const date = button(app, /^Purchase Date/);
  await pressByKeys(date);
  const years = dialog.getByRole("listbox").first();
  await tabTo(years);
  const thisYear = new Date().getFullYear();
  await expect.poll(() => activeRow(years)).toBe(`${thisYear}`);
  await app.keyboard.press("ArrowUp");
  await expect.poll(() => activeRow(years)).toBe(`${thisYear - 1}`);
  await pressByKeys(dialog.getByRole("button", { name: "Confirm" }));
  await expect(date).toBeFocused();
  await pressByKeys(button(app, /From Seller/));
  await tabTo(app.getByPlaceholder(/Lookup by name/));
  await app.keyboard.type("Toolhouse");
  await pressByKeys(button(app, /Toolhouse/));
  await pressByKeys(button(app, "Next"));
  const invoice = button(app, "Add image");
  await pressByKeys(invoice);
  await pressByKeys(dialog.getByRole("button", { name: "Take Photo" }));
  await pressByKeys(photoCamera(app).getByRole("button", { name: "Take Photo" }));
  await pressByKeys(dialog.getByRole("button", { name: "Confirm" }));
  await expect(button(app, "Invoice 1")).toBeVisible();
  await expect(invoice).toBeFocused();
  await pressByKeys(app.getByRole("link", { name: "skip" }));
  await pressByKeys(dialog.getByRole("button").last());
  await expect(app.getByText("Rotary Hammer").last()).toBeVisible();
  expect(await registrations(app)).toHaveLength(1);
});

test("a gift is ordered by keys alone", async ({ app }) => {
  await scriptReply(app, {
    method: "GET",
    path: "/api/masterdata-service/external/shippingAddress/byUserIdAndCategory",
    body: { data: [{ id: 5, shippingUserName: "Aminah", shippingAddress: "Jalan 13/6", flag: 1 }] },
  });
  await pressByKeys(tile(app, "My Points"));
  await pressByKeys(button(app, "Redeem Points"));
  await pressByKeys(button(app, /^Work gloves/));
  await pressByKeys(button(app, "Redeem now"));
  await pressByKeys(button(app, "+"));
  await pressByKeys(button(app, /click here/));
  await pressByKeys(button(app, /^Aminah/));
  await pressByKeys(button(app, "Redeem now"));
  await expect(app.getByText("150 Point(s) x2")).toBeVisible();
  await pressByKeys(button(app, "Confirm"));
  await expect(app.getByRole("heading", { name: "Redemption completed" })).toBeVisible();
});

test("a tool is added and set by keys alone", async ({ app }) => {
  const answerByKeys = (text: string | RegExp, name: string) =>
    pressByKeys(question(app, text).getByRole("button", { name, exact: true }));
  await pressByKeys(app.getByRole("tab", { name: "Connectivity" }), "Space");
  await question(app, lastOfTerms).waitFor();
  // Move the focus into the terms, and scroll to their end.
  for (const key of ["Tab", "End"]) await app.keyboard.press(key);
  await answerByKeys(lastOfTerms, "Agree");
  await answerByKeys("would like to use Bluetooth", "OK");
  await answerByKeys("access your tool location", "OK");
  await pressByKeys(button(app, "Get Tools"));
  await answerByKeys("ID Tool", "OK");
  await app.evaluate(() => window.desk.wake("numbra4"));
  await pressByKeys(button(app, /S\/N/));
  await answerByKeys("Tool was added successfully", "OK");
  await pressButton(app, "numbra4");
  await settled(app);

  await pressByKeys(button(app, /^Work Light/));
  const light = app.getByRole("switch", { name: "Work Light" });
  await pressByKeys(light, "Space");
  await expect(light).not.toBeChecked();
  await settled(app);
  await pressByKeys(light, "Space");
  await expect(light).toBeChecked();
});

test('"Try again" goes as it is pressed, and leaves the focus on the page', async ({ app }) => {
  const mend = await failCalls(app, { path: "/api/product-service/productRating/productList" });
  await openPage(app, "productCatalogue");
  await button(app, "Try again").waitFor();
  await mend();
  await pressByKeys(button(app, "Try again"));
  await expect(app.getByRole("heading", { name: "Product Catalog" })).toBeFocused();
  await expect(button(app, "Details").first()).toBeVisible();
});
