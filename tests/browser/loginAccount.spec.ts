import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { answer, giveReason, openDeletionForm } from "./steps/deletion";
import {
  holdReply,
  logInAs,
  loseNetwork,
  pressBack,
  scriptReply,
  tapNotification,
} from "./steps/desk";
import { memberPicture } from "./steps/home";
import {
  openLoginPage,
  identityPage,
  phonePageShown,
  loginButton,
  loginPageCall,
  logoutCall,
  profileEntry,
  signInAs,
} from "./steps/login";
import { codes, scanFromHome } from "./steps/registration";

const networkError = (app: Page) => app.getByRole("dialog").filter({ hasText: "Network Error" });

async function openProfile(app: Page) {
  await logInAs(app, "amir");
  await memberPicture(app).click();
}

test("a member who looked at the account pages logs in anew and is back on the profile", async ({
  app,
}) => {
  await openProfile(app);
  await profileEntry(app, "phone").click();
  await phonePageShown(app);
  await app.getByRole("button", { name: "Back" }).click();
  await expect(app.getByText("Data synchronization")).toBeVisible();
  await app.reload();
  await expect(app.getByText("Data synchronization")).toBeVisible();
  await signInAs(app, "Amir Hassan");
  await expect(profileEntry(app, "phone")).toBeVisible();
});

test("while the identity service is out of reach, a member stays in the app, and a new login stays due", async ({
  app,
  backend,
}) => {
  await openProfile(app);
  const change = { method: "POST", path: "/api/oauth-service/oauth/ciam/change" };
  await scriptReply(app, { ...change, body: { data: `${backend.url}/identity/lost` } });
  await app.route("**/identity/lost", (route) => route.abort());
  await scriptReply(app, { ...loginPageCall, status: 500, times: 2 });
  await profileEntry(app, "phone").click();
  await app.getByRole("button", { name: "Try again" }).waitFor();
  await app.getByRole("button", { name: "Back" }).click();
  await networkError(app).getByRole("button").click();
  await expect(profileEntry(app, "phone")).toBeVisible();

  await app.reload();
  await networkError(app).getByRole("button").click();
  await expect(memberPicture(app)).toBeVisible();
  await app.reload();
  await expect(app.getByText("Data synchronization")).toBeVisible();
});

test("a new member who logs in there instead fills in the first profile", async ({ app }) => {
  await openProfile(app);
  await profileEntry(app, "phone").click();
  await phonePageShown(app);
  await app.reload();
  await signInAs(app, "Nina Lim");
  await expect(app.getByRole("checkbox")).toHaveCount(3);
});

test("a member with a social account logs in by password before a page about the account", async ({
  app,
  backend,
}) => {
  await openLoginPage(app, backend, "MY");
  await app.getByRole("checkbox").click();
  await app.getByRole("button", { name: "Google" }).click();
  await signInAs(app, "Amir Hassan");
  // A tool that was scanned and left does not come back with the second login.
  await scanFromHome(app, codes.drillDriver);
  await expect(app.getByText("WELCOME TO")).toBeVisible();
  await pressBack(app);
  await memberPicture(app).click();
  // While that login has no page, the one that there is goes on.
  const lostPage = `${backend.url.replace("127.0.0.1", "localhost")}/identity/gone`;
  for (const reply of [{ status: 500, body: {} }, { body: {} }, { body: { data: lostPage } }]) {
    await scriptReply(app, { ...loginPageCall, ...reply });
    await profileEntry(app, "phone").click();
    await networkError(app).getByRole("button").click();
  }
  const reply = await holdReply(app, { ...loginPageCall, status: 500 });
  await profileEntry(app, "phone").click();
  await reply.asked;
  await tapNotification(app);
  await reply.arrive();
  await networkError(app).getByRole("button").click();
  await expect(app.getByRole("heading", { name: "Message", exact: true })).toBeVisible();
  await pressBack(app);
  await profileEntry(app, "phone").click();
  await signInAs(app, "Amir Hassan");
  const page = identityPage(app);
  await page.getByRole("button", { name: "Change number" }).waitFor();
  await page.getByRole("button", { name: "Cancel" }).click();
  await profileEntry(app, "phone").click();
  await expect(page.getByRole("button", { name: "Change number" })).toBeVisible();
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a deletion that was asked for is noticed when the member leaves the page, or nobody knows", async ({
    app,
    backend,
  }) => {
    const status = { method: "GET", path: "/api/user-service/v2/consumers/*/deletion-status" };
    await scriptReply(app, { ...status, status: 500, times: 3 });
    await logInAs(app, "amir");
    await openDeletionForm(app);
    await giveReason(app, 1);
    await answer(app, "Confirm");
    const deletion = identityPage(app).getByRole("button", { name: "Delete my account" });
    await deletion.waitFor();
    backend.world.members.find(({ key }) => key === "amir")!.deletionRequested = true;
    const leave = async () => {
      await app.getByRole("button", { name: "Back" }).click();
      for (const _try of [1, 2]) {
        const answer = app.waitForResponse("**/deletion-status");
        await app.clock.runFor(3000);
        await (await answer).finished();
      }
    };
    await leave();
    const unknown = app.getByRole("dialog").filter({ hasText: "We don’t know yet" });
    await unknown.getByRole("button", { name: "Ok" }).click();
    await app.getByRole("button", { name: "Account deletion" }).click();
    await app.getByRole("button", { name: "Next" }).click();
    await giveReason(app, 1);
    await answer(app, "Confirm");
    await deletion.waitFor();
    await leave();
    await expect(deletion).toBeHidden();
    await app.reload();
    await expect(loginButton(app)).toBeVisible();
  });
});

test("a new password ends the login, and none leaves it as it is", async ({ app }) => {
  await openProfile(app);
  await profileEntry(app, "password").click();
  const page = identityPage(app);
  await page.getByRole("button", { name: "Cancel" }).click();
  await profileEntry(app, "password").waitFor();
  await app.reload();
  await memberPicture(app).click();
  await profileEntry(app, "password").click();
  await page.getByLabel("New password").fill("long enough");
  await page.getByRole("button", { name: "Change password" }).click();
  await expect(loginButton(app)).toBeVisible();
  await app.reload();
  await expect(loginButton(app)).toBeVisible();
});

test("a logout ends the login here, whatever the identity service answers", async ({ app }) => {
  await openProfile(app);
  await scriptReply(app, { ...logoutCall, status: 401, body: {} });
  await profileEntry(app, "logout").click();
  await expect(loginButton(app)).toBeVisible();
  await expect(app.getByRole("dialog")).toHaveCount(0);

  await loginButton(app).click();
  await signInAs(app, "Amir Hassan");
  await memberPicture(app).click();
  await holdReply(app, logoutCall);
  await profileEntry(app, "logout").click();
  await app.getByRole("button", { name: "Back" }).click();
  await expect(loginButton(app)).toBeVisible();
});

test("a phone without a network gives up its push token as soon as there is one", async ({
  app,
}) => {
  const token = () => app.evaluate(() => localStorage.getItem("pushToken"));
  await openProfile(app);
  await expect.poll(token).not.toBeNull();
  const regain = await loseNetwork(app);
  await profileEntry(app, "logout").click();
  await expect(loginButton(app)).toBeVisible();
  expect(await token()).not.toBeNull();
  await regain();
  await expect.poll(token).toBeNull();
});
