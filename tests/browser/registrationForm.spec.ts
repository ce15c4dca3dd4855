import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { holdReply, letShow, logInAs, loseNetwork, pressBack, scriptReply } from "./steps/desk";
import { registerTools } from "./steps/home";
import { pressByKeys } from "./steps/keys";
import {
  codes,
  fillPurchase,
  kitRegister,
  openForm,
  openNameplateReader,
  photoCamera,
  registrationCalls,
  registrations,
  scan,
  scanFromHome,
  takePhoto,
} from "./steps/registration";

test.use({ member: "amir" });

const text = expect.any(String) as unknown;
const invoicePage = (app: Page) => app.getByRole("heading", { name: "Please upload invoice here" });

async function closeRewards(app: Page) {
  const rewards = app.getByRole("dialog").filter({ hasText: "You have earned" });
  await rewards.getByRole("button", { name: "Close" }).click();
  await expect(rewards).toBeHidden();
}

const one = (fields: Record<string, unknown>) => expect.objectContaining(fields) as unknown;

test("a kit is registered in one request, and never a second time", async ({ app }) => {
  await scanFromHome(app, codes.combiDrill);
  await expect(app.getByText("Combi Drill CMB 18V-90 C")).toBeVisible();
  await openForm(app);
  const all = app.getByRole("button", { name: "Register All" });
  await all.click();
  await app.getByRole("button", { name: "OK" }).click();
  await fillPurchase(app);
  await all.click();
  const confirmation = app.getByRole("dialog").filter({ hasText: "You are about to register" });
  await expect(confirmation.getByText(/^Serial Number/)).toHaveCount(3);
  await confirmation.getByRole("button", { name: "Confirm" }).dblclick();
  await expect(invoicePage(app)).toBeVisible();

  const country = "MY";
  const calls = await registrationCalls(app);
  const asked = calls.slice(calls.findIndex(({ path }) => path.endsWith("/validate/qrCode")));
  expect(asked.map(({ method, path }) => `${method} ${path.replace("/api", "")}`)).toEqual([
    "POST /product-service/validate/qrCode",
    `GET /product-service/product/${codes.combiDrill}`,
    "GET /full-service/activation-histories",
    "GET /product-service/product/info/manual",
    "POST /product-service/blob/banner/base64File",
    "POST /product-service/product/code/kitRegister",
  ]);
  expect(asked[0]!.body).toEqual({
    code: codes.combiDrill,
    rawCode: codes.combiDrill,
    country,
  });
  const purchase = {
    purchaseDate: text,
    fromSeller: "Toolhouse Shah Alam",
    fromSellerId: 3001,
    fromSellerType: "DEALER",
    cellphone: "0123010104",
    ownerRealName: "Amir Hassan",
    country,
    userType: "CONSUMER",
    underKit: true,
    sku: "06019K7100",
    skuSerialNumber: "401000001",
    registerFrom: "CONSUMER_APP",
  };
  const [sent] = await registrations(app);
  expect(sent!.headers).not.toHaveProperty("trlo-flow-id");
  expect(sent!.body).toEqual([
    {
      ...purchase,
      qrCode: codes.combiDrill,
      manufacturingDate: null,
      mainProduct: true,
      ocrScreenShotUri: text,
    },
    { ...purchase, qrCode: "80101607A35M418011401000001", manufacturingDate: null },
    { ...purchase, qrCode: "80102607226J018011401000001", manufacturingDate: "2026-05" },
  ]);

  await pressBack(app);
  await expect(app.getByRole("button", { name: /^Purchase Date/ })).toBeDisabled();
  await all.click();
  await expect(invoicePage(app)).toBeVisible();
  expect(await registrations(app)).toHaveLength(1);
});

const receipt = { method: "POST", path: "/api/product-service/product/receipt" };

test("the next tool of a purchase takes over its date, seller and invoice", async ({ app }) => {
  await logInAs(app, "mei");
  await scanFromHome(app, codes.rotaryHammer);
  await openForm(app);
  await fillPurchase(app, "杭州");
  await app.getByRole("button", { name: "Next" }).click();
  const chooser = app.waitForEvent("filechooser");
  await app.getByRole("button", { name: /Add image/ }).click();
  await app.getByRole("button", { name: "Choose from album" }).click();
  await (await chooser).setFiles("assets/images/logo.png");
  await app.getByRole("button", { name: "Next" }).click();
  await closeRewards(app);

  const samePurchase = app.getByRole("button", { name: /Same Purchase/ });
  await samePurchase.click();
  await scan(app, codes.owned);
  await expect(app.getByText("this tool has been registered by others")).toBeVisible();
  await pressBack(app);
  await samePurchase.click();
  await scan(app, codes.drillDriver);
  await expect(app.getByText("Drill Driver DRV 18V-90 C").last()).toBeVisible();
  await expect(app.getByRole("button", { name: /^Purchase Date \d/ })).toBeDisabled();
  await scriptReply(app, { ...receipt, status: 500 });
  await app.getByRole("button", { name: "Next" }).click();
  // The tool is registered already, so only the invoice has to be sent again.
  await expect(app.getByText("Upload image failed!")).toBeVisible();
  await expect(invoicePage(app)).toBeVisible();

  const calls = await registrationCalls(app);
  const flows = calls.filter(({ path }) => path.endsWith("/flows"));
  expect(flows).toHaveLength(2);
  const [first, second] = await registrations(app);
  expect(first!.headers["trlo-flow-id"]).toMatch(/^flow-/);
  expect(second!.headers["trlo-flow-id"]).not.toBe(first!.headers["trlo-flow-id"]);
  const purchase = { fromSeller: "杭州五金工具行", purchaseDate: text };
  expect([first!.body, second!.body]).toEqual([
    [one({ ...purchase, qrCode: codes.rotaryHammer })],
    [one({ ...purchase, qrCode: codes.drillDriver })],
  ]);
  const [uploaded, reused] = calls.filter(({ path }) => path === receipt.path);
  expect(reused!.body).toEqual({ ...(uploaded!.body as object), productId: expect.any(Number) });
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a form that opens complete is not sent before it could be read", async ({ app }) => {
    await scanFromHome(app, codes.drillDriver);
    const open = app.getByRole("button", { name: "Register Warranty" });
    await open.waitFor();
    await app.clock.pauseAt(Date.now() + 60_000);
    await open.click();
    const next = app.getByRole("button", { name: "Next" });
    await letShow(next);
    await expect(next).toBeDisabled();
    await app.clock.runFor(600);
    await expect(next).toBeEnabled();
  });
});

test("a tool that cannot be registered is refused with the reason", async ({ app }) => {
  const productInfo = { method: "GET", path: "/api/product-service/product/*" };
  for (const [code, reason, reply] of [
    [codes.owned, "this tool has been registered by others"],
    [codes.withdrawn, "this product is disabled"],
    [codes.combiDrill, "An unforeseen error has occurred", { ...productInfo, status: 500 }],
  ] as const) {
    if (reply) await scriptReply(app, reply);
    await scanFromHome(app, code);
    await expect(app.getByText(reason)).toBeVisible();
    await pressBack(app);
  }
});

test("late replies for an abandoned tool do not affect the next one", async ({ app }) => {
  const check = { method: "POST", path: "/api/product-service/validate/qrCode" };
  const late = await holdReply(app, check);
  await scanFromHome(app, codes.combiDrill);
  await expect(app.getByText("WELCOME TO")).toBeVisible();
  await pressBack(app);
  await scanFromHome(app, codes.drillDriver);
  await openForm(app);
  await late.arrive();
  await fillPurchase(app);
  await expect(app.getByText("3601JK7200")).toBeVisible();
  await app.getByRole("button", { name: "Next" }).click();
  await expect(invoicePage(app)).toBeVisible();
  expect((await registrations(app))[0]!.body).toEqual([one({ qrCode: codes.drillDriver })]);
});

test("back ends neither the upload nor the registration, and failures keep the form", async ({
  app,
}) => {
  await scanFromHome(app, codes.drillDriver);
  await openForm(app);
  await fillPurchase(app);
  const next = app.getByRole("button", { name: "Next" });
  const upload = { method: "POST", path: "/api/product-service/blob/banner/base64File" };

  const uploaded = await holdReply(app, upload);
  await scriptReply(app, { ...kitRegister, status: 500 });
  await next.click();
  await uploaded.asked;
  await pressBack(app);
  await uploaded.arrive();
  await expect(app.getByText("An unforeseen error has occurred")).toBeVisible();
  await pressBack(app);
  await expect(app.getByText("Toolhouse Shah Alam")).toBeVisible();

  const sent = await holdReply(app, kitRegister);
  await next.click();
  await sent.asked;
  await pressBack(app);
  await pressBack(app);
  await sent.arrive();
  await expect(invoicePage(app)).toBeVisible();
  expect(await registrations(app)).toHaveLength(2);
});

test("after a kit was registered in part, the form shows what is done", async ({
  app,
  backend,
}) => {
  await scanFromHome(app, codes.combiDrill);
  await openForm(app);
  await fillPurchase(app);
  const register = async () => {
    await app.getByRole("button", { name: "Register All" }).click();
    await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  };
  // Somebody else registers the battery while the form is open.
  const stranger = backend.world.ownedTools[0]!;
  const battery = { baretoolNum: "1607A35M41", serialNum: "TBA1401000001" };
  backend.world.ownedTools.push({ ...stranger, ...battery, id: 1 });
  await register();
  await expect(app.getByText("this tool has been registered by others")).toBeVisible();
  await pressBack(app);
  await expect(app.getByText("Above product has already been registered")).toBeVisible();
  await expect(app.getByRole("checkbox")).toHaveCount(0);
});

const toolPicture = (app: Page) => app.getByRole("button", { name: /^Upload(ed)? Tool Image$/ });

async function addPhoto(app: Page) {
  await toolPicture(app).click();
  await takePhoto(app);
  await app.getByRole("button", { name: "Confirm" }).click();
  await expect(toolPicture(app).locator("img")).toBeVisible();
  await expect(toolPicture(app)).toHaveAccessibleName("Uploaded Tool Image");
}

test("a photo is taken until it is good, or not at all, and the form stays as it is", async ({
  app,
}) => {
  await registerTools(app).click();
  await app.getByRole("button", { name: "Manually register tool" }).click();
  await fillPurchase(app);
  const closings = () => app.evaluate(() => window.desk.cameraClosings());
  const before = await closings();

  await toolPicture(app).click();
  await takePhoto(app);
  await app.getByRole("button", { name: "Try again" }).click();
  await expect(photoCamera(app)).toBeVisible();
  await pressBack(app);
  await expect(photoCamera(app)).toHaveCount(0);
  await expect(toolPicture(app).locator("img")).toHaveCount(0);
  await expect.poll(closings).toBe(before + 2);

  await app.evaluate(() => window.desk.permission("camera", "denied"));
  await toolPicture(app).click();
  await app.getByRole("button", { name: "Take Photo" }).click();
  await expect(app.getByRole("status")).toHaveText("No permissions, go to system setting");
  await app.evaluate(() => window.desk.permission("camera", "granted"));

  await addPhoto(app);
  await expect(app.getByRole("button", { name: "From Seller Toolhouse" })).toBeVisible();
});

test("typed numbers register a battery, whatever the look-ups bring late", async ({ app }) => {
  await registerTools(app).click();
  await app.getByRole("button", { name: "Manually register tool" }).click();
  const number = app.getByRole("textbox", { name: "Bare Tool" });
  await number.fill(codes.combiDrill.slice(0, 10));
  const drill = app.getByText("Combi Drill CMB 18V-90 C");
  await expect(drill).toBeVisible();
  const late = await holdReply(app, {
    path: "/api/masterdata-service/external/productInfo/*/*/bareToolAndCountry",
  });
  await number.fill("1 607 a35 m41");
  await expect(drill).toBeHidden();
  await fillPurchase(app);
  await late.arrive();
  await expect(app.getByText("Battery 18V 5.0 Ah")).toBeVisible();
  await expect(app.getByText("Toolhouse Shah Alam")).toBeVisible();
  const serialNumber = app.getByRole("textbox", { name: "Serial Number" });
  await serialNumber.fill("TB1 - 4010");
  await serialNumber.blur();
  await expect(app.getByText("Please follow below instruction:")).toBeVisible();
  await pressBack(app);
  const next = app.getByRole("button", { name: "Next" });
  await next.click();
  await expect(app.getByText("Please follow below instruction:")).toBeVisible();
  await pressBack(app);
  await expect(serialNumber).toBeFocused();
  await serialNumber.fill("tb12 - 401000099");
  await next.click();
  await expect(app.getByText("Please upload tools image")).toBeVisible();
  await app.getByRole("button", { name: "OK" }).click();
  await expect(app.getByRole("button", { name: "Upload Tool Image" })).toBeFocused();
  await addPhoto(app);
  await next.click();
  await expect(invoicePage(app)).toBeVisible();
  const [sent] = await registrations(app);
  expect(sent!.path).toContain("/manual/");
  expect(sent!.body).toEqual([one({ baretoolNum: "1607A35M41", serialNumber: "TB12401000099" })]);
  expect(JSON.stringify(sent!.body)).not.toContain("fromOCR");
});

test("a tool is registered as it was at the press, whatever gets into the form that waits", async ({
  app,
}) => {
  await registerTools(app).click();
  await app.getByRole("button", { name: "Manually register tool" }).click();
  await app.getByRole("textbox", { name: "Bare Tool" }).fill("3601JK7200");
  const serialNumber = app.getByRole("textbox", { name: "Serial Number", includeHidden: true });
  await serialNumber.fill("401000077");
  await fillPurchase(app);
  await addPhoto(app);
  const next = app.getByRole("button", { name: "Next" });

  const uploaded = await holdReply(app, {
    path: "/api/product-service/blob/banner/base64File",
  });
  await pressByKeys(next);
  await uploaded.asked;
  await app.getByRole("dialog", { name: "Loading" }).waitFor();
  // As a phone's keyboard does that has not closed yet.
  await serialNumber.evaluate((input: HTMLInputElement) => {
    Reflect.set(HTMLInputElement.prototype, "value", "401000088", input);
    input.dispatchEvent(new InputEvent("input", { bubbles: true }));
  });
  await expect(serialNumber).toHaveValue("401000088");
  await uploaded.arrive();

  await app.getByRole("link", { name: "skip" }).click();
  await app.getByRole("dialog").getByRole("button").last().click();
  await expect(app.getByText("Serial Number: 401000077")).toBeVisible();
  expect((await registrations(app))[0]!.body).toEqual([one({ serialNumber: "401000077" })]);
});

test("typed numbers of a taken tool are known as the member's own, or as somebody else's", async ({
  app,
}) => {
  await registerTools(app).click();
  await app.getByRole("button", { name: "Manually register tool" }).click();
  const next = async (numbers: readonly [string, string]) => {
    await app.getByRole("textbox", { name: "Bare Tool" }).fill(numbers[0]);
    await app.getByRole("textbox", { name: "Serial Number" }).fill(numbers[1]);
    await expect(app.getByText("Above product has already been registered")).toBeVisible();
    await app.getByRole("button", { name: "Next" }).click();
  };
  const own = ["3611C35000", "305000108"] as const;
  const ownerCall = {
    method: "POST",
    path: "/api/product-service/validate/bareToolNumAndSerialNumAndCountry",
  };
  const body = { messageList: [{ content: "NOT_FOUND" }] };
  await scriptReply(app, { ...ownerCall, status: 500 });
  await scriptReply(app, { ...ownerCall, status: 400, body });
  for (const [numbers, reason] of [
    [own, unforeseen],
    [own, unforeseen],
    [own, "You have already registered this tool"],
    [["3601JH6E15", "401000005"], "this tool has been registered by others"],
  ] as const) {
    await next(numbers);
    await expect(app.getByText(reason)).toBeVisible();
    await pressBack(app);
  }
});

test.describe("without a code", () => {
  test.use({ ownClock: true });

  test("a nameplate registers its battery, also when only the member can read its serial number", async ({
    app,
  }) => {
    await openNameplateReader(app);
    await scan(app, { kind: "nameplate", text: "1 607 A35 M41\n03/2026" });
    await openForm(app);
    await app.getByRole("textbox", { name: "Serial Number" }).fill("TBA1 - 401000011");
    await fillPurchase(app);
    await app.getByRole("button", { name: "Next" }).click();
    await expect(invoicePage(app)).toBeVisible();
    expect((await registrations(app))[0]!.body).toEqual([
      one({
        baretoolNum: "1607A35M41",
        serialNumber: "TBA1401000011",
        fromOCR: true,
        ocrScreenShotUri: text,
      }),
    ]);
  });
});

test("a tool with full service is registered once its terms were shown", async ({
  app,
  backend,
}) => {
  await scanFromHome(app, codes.fullService);
  await app.getByRole("button", { name: "Register Tool" }).click();
  const terms = app.getByRole("dialog").filter({ hasText: "Terms and Conditions of Use" });
  await expect(terms.frameLocator("iframe").getByText("For 24 months")).toBeVisible();
  await terms.getByRole("button", { name: "I agree" }).click();
  await expect(terms).toBeHidden();
  expect(backend.world.fullServiceOrders[0]!.acceptedBy).toHaveLength(1);
  await expect(app.getByRole("button", { name: "Purchase Date 01-12-2026" })).toBeDisabled();
  await app.getByRole("button", { name: /From Seller/ }).click();
  const search = await holdReply(app, { path: "/api/user-service/v2/sellers" });
  await app.getByPlaceholder(/Lookup by name/).fill("(nobody)");
  await search.asked;
  await expect(app.getByText("could not find this seller")).toBeHidden();
  await app.getByText("here", { exact: true }).click();
  await search.arrive();
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await app.getByRole("button", { name: "Next" }).click();
  await expect(app.getByText("Your Tavik tool is registered for Full Service.")).toBeVisible();
  expect((await registrations(app))[0]!.body).toEqual([
    one({ fromSeller: "(nobody)", fromSellerId: null, fromSellerType: null }),
  ]);
});

const unforeseen = "An unforeseen error has occurred";

for (const status of [404, 500])
  test(`a tool can be registered though the servers answer ${status} to all questions about its numbers`, async ({
    app,
  }) => {
    const body = { messageList: [{ content: "PRODUCT_NOT_FOUND" }] };
    for (const path of [
      "/api/masterdata-service/external/productInfo/*/*/bareToolAndCountry",
      "/api/full-service/activation-histories",
      "/api/product-service/product/info/manual",
    ])
      await scriptReply(app, { method: "GET", path, status, body, times: 9 });
    await registerTools(app).click();
    await app.getByRole("button", { name: "Manually register tool" }).click();
    await app.getByRole("textbox", { name: "Bare Tool" }).fill("3601JK7200");
    await app.getByRole("textbox", { name: "Serial Number" }).fill("401000003");
    await fillPurchase(app);
    await addPhoto(app);
    await app.getByRole("button", { name: "Next" }).click();
    await expect(invoicePage(app)).toBeVisible();
  });

test("the form survives a lost network", async ({ app }) => {
  await scanFromHome(app, codes.combiDrill);
  await openForm(app);
  await fillPurchase(app);
  await app.getByRole("checkbox", { name: /Charger/ }).click();
  await loseNetwork(app);
  await app.getByRole("button", { name: "Register All" }).click();
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await expect(app.getByText("please check your network settings")).toBeVisible();
  await pressBack(app);
  await expect(app.getByRole("button", { name: "From Seller Toolhouse" })).toBeVisible();
  await expect(app.getByRole("checkbox", { name: /Battery/ })).toBeChecked();
  await expect(app.getByRole("checkbox", { name: /Charger/ })).not.toBeChecked();
});

test.describe("while some servers are silent", () => {
  test.use({ ownClock: true });

  test("nobody waits for more than ten seconds", async ({ app }) => {
    const order = await holdReply(app, { path: "/api/full-service/activation-histories" });
    const kit = await holdReply(app, { path: "/api/product-service/product/info/manual" });
    await scanFromHome(app, codes.combiDrill);
    await order.asked;
    await app.clock.fastForward(10_000);
    await openForm(app);
    await kit.asked;
    await app.clock.fastForward(10_000);
    await fillPurchase(app);
    await app.getByRole("button", { name: "Next" }).click();
    await expect(invoicePage(app)).toBeVisible();
  });
});

for (const [what, answer, message] of [
  ["nobody", undefined, "please check your network settings"],
  ["a gateway", { status: 504, body: "<h1>Gateway Time-out</h1>" }, "An unforeseen error"],
  ["a reply without its result", { json: { data: [null] } }, "An unforeseen error"],
] as const)
  test(`a tool whose registration was answered by ${what} is known as the member's own`, async ({
    app,
  }) => {
    await scanFromHome(app, codes.drillDriver);
    await openForm(app);
    await fillPurchase(app);
    await app.route(
      "**/kitRegister",
      async (route) => {
        await route.fetch();
        await (answer ? route.fulfill(answer) : route.abort());
      },
      { times: 1 },
    );
    const next = app.getByRole("button", { name: "Next" });
    await next.click();
    await expect(app.getByText(message)).toBeVisible();
    await pressBack(app);
    await expect(app.getByText("Above product has already been registered")).toBeVisible();
    await next.click();
    await expect(app.getByText("You have already registered this tool")).toBeVisible();
  });
