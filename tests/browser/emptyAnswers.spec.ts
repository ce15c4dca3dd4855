/*
 * Runs one test for each row of a table: the backend answers a call with success but an empty
 * body, and the page has to say something sensible instead of breaking. A row names the member,
 * the call to empty, the way to the page and the text that must appear.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { answer, deletionCall, giveReason, openDeletionForm } from "./steps/deletion";
import { logInAs, scriptReply } from "./steps/desk";
import { openPage } from "./steps/home";
import { inventoryCall } from "./steps/myTools";
import { codes, scanFromHome } from "./steps/registration";

const report = "/api/report-service/campaignReport/participated";
/**
 * Takes the page first and the app later, so a row can hold a visit that is ready to run.
 */
const open = (page: string) => (app: Page) => app.goto(`/app/?link=consumer://${page}`);

for (const { tells, member, call, visit, shows } of [
  {
    tells: "nothing of the points",
    member: "amir",
    call: { method: "POST", path: `${report}/points/byUser` },
    visit: open("Point"),
    shows: "–",
  },
  {
    tells: "nothing of the cash",
    member: "priya",
    call: { method: "POST", path: `${report}/cashes/byUser` },
    visit: open("wallet"),
    shows: "₨ –",
  },
  {
    tells: "nothing of the tools",
    member: "amir",
    call: inventoryCall,
    visit: open("myTools"),
    shows: "Network Error",
  },
  {
    tells: "that there is no such box",
    member: "amir",
    call: { method: "GET", path: "/api/masterdata-service/external/productInfo/*/byQrCode" },
    visit: (app: Page) => scanFromHome(app, `06019K7100${codes.combiDrill}`),
    shows: "Sorry, this product is not activated",
  },
  {
    tells: "that a country has no policy for points",
    member: "amir",
    call: { method: "GET", path: "/api/masterdata-service/tc/onlineOne/*/*/CONSUMER" },
    visit: (app: Page) => openPage(app, "policy"),
    shows: "No results",
  },
  {
    tells: "that the account will be deleted",
    member: "amir",
    call: deletionCall,
    // An empty body is no failure here: the deletion still has to be confirmed to the member.
    visit: async (app: Page) => {
      await openDeletionForm(app);
      await giveReason(app, 0);
      await answer(app, "Confirm");
    },
    shows: "It will take up to 15 days",
  },
])
  test(`an empty answer tells ${tells}`, async ({ app }) => {
    await logInAs(app, member);
    // Set after the login, so that the login itself gets normal answers. Nine replies leave room
    // for a page that asks again; a full answer to a second try would hide the case.
    await scriptReply(app, { ...call, body: "", times: 9 });
    await visit(app);
    await expect(app.getByText(shows).filter({ visible: true }).first()).toBeVisible();
  });
