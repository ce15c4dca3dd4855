import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button, choose } from "./steps/choices";
import { backendCalls, holdReply, logInAs, pressBack, scriptReply } from "./steps/desk";
import { tile } from "./steps/home";
import { scroll } from "./steps/touch";

const policy = (app: Page) => app.frameLocator("iframe").last();

test.describe("in China", () => {
  test.use({ ownClock: true });

  const clause = { method: "GET", path: "/api/masterdata-service/tc/onlineOne/10/CN/CONSUMER" };

  test("the wallet tells the total and the policy, and leads to WeChat", async ({
    app,
    backend,
  }) => {
    await logInAs(app, "yating");
    const content = `<p id="first">First</p><script>first.textContent = "Changed"</script>
      <img src="data:," onerror="first.textContent = 'Changed'" alt="">${"<p>More</p>".repeat(60)}<img src="${backend.url}/pictures/members/mei.png" alt="Last">`;
    await scriptReply(app, { ...clause, body: { data: { content } } });
    await tile(app, "wallet").click();
    await expect(app.getByText("￥76.5")).toBeVisible();
    await expect(policy(app).getByText("First")).toBeVisible();
    const last = policy(app).getByRole("img", { name: "Last" });
    await expect(last).not.toHaveJSProperty("naturalWidth", 0);
    // The policy scrolls with the page.
    await expect(last).not.toBeInViewport();
    await last.scrollIntoViewIfNeeded();
    await expect(app.getByText("￥76.5")).not.toBeInViewport();
    await expect(policy(app).getByText("First")).toHaveText("First");

    await button(app, "Go").dblclick();
    const opened = () => app.evaluate(() => window.desk.shared().length);
    await expect.poll(opened).toBe(1);
    await app.evaluate(() => window.desk.weChat(false));
    // Until then a press counts as the second one of a double press.
    await app.clock.runFor(600);
    await button(app, "Go").click();
    await expect(app.getByText("Wechat is not installed")).toBeVisible();
    expect(await opened()).toBe(1);

    await button(app, "Reward policy").click();
    await expect(policy(app).getByRole("cell", { name: "An invoice" })).toBeVisible();
    await pressBack(app);
    await button(app, "Transactions").click();
    await expect(app.getByText("To be sent")).toBeVisible();
    await choose(app, "All", "User Referral");
    await expect(app.getByText("No results")).toBeVisible();
    const sent = (await backendCalls(app)).filter(({ path }) => path.endsWith("/transactions"));
    expect(sent.at(-1)?.body).toMatchObject({
      page: 0,
      triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER",
      dependCondition: 1,
    });
  });

  test("a member without earnings or policy has ￥0, and one whose wallet fails a dash", async ({
    app,
  }) => {
    await logInAs(app, "zhiwei");
    await scriptReply(app, { ...clause, body: { data: null } });
    await tile(app, "wallet").click();
    await expect(app.getByText("￥0")).toBeVisible();
    await expect(app.locator("iframe")).toHaveCount(0);
    await pressBack(app);
    const path = "/api/user-service/consumer/cash/reward/summary";
    await scriptReply(app, { method: "GET", path, status: 500 });
    await tile(app, "wallet").click();
    await expect(app.getByText("￥–")).toBeVisible();
    await app.getByRole("button", { name: "Try again" }).click();
    await expect(app.getByText("￥0")).toBeVisible();
  });
});

test.describe("in India", () => {
  const pageCall = {
    method: "POST",
    path: "/api/report-service/campaignReport/participated/pageable",
  };

  test.beforeEach(async ({ app }) => {
    await logInAs(app, "priya");
    await app.goto("/app/?link=consumer://transactions");
    await expect(app.getByText("₨ 120.55")).toBeVisible();
  });

  test("the list continues after a page whose rows are all hidden", async ({ app }) => {
    const oldest = app.getByText("₨ 104.75");
    await expect(async () => {
      await scroll(app.getByText(/₨/).last());
      await expect(oldest).toBeVisible({ timeout: 300 });
    }).toPass();
  });

  test("equal rewards on both sides of a page's end are all there", async ({ app }) => {
    const reward = { rewardAmount: 7, rewardTime: Date.now(), status: 100 };
    for (const length of [20, 2])
      await scriptReply(app, {
        ...pageCall,
        body: { dataList: Array.from({ length }, () => reward) },
      });
    await choose(app, "All", "User Upload Invoice");
    const rewards = app.getByText("- ₨ 7");
    await expect(rewards).toHaveCount(20);
    await rewards.last().scrollIntoViewIfNeeded();
    await expect(rewards).toHaveCount(22);
  });

  test("the newest choice counts, and one that fails is taken back", async ({ app }) => {
    const slow = await holdReply(app, pageCall);
    await choose(app, "All", "User Upload Invoice");
    await slow.asked;
    await expect(button(app, "User Upload Invoice")).toBeVisible();
    await choose(app, "User Upload Invoice", "Cash Withdraw");
    await expect(app.getByText("Payment: PayTM | 9845010161")).toBeVisible();
    await slow.arrive();
    await expect(app.getByText("User Upload Invoice")).toHaveCount(0);

    await scriptReply(app, { ...pageCall, status: 500 });
    const lastYear = String(new Date().getFullYear() - 1);
    await choose(app, /, 20\d\d$/, lastYear, "Feb");
    await expect(app.getByRole("status")).toHaveText("An unforeseen error has occurred");
    await expect(button(app, `Feb, ${lastYear}`)).toHaveCount(0);
    await expect(app.getByText("Payment: PayTM | 9845010161")).toBeVisible();
  });
});
