import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { holdReply, pressBack, scriptReply } from "./steps/desk";
import {
  dialog,
  openProfile,
  press,
  profileRow,
  saveCall,
  savedRecords,
  type,
} from "./steps/profile";

const provinces = "/api/masterdata-service/geography/provinces/*/all";
const cities = "/api/masterdata-service/geography/cities/province/*";
const toast = (app: Page) => app.getByRole("status").last();

async function openAddress(app: Page) {
  await openProfile(app);
  await profileRow(app, "Address").click();
  await expect(app.getByText("Country/Region")).toBeVisible();
}

async function choose(app: Page, row: string, option: string) {
  await profileRow(app, row).click();
  await dialog(app).getByRole("option", { name: option, exact: true }).click();
  await press(dialog(app), "Confirm");
  await expect(profileRow(app, row)).toContainText(option);
}

test.describe("a member in Brazil", () => {
  test.use({ member: "rafael" });

  test("changes one part after the other, and finds them after a restart", async ({ app }) => {
    // The home page first recommends tools.
    await dialog(app).waitFor();
    await pressBack(app);
    await openAddress(app);
    await type(app, "Street/Avenue", "Rua das Flores, casa 2,");
    await type(app, "Apartment/House number", " 7 ");
    await type(app, "District/Neighborhood", "Centro");
    await choose(app, "State", "Paraná");
    await choose(app, "City/Town", "Londrina");
    await choose(app, "State", "Bahia");
    await expect(profileRow(app, "City/Town")).not.toContainText("Londrina");
    await choose(app, "City/Town", "Salvador");
    await profileRow(app, "Postcode").click();
    await dialog(app).getByRole("textbox").pressSequentially("40020000");
    await press(dialog(app), "Save");
    await expect(profileRow(app, "Postcode")).toContainText("40020-000");

    const records = (await savedRecords(app)).map(({ body }) => body);
    expect(records).toHaveLength(8);
    expect(records[5]).toMatchObject({ province: "Bahia", city: "", cityid: "" });
    expect(records[7]).toMatchObject({
      name: "Rafael Souza",
      shippingAddress: "Rua das Flores, casa 2,,,,,7,,,,,Centro",
      province: "Bahia",
      city: "Salvador",
      postalCode: "40020-000",
    });

    await app.reload();
    await openAddress(app);
    for (const [row, text] of [
      ["Street/Avenue", "Rua das Flores, casa 2"],
      ["Apartment/House number", "7"],
      ["District/Neighborhood", "Centro"],
      ["State", "Bahia"],
      ["City/Town", "Salvador"],
    ] as const)
      await expect(profileRow(app, row)).toHaveText(new RegExp(`${text}\\W*$`));
  });
});

test.describe("a member without an address", () => {
  test.use({ member: "amir" });

  test("keeps what was refused in the dialog, and no row shows what was not saved", async ({
    app,
  }) => {
    await openAddress(app);
    await type(app, "Postcode", "4".repeat(51));
    await expect(toast(app)).toHaveText(
      "The Postcode you input is over the limit of 50 characters.",
    );
    await expect(dialog(app).getByRole("textbox")).toHaveValue("4".repeat(51));
    await pressBack(app);
    await scriptReply(app, { ...saveCall, status: 500 });
    await type(app, "Address", "Lot 5");
    await expect(dialog(app)).toHaveText(/Update failed/);
    await press(dialog(app), "OK");
    await expect(dialog(app).getByRole("textbox")).toHaveValue("Lot 5");
    await pressBack(app);
    await expect(profileRow(app, "Address")).not.toContainText("Lot 5");

    await type(app, "Postcode", "41050");
    await expect(profileRow(app, "Postcode")).toContainText("41050");
    const records = (await savedRecords(app)).map(({ body }) => body);
    expect(records).toHaveLength(2);
    expect(records[1]).toMatchObject({ postalCode: "41050" });
    expect(records[1]).not.toHaveProperty("shippingAddress");

    // The choice in a wheel is kept, too.
    await scriptReply(app, { ...saveCall, status: 500 });
    await profileRow(app, "State").click();
    await dialog(app).getByRole("option", { name: "Johor" }).click();
    await press(dialog(app), "Confirm");
    await press(dialog(app), "OK");
    await expect(profileRow(app, "State")).not.toContainText("Johor");
    await press(dialog(app), "Confirm");
    await expect(profileRow(app, "State")).toContainText("Johor");
  });
});

test.describe("a member in Klang", () => {
  test.use({ member: "farah" });

  test("chooses among the cities of the new state only, however late they come", async ({
    app,
  }) => {
    const old = await holdReply(app, { path: cities });
    await openAddress(app);
    await old.asked;
    const late = await holdReply(app, { path: cities });
    await choose(app, "State", "Penang");
    await late.asked;
    await profileRow(app, "City/Town").click();
    await old.arrive();
    await expect(app.getByRole("option")).toHaveCount(0);
    await late.arrive();
    await expect(dialog(app).getByRole("option")).toHaveText(["George Town", "Butterworth"]);
  });

  test("sees the address without any list, and gets the list with a press", async ({ app }) => {
    await scriptReply(app, { method: "GET", path: provinces, status: 500 });
    const failure = await holdReply(app, { path: provinces });
    await openAddress(app);
    await expect(profileRow(app, "State")).toContainText("Selangor");
    await failure.arrive();
    await choose(app, "City/Town", "Shah Alam");
  });
});
