import type { Page } from "@playwright/test";

import { expo } from "#/app.json";
import type { Backend } from "#/stand-in/backend/server";

import { scriptReply } from "./desk";

/** Opens the app for the first time outside China, and confirms the visitor's country on the login page. */
export async function chooseCountry(app: Page, { world }: Backend, country: string) {
  world.settings.edition = "global";
  const { name } = world.countries.find(({ code }) => code === country)!;
  world.location = { isoCode: country, name };
  await app.goto("/app/");
  // Confirm the country, then the notice for new visitors.
  for (const text of [name, /Notice of new login service|You are on the Tradeloom login/]) {
    const dialog = app.getByRole("dialog").filter({ hasText: text });
    await dialog.getByRole("button", { name: "Confirm" }).click();
    await dialog.waitFor({ state: "detached" });
  }
}

/** Opens the login page for a visitor who has chosen the country before. */
export async function openLoginPage(app: Page, { world }: Backend, country: string) {
  world.settings.edition = "global";
  const { name } = world.countries.find(({ code }) => code === country)!;
  world.location = { isoCode: country, name };
  // Leave the app first, since it would overwrite the stored state.
  await app.goto("/desk/data/location");
  // The list that the login page loads, with the testers' country: a quick login comes before its arrival.
  const countryCode = [...world.countries.map(({ code }) => code), "AK"];
  const record = { login: { area: country }, common: { selectCountry: country, countryCode } };
  await app.evaluate((entries) => Object.assign(localStorage, entries), {
    SelectedCountry: country,
    AppVersion: expo.version,
    root: JSON.stringify(record),
  });
  await app.goto("/app/");
}

export const loginButton = (app: Page) => app.getByText("LOGIN WITH MY TAVIK ID");

/** The visible page of the identity service. Earlier ones may lie below it. */
export const identityPage = (app: Page) => app.frameLocator("iframe").last();

/** Waits until the member can use the account page for the phone number: it is there before its cover goes. */
export async function phonePageShown(app: Page) {
  await identityPage(app).getByRole("button", { name: "Change number" }).waitFor();
  await app.getByRole("progressbar").waitFor({ state: "detached" });
}

export async function signInAs(app: Page, name: string) {
  const page = identityPage(app);
  const member = page.getByRole("button", { name });
  const groups = page.getByRole("group");
  await page.getByText("Who are you today?").waitFor();
  for (let at = 0; !(await member.isVisible()); at++)
    await groups.nth(at).locator("summary").click();
  await member.click();
}

/** Has the back end end the member's login, and leads to the login page. */
export async function refuseLogin(app: Page) {
  const path = "/api/user-service/v2/serviceMessages";
  await scriptReply(app, { method: "GET", path, status: 401, body: {} });
  await app.evaluate(() => window.desk.push({ opened: true }));
  const notice = app.getByRole("dialog").filter({ hasText: "Session expired" });
  await notice.getByRole("button").click();
}

const profileEntries = {
  phone: /^Phone Number/,
  password: "Change Password",
  logout: "Logout",
};

export const profileEntry = (app: Page, entry: keyof typeof profileEntries) =>
  app.getByRole("button", { name: profileEntries[entry] });

export const loginPageCall = {
  method: "POST",
  path: "/api/oauth-service/oauth/ciam/loginPage/consumer",
};
export const logoutCall = { method: "GET", path: "/api/oauth-service/oauth/ciam/*/true/logout" };
export const renewalCall = { method: "GET", path: "/api/oauth-service/oauth/ca/refreshToken" };
