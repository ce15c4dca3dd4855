import type { Backend } from "#/stand-in/backend/server";

import { expect, test } from "./app";
import { failCalls, holdReply, logInAs, pressBack, scriptReply } from "./steps/desk";
import { memberPicture } from "./steps/home";
import {
  dialog,
  openProfile,
  press,
  profileRow,
  saveCall,
  savedRecords,
  type,
} from "./steps/profile";

const tradesCall = { path: "/api/user-service/consumer/tradeList" };

const consumer = ({ world }: Backend, key: string) =>
  world.members.find((member) => member.key === key)!.consumer;

test("each change is saved with the whole record, and is there after a restart", async ({
  app,
  backend,
}) => {
  // Fields that the app does not know must be sent back.
  Object.assign(consumer(backend, "farah"), { loyaltyCard: "77", isProfile: "Y" });
  await logInAs(app, "farah");
  const mend = await failCalls(app, tradesCall);
  await openProfile(app);

  await type(app, "Name", "  Farah Idris-Lee ");
  await expect(profileRow(app, "Name")).toContainText("Farah Idris-Lee");
  await profileRow(app, "Gender").click();
  await dialog(app).getByRole("option", { name: "Male", exact: true }).click();
  await press(dialog(app), "Confirm");
  await expect(profileRow(app, "Gender")).toContainText("Male");
  await profileRow(app, "Birthday").click();
  const sheet = app.getByRole("dialog", { name: "Birthday" });
  await expect(sheet.getByRole("listbox", { name: "Birthday" })).toHaveCount(3);
  await dialog(app).getByRole("option", { name: "1985" }).click();
  await press(dialog(app), "Confirm");
  await expect(profileRow(app, "Birthday")).toContainText("-1985");
  await profileRow(app, "Industry").click();
  await expect(app.getByRole("status").last()).toHaveText("An unforeseen error has occurred");
  await mend();
  const trades = await holdReply(app, tradesCall);
  await profileRow(app, "Industry").click();
  await trades.asked;
  await expect(app.getByRole("progressbar").last()).toBeVisible();
  await trades.arrive();
  await expect(app.getByRole("heading", { name: "Industry" })).toBeFocused();
  await app.getByRole("radio", { name: "Carpenter" }).click();
  await app.getByRole("button", { name: "Save" }).click();
  await expect(profileRow(app, "Industry")).toContainText("Carpenter");

  const records = (await savedRecords(app)).map(({ body }) => body);
  expect(records).toHaveLength(4);
  for (const record of records)
    expect(record).toMatchObject({
      loyaltyCard: "77",
      name: "Farah Idris-Lee",
      firmName: "Idris Kayu Enterprise",
      registerFrom: "CONSUMER_APP",
      isPrivate: false,
    });
  expect(records.at(-1)).toMatchObject({ gender: "MALE", tradeId: 30, tradeOthers: null });

  await app.reload();
  await openProfile(app);
  for (const [row, text] of [
    ["Name", "Farah Idris-Lee"],
    ["Gender", "Male"],
    ["Birthday", "-1985"],
    ["Industry", "Carpenter"],
  ] as const)
    await expect(profileRow(app, row)).toContainText(text);
});

test.describe("a member in Malaysia", () => {
  test.use({ member: "amir" });

  test("keeps the dialog to correct what is not saved, and the old value in the row", async ({
    app,
  }) => {
    await openProfile(app);
    await type(app, "Name", " ");
    await expect(app.getByRole("status").last()).toHaveText("This field is required");
    await pressBack(app);
    await type(app, "Name", "Amir #1");
    await expect(app.getByRole("status").last()).toHaveText("The Name format is invalid.");
    await expect(dialog(app).getByRole("textbox")).toHaveValue("Amir #1");
    await pressBack(app);
    expect(await savedRecords(app)).toHaveLength(0);

    for (const [reply, reason] of [
      [{ body: { data: { errorCode: "IND008" } } }, /Company ID already exists/],
      [{ status: 500 }, /Update failed/],
    ] as const) {
      await scriptReply(app, { ...saveCall, ...reply });
      await type(app, "Company Registration Number", "77");
      await expect(dialog(app)).toHaveText(reason);
      await press(dialog(app), "OK");
      await expect(dialog(app).getByRole("textbox")).toHaveValue("77");
      await pressBack(app);
    }
    await expect(profileRow(app, "Company Registration Number")).toContainText("201901-K");
  });

  test("sees the rows before any reply, and saves one thing at a time", async ({ app }) => {
    const lists = await holdReply(app, { path: "/api/masterdata-service/occupation/*/*/filter" });
    await memberPicture(app).click();
    await lists.asked;
    await expect(profileRow(app, "Name")).toContainText("Amir Hassan");
    await lists.arrive();

    const saving = await holdReply(app, saveCall);
    await type(app, "No. of Employees", "10-20");
    await saving.asked;
    // Neither the back key nor the button closes the dialog below.
    await pressBack(app);
    await expect(app.getByRole("textbox")).toHaveValue("10-20");
    await saving.arrive();
    await expect(dialog(app)).toHaveCount(0);
    await expect(profileRow(app, "No. of Employees")).toContainText("10-20");
    expect(await savedRecords(app)).toHaveLength(1);
  });

  test("gets a new picture, which comes back in the header of the home page", async ({
    app,
    backend,
  }) => {
    await openProfile(app);
    await app.getByRole("button", { name: "Edit" }).click();
    await press(dialog(app), "Edit");
    const chooser = app.waitForEvent("filechooser");
    await app.getByRole("button", { name: "Choose from album" }).click();
    await (await chooser).setFiles("assets/images/logo.png");
    await expect(dialog(app)).toHaveCount(0);
    await expect.poll(() => consumer(backend, "amir")["avatarUrl"]).toMatch(/\/files\/\d+\.jpg$/);
    await app.getByRole("button", { name: "Back" }).click();
    await expect(memberPicture(app).locator("img")).toHaveAttribute("src", /\/files\//);
  });
});

test.describe("a member in China", () => {
  test.use({ member: "mei" });

  test("finds the company by its name, and its number goes with no other name", async ({ app }) => {
    await openProfile(app);
    const search = async () => {
      await profileRow(app, "Company Name").click();
      await dialog(app).getByRole("textbox").fill("上海");
      await dialog(app).getByRole("option", { name: "上海五金工具有限公司" }).click();
    };
    await search();
    await press(dialog(app), "Save");
    await expect(profileRow(app, "Company Registration Number")).toContainText(
      "91330101MA2K1X7Q11",
    );

    await search();
    await dialog(app).getByRole("textbox").fill("上海五金工具有限公司二店");
    await press(dialog(app), "Save");
    await expect(profileRow(app, "Company Name")).toContainText("二店");
    const [first, second] = (await savedRecords(app)).map(({ body }) => body);
    expect(first).toMatchObject({ firmName: "上海五金工具有限公司" });
    expect(second).toMatchObject({ gstNumber: "91330101MA2K1X7Q11" });
  });
});

test.describe("a member in India", () => {
  test.use({ member: "kavya" });

  test("allows marketing messages once, and again when that has failed", async ({ app }) => {
    await openProfile(app);
    const box = app.getByRole("checkbox", { name: "I wish to subscribe" });
    const allow = app.getByRole("button", { name: "OK", exact: true });
    await expect(allow).toBeDisabled();
    await box.click();
    await scriptReply(app, { ...saveCall, status: 500 });
    await allow.click();
    await press(dialog(app), "OK");
    await allow.click();
    await expect(allow).toHaveCount(0);
    await expect(box).toBeChecked();
  });
});

test("a tax number brings its company, and a wrong one stays to be corrected", async ({ app }) => {
  await logInAs(app, "suresh");
  await openProfile(app);
  const wrong = dialog(app).getByText("GST validation failed");
  const check = { method: "GET", path: "/api/masterdata-service/gst/verify/*/0" };
  // Without an answer nobody knows whether the number is wrong.
  await scriptReply(app, { ...check, status: 504 });
  await type(app, "GST", "33-WRONG");
  await expect(dialog(app)).toHaveText(/Update failed/);
  await press(dialog(app), "OK");
  await expect(wrong).toHaveCount(0);
  await pressBack(app);
  for (const answer of [{ status: 500 }, {}]) {
    await scriptReply(app, { ...check, ...answer });
    await type(app, "GST", "33-WRONG");
    await expect(wrong).toBeVisible();
    await pressBack(app);
  }
  await type(app, "GST", "२७abcde1234f1z5");
  await expect(profileRow(app, "GST")).toContainText("27ABCDE1234F1Z5");
  await expect(app.getByText("Lakshmi Traders Pvt Ltd")).toBeVisible();
  await profileRow(app, "Name").click();
  await expect(wrong).toHaveCount(0);
});

test("a profile that is complete is marked when it opens, and without a word at the next try", async ({
  app,
  backend,
}) => {
  await logInAs(app, "farah");
  await scriptReply(app, { ...saveCall, status: 500 });
  const failure = app.waitForResponse("**/in/update");
  await openProfile(app);
  await (await failure).finished();
  await app.getByRole("button", { name: "Back" }).click();
  const saved = await holdReply(app, saveCall);
  await openProfile(app);
  await expect(app.getByText("Profile Completeness 100%")).toBeVisible();
  const appeal = app.getByText("Complete profile to get rewards");
  await expect(appeal).toBeVisible();
  await saved.arrive();
  await expect(appeal).toHaveCount(0);
  expect(consumer(backend, "farah")["isProfile"]).toBe("Y");
  await app.reload();
  await openProfile(app);
  await expect(profileRow(app, "Name")).toBeVisible();
  expect(await savedRecords(app)).toHaveLength(2);
});

test("a private member, whose profile has no figure, is shown none", async ({ app }) => {
  await logInAs(app, "thabo");
  await openProfile(app);
  await expect(profileRow(app, "Name")).toContainText("Thabo Nkosi");
  await expect(app.getByText("Profile Completeness")).toHaveCount(0);
});

test("a company number in Brazil is saved with all its digits, and without their marks", async ({
  app,
  backend,
}) => {
  // One of them would open a question of its own on the home page.
  backend.world.campaigns = [];
  await logInAs(app, "camila");
  await openProfile(app);
  await type(app, "Company Registration Number", "11.222.333/0001-81");
  const row = profileRow(app, "Company Registration Number");
  await expect(row).toContainText("11222333000181");
  expect(consumer(backend, "camila")["gstNumber"]).toBe("11222333000181");
});
