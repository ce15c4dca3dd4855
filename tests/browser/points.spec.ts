import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button, choose } from "./steps/choices";
import { backendCalls, holdReply, logInAs, pressBack, scriptReply } from "./steps/desk";
import { scroll } from "./steps/touch";

const open = (app: Page, page: "Point" | "pointDetail" | "GiftList") =>
  app.goto(`/app/?link=consumer://${page}`);
const shown = (app: Page, text: string | RegExp) => app.getByText(text).filter({ visible: true });
const asked = async (app: Page, path: string) =>
  (await backendCalls(app)).filter((call) => call.path.endsWith(path)).map(({ body }) => body);

test.describe("points", () => {
  test.use({ member: "amir" });

  test("a notice of expiring points stays closed, whichever page it was closed on", async ({
    app,
  }) => {
    const notices = app.locator("[aria-live]").filter({ visible: true, hasText: "expire" });
    const close = (text: string) =>
      notices.filter({ hasText: text }).getByRole("button", { name: "Close" }).click();
    await open(app, "Point");
    await expect(shown(app, "1,250")).toBeVisible();
    await expect(notices).toHaveText([/200 points/, /20 Ambril points/]);
    await button(app, "Redeem Points").dblclick();
    await close("20 Ambril");
    await pressBack(app);
    await expect(button(app, "Redeem Points")).toBeVisible();
    await close("200 points");
    await expect(notices).toHaveText([/20 Ambril points/]);
    await open(app, "GiftList");
    await expect(shown(app, "Work gloves")).toBeVisible();
    await expect(notices).toHaveCount(0);
  });

  test("the history shows the rows of the filter that it names", async ({ app }) => {
    const path = "/api/report-service/campaignReport/participated/pageable";
    await open(app, "pointDetail");
    await expect(shown(app, "+ 1,050 Points")).toBeVisible();

    await scriptReply(app, { method: "POST", path, status: 500 });
    await choose(app, "Transaction Type", "Account Registration");
    await expect(app.getByRole("status")).toHaveText("An unforeseen error has occurred");
    await expect(button(app, "Transaction Type")).toBeVisible();
    await expect(shown(app, "+ 1,050 Points")).toBeVisible();

    const late = await holdReply(app, { path });
    await choose(app, "Transaction Type", "Redeem Gift");
    await late.asked;
    await choose(app, "Redeem Gift", "Account Registration");
    await expect(shown(app, "+ 200 Points")).toBeVisible();
    await late.arrive();
    await expect(button(app, "Account Registration")).toBeVisible();
    await expect(shown(app, "+ 200 Points")).toBeVisible();
    await expect(shown(app, "+ 1,050 Points")).toHaveCount(0);
    expect((await asked(app, "/participated/pageable")).at(-1)).toMatchObject({
      triggerEvent: "CONSUMER_REGISTERED",
      rewardType: "POINTS_REWARD,AMBRIL_POINTS_REWARD",
    });
  });
});

test.describe("gifts", () => {
  const list = "/api/campaign-service/gift/operate/findWithDetail/pageable";
  const gifts = (app: Page) => button(app, /Point\(s\)|stock/);

  test("members find a gift by type, search and sort, and open it once", async ({ app }) => {
    let tellLevel: () => void = () => undefined;
    const levelIsKnown = new Promise<void>((resolve) => {
      tellLevel = resolve;
    });
    await app.route(/memberInfos/, async (route) => {
      await levelIsKnown;
      await route.continue();
    });
    await logInAs(app, "mei");
    await open(app, "GiftList");
    await expect
      .poll(() => asked(app, "/gift/operate/findWithDetail/pageable"))
      .not.toHaveLength(0);
    // Today the prices depend on the member's level.
    await expect(gifts(app)).toHaveCount(0);
    tellLevel();
    await app.getByRole("tab", { name: "Clothing" }).click();
    await expect(gifts(app)).toHaveText([/^Work gloves/, /^Softshell jacket/]);
    await choose(app, /Most popular$/, "Points high to low");
    await expect(gifts(app)).toHaveText([/^Softshell jacket/, /^Work gloves/]);

    const search = app.getByRole("search").getByRole("textbox").filter({ visible: true });
    await scriptReply(app, { method: "POST", path: list, status: 500 });
    await search.fill("glove");
    await search.press("Enter");
    await expect(search).toHaveValue("");
    await expect(gifts(app)).toHaveCount(2);
    await search.fill("glove");
    await search.press("Enter");
    await expect(gifts(app)).toHaveText([/^Work gloves/]);
    await search.fill("");
    await expect(gifts(app)).toHaveCount(2);

    await app.getByRole("tab", { name: "All" }).click();
    await scroll(gifts(app).first(), 1000);
    await expect(gifts(app).first()).not.toBeInViewport();
    await choose(app, /high to low$/, "Points low to high");
    await expect(gifts(app).first()).toBeInViewport();
    const light = gifts(app).filter({ hasText: "Cordless work light" });
    await expect(light).toContainText("400 Point(s)Membership Day Price600 Point(s)");
    await light.dblclick();
    await expect(shown(app, "1/4")).toBeVisible();
    await button(app, "More").click();
    await expect(button(app, "Hide")).toBeVisible();
    await pressBack(app);
    await expect(light).toBeVisible();
  });

  test("only what is there can be redeemed, by a balance that is known", async ({ app }) => {
    await logInAs(app, "amir");
    const path = "/api/report-service/campaignReport/participated/points/byUser";
    await scriptReply(app, { method: "POST", path, status: 500 });
    const failure = await holdReply(app, { path });
    await open(app, "GiftList");
    await failure.asked;
    await failure.arrive();
    await expect(shown(app, /^–$/)).toHaveCount(1);
    const late = await holdReply(app, { path });
    await choose(app, /Most popular$/, "I can redeem");
    await late.asked;
    await expect(button(app, /Most popular$/)).toBeVisible();
    await late.arrive();
    await expect(button(app, /I can redeem$/)).toBeVisible();
    await expect(gifts(app).filter({ hasText: "Work gloves" })).toBeVisible();
    await expect(gifts(app).filter({ hasText: "Softshell jacket" })).toHaveCount(0);

    const search = app.getByRole("search").getByRole("textbox").filter({ visible: true });
    await search.fill("cap");
    await search.press("Enter");
    await expect(gifts(app)).toHaveText([/^Cap.*Out of stock/]);
    await expect(button(app, "Redeem")).toBeDisabled();
  });
});
