import { expect, test } from "./app";
import { button } from "./steps/choices";
import { holdReply, logInAs, scriptReply } from "./steps/desk";
import { memberPicture } from "./steps/home";
import {
  openLoginPage,
  loginButton,
  loginPageCall,
  logoutCall,
  renewalCall,
  signInAs,
} from "./steps/login";
import { phoneState } from "./steps/phoneState";
import { codes, holdBeforeCamera } from "./steps/registration";

const mismatch = "Your account and country/region do not match";
const notHere = "This application is not available in your country.";

for (const [who, name, country, reason] of [
  ["a pending deletion", "Devi Menon", "IN", "within 15 days"],
  ["a phone number in use in Brazil", "Paulo Reis", "BR", "Call us on 0800 000 0112"],
  ["an account of another country", "Amir Hassan", "IN", mismatch],
  ["an account of a country that is not served", "Jonas Weber", "MY", notHere],
] as const)
  test(`${who} ends the login on the login page`, async ({ app, backend }) => {
    await openLoginPage(app, backend, country);
    await loginButton(app).click();
    await signInAs(app, name);
    const dialog = app.getByRole("dialog").filter({ hasText: reason });
    // This refusal is followed by a question about the country, below it.
    if (reason === mismatch) await expect(app.getByText("Not your country?")).toBeVisible();
    await dialog.getByRole("button", { name: "OK" }).click();
    await expect(loginButton(app)).toBeVisible();
  });

test("a Brazilian account that is being deleted is gone in a week, also for who comes from a scan", async ({
  app,
  backend,
}) => {
  const { consumer } = backend.world.members.find(({ key }) => key === "devi")!;
  consumer.country = "BR";
  await openLoginPage(app, backend, "BR");
  await button(app, /scan/i).click();
  await holdBeforeCamera(app, codes.drillDriver);
  await signInAs(app, "Devi Menon");
  await expect(app.getByRole("dialog")).toContainText("within 7 days");
});

test("after refusals the login page knows what is closed, and the right country brings the update", async ({
  app,
  backend,
}) => {
  backend.world.appVersion = { version: "99.0", forcedUpdate: "false" };
  await openLoginPage(app, backend, "TN");
  const tools = app.getByRole("button", { name: "Connected Tools" });
  const dialog = (text: string) => app.getByRole("dialog").filter({ hasText: text });
  const beRefused = async (name: string, reason: string) => {
    await loginButton(app).click();
    await signInAs(app, name);
    await dialog(reason).getByRole("button", { name: "OK" }).click();
  };
  await beRefused("Jonas Weber", notHere);
  await expect(tools).toBeHidden();

  await beRefused("Amir Hassan", mismatch);
  await app.getByRole("link", { name: "Select country/region" }).click();
  await app.getByRole("button", { name: "Malaysia" }).click();
  await dialog("Malaysia").getByRole("button", { name: "Confirm" }).click();
  await dialog("new login service").getByRole("button", { name: "Confirm" }).click();
  await expect(tools).toBeVisible();

  await loginButton(app).click();
  await signInAs(app, "Amir Hassan");
  await expect(dialog("new version")).toBeVisible();
});

test("a country that is not served is refused even when the logout fails", async ({
  app,
  backend,
}) => {
  await openLoginPage(app, backend, "MY");
  await scriptReply(app, { ...logoutCall, status: 500, body: {} });
  await loginButton(app).click();
  await signInAs(app, "Jonas Weber");
  await expect(app.getByRole("dialog")).toContainText(notHere);
});

test("a phone number of a country that is not served leads back to the login page", async ({
  app,
  backend,
}) => {
  await openLoginPage(app, backend, "MY");
  await loginButton(app).click();
  await signInAs(app, "Claire Martin");
  await expect(app.getByText("SORRY!")).toBeVisible();
  await app.getByRole("button", { name: "Back" }).click();
  await expect(loginButton(app)).toBeVisible();
});

for (const [phone, name, reason] of [
  ["with a barred phone", "Omar Said", "is disabled"],
  ["with too many phones", "Siti Rahman", "limit reached"],
] as const)
  test(`a new member ${phone} is logged out for good`, async ({ app, backend }) => {
    await openLoginPage(app, backend, "MY");
    await loginButton(app).click();
    await signInAs(app, name);
    await expect(app.getByRole("checkbox")).toHaveCount(3);
    for (const box of await app.getByRole("checkbox").all()) await box.click();
    await app.getByRole("button", { name: "Confirm" }).click();
    const dialog = app.getByRole("dialog").filter({ hasText: reason });
    await dialog.getByRole("button", { name: "OK" }).click();
    await app.reload();
    await expect(loginButton(app)).toBeVisible();
  });

test("a login that is not renewed at a start ends on the login page", async ({ app, backend }) => {
  backend.world.tokens.accessSeconds = 100;
  await scriptReply(app, { ...renewalCall, status: 400, body: {} });
  await logInAs(app, "amir");
  const expiry = app.getByRole("dialog").filter({ hasText: "Session expired" });
  await expiry.getByRole("button").click();
  await expect(loginButton(app)).toBeVisible();
  await expect(memberPicture(app)).toHaveCount(0);
});

test.describe("on a phone of its own", () => {
  test.use({ ownClock: true });

  test("a login that ran out while the app was closed ends without a message", async ({
    app,
    backend,
  }) => {
    await app.addInitScript(() => {
      Object.defineProperty(navigator, "languages", { value: ["pt-BR"] });
    });
    const texts = await holdReply(app, { path: "/pt-*.js" });
    backend.world.tokens = { accessSeconds: 0, refreshSeconds: 0 };
    const renewal = app.waitForResponse((reply) => reply.url().includes(renewalCall.path));
    const start = logInAs(app, "amir");
    await texts.asked;
    await renewal;
    await texts.arrive();
    await start;
    await expect(app.getByRole("button", { name: "Português" })).toBeVisible();
    await expect(app.getByRole("dialog")).toHaveCount(0);
  });

  test("a key store that fails at one start costs neither the login nor the push messages", async ({
    app,
    backend,
  }) => {
    await openLoginPage(app, backend, "MY");
    await loginButton(app).click();
    await signInAs(app, "Amir Hassan");
    const messages = async () => {
      const { receivers, topics } = await phoneState(app, backend);
      return { receivers, topics };
    };
    const ofMember = { receivers: ["amir"], topics: ["MY_CONSUMER", "MY_CONSUMER_13"] };
    await expect.poll(messages).toEqual(ofMember);

    await app.addInitScript(() => {
      if (location.search !== "?locked") return;
      IDBObjectStore.prototype.get = () => {
        throw new Error("The key store is locked.");
      };
    });
    await app.goto("/app/?locked");
    await expect(loginButton(app)).toBeVisible();
    await app.goto("/app/");
    await expect(memberPicture(app)).toBeVisible();
    expect(await messages()).toEqual(ofMember);
  });
});

test("a question that is open when the login ends goes with it", async ({ app, backend }) => {
  const check = "/api/user-service/consumer/abnormal/report/analyze/result";
  await logInAs(app, "amir");
  const owner = backend.world.members.find(({ key }) => key === "amir")!.consumer.openId;
  backend.world.addresses.push({ id: 1, version: 0, owner });
  await app.goto("/app/?link=consumer://GiftList");
  await button(app, "Redeem").first().click();
  await button(app, /address/i).click();
  // Every new page calls this, and the call of the last one may still be on its way to the server.
  const refusal = await holdReply(app, { path: check, status: 401 });
  await button(app, "Edit address").click();
  await button(app, "Delete delivery address").click();
  const question = app.getByRole("dialog").filter({ hasText: "confirm to delete this address" });
  await expect(question).toBeVisible();
  await refusal.arrive();
  await app.getByRole("dialog").filter({ hasText: "Session expired" }).getByRole("button").click();
  await expect(question).toHaveCount(0);
  await loginButton(app).click();
});

test.describe("without a login page", () => {
  for (const [fault, reply, reason] of [
    ["that loads", { body: { data: "IDENTITY/identity/gone" } }, "Login failed, please try again"],
    ["from the back end", { status: 500, body: {} }, "Network Error"],
    ["in the answer", { body: {} }, "Network Error"],
  ] as const)
    test(`${fault} the member can try again`, async ({ app, backend }) => {
      await openLoginPage(app, backend, "MY");
      const identity = backend.url.replace("127.0.0.1", "localhost");
      const text = JSON.stringify(reply).replace("IDENTITY", identity);
      await scriptReply(app, { ...loginPageCall, ...JSON.parse(text) });
      await loginButton(app).click();
      const dialog = app.getByRole("dialog").filter({ hasText: reason });
      await dialog.getByRole("button", { name: "OK" }).click();
      await loginButton(app).click();
      await signInAs(app, "Amir Hassan");
      await expect(memberPicture(app)).toBeVisible();
    });
});
