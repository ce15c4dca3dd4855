import { expect, test } from "./app";
import { failCalls, holdReply, pressBack, scriptReply } from "./steps/desk";
import { memberPicture, registerTools, tile } from "./steps/home";
import {
  chooseCountry,
  openLoginPage,
  identityPage,
  loginButton,
  loginPageCall,
  profileEntry,
  signInAs,
} from "./steps/login";

const countriesCall = { path: "/api/masterdata-service/syspar/find/type/COUNTRY" };
const weChatCall = {
  method: "POST",
  path: "/api/oauth-service/oauth/ciam/wechatLoginPage/consumer",
};

test("a member logs in, stays logged in over a restart, logs out and comes back", async ({
  app,
  backend,
}) => {
  await chooseCountry(app, backend, "MY");
  await loginButton(app).click();
  await signInAs(app, "Amir Hassan");
  const profile = memberPicture(app);
  await expect(profile).toBeVisible();

  const tokens = () =>
    app.request
      .get("/desk/requests")
      .then((reply) => reply.json() as Promise<{ headers: Record<string, string> }[]>)
      .then((calls) => calls.flatMap(({ headers }) => headers["authorization"]?.slice(7) ?? []));
  await expect.poll(tokens).not.toHaveLength(0);
  const stored = () => app.evaluate(() => Object.values(localStorage).join("\n"));
  await expect.poll(stored).toContain("Amir Hassan");
  for (const token of await tokens()) expect(await stored()).not.toContain(token);

  await app.reload();
  await profile.click();
  await profileEntry(app, "logout").click();
  await loginButton(app).click();
  await signInAs(app, "Amir Hassan");
  await expect(profile).toBeVisible();
});

test("the first press on the home page waits for the areas that are closed, and opens one page", async ({
  app,
  backend,
}) => {
  const path = "/api/masterdata-service/customParameters/MY/CONSUMER_DISABLED_FEATURES_CORPORATE";
  await openLoginPage(app, backend, "MY");
  const closed = await holdReply(app, { path });
  await loginButton(app).click();
  await signInAs(app, "Amir Hassan");
  await closed.asked;
  await tile(app, "My Points").dblclick();
  await closed.arrive();
  await expect(registerTools(app)).toBeHidden();
  await pressBack(app);
  await expect(registerTools(app)).toBeVisible();
});

test("a social account without a phone number gets one and goes on to its first profile", async ({
  app,
  backend,
}) => {
  const countries = app.waitForResponse("**/syspar/find/type/COUNTRY");
  await openLoginPage(app, backend, "MY");
  await countries;
  await app.getByRole("button", { name: "Google" }).click();
  await expect(app.getByText("Please read the agreement to login")).toBeVisible();
  await app.getByRole("checkbox").click();
  await app.getByRole("button", { name: "Google" }).click();
  const mend = await failCalls(app, countriesCall);
  await signInAs(app, "Hana Yusof");

  await app.getByRole("button", { name: "Send" }).click();
  await expect(app.getByRole("status")).toHaveText("Please Complete Your Phone Number");
  // As phones copy it from a contact.
  await app.getByRole("textbox", { name: "Phone Number" }).fill("012-345 6789 ");
  await app.getByRole("button", { name: "Send" }).click();
  await expect(app.getByRole("status").last()).toHaveText("An unforeseen error has occurred");
  await mend();
  const late = await holdReply(app, countriesCall);
  const sent = app.waitForRequest("**/user-service/v2/verification-code");
  await app.getByRole("button", { name: "Send" }).click();
  await late.arrive();
  expect((await sent).postDataJSON()).toMatchObject({ country: "MY", countryCode: "+60" });
  await expect(app.getByRole("button", { name: /Resend\(\d+s\)/ })).toBeDisabled();
  await app.getByRole("checkbox").click();
  const logIn = app.getByRole("button", { name: "Login", exact: true });
  await app.getByRole("textbox", { name: "OTP" }).fill("000000");
  await logIn.click();
  await expect(app.getByText("Verification code failed")).toBeVisible();
  await app.getByRole("textbox", { name: "OTP" }).fill("246810");
  await logIn.click();

  await expect(app.getByText("Fill-up info")).toBeVisible();
  const { consumer, phoneCountry } = backend.world.members.find(({ key }) => key === "hana")!;
  expect([consumer.cellphone, phoneCountry]).toEqual(["0123456789", "MY"]);
});

test("a phone number from abroad leaves a social account and the next login in their country", async ({
  app,
  backend,
}) => {
  const { consumer } = backend.world.members.find(({ key }) => key === "hana")!;
  Object.assign(consumer, { tags: "Initialized", consumerTypeDes: "Private User" });
  await openLoginPage(app, backend, "MY");
  await app.getByRole("checkbox").click();
  const beginBinding = async () => {
    await app.getByRole("button", { name: "Google" }).click();
    await signInAs(app, "Hana Yusof");
    await app.getByRole("button", { name: "Malaysia +60" }).click();
    await app.getByRole("option", { name: "+66 Thailand" }).click();
    await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
    await expect(app.getByRole("button", { name: "Thailand +66" })).toBeVisible();
  };
  await beginBinding();
  await pressBack(app);
  await pressBack(app);
  const next = app.waitForRequest(`**${loginPageCall.path}`);
  await loginButton(app).click();
  expect((await next).postDataJSON()).toMatchObject({ location: "MY" });
  await identityPage(app).getByText("Who are you today?").waitFor();
  await pressBack(app);

  await beginBinding();
  await app.getByRole("textbox", { name: "Phone Number" }).fill("812345678");
  await app.getByRole("textbox", { name: "OTP" }).fill("246810");
  await app.getByRole("checkbox").click();
  await app.getByRole("button", { name: "Login", exact: true }).click();
  await memberPicture(app).click();
  await profileEntry(app, "phone").click();
  await signInAs(app, "Hana Yusof");
  await expect(identityPage(app).getByRole("button", { name: "Change number" })).toBeVisible();
});

test("a message from a page on another host logs nobody in", async ({ app, backend }) => {
  await openLoginPage(app, backend, "MY");
  const signIn = await app.request.post("/desk/sign-in", { data: { member: "amir" } });
  const { consumer, ...security } = (await signIn.json()) as { consumer: object };
  const message = JSON.stringify(
    JSON.stringify({ token: { phoneCountry: "MY", consumer, security } }),
  );
  await app.route("https://elsewhere.example/", (route) =>
    route.fulfill({
      contentType: "text/html",
      body: `<p>Elsewhere</p><script>parent.postMessage({ data: ${message} }, "*")</script>`,
    }),
  );
  await app.route("**/identity/login*", (route) =>
    route.fulfill({
      contentType: "text/html",
      body: `<script>location = "https://elsewhere.example/"</script>`,
    }),
  );
  await loginButton(app).click();
  await expect(identityPage(app).getByText("Elsewhere")).toBeVisible();
  await app.getByRole("button", { name: "Back" }).click();
  await expect(loginButton(app)).toBeVisible();
  await app.reload();
  await expect(loginButton(app)).toBeVisible();
});

test("an answer that comes after the member has left changes nothing", async ({ app, backend }) => {
  await openLoginPage(app, backend, "MY");
  await scriptReply(app, { ...loginPageCall, status: 500, body: {} });
  const late = await holdReply(app, loginPageCall);
  await loginButton(app).click();
  await late.asked;
  await app.getByRole("button", { name: "Back" }).click();
  await expect(loginButton(app)).toBeVisible();
  await late.arrive();
  await loginButton(app).click();
  await signInAs(app, "Amir Hassan");
  await expect(memberPicture(app)).toBeVisible();
});

test("in China a member logs in by WeChat", async ({ app }) => {
  await app.goto("/app/");
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await app.getByRole("checkbox").click();
  await app.getByRole("button", { name: "Login/Register via WeChat" }).click();
  await identityPage(app).getByRole("button", { name: "陈美" }).click();
  await expect(memberPicture(app)).toBeVisible();
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a failed login by WeChat is reported, unless another login has started", async ({
    app,
  }) => {
    const weChat = app.getByRole("button", { name: "Login/Register via WeChat" });
    await app.goto("/app/");
    await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
    await app.getByRole("checkbox").click();
    await scriptReply(app, { ...weChatCall, body: { data: {} } });
    await weChat.click();
    await expect(app.getByRole("status")).toHaveText("An unforeseen error has occurred");

    const late = await holdReply(app, weChatCall);
    await weChat.click();
    await late.asked;
    await app.clock.fastForward(10_000);
    await loginButton(app).click();
    await identityPage(app).getByText("Who are you today?").waitFor();
    await app.getByRole("button", { name: "Back" }).click();
    await late.arrive();
    await loginButton(app).click();
    await signInAs(app, "陈美");
    await expect(memberPicture(app)).toBeVisible();
  });
});

test("a phone that was refused says nothing about the next member, who comes by WeChat", async ({
  app,
  backend,
}) => {
  backend.world.members.find(({ key }) => key === "mei")!.phoneCountry = "FR";
  const countries = app.waitForResponse("**/syspar/find/type/COUNTRY");
  await app.goto("/app/");
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await countries;
  await loginButton(app).click();
  await signInAs(app, "陈美");
  await expect(app.getByText("SORRY!")).toBeVisible();
  await app.getByRole("button", { name: "Back" }).click();

  await app.getByRole("checkbox").click();
  await app.getByRole("button", { name: "Login/Register via WeChat" }).click();
  await identityPage(app).getByRole("button", { name: "王小雨" }).click();
  await expect(app.getByText("Fill-up info")).toBeVisible();
});
