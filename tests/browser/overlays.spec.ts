import type { Page } from "@playwright/test";

import type { Backend } from "#/stand-in/backend/server";

import { expect, test } from "./app";
import { failCalls, logInAs, scriptReply, tapNotification } from "./steps/desk";
import { openTab, registerTools } from "./steps/home";
import { loginButton } from "./steps/login";
import { hastyFinger } from "./steps/touch";

test.use({ member: "amir" });

const hourMs = 3_600_000;

function plan({ world }: Backend, type: "page" | "notice") {
  const now = Date.now();
  world.maintenance = [
    {
      id: 41,
      type: type === "page" ? 0 : 1,
      title: "We are working on it",
      content: "<p>Back <b>soon</b>.</p>",
      startTime: now - hourMs,
      endTime: now + hourMs,
      userId: "7",
    },
  ];
}

const maintenance = (app: Page) => app.getByText("We are working on it");

test("a closed maintenance notice stays away", async ({ app, backend }) => {
  plan(backend, "notice");
  await app.reload();
  await expect(maintenance(app)).toBeVisible();
  await app.getByRole("button", { name: "OK" }).click();
  const checked = app.waitForResponse(/maintenance\/screen\/parameter\/available/);
  await app.reload();
  await checked;
  await expect(registerTools(app)).toBeVisible();
  await expect(maintenance(app)).toBeHidden();
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("the maintenance page leaves when the work is over", async ({ app, backend }) => {
    plan(backend, "page");
    await app.reload();
    await expect(maintenance(app)).toBeVisible();
    await expect(registerTools(app)).toBeHidden();
    backend.world.maintenance = [];
    await app.clock.runFor(10_000);
    await expect(registerTools(app)).toBeVisible();
  });

  test("a dialog takes touches once it is there, and leaves no text behind", async ({
    app,
    backend,
  }) => {
    await app.emulateMedia({ reducedMotion: "no-preference" });
    await expect(registerTools(app)).toBeVisible();
    await app.clock.pauseAt(Date.now() + 10_000);
    // The app checks the maintenance schedule whenever a page is opened.
    plan(backend, "notice");
    await openTab(app, "More");
    await openTab(app, "Home");
    const tap = await hastyFinger(app.getByRole("button", { name: "OK" }));

    await tap();
    await expect(maintenance(app)).toBeVisible();
    await app.clock.runFor(300);
    await tap();
    await expect(maintenance(app)).toHaveCount(0);
    // The second tap of a double tap must not reach the page.
    await tap();
    await app.clock.runFor(300);
    await expect(registerTools(app)).toBeVisible();
    await tap();
    await expect(registerTools(app)).toBeHidden();
  });
});

test.describe("at the first login", () => {
  test.use({ member: "" });

  test("a warned member reads the warning until a check fails", async ({ app, backend }) => {
    backend.world.members.find(({ key }) => key === "amir")!.accountStatus = "WARNING";
    await logInAs(app, "amir");
    const warning = app.getByText("You have been detected for a potential fraudulent case");
    await expect(warning).toBeVisible();
    await failCalls(app, { path: "/api/user-service/consumer/abnormal/report/analyze/result" });
    await tapNotification(app);
    await expect(warning).toHaveCount(0);
  });

  test("a blocked member is told whom to call and logged out", async ({ app, backend }) => {
    backend.world.members.find(({ key }) => key === "amir")!.accountStatus = "BLOCK";
    // The home page requests the number, too.
    const path = "/api/masterdata-service/external/sys/COUNTRY_ATTRIBUTE/*/byTypeAndCountry";
    await scriptReply(app, { method: "GET", path, status: 500, times: 2 });
    await logInAs(app, "amir");
    await expect(app.getByText("You have been permanently blocked")).toBeVisible();
    await expect(app.getByText(/hotline of Tavik: 1800 000 0101/)).toBeVisible();
    await app.getByRole("button", { name: "Ok" }).click();
    await expect(loginButton(app)).toBeVisible();
  });
});
