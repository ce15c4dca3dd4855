import { expect, test } from "./app";
import {
  failCalls,
  holdReply,
  loseReply,
  pressBack,
  scriptReply,
  tapNotification,
} from "./steps/desk";
import { openPage } from "./steps/home";
import { inventoryCall } from "./steps/myTools";
import { registrationCalls } from "./steps/registration";

test.use({ member: "amir" });

const save = { method: "POST", path: "/api/product-service/product/nonTavik/register" };

test("a tool of another brand is stored once, and only when it is complete", async ({
  app,
  backend,
}) => {
  await app.getByRole("button", { name: "Manually register tool" }).click();
  await app.getByText("Add Non-Tavik tools").click();
  const confirm = app.getByRole("button", { name: "Confirm" });
  const message = app.getByRole("status");

  const name = app.getByRole("textbox", { name: "Product name" });
  await name.fill("   ");
  await confirm.click();
  await expect(message).toHaveText("Product name is required");
  await name.fill("Hand plane ");
  await confirm.click();
  await expect(message).toHaveText("Brand is required");
  await expect(app.getByRole("button", { name: "Brand" })).toBeFocused();

  await app.getByRole("button", { name: "Brand" }).click();
  const wheel = app.getByRole("dialog");
  await wheel.getByRole("button", { name: "Confirm" }).click();
  await wheel.waitFor({ state: "detached" });
  await app.getByRole("button", { name: /^Purchase Date/ }).click();
  await wheel.getByRole("button", { name: "Confirm" }).click();
  await wheel.waitFor({ state: "detached" });
  const chooser = app.waitForEvent("filechooser");
  await app.getByRole("button", { name: "Add a picture" }).click();
  await app.getByRole("button", { name: "Choose from album" }).click();
  await (await chooser).setFiles("assets/images/logo.png");

  await scriptReply(app, { ...save, status: 500 });
  await confirm.click();
  await expect(message).toHaveText("Your tool could not be added. Please try again.");
  const saving = await holdReply(app, save);
  await confirm.dblclick();
  // A member who opens a message meanwhile is not taken back to the form.
  await tapNotification(app);
  await saving.arrive();
  await pressBack(app);
  await expect(app.getByText("Hand plane").filter({ visible: true })).toBeVisible();
  await expect(name).toBeHidden();

  const saved = (await registrationCalls(app)).filter(({ path }) => path === save.path);
  expect(saved).toHaveLength(2);
  expect(saved[1]!.body).toEqual({
    productName: "Hand plane",
    baretoolNum: "",
    serialNumber: "",
    purchaseDate: expect.stringMatching(/^\d{4}-\d{2}-\d{2}$/),
    brand: expect.stringMatching(/./),
    note: "",
    userType: "CONSUMER",
    country: "MY",
    ownerRealName: "Amir Hassan",
    toolImage: expect.stringMatching(/\/files\/\d+\.png$/),
  });
  const named = backend.world.ownedTools.filter(
    ({ otherBrand }) => otherBrand?.name === "Hand plane",
  );
  expect(named).toHaveLength(1);
});

test("a tool whose reply was lost is there once, beside one of the same name", async ({ app }) => {
  const add = async () => {
    await openPage(app, "addNonTavikTools");
    await app.getByRole("textbox", { name: "Product name" }).fill("Hand plane");
    await app.getByRole("button", { name: "Brand" }).click();
    await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
    await app.getByRole("dialog").waitFor({ state: "detached" });
    await app.getByRole("button", { name: "Confirm" }).click();
  };
  const shown = app.getByText("Hand plane").filter({ visible: true });
  const recover = await failCalls(app, inventoryCall);
  await scriptReply(app, { ...save, status: 500 });
  await add();
  await expect(app.getByRole("status")).toHaveText(/could not be added/);
  // Refused, the tool is not there, so the next press doesn't need the list, either.
  await app.getByRole("button", { name: "Confirm" }).click();
  await app.getByRole("heading", { name: "My Tools" }).waitFor();
  await recover();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect(shown).toHaveCount(1);

  await loseReply(app, save);
  await add();
  await expect(app.getByRole("status")).toHaveText(/could not be added/);
  await app.getByRole("button", { name: "Confirm" }).click();
  await expect(shown).toHaveCount(2);
});
