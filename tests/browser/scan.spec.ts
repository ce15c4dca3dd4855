import { expect, test } from "./app";
import { logInAs, pressBack, scriptReply, tapNotification } from "./steps/desk";
import { registerTools } from "./steps/home";
import { openLoginPage, identityPage, loginButton, signInAs } from "./steps/login";
import {
  codes,
  holdBeforeCamera,
  openNameplateReader,
  registrationCalls,
  scan,
  scanFromHome,
} from "./steps/registration";

const boxOfDrill = `06019K7100${codes.combiDrill}`;
const foreignCode = "https://www.example.com/menu";

test("reads tools and boxes by both kinds of codes, dark on light and light on dark", async ({
  app,
}) => {
  await logInAs(app, "amir");
  for (const [code, name] of [
    [{ text: codes.combiDrill }, /Combi Drill/],
    [{ text: codes.combiDrill, inverted: true }, /Combi Drill/],
    [{ text: codes.rotaryHammer }, /Hammer/],
    [{ text: codes.rotaryHammer, inverted: true }, /Hammer/],
  ] as const) {
    await scanFromHome(app, code);
    await expect(app.getByText("WELCOME TO")).toBeVisible();
    await expect(app.getByText(name)).toBeVisible();
    await pressBack(app);
  }

  await scanFromHome(app, boxOfDrill);
  await expect(app.getByText("This QR Code is verified by Tavik System")).toBeVisible();
  await expect(app.getByText("401000001")).toBeVisible();
  await app.getByRole("button", { name: "Product Details" }).click();
  await expect(app.getByText("What's included in this package")).toBeVisible();
});

test("says what is wrong with a code, and whom to ask", async ({ app }) => {
  await logInAs(app, "amir");
  const scanWithoutQuestion = async (code: string) => {
    await registerTools(app).click();
    await holdBeforeCamera(app, code);
  };

  await scanWithoutQuestion(foreignCode);
  await expect(app.getByText("this product cannot be recognized by Tavik")).toBeVisible();
  await expect(app.getByText(foreignCode)).toBeVisible();
  // The country has two hotlines, of which the later one is valid.
  await expect(app.getByRole("link", { name: "1800 000 0101" })).toBeVisible();
  await holdBeforeCamera(app, "");
  await pressBack(app);

  await scanWithoutQuestion("HTTPS://LABELS.TAVIK.EXAMPLE/t/Ab12Cd");
  await expect(app.getByText("https://labels.tavik.example/Ab12Cd")).toBeVisible();
  await holdBeforeCamera(app, "");
  await app.getByRole("button", { name: "No", exact: true }).click();

  const toolCheck = { method: "POST", path: "/api/product-service/validate/qrCode" };
  const body = { messageList: [{ content: "NOT_FOUND" }] };
  await scriptReply(app, { ...toolCheck, status: 400, body });
  await scanFromHome(app, codes.combiDrill);
  await expect(app.getByText("An unforeseen error has occurred")).toBeVisible();
  await pressBack(app);

  const boxCheck = { method: "POST", path: "/api/product-service/validate/qrCodeBox" };
  await scriptReply(app, { ...boxCheck, status: 500 });
  await scanFromHome(app, boxOfDrill);
  await expect(app.getByText("An unforeseen error has occurred")).toBeVisible();
});

test("a message closes the camera, which then reads what is held before it, and covers the question about the photo", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await registerTools(app).click();
  const camera = app.locator("video");
  await expect(camera).toBeVisible();
  await tapNotification(app);
  await expect(camera).toHaveCount(0);
  await holdBeforeCamera(app, codes.combiDrill);
  await pressBack(app);

  const question = app.getByRole("dialog").filter({ hasText: "take a photo" });
  await expect(question).toBeVisible();
  await tapNotification(app);
  await expect(question).toHaveCount(0);
  await pressBack(app);
  await question.getByRole("button", { name: "Confirm" }).click();
  await expect(app.getByText("WELCOME TO")).toBeVisible();
  await expect(app.getByText(/Combi Drill/)).toBeVisible();
  await pressBack(app);

  // Whoever refuses the photo finds the camera searching again.
  for (const refuse of [
    () => question.getByRole("button", { name: "Cancel" }).click(),
    () => pressBack(app),
  ]) {
    await registerTools(app).click();
    await expect(question).toBeVisible();
    await refuse();
    await expect(question).toHaveCount(0);
    await expect(camera).toHaveCount(0);
  }
});

test("a visitor looks into a box, and logs in with a scanned tool in hand", async ({
  app,
  backend,
}) => {
  await openLoginPage(app, backend, "MY");
  const openScan = () => app.getByRole("button", { name: /scan/i }).click();
  await openScan();
  await holdBeforeCamera(app, boxOfDrill);
  await expect(app.getByText("Combi Drill CMB 18V-90 C")).toBeVisible();
  await holdBeforeCamera(app, "");
  await app.getByRole("button", { name: "More Functions" }).click();
  await expect(loginButton(app)).toBeVisible();

  await openScan();
  await holdBeforeCamera(app, codes.rotaryHammer);
  await identityPage(app).getByText("Who are you today?").waitFor();
  await signInAs(app, "Amir Hassan");
  await expect(app.getByText("WELCOME TO")).toBeVisible();
  await expect(app.getByText(/Hammer/)).toBeVisible();
});

test.describe("without a code", () => {
  test.use({ member: "amir", ownClock: true });

  test("offers the nameplate, and reads it", async ({ app }) => {
    await openNameplateReader(app);
    await scan(app, { text: "1 607 A35 M41\nTBA1 - 401000011\n03/2026", kind: "nameplate" });
    await expect(app.getByText("WELCOME TO")).toBeVisible();
    const check = async () =>
      (await registrationCalls(app)).find(({ method }) => method === "POST")?.body;
    await expect.poll(check).toEqual({
      bareToolNumber: "1607A35M41",
      serialNumber: "TBA1401000011",
      country: "MY",
    });
  });

  test("without the camera the way to the settings is shown, and leads back to it; meanwhile help is offered and numbers can be typed", async ({
    app,
  }) => {
    await app.evaluate(() => window.desk.permission("camera", "denied"));
    await registerTools(app).click();
    const settings = app.getByRole("link", { name: "go to system setting" });
    await settings.click();
    await expect.poll(() => app.evaluate(() => window.desk.settings().opened)).toBe("app");
    await app.clock.fastForward(10_000);
    await app.getByRole("button", { name: "Scan again" }).click();
    await app.getByRole("button", { name: "Manually register tool" }).click();
    await expect(app.getByRole("textbox", { name: "Bare Tool" })).toBeEditable();
    await pressBack(app);
    await registerTools(app).click();
    await expect(settings).toBeVisible();
    await app.evaluate(() => window.desk.permission("camera", "granted"));
    await expect(settings).toBeHidden();
  });
});
