/*
 * Walks a member through the online repair request in a browser: choosing tools, sending them with
 * a form that runs in an iframe, and what is left when the form or a call fails. The locators at
 * the top look either in the app or inside that frame, and openToolChoice and openForm lead to the
 * point where most of the tests start. Replies are scripted, held or failed before the press that
 * asks for them, since a reply set later could miss its call. What reached the backend is read
 * back through bodiesOf.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import {
  backendCalls,
  failCalls,
  holdReply,
  pressBack,
  scriptReply,
  tellNetwork,
} from "./steps/desk";
import { openTab, tile } from "./steps/home";
import { category, inventoryCall, sendRepairForm } from "./steps/myTools";

// Vikram owns a tool of every kind.
test.use({ member: "vikram" });

/**
 * The form does not open without the answer to this call, which is emptied, held back or made to
 * fail below.
 */
const reference = { method: "POST", path: "/api/product-service/repair/repair-request" };
const report = { method: "POST", path: "/api/product-service/repair/repair-request-callback" };

/**
 * Hidden checkboxes are left out, so the counts below are those of the tools a member can see.
 */
const tools = (app: Page) => app.getByRole("checkbox").filter({ visible: true });
const tool = (app: Page, serialNum: string) => tools(app).filter({ hasText: serialNum });
/**
 * The label carries the number of picked tools, as in "Confirm(3)", so only its start is matched.
 */
const confirm = (app: Page) => app.getByRole("button", { name: /^Confirm\(/ });
const form = (app: Page) => app.frameLocator("iframe");
const send = (app: Page) => form(app).getByRole("button", { name: "Send request" });
const failure = (app: Page) =>
  app.getByRole("dialog").filter({ hasText: "Something has happened" });

async function openToolChoice(app: Page) {
  await app.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await openTab(app, "More");
  await app.getByRole("button", { name: "Online Repair Service" }).click();
}

/**
 * Answers no warranty warning, so the first tool in the list has to be one that brings none.
 */
async function openForm(app: Page) {
  await openToolChoice(app);
  await tools(app).first().click();
  await confirm(app).click();
}

/**
 * Reads the calls logged so far without waiting. Where a call may still be on its way, poll this
 * instead of reading it once.
 */
const bodiesOf = async (app: Page, path: string) =>
  (await backendCalls(app)).filter((call) => call.path === path).map(({ body }) => body);

/** A browser can't call or write a mail, so show the address in the page's title. */
const watchPhone = (app: Page) =>
  app.evaluate(() => {
    // Catches only clicks made by script in the main frame, and is gone after a reload. A title
    // set by a link inside the form thus shows that the app itself opened the address.
    HTMLAnchorElement.prototype.click = function () {
      document.title = this.href;
    };
  });

test("two tools, one of them out of warranty, go to the repair service once", async ({
  app,
  backend,
}) => {
  const idOf = (serialNum: string) =>
    backend.world.ownedTools.find((known) => known.serialNum === serialNum)!.id;
  const ids = [idOf("306000101"), idOf("306000108")];

  await openToolChoice(app);
  await expect(confirm(app)).toBeDisabled();
  // The tool under repair and the one of another maker are left out.
  await expect(tools(app)).toHaveCount(7);
  // The first three picks reach the limit, so the fourth, 306000105, has to be refused and the
  // count stays at 3.
  for (const number of ["306000101", "306000102", "306000104", "306000105"])
    await tool(app, number).click();
  await expect(app.getByRole("status")).toHaveText("You can select at most 3 tools at a time");
  await expect(confirm(app)).toHaveText("Confirm(3)");
  // Two picks are taken back, one of them by keyboard, and one is added: 3 - 2 + 1 leaves
  // 306000101 and 306000108, the order in which ids lists them.
  await tool(app, "306000102").press("Space");
  await tool(app, "306000104").click();
  await tool(app, "306000108").click();

  await confirm(app).click();
  const warning = app.getByRole("dialog").filter({ hasText: "out of warranty" });
  // Back must leave the warning open, or the press on Cancel that follows would find no button.
  await pressBack(app);
  await warning.getByRole("button", { name: "Cancel" }).click();
  await expect(warning).toBeHidden();
  await expect
    .poll(() => bodiesOf(app, "/api/product-service/repair/addERepairDropStatus"))
    .toEqual([ids]);
  // Nothing is picked again here: cancelling has to keep the choice. The double press must still
  // lead to a single report, which the comparison with a one-element list checks.
  await confirm(app).click();
  await warning.getByRole("button", { name: "Go to Online Repair Service" }).dblclick();

  await expect(form(app).getByRole("listitem")).toHaveCount(2);
  await sendRepairForm(app);
  await form(app).getByRole("button", { name: "Send other tools" }).click();
  const requestId: unknown = expect.stringMatching(/^RO-/);
  expect(await bodiesOf(app, report.path)).toEqual([{ productIds: ids, requestId }]);
  // The two tools sent are no longer on offer, 7 - 2 = 5, and they are no longer picked either.
  await expect(tools(app)).toHaveCount(5);
  await expect(confirm(app)).toHaveText("Confirm(0)");

  // Moves on the repair of the first tool only, so the two just sent stand at different steps.
  // With the tool already under repair that makes three.
  await app.request.post(`/desk/repairs/${ids[0]}/next`);
  await pressBack(app);
  await openTab(app, "Home");
  await tile(app, "My Tools").click();
  await category(app, "In Service").click();
  const steps = app.getByTestId("step-container");
  await expect(steps).toHaveCount(3);
  await expect(steps.filter({ hasText: "Submitted" })).toHaveCount(1);
  await expect(steps.filter({ hasText: "Order created" })).toHaveCount(1);
});

test("nothing stays picked when the list cannot be loaded again", async ({ app }) => {
  await openForm(app);
  await expect(send(app)).toBeVisible();
  // Set before going back, because the return loads the list again. The old list stays with its 7
  // tools, but the pick is dropped.
  await scriptReply(app, { ...inventoryCall, status: 500 });
  await pressBack(app);
  await expect(app.getByRole("progressbar")).toHaveCount(0);
  await expect(confirm(app)).toHaveText("Confirm(0)");
  await expect(tools(app)).toHaveCount(7);
});

test("a link in the form opens beside it, and what was written stays", async ({ app }) => {
  await openForm(app);
  const fault = form(app).getByRole("textbox");
  await fault.fill("It smokes.");
  // Listening starts before the press and is awaited after it; the other way round the pop-up
  // could be missed or the test would wait for ever.
  const opened = app.waitForEvent("popup");
  await form(app).getByRole("link", { name: "Repair terms" }).click();
  await (await opened).close();
  await expect(fault).toHaveValue("It smokes.");
});

test("a link within the form leads on in its place", async ({ app }) => {
  // As a phone has it: a page with an address of its own.
  await app.goto("/app/served/eRepair.html");
  // Both links replace the form's own element, so the one to another site opens beside the page
  // only if presses are handled outside that element.
  await app.locator("rof-application").evaluate((form) => {
    form.outerHTML = `<a href="#address">Your address</a><a href="https://terms.test/">Terms</a>`;
  });
  await app.getByRole("link", { name: "Your address" }).click();
  await expect(app).toHaveURL(/eRepair\.html#address$/);
  const opened = app.waitForEvent("popup");
  await app.getByRole("link", { name: "Terms" }).click();
  await (await opened).close();
  await expect(app).toHaveURL(/eRepair\.html#address$/);
});

test("a page that takes the form's place gets no data, and can't send any", async ({ app }) => {
  await openForm(app);
  await expect(send(app)).toBeVisible();
  // The page put in place lists each message it receives and tries three ways to report a request.
  // It writes "Forged" last, so once that is visible all three have been tried.
  await app.route("**/site/repair-terms", (route) =>
    route.fulfill({
      contentType: "text/html",
      body: `<ul></ul><script>
        addEventListener("message", ({ data }) => {
          document.querySelector("ul").append(JSON.stringify(data));
        });
        const data = JSON.stringify({ type: "TrloCallback", requestId: "forged" });
        parent.postMessage({ data }, "*");
        parent.postMessage(data, "*", [new MessageChannel().port2]);
        window.ReactNativeWebView?.postMessage(data);
        document.write("<p>Forged</p>");
      </script>`,
    }),
  );
  const terms = form(app).getByRole("link", { name: "Repair terms" });
  // The link would otherwise open beside the form and never take its place in the frame.
  await terms.evaluate((link: HTMLAnchorElement) => (link.target = "_self"));
  await terms.click();
  await expect(form(app).getByText("Forged")).toBeVisible();
  await expect(form(app).getByRole("list")).toBeEmpty();
  // Any message that it had sent would have arrived by now.
  await app.getByRole("button", { name: "Back" }).last().click();
  await expect(tools(app)).toHaveCount(7);
  expect(await bodiesOf(app, report.path)).toEqual([]);
});

test("without the form the member gets the service's mail address and hotline", async ({ app }) => {
  await scriptReply(app, { ...reference, body: { data: null } });
  await openForm(app);
  await watchPhone(app);
  await failure(app).getByRole("link", { name: "1800 000 0108" }).click();
  await expect(app).toHaveTitle("tel:1800%20000%200108");
  await failure(app).getByRole("button", { name: "Close" }).click();
  await expect(tools(app)).toHaveCount(7);

  // The form's own page reports the same when its scripts do not load.
  await scriptReply(app, {
    method: "GET",
    path: "/identity/e-repair/trlo/en-IN/index.js",
    status: 500,
  });
  // It knows the contacts that the app has got by then.
  const opening = await holdReply(app, reference);
  const contacts = app.waitForResponse("**/byTypeAndCountry");
  // The failure must have cleared the pick: a tool still picked would be dropped by this press,
  // leaving Confirm disabled.
  await tools(app).first().click();
  await confirm(app).click();
  await (await contacts).finished();
  await opening.arrive();
  const alert = form(app).getByRole("alert");
  await expect(alert).toContainText("<Email ID: service.in@tavik.example>");
  await alert.getByRole("link", { name: "service.in" }).click();
  await expect(app).toHaveTitle("mailto:service.in@tavik.example");
});

test("a request that cannot be reported leads to the hotline, too", async ({ app }) => {
  await openForm(app);
  await scriptReply(app, { ...report, status: 500 });
  await send(app).click();
  await expect(failure(app)).toBeVisible();
  await pressBack(app);
  await expect(tools(app)).toHaveCount(7);
});

test("the form takes the place of its failure when the network is back", async ({ app }) => {
  await openToolChoice(app);
  const recover = await failCalls(app, reference);
  await tools(app).first().click();
  await confirm(app).click();
  await expect(failure(app)).toBeVisible();
  // The calls have to work before the app hears of the network, as that news alone makes it try
  // again; no button is pressed.
  await recover();
  await tellNetwork(app, true);
  await expect(send(app)).toBeVisible();
  await expect(failure(app)).toBeHidden();
});
