import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { failCalls, holdReply, pressBack, scriptReply } from "./steps/desk";
import { memberPicture } from "./steps/home";
import { chooseCountry, loginButton, loginPageCall, openLoginPage, signInAs } from "./steps/login";
import { tapBeside } from "./steps/touch";

const countriesCall = {
  method: "GET",
  path: "/api/masterdata-service/syspar/find/type/COUNTRY",
};
const addressCall = { method: "GET", path: "/api/masterdata-service/location/getLocationIpInfo" };
const featuresCall = {
  path: "/api/masterdata-service/customParameters/*/CONSUMER_DISABLED_FEATURES",
};

const question = (app: Page) => app.getByRole("dialog").filter({ hasText: "Not your country?" });
const notice = (app: Page) => app.getByRole("dialog").filter({ hasText: "login" });

/** The country with which a login begins. */
async function loginCountry(app: Page) {
  const call = app.waitForRequest((request) => request.url().endsWith(loginPageCall.path));
  await loginButton(app).click();
  return ((await call).postDataJSON() as { location: string }).location;
}

test("a visitor takes another country than the proposed one, for good", async ({
  app,
  backend,
}) => {
  backend.world.settings.edition = "global";
  await app.goto("/app/");
  await expect(question(app)).toContainText("You are currently in Malaysia");
  await app.getByRole("link", { name: "Select country/region" }).click();

  await expect(question(app)).toBeHidden();
  await expect(app.getByText("Testland")).toBeHidden();
  await app.getByRole("search").getByRole("textbox").fill("in");
  await expect(app.getByRole("button", { name: /^(China|India|Philippines)$/ })).toHaveCount(3);
  // Only the page's own heading: search results have no letters above them.
  await expect(app.getByRole("heading")).toHaveCount(1);
  await app.getByRole("search").getByRole("textbox").fill("braz");
  await app.getByRole("button", { name: "Brazil" }).click();

  await expect(question(app)).toContainText("Brazil");
  await question(app).getByRole("button", { name: "Confirm" }).click();
  await expect(notice(app)).toContainText("You are on the Tradeloom login");
  await notice(app).getByRole("button", { name: "Confirm" }).click();
  await expect(app.getByRole("button", { name: "Google" })).toBeHidden();

  const asked = app.waitForResponse((reply) => reply.url().endsWith(addressCall.path));
  await app.reload();
  await asked;
  await expect(app.getByRole("dialog")).toHaveCount(0);
  expect(await loginCountry(app)).toBe("BR");
});

test("a visitor whose address says nothing chooses the country", async ({ app, backend }) => {
  backend.world.settings.edition = "global";
  await scriptReply(app, { ...addressCall, body: {} });
  await app.goto("/app/");
  await expect(question(app)).toContainText("Unselected");
  await expect(question(app)).not.toContainText("currently");
  await expect(question(app).getByRole("button", { name: "Confirm" })).toBeDisabled();

  // When the first address fails, the list comes from the second one. When both fail, the page says so.
  const link = app.getByRole("link", { name: "Select country/region" });
  await scriptReply(app, { ...countriesCall, status: 500, times: 3 });
  await link.click();
  await expect(app.getByText("An unforeseen error has occurred")).toBeVisible();
  await app.getByRole("button", { name: "Try again" }).click();
  await app.getByRole("search").getByRole("textbox").fill("Atlantis");
  await expect(app.getByText("No results")).toBeVisible();
  await app.getByRole("search").getByRole("textbox").fill("");
  await app.getByRole("button", { name: "Kenya" }).click();
  await expect(question(app)).toContainText("Kenya");
  await expect(question(app).getByRole("button", { name: "Confirm" })).toBeEnabled();
});

test("a visitor whose address can't be found out chooses the country again", async ({
  app,
  backend,
}) => {
  await failCalls(app, addressCall);
  await openLoginPage(app, backend, "MY");
  await expect(question(app)).toContainText("Unselected");
  await app.getByRole("link", { name: "Select country/region" }).click();
  await app.getByRole("button", { name: "Kenya" }).click();
  await question(app).getByRole("button", { name: "Confirm" }).click();
  await notice(app).getByRole("button", { name: "Confirm" }).click();
  expect(await loginCountry(app)).toBe("KE");
  await pressBack(app);
  await expect(loginButton(app)).toBeVisible();
  await expect(question(app)).toHaveCount(0);
});

test("nobody gets past the refusal of their country", async ({ app, backend }) => {
  await chooseCountry(app, backend, "MY");
  backend.world.location = { isoCode: "DE", name: "Germany" };
  await app.reload();
  const refusal = app.getByRole("dialog");
  await expect(refusal).toContainText("you are located Germany is not served");
  await app.keyboard.press("Escape");
  await tapBeside(refusal, app.getByText("English"));
  const reached = new Set<string>();
  for (let tabs = 0; tabs < 4; tabs++) {
    await app.keyboard.press("Tab");
    reached.add(await app.evaluate(() => document.querySelector(":focus")?.textContent ?? ""));
  }
  expect([...reached].join()).not.toContain("LOGIN");
  const site = app.waitForEvent("popup");
  await refusal.getByRole("button", { name: "Go to Tavik website" }).click();
  await (await site).close();
  await expect(refusal).toBeVisible();
});

test("the login of China's edition needs the consent, once", async ({ app }) => {
  await app.goto("/app/");
  const consent = app.getByRole("dialog");
  await expect(consent).toContainText("Welcome to Tavik Tradeloom!");
  await expect(loginButton(app)).toBeDisabled();
  await consent.getByRole("link", { name: "Data Protection Notice" }).click();
  await expect(consent).toBeHidden();
  await app.getByRole("button", { name: "Back" }).click();
  await consent.getByRole("button", { name: "Confirm" }).click();
  await expect(loginButton(app)).toBeEnabled();

  await app.reload();
  await expect(loginButton(app)).toBeEnabled();
  await expect(consent).toHaveCount(0);
  await expect(app.getByText("Login/Register via WeChat")).toBeVisible();
  expect(await loginCountry(app)).toBe("CN");
});

test("a list without countries refuses nobody and is asked for again", async ({ app, backend }) => {
  backend.world.settings.edition = "global";
  await scriptReply(app, { ...countriesCall, body: { data: [] } });
  await app.goto("/app/");
  await expect(question(app)).toContainText("You are currently in Malaysia");
  await scriptReply(app, { ...countriesCall, body: { data: [] } });
  await app.getByRole("link", { name: "Select country/region" }).click();
  await expect(app.getByRole("button", { name: "Malaysia" })).toBeVisible();
});

test("while the list of countries fails, a member logs in, and the phone has their country", async ({
  app,
  backend,
}) => {
  backend.world.settings.edition = "global";
  await failCalls(app, countriesCall);
  const failure = app.waitForResponse(`**${countriesCall.path}`);
  await app.goto("/app/");
  await failure;
  // The app asks again every two seconds, which must not keep anybody waiting.
  const late = await holdReply(app, countriesCall);
  await late.asked;
  await expect(app.getByRole("progressbar")).toHaveCount(0);
  await loginButton(app).click();
  await signInAs(app, "Amir Hassan");
  await expect(memberPicture(app)).toBeVisible();
  expect(await app.evaluate(() => localStorage.getItem("SelectedCountry"))).toBe("MY");
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("the login of China's edition is ready as soon as its page is", async ({ app }) => {
    await app.goto("/app/");
    await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
    await app.clock.pauseAt(Date.now() + 10_000);
    await app.reload();
    await app.clock.runFor(1500);
    await expect(app.getByText("Login/Register via WeChat")).toBeVisible();
    await expect(loginButton(app)).toBeEnabled();
  });

  test("the page is covered while the app asks for the country and what that lacks, for ten seconds at most", async ({
    app,
    backend,
  }) => {
    backend.world.settings.edition = "global";
    const cover = app.getByRole("progressbar");
    const address = await holdReply(app, addressCall);
    await app.goto("/app/");
    await address.asked;
    await expect(cover).toBeVisible();
    await address.arrive();
    const features = await holdReply(app, featuresCall);
    await question(app).getByRole("button", { name: "Confirm" }).click();
    await expect(cover).toBeVisible();
    await app.clock.fastForward(10_000);
    await expect(cover).toHaveCount(0);
    await features.arrive();
  });
});

test("the language picker offers what the phone's owner speaks, and keeps the choice", async ({
  browser,
  backend,
}) => {
  backend.reset();
  const context = await browser.newContext({ baseURL: backend.url });
  await context.addInitScript(() => {
    Object.defineProperty(navigator, "languages", { value: ["en-GB", "sv-SE", "pt-BR"] });
  });
  const app = await context.newPage();
  // Already in the first question. What it names has to be chosen in the new language.
  backend.world.settings.edition = "global";
  await app.goto("/app/");
  const first = app.getByRole("dialog");
  await first.getByRole("button", { name: "English" }).click();
  await first.getByRole("option", { name: "Português" }).click();
  await expect(first).toContainText("Não selecionado");
  await expect(first.getByRole("button", { name: "Confirmar" })).toBeDisabled();
  await first.getByRole("button", { name: "Português" }).click();
  await first.getByRole("option", { name: "English" }).click();
  await expect(first).toContainText("Unselected");

  await chooseCountry(app, backend, "BR");
  await app.getByRole("button", { name: "English" }).click();
  await expect(app.getByRole("option")).toHaveText(["English", "Português"]);
  await pressBack(app);
  await expect(app.getByRole("option")).toHaveCount(0);
  await pressBack(app);

  const choose = async (name: string) => {
    await app.getByRole("button", { name: "English" }).click();
    await app.getByRole("option", { name }).click();
  };
  const late = await holdReply(app, { path: "/pt-*.js" });
  await choose("Português");
  await late.asked;
  await choose("English");
  await late.arrive();
  await expect(app.getByRole("button", { name: "English" })).toBeVisible();
  await choose("Português");
  const label = app.getByRole("button", { name: "Português" });
  await expect(label).toBeVisible();
  await app.reload();
  await expect(label).toBeVisible();
  await context.close();
});
