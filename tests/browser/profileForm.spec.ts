import type { Page } from "@playwright/test";

import type { Backend } from "#/stand-in/backend/server";

import { expect, test } from "./app";
import { holdReply, logInAs, scriptReply } from "./steps/desk";
import { memberPicture } from "./steps/home";
import { loginButton } from "./steps/login";

const saveCall = { method: "PUT", path: "/api/user-service/consumer/*/in/update" };

/** Logs in a member who still has to fill in the first profile, and for whom these fields are known. */
async function openForm(app: Page, backend: Backend, key: string, known: object = {}) {
  const { consumer } = backend.world.members.find((member) => member.key === key)!;
  Object.assign(consumer, { tags: "", smsSubscription: false }, known);
  await logInAs(app, key);
  await expect(app.getByText("Fill-up info")).toBeVisible();
  return () => backend.world.members.find((member) => member.key === key)!.consumer;
}

const field = (app: Page, name: string) => app.getByRole("textbox", { name, exact: true });
const row = (app: Page, name: string) => app.getByRole("button", { name: new RegExp(`^${name}`) });
/** The newest toast; the previous one may still be fading out. */
const toast = (app: Page) => app.getByRole("status").last();

async function choose(app: Page, list: string, ...options: string[]) {
  await row(app, list).click();
  for (const name of options)
    await app.getByRole("radio", { name: new RegExp(`^${name}`) }).click();
  await app.getByRole("button", { name: "Save" }).click();
}

async function agree(app: Page, ...names: string[]) {
  for (const name of names) await app.getByRole("checkbox", { name }).click();
}

const terms = ["Terms of Conditions", "Data Protection Notice"];
const confirm = (app: Page) => app.getByRole("button", { name: "Confirm" }).click();

test("a new member fills in the form, and every choice keeps what was typed", async ({
  app,
  backend,
}) => {
  const member = await openForm(app, backend, "nina");
  await field(app, "User Name").fill("Nina 🔧");
  await choose(app, "User Type", "Professional User");
  await choose(app, "Gender", "Female");
  await choose(app, "Industry", "Wood", "Joiner");
  await row(app, "Industry").click();
  await expect(app.getByRole("radio", { name: "Joiner" })).toBeChecked();
  await app.getByRole("button", { name: "Wood" }).click();
  await app.getByRole("radio", { name: "Others" }).click();
  await expect(app.getByRole("button", { name: "Save" })).toBeDisabled();
  await app.getByRole("textbox", { name: "Please Input" }).fill("Boat building");
  await app.getByRole("button", { name: "Save" }).click();
  await expect(row(app, "Industry")).toContainText("Boat building");
  await expect(field(app, "User Name")).toHaveValue("Nina 🔧");

  await confirm(app);
  await expect(toast(app)).toHaveText("The User Name format is invalid.");
  await expect(field(app, "User Name")).toBeFocused();
  await field(app, "User Name").fill("Nina Lim Abdullah");
  await field(app, "Email").fill("nina@");
  await confirm(app);
  await expect(toast(app)).toHaveText("The email format is invalid");
  await field(app, "Email").fill("nina.lim@mail.example");
  await agree(app, "Terms of Conditions");
  await confirm(app);
  await expect(toast(app)).toContainText("Please read and agree");
  await expect(app.getByRole("checkbox", { name: "Data Protection Notice" })).toBeFocused();
  // On the next page nothing is missing.
  await app.getByRole("link", { name: "Data Protection Notice" }).click();
  await expect(app.getByText("Please read and agree")).toHaveCount(0, { timeout: 1000 });
  await app.getByRole("button", { name: "Back" }).click();
  await agree(app, "Data Protection Notice");

  await scriptReply(app, { ...saveCall, status: 500 });
  await confirm(app);
  await expect(toast(app)).toHaveText("Server error, please try again later");
  await scriptReply(app, { ...saveCall, body: { data: { errorCode: "COM00060" } } });
  await confirm(app);
  await expect(toast(app)).toContainText("at least 18 years old");
  await scriptReply(app, { ...saveCall, body: { data: {} } });
  await confirm(app);
  await expect(toast(app)).toHaveText("Server error, please try again later");
  expect(member().tags).toBe("");

  await confirm(app);
  const offer = app.getByRole("dialog");
  await offer.getByRole("button", { name: "Accept" }).click();
  await expect(memberPicture(app)).toBeVisible();
  expect(member()).toMatchObject({
    name: "Nina Lim Abdullah",
    email: "nina.lim@mail.example",
    consumerTypeId: 12,
    gender: "FEMALE",
    birthday: "",
    tradeId: null,
    tradeOthers: "Boat building",
    tags: "Initialized",
    smsSubscription: true,
  });
  // The profile page sends back this whole record.
  const stored = () => app.evaluate(() => Object.values(localStorage).join("\n"));
  await expect.poll(stored).toMatch(/\\?"smsSubscription\\?":true/);
});

test("in India the tax number brings the company", async ({ app, backend }) => {
  const member = await openForm(app, backend, "suresh", { gstNumber: "", firmName: "" });
  const [number, company] = [field(app, "GST"), field(app, "Company Name")];
  const wrong = app.getByText("GST validation failed");
  await expect(row(app, "Birthday")).toHaveCount(0);
  await expect(company).not.toBeEditable();

  // The first reply is late, and must not set the company for the second number.
  const taxCall = { method: "GET", path: "/api/masterdata-service/gst/verify/*/0" };
  await scriptReply(app, { ...taxCall, body: { data: "Late Ltd" } });
  const late = await holdReply(app, taxCall);
  await number.fill("29AAAAA1111A1Z1");
  await late.asked;
  await number.fill("29BBBBB2222B1Z2");
  await expect(company).toHaveValue("Lakshmi Traders Pvt Ltd");
  await late.arrive();
  await expect(company).toHaveValue("Lakshmi Traders Pvt Ltd");

  await number.fill("29BBBBB2222B1Z");
  await expect(company).toHaveValue("");
  await expect(wrong).toHaveCount(0);
  await number.fill("29BBBBB2222B1Z23");
  await expect(wrong).toBeVisible();
  await number.fill("");
  await expect(wrong).toHaveCount(0);

  await number.fill("29-NO-COMPANY-1");
  await expect(wrong).toBeVisible();
  await agree(app, ...terms);
  await confirm(app);
  await expect(toast(app)).toContainText("Company Name is required");
  await agree(app, "I wish to subscribe");
  // Once by itself, and once after the press.
  await scriptReply(app, { ...taxCall, status: 500, times: 2 });
  const failure = app.waitForResponse("**/gst/verify/**");
  await number.fill(" 29bbbbb2222b1z2 ");
  await (await failure).finished();
  await confirm(app);
  await expect(toast(app)).toHaveText("An unforeseen error has occurred");
  await expect(wrong).toHaveCount(0);
  await confirm(app);
  await expect(memberPicture(app)).toBeVisible();
  expect(member()).toMatchObject({
    gstNumber: "29BBBBB2222B1Z2",
    firmName: "Lakshmi Traders Pvt Ltd",
    smsSubscription: true,
  });
});

test("in Brazil the birthday is needed, and the offer can be read up on and declined", async ({
  app,
  backend,
}) => {
  const member = await openForm(app, backend, "bruna");
  await row(app, "Gender").click();
  await expect(app.getByRole("radio")).toHaveCount(4);
  await app.getByRole("button", { name: "Back" }).click();
  await agree(app, ...terms);
  await confirm(app);
  await expect(toast(app)).toHaveText("Birthday is required");
  await expect(row(app, "Birthday")).toBeFocused();
  await expect(row(app, "Birthday")).toBeInViewport();
  await row(app, "Birthday").click();
  const wheels = app.getByRole("dialog");
  const grownUp = String(new Date().getFullYear() - 30);
  await expect(wheels.getByRole("option", { name: grownUp, selected: true })).toBeVisible();
  await wheels.getByRole("option", { name: "2000" }).click();
  await expect(wheels.getByRole("option", { name: "2000", selected: true })).toBeVisible();
  await wheels.getByRole("button", { name: "Confirm" }).click();
  await expect(wheels).toHaveCount(0);
  await expect(row(app, "Birthday")).toContainText("2000");

  await confirm(app);
  const offer = app.getByRole("dialog");
  await offer.getByRole("checkbox").click();
  await expect(offer.getByRole("button", { name: "Accept" })).toBeDisabled();
  await offer.getByRole("link", { name: "Data Protection Notice" }).click();
  await expect(offer).toHaveCount(0);
  await app.getByRole("button", { name: "Back" }).click();
  await expect(offer.getByRole("checkbox")).toBeChecked();
  await offer.getByRole("button", { name: "I don't need" }).click();
  await expect(memberPicture(app)).toBeVisible();
  expect(member().smsSubscription).toBe(false);
});

test("in China the trade register fills in company and number", async ({ app, backend }) => {
  const member = await openForm(app, backend, "xiaoyu");
  await choose(app, "User Type", "Corporate User");
  await field(app, "Company Name").pressSequentially("杭州");
  await app.getByRole("option", { name: "杭州五金工具有限公司" }).click();
  await expect(field(app, "Company Registration Number")).not.toHaveValue("");
  await agree(app, ...terms);
  await confirm(app);
  await expect(memberPicture(app)).toBeVisible();
  expect(member()).toMatchObject({ firmName: "杭州五金工具有限公司", consumerTypeId: 13 });
});

test("a form that cannot load can be asked for again, and a refused phone ends the login", async ({
  app,
}) => {
  const types = { method: "GET", path: "/api/user-service/external/findConsumerType/MY/byCountry" };
  for (const reply of [{ status: 500 }, { body: [] }, { body: { data: null } }])
    await scriptReply(app, { ...types, ...reply });
  const failure = await holdReply(app, types);
  await logInAs(app, "omar");
  await expect(app.getByText("Fill-up info")).toBeVisible();
  await expect(app.getByRole("progressbar")).toBeVisible();
  await failure.arrive();
  await expect(toast(app)).toContainText("Network request failed");
  const tryAgain = app.getByRole("button", { name: "Try again" });
  for (const _reply of [1, 2, 3]) await tryAgain.click();
  await agree(app, ...terms);
  await confirm(app);
  const alert = app.getByRole("dialog").filter({ hasText: "Login device is disabled" });
  await alert.getByRole("button", { name: "OK" }).click();
  await app.reload();
  await expect(loginButton(app)).toBeVisible();
});
