import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { holdReply, logInAs, pressBack, scriptReply } from "./steps/desk";
import { tile } from "./steps/home";
import { takesKeys } from "./steps/keys";

const openReferral = (app: Page) => tile(app, "Referral").click();
const refer = (app: Page) => app.getByRole("button", { name: "Refer Now" }).click();
const way = (app: Page, name: string) =>
  app.getByRole("dialog").getByRole("button", { name, exact: true });
const toast = (app: Page) => app.getByRole("status");

const lastShared = (app: Page) => app.evaluate(() => window.desk.shared().at(-1));

const linkCall = { method: "POST", path: "/api/user-service/referral/shortUrl/generate" };
const campaignCall = { method: "POST", path: "/api/campaign-service/campaign/withDetail/pageable" };
const smsCall = { method: "POST", path: "/api/user-service/referral/sms" };

test("a member sees what friends bring, and sends them the link", async ({ app, backend }) => {
  await logInAs(app, "amir");
  await openReferral(app);
  await expect(app.getByText("you will get 100 Points")).toBeVisible();
  await expect(app.getByText("50 RM + 200 Points")).toBeVisible();
  const button = app.getByRole("button", { name: "Refer Now" });
  await takesKeys(app);
  await button.press("Enter");
  await way(app, "Copy Link").focus();
  await pressBack(app);
  await expect(button).toBeFocused();
  await refer(app);
  await expect(way(app, "WeChat")).toHaveCount(0);

  await app.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await way(app, "Copy Link").click();
  await expect(toast(app)).toHaveText("URL has been copied.");
  const link = await app.evaluate(() => navigator.clipboard.readText());
  expect(link).toMatch(/\/site\/invitation\?from=\d+$/);
  // The sheet stays open for another way.
  await way(app, "Facebook").click();
  await expect.poll(() => lastShared(app)).toMatchObject({ target: "facebook", url: link });

  await refer(app);
  await way(app, "Send SMS").click();
  await app.getByRole("checkbox", { name: "李伟" }).click();
  await app.getByPlaceholder("Search Contacts").fill("MILL");
  await expect(app.getByRole("checkbox")).toHaveCount(1);
  await app.getByText("Ben Miller").click();
  await app.getByPlaceholder("Search Contacts").fill("");
  await expect(app.getByRole("checkbox", { checked: true })).toHaveCount(2);
  await app.getByRole("button", { name: "Complete" }).click();
  await expect(toast(app)).toHaveText("Message has been sent.");
  // They are sent together, and arrive in any order.
  const sent = backend.world.sms.slice(-2).sort((one, other) => other.to.localeCompare(one.to));
  expect(sent).toEqual([
    { to: "13800138000", text: expect.stringContaining(link) },
    { to: "01712345678", text: expect.stringContaining(link) },
  ]);
});

test("no other offer shows until it is known what friends bring", async ({ app }) => {
  await logInAs(app, "amir");
  const campaigns = await holdReply(app, campaignCall);
  await openReferral(app);
  await campaigns.asked;
  await expect(app.getByTestId("referralCode")).toBeVisible();
  await expect(app.getByText("Invite your friends to join")).toHaveCount(0);
  await campaigns.arrive();
  await expect(app.getByText("you will get 100 Points")).toBeVisible();
});

test("a link that is too long for any code can still be sent", async ({ app }) => {
  const link = `https://tavik.example/${"a".repeat(3000)}`;
  await logInAs(app, "amir");
  await scriptReply(app, { ...linkCall, body: { data: link } });
  await openReferral(app);
  await refer(app);
  await way(app, "Facebook").click();
  await expect.poll(() => lastShared(app)).toMatchObject({ url: link });
});

test("nobody is invited without a link, and a refusal is told", async ({ app }) => {
  await logInAs(app, "amir");
  await scriptReply(app, { ...linkCall, status: 500, times: 2 });
  await openReferral(app);
  await expect(app.getByText("Refer & Earn")).toBeVisible();
  await expect(app.getByTestId("referralCode")).toHaveCount(0);
  await refer(app);
  await expect(toast(app)).toHaveText("An unforeseen error has occurred");
  await refer(app);
  await expect(way(app, "Copy Link")).toBeVisible();
  await expect(app.getByTestId("referralCode")).toBeVisible();

  await app.evaluate(() => window.desk.permission("contacts", "denied"));
  await way(app, "Send SMS").click();
  const refusal = app.getByRole("dialog").filter({ hasText: "allow access to read your mobile" });
  await refusal.getByRole("button", { name: "OK" }).click();

  await app.evaluate(() => window.desk.permission("contacts", "granted"));
  await scriptReply(app, { ...smsCall, status: 500, body: {} });
  await refer(app);
  await way(app, "Send SMS").click();
  await app.getByText("Ana Costa").click();
  await app.getByRole("button", { name: "Complete" }).click();
  await expect(toast(app)).toHaveText("An unforeseen error has occurred");
});

test("a way that fails is told and leaves the others, and rewards that did not come are asked for again", async ({
  app,
}) => {
  await logInAs(app, "amir");
  await scriptReply(app, { ...campaignCall, status: 500 });
  const failure = await holdReply(app, campaignCall);
  await openReferral(app);
  await expect(app.getByTestId("referralCode")).toBeVisible();
  await failure.arrive();
  await expect(app.getByText("you will get 100 Points")).toBeHidden();
  await refer(app);
  await expect(app.getByText("you will get 100 Points")).toBeVisible();

  await app.evaluate(() => window.desk.answerShare("failed"));
  await way(app, "Facebook").click();
  await expect(toast(app)).toHaveText("An unforeseen error has occurred");
  await expect(toast(app)).toBeEmpty();
  await app.evaluate(() => window.desk.answerShare("dismissed"));
  await way(app, "Facebook").click();
  await expect(way(app, "Facebook")).toBeHidden();
  await expect(toast(app)).toBeEmpty();
});

test("friends can be invited while the campaigns are silent", async ({ app }) => {
  await logInAs(app, "amir");
  const rewards = await holdReply(app, campaignCall);
  await openReferral(app);
  await refer(app);
  await expect(way(app, "Copy Link")).toBeVisible();
  await rewards.arrive();
  await expect(app.getByText("you will get 100 Points")).toBeVisible();
});

test("members in China share a poster in WeChat", async ({ app }) => {
  await logInAs(app, "mei");
  await openReferral(app);
  await expect(app.getByTestId("referralCode")).toBeVisible();
  await refer(app);
  await expect(way(app, "Facebook")).toHaveCount(0);
  await way(app, "Moments").click();
  await expect.poll(() => lastShared(app)).toMatchObject({ target: "wechat moments" });
  const { url } = (await lastShared(app))!;
  const size = await app.evaluate(async (uri) => {
    const picture = new Image();
    picture.src = uri;
    await picture.decode();
    return picture.width / picture.height;
  }, url!);
  expect(size).toBeCloseTo(500 / 728);
});

test.describe("with time in hand", () => {
  test.use({ member: "amir", ownClock: true });

  test("contacts that the phone gives late don't open over another page", async ({ app }) => {
    await openReferral(app);
    await refer(app);
    // At once, since the phone soon answers.
    await way(app, "Send SMS").evaluate(async (button: HTMLElement) => {
      const { navigation } = await window.desk.toolsEnvironment();
      button.click();
      navigation.openHostPage("Point");
    });
    await expect(app.getByText("1,250").filter({ visible: true })).toBeVisible();
    await app.clock.runFor(2000);
    await pressBack(app);
    await expect(app.getByText("Refer & Earn")).toBeVisible();
  });
});
