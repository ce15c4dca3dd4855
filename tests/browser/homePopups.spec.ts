import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import {
  failCalls,
  holdReply,
  logInAs,
  pressBack,
  scriptReply,
  tellNetwork,
  setVisible,
  tapNotification,
} from "./steps/desk";
import { registerTools } from "./steps/home";
import { renewalCall } from "./steps/login";
import { inventoryCall } from "./steps/myTools";

const popup = (app: Page, text: string) => app.getByRole("dialog").filter({ hasText: text });
const close = (app: Page, text: string) =>
  popup(app, text).getByRole("button", { name: "Close" }).click();

const fullServiceCall = { path: "/api/full-service/tc/acceptances/my/*/un-acknowledged" };
const npsCall = { method: "GET", path: "/api/survey-service/nps/user/*" };
const answerCall = { method: "POST", path: "/api/survey-service/nps/answer" };
const refusalCall = { path: "/api/survey-service/nps/user/deliveryStatus" };
const surveyCall = { method: "GET", path: "/api/survey-service/survey/reward" };

test("pop-ups open one at a time, in their order", async ({ app, backend }) => {
  backend.world.appVersion = { version: "99.0", forcedUpdate: "false" };
  // Most pop-ups open in the order in which their replies come.
  const late: Awaited<ReturnType<typeof holdReply>>[] = [];
  for (const call of [fullServiceCall, inventoryCall, npsCall, surveyCall])
    late.push(await holdReply(app, call));
  await logInAs(app, "ravi");
  const only = async (text: string) => {
    await expect(popup(app, text)).toBeVisible();
    await expect(app.getByRole("dialog")).toHaveCount(1);
  };

  await only("new version");
  for (const reply of late) await reply.arrive();
  await setVisible(app, false);
  await setVisible(app, true);
  await only("new version");
  await popup(app, "new version").getByRole("button", { name: "Update Later" }).click();

  const terms = popup(app, "User Terms");
  await only("User Terms");
  await terms.getByRole("checkbox", { name: "Terms of Conditions" }).click();
  await terms.getByRole("link", { name: "Data Protection Notice" }).click();
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await pressBack(app);
  await terms.getByRole("checkbox", { name: "Data Protection Notice" }).click();
  await terms.getByRole("button", { name: "Confirm" }).click();
  await expect(app.getByRole("status")).toContainText("Please read and agree");
  await terms.getByRole("checkbox", { name: "Terms of Conditions" }).click();
  await terms.getByRole("button", { name: "Confirm" }).click();

  await only("Tavik Full Service");
  await app.getByRole("button", { name: "Go to My Tools" }).click();
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await pressBack(app);

  await only("40");
  await tapNotification(app);
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await expect(registerTools(app)).toBeHidden();
  await pressBack(app);
  await only("40");
  await close(app, "40");

  await only("Tap on the stars");
  await app.getByRole("radio", { name: "4" }).click();
  await app.getByRole("button", { name: "Confirm" }).click();

  const questions = popup(app, "How do you like Tradeloom?");
  await only("How do you like Tradeloom?");
  const submit = questions.getByRole("button", { name: "Submit" });
  await expect(submit).toBeDisabled();
  await questions.getByRole("radio", { name: "0", exact: true }).click();
  await scriptReply(app, { ...answerCall, status: 500 });
  await submit.click();
  await expect(app.getByRole("status")).toHaveText("Submit failed, please try again.");
  await submit.click();
  await close(app, "Thanks a lot");

  await only("50 point(s)");
  await app.getByRole("button", { name: "Start Survey" }).click();
  await expect(app.getByRole("dialog")).toHaveCount(0);
  const page = app.frameLocator("iframe");
  await page.getByRole("button", { name: "Send" }).click();
  await page.getByRole("button", { name: "Back to Tradeloom" }).click();

  // The next survey, which earns no points.
  await only("Tavik invites you");
  await expect(popup(app, "point(s)")).toHaveCount(0);
  await close(app, "Tavik invites you");
  await expect(app.getByRole("dialog")).toHaveCount(0);

  // After the next start only the hint at the update is left.
  const policies = app.waitForResponse((reply) => reply.url().endsWith("/policies"));
  await app.reload();
  await policies;
  await only("new version");
  await popup(app, "new version").getByRole("button", { name: "Update Later" }).click();
  await expect(app.getByRole("dialog")).toHaveCount(0);
});

test("a late pop-up waits until the member is back on the home page", async ({ app, backend }) => {
  const { world } = backend;
  const amir = world.members.find(({ key }) => key === "amir")!.consumer.openId;
  for (const inquiry of [...world.surveys, ...world.questionnaires]) inquiry.invited = [amir];
  const late = [await holdReply(app, npsCall), await holdReply(app, surveyCall)];
  await logInAs(app, "amir");

  await app.getByRole("button", { name: "My Tools" }).click();
  await app.getByRole("button", { name: "Back" }).waitFor();
  for (const reply of late) await reply.arrive();
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await pressBack(app);

  await expect(app.getByRole("dialog")).toHaveCount(1);
  await close(app, "How do you like Tradeloom?");
  await expect(popup(app, "50 point(s)")).toBeVisible();
  await expect(app.getByRole("dialog")).toHaveCount(1);
  await app.getByRole("button", { name: "Start Survey" }).click();
  await app.frameLocator("iframe").getByRole("button", { name: "Send" }).waitFor();
  const refusal = await holdReply(app, refusalCall);
  await pressBack(app);
  await popup(app, "quit the survey").getByRole("button", { name: "Yes" }).click();
  await expect(registerTools(app)).toBeVisible();
  await refusal.asked;
  // If the app asked any earlier, the back end would offer the same survey again.
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await refusal.arrive();
  await close(app, "Tavik invites you");
  await expect(app.getByRole("dialog")).toHaveCount(0);
});

test("a new version and new terms are told when the network comes after the start", async ({
  app,
  backend,
}) => {
  const { world } = backend;
  world.appVersion = { version: "99.0", forcedUpdate: "false" };
  world.members.find(({ key }) => key === "amir")!.mustAcceptTerms = true;
  const connect = await failCalls(app, { path: "/policies" });
  const failed = app.waitForResponse(/\/policies$/);
  await logInAs(app, "amir");
  await (await failed).finished();
  await connect();
  await tellNetwork(app, true);
  await popup(app, "new version").getByRole("button", { name: "Update Later" }).click();
  await expect(popup(app, "User Terms")).toBeVisible();
});

test("in Brazil a member is reminded of the e-mail address before the login's rewards", async ({
  app,
  backend,
}) => {
  const { members } = backend.world;
  const [bruna, ravi] = ["bruna", "ravi"].map((name) => members.find(({ key }) => key === name)!);
  bruna!.consumer.listParticipated = ravi!.consumer.listParticipated;
  await logInAs(app, "bruna");
  await app.getByRole("dialog").getByRole("button", { name: "Update later" }).click();
  await expect(popup(app, "40")).toBeVisible();
});

test("a member who confirms the e-mail address when reminded comes back to a usual app", async ({
  app,
}) => {
  await logInAs(app, "bruna");
  await popup(app, "Profile information incomplete")
    .getByRole("button", { name: "Update now" })
    .click();
  const page = app.frameLocator("iframe");
  await page.getByRole("button", { name: "Confirm address" }).click();
  await app.getByRole("button", { name: "Change Password" }).waitFor();
  await pressBack(app);
  await expect(registerTools(app)).toBeVisible();
  await app.reload();
  await expect(registerTools(app)).toBeVisible();
});

test("an update that must be made lets nothing else through", async ({ app, backend }) => {
  backend.world.appVersion = { version: "99.0", forcedUpdate: "true" };
  // An empty answer about the terms doesn't hide it.
  await scriptReply(app, {
    method: "GET",
    path: "/api/user-service/v2/consumers/*/policies",
    body: {},
  });
  // A campaign that the app has loaded counts as shown.
  const { campaigns } = backend.world;
  backend.world.campaigns = [];
  const asked = app.waitForResponse((reply) =>
    Boolean(reply.request().postData()?.includes("TOOLS_FOR_YOU_JOURNEY")),
  );
  await logInAs(app, "bruna");
  await asked;
  const update = popup(app, "new version");
  await expect(update.getByRole("button")).toHaveText(["Update Now"]);
  await pressBack(app);
  await expect(update).toBeVisible();

  Object.assign(backend.world, { campaigns, appVersion: { version: "", forcedUpdate: "false" } });
  await app.reload();
  // The login comes after a page of the identity service, and this one never loads.
  await app.route("**/oauth/ciam/change", () => undefined);
  const reminder = popup(app, "Profile information incomplete");
  await reminder.getByRole("button", { name: "Update now" }).click();
  await expect(registerTools(app)).toBeHidden();
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await pressBack(app);
  await close(app, "Tools For You!");
  await expect(app.getByRole("dialog")).toHaveCount(0);
  // It was shown for this period already.
  await app.reload();
  await reminder.getByRole("button", { name: "Update later" }).click();
  await expect(app.getByRole("dialog")).toHaveCount(0);
});

test.describe("after a night", () => {
  test.use({ ownClock: true });

  test("a survey whose invitation was left open gets a token that still holds", async ({
    app,
    backend,
  }) => {
    const { world } = backend;
    const amir = world.members.find(({ key }) => key === "amir")!.consumer.openId;
    for (const survey of world.surveys) survey.invited = [amir];
    await logInAs(app, "amir");
    await expect(popup(app, "50 point(s)")).toBeVisible();
    await app.clock.fastForward("20:00:00");
    // By the phone's clock the new one would have run out as well.
    world.tokens.accessSeconds = 48 * 3600;
    const renewal = await holdReply(app, renewalCall);
    await app.getByRole("button", { name: "Start Survey" }).click();
    await app.getByRole("heading", { name: "Survey", exact: true }).waitFor();
    await renewal.arrive();
    const reply = await (await renewal.asked).response();
    const { data } = (await reply!.json()) as { data: { access_token: string } };
    await expect(app.locator("iframe")).toHaveAttribute("src", new RegExp(data.access_token));
  });
});
