import type { Page } from "@playwright/test";

import type { Backend } from "../../stand-in/backend/server";
import { expect, test } from "./member";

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
const home = (app: Page) => app.getByRole("button", { name: "REGISTER TOOLS" });

test("a closed maintenance notice stays away", async ({ member, backend }) => {
  plan(backend, "notice");
  await member.reload();
  await expect(maintenance(member)).toBeVisible();
  await member.getByRole("button", { name: "OK" }).click();
  const checked = member.waitForResponse(/maintenance\/screen\/parameter\/available/);
  await member.reload();
  await checked;
  await expect(home(member)).toBeVisible();
  await expect(maintenance(member)).toBeHidden();
});

test("the maintenance page leaves when the work is over", async ({ member, backend }) => {
  plan(backend, "page");
  // A page of its own, because a page keeps its clock for good.
  const app = await member.context().newPage();
  await app.clock.install();
  await app.goto("/app/");
  await expect(maintenance(app)).toBeVisible();
  await expect(home(app)).toBeHidden();
  backend.world.maintenance = [];
  await app.clock.runFor(10_000);
  await expect(home(app)).toBeVisible();
  await app.close();
});

test("a blocked member is told so and logged out", async ({ member, backend }) => {
  backend.world.members.find(({ key }) => key === "amir")!.accountStatus = "BLOCK";
  await member.reload();
  await expect(member.getByText("You have been permanently blocked")).toBeVisible();
  await member.getByRole("button", { name: "Ok" }).click();
  await expect(member.getByText("LOGIN WITH MY TAVIK ID")).toBeVisible();
});
