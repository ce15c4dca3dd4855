/*
 * Follows a member who deletes the account, either by a call of the app itself or on a page of the
 * identity service; the reason that is picked decides which. Each test opens the form, gives a
 * reason and confirms, then disturbs the course with a failure, a step back or a message that
 * covers the page. What counts in the end is whether the member is logged off, and on which page
 * the app comes to rest. Replies have to be held or scripted before the confirmation that asks for
 * them.
 */
import { expect, test } from "./app";
import {
  answer,
  deletionCall,
  deletionPageCall,
  giveReason,
  openDeletionForm,
} from "./steps/deletion";
import {
  backendCalls,
  holdReply,
  letShow,
  pressBack,
  scriptReply,
  tapNotification,
} from "./steps/desk";
import { openPage, registerTools } from "./steps/home";
import { identityPage, loginButton, profileEntry, signInAs } from "./steps/login";

test.use({ member: "amir" });

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a deleted account is logged off, and the next member stays logged in", async ({ app }) => {
    await openDeletionForm(app);
    await giveReason(app, 0);
    // The clock stops only after the form is filled in, so that the countdown to the log-off moves
    // by the exact steps given below.
    await app.clock.pauseAt(Date.now() + 10_000);
    const deletion = await holdReply(app, deletionCall);
    await answer(app, "Confirm");
    await deletion.asked;
    // The page can't be left while the account is being deleted.
    await pressBack(app);
    await deletion.arrive();
    await letShow(app.getByText("Your account is now deactivated"));
    await expect(app.getByText("Submitted Successfully")).toBeVisible();
    // Taking the calls apart this way leaves a second deletion in others, so the step back during
    // the wait must not have sent the request again.
    const [sent, ...others] = (await backendCalls(app)).filter(
      ({ path }) => path === deletionCall.path,
    );
    expect(others).toHaveLength(0);
    expect(sent?.body).toEqual({ deleteReasonType: 0, deleteReason: "Sold all my tools" });

    // The countdown loses one each second: from 5, four seconds leave the 1 that is expected here,
    // and the 1000 ms after the step back bring the log-off.
    await app.clock.runFor(4000);
    await expect(app.getByText("Log off in 1 seconds")).toBeVisible();
    // Leaving the page does not restore the login.
    await pressBack(app);
    await app.clock.runFor(1000);
    await loginButton(app).click();
    await app.clock.resume();
    await signInAs(app, "Farah Idris");
    // A log-off timer that was left over from the deleted account would fire within these ten
    // seconds and throw out the member who has just logged in.
    await app.clock.runFor(10_000);
    await expect(registerTools(app)).toBeVisible();
  });

  test("the identity service's page ends on the same result", async ({ app }) => {
    await openDeletionForm(app);
    await giveReason(app, 1);
    await answer(app, "Confirm");
    await identityPage(app).getByRole("button", { name: "Delete my account" }).click();
    await expect(app.getByText("within 15 business days")).toBeVisible();
    // Nothing paused the clock in this test, so the time that passes by itself makes up the rest
    // of the five seconds.
    await app.clock.runFor(4500);
    await expect(loginButton(app)).toBeVisible();
  });
});

// Place 0 in the list of reasons leads to the app's own call and place 2 to the request for the
// identity service's page. A failure of either has to end on the same message with the login
// intact.
for (const [road, place, call] of [
  ["here", 0, deletionCall],
  ["at the identity service", 2, deletionPageCall],
] as const)
  test(`a deletion that fails ${road} leaves the member logged in and says so`, async ({ app }) => {
    await openDeletionForm(app);
    await scriptReply(app, { ...call, status: 500 });
    await giveReason(app, place);
    await answer(app, "Confirm");
    await expect(app.getByText("Please try again later.")).toBeVisible();
    await app.getByRole("button", { name: "Go to Homepage" }).click();
    await expect(registerTools(app)).toBeVisible();
  });

test("a deletion page that never comes leaves no doubt about the account", async ({
  app,
  backend,
}) => {
  await openDeletionForm(app);
  // The request for the address succeeds but names a page whose loading is cut off, so the failure
  // comes one step later than in the tests above.
  await scriptReply(app, { ...deletionPageCall, body: { data: `${backend.url}/identity/lost` } });
  await app.route("**/identity/lost", (route) => route.abort());
  await giveReason(app, 1);
  await answer(app, "Confirm");
  await app.getByRole("button", { name: "Try again" }).waitFor();
  await app.getByRole("button", { name: "Back" }).click();
  // The text is still in the form, so the member is back where the deletion began and can see that
  // it was not carried out.
  await expect(app.getByRole("textbox")).toHaveValue("Sold all my tools");
});

test("a member who goes back before the deletion page comes is on the form again", async ({
  app,
}) => {
  await openDeletionForm(app);
  // This reply is held and not let go, so going back has to work without waiting for it.
  const address = await holdReply(app, deletionPageCall);
  await giveReason(app, 1);
  await answer(app, "Confirm");
  await address.asked;
  await pressBack(app);
  await expect(app.getByRole("textbox")).toHaveValue("Sold all my tools");
});

test("the inbox stays open while the app checks below it whether the account is being deleted", async ({
  app,
}) => {
  await openDeletionForm(app);
  await giveReason(app, 1);
  await answer(app, "Confirm");
  await identityPage(app).getByRole("button", { name: "Delete my account" }).waitFor();
  await app.getByRole("progressbar").waitFor({ state: "detached" });
  const status = { path: "/api/user-service/v2/consumers/*/deletion-status" };
  const check = await holdReply(app, status);
  // Going back from the identity page makes the app ask for the deletion status. The message is
  // opened before the answer is there, so the answer meets a page that is no longer on top.
  await pressBack(app);
  await check.asked;
  await tapNotification(app);
  await check.arrive();
  const inbox = app.getByRole("heading", { name: "Message", exact: true });
  await expect(inbox).toBeVisible();
  // Below the inbox lies Settings, not the deletion page: the late answer took that page away
  // without touching the one above it.
  await pressBack(app);
  await expect(app.getByRole("heading", { name: "Settings" })).toBeVisible();
});

test("a member who logs out above a deletion page, which a message has covered, does not find that page", async ({
  app,
}) => {
  await openDeletionForm(app);
  await giveReason(app, 1);
  await answer(app, "Confirm");
  await identityPage(app).getByRole("button", { name: "Delete my account" }).waitFor();
  await tapNotification(app);
  await openPage(app, "profile");
  await profileEntry(app, "logout").click();
  // Logging out has to clear the covered pages too. Otherwise the deletion page from further down
  // would come up in place of the login.
  await expect(loginButton(app)).toBeVisible();
});
