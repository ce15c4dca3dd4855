import type { Page } from "@playwright/test";

import type { Backend } from "../../stand-in/backend/server";
import { expect, test } from "./app";
import { registerTools } from "./steps/home";
import { loginButton } from "./steps/login";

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
});

test("a blocked member is told so and logged out", async ({ app, backend }) => {
  backend.world.members.find(({ key }) => key === "amir")!.accountStatus = "BLOCK";
  await app.reload();
  await expect(app.getByText("You have been permanently blocked")).toBeVisible();
  await app.getByRole("button", { name: "Ok" }).click();
  await expect(loginButton(app)).toBeVisible();
});
