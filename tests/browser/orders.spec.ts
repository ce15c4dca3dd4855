import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button, choose } from "./steps/choices";
import { backendCalls, letShow, scriptReply } from "./steps/desk";
import { openPage } from "./steps/home";

const list = "/api/campaign-service/gift/order/listWithSnapshot";

async function openHistory(app: Page) {
  await app.goto("/app/?link=consumer://GiftList");
  // The available types load together with the catalogue.
  await expect(app.getByRole("tab", { name: "Clothing" })).toBeVisible();
  await button(app, "Transactions").click();
}
const lastQuery = async (app: Page) =>
  (await backendCalls(app)).findLast(({ path }) => path === list)?.body;

test.describe("a member with many orders", () => {
  test.use({ member: "suria" });

  test("sees those of the type that is named, and the whole forecast of each", async ({ app }) => {
    const orders = app.getByText(/^Order number/).filter({ visible: true });
    const order = {
      name: "GO1",
      createDatetime: Date.now(),
      status: 99,
      quantity: 2,
      amount: 1500,
      atr5: `${"The road to your town is closed. ".repeat(5)}Please be patient.`,
      snapshot: { name: "Work gloves" },
    };
    await scriptReply(app, {
      method: "POST",
      path: list,
      body: { data: [order, { name: "GO2", status: 14 }] },
    });
    await openHistory(app);
    await expect(orders).toHaveText(["Order number: GO1", "Order number: GO2"]);
    await expect(app.getByText("Unknown")).toBeVisible();
    await expect(app.getByText("3,000 Point(s)")).toBeVisible();
    await expect(app.getByText(/Please be patient/)).toHaveCount(0);
    await button(app, "...more").click();
    await expect(app.getByText(/Please be patient/)).toBeVisible();
    await button(app, "...less").click();
    await expect(button(app, "...less")).toHaveCount(0);

    await scriptReply(app, { method: "POST", path: list, status: 500 });
    await choose(app, "Gift Type", "Vouchers");
    await expect(button(app, "Gift Type")).toBeVisible();
    await expect(orders.first()).toBeVisible();
    await choose(app, "Gift Type", "Vouchers");
    // The last rows stay until the reply brings this.
    await expect(app.getByText("No results").filter({ visible: true })).toBeVisible();
    await expect(orders).toHaveCount(0);
    expect(await lastQuery(app)).toMatchObject({ targetUser: "CONSUMER", giftType: 43 });
    await choose(app, "Vouchers", "All");
    await expect(orders.first()).toBeVisible();
    expect(await lastQuery(app)).not.toHaveProperty("giftType");
  });
});

test.describe("a member in Brazil", () => {
  test.use({ member: "tiago" });

  test("sees the orders of all time until a month is chosen", async ({ app }) => {
    const allTime = { startTime: null, endTime: null };
    await openHistory(app);
    await expect(button(app, "View All")).toBeVisible();
    await expect.poll(() => lastQuery(app)).toMatchObject(allTime);
    await choose(app, "View All", "2024", "Feb");
    await expect
      .poll(() => lastQuery(app))
      .toMatchObject({
        startTime: new Date(2024, 1, 1).getTime(),
        endTime: new Date(2024, 1, 29, 23, 59, 59).getTime(),
      });
    await choose(app, "Feb, 2024", "All");
    await expect.poll(() => lastQuery(app)).toMatchObject(allTime);
  });
});

test.describe("an order", () => {
  test.use({ member: "amir" });
  const create = "/api/campaign-service/gift/order/create";
  const address = {
    id: 5,
    userCategory: "CONSUMER",
    shippingUserName: "Aminah",
    shippingUserPhone: "0123010199",
    shippingAddress: "No. 8A, Jalan 13/6, 41000 Klang",
    flag: 1,
  };

  /** From the catalogue to the press that leads to the last page before the order. */
  async function prepare(app: Page) {
    await scriptReply(app, {
      method: "GET",
      path: "/api/masterdata-service/external/shippingAddress/byUserIdAndCategory",
      body: { data: [address] },
    });
    await app.goto("/app/?link=consumer://GiftList");
    await button(app, /^Work gloves/).click();
    await button(app, "Redeem now").click();
    await button(app, "+").click();
    await button(app, "Redeem now").click();
    await expect(app.getByText("Before continue, please enter the address!")).toBeVisible();
    await button(app, /click here/).click();
    await button(app, /^Aminah/).click();
  }
  const summary = (app: Page) => app.getByText("150 Point(s) x2");
  async function review(app: Page) {
    await prepare(app);
    await button(app, "Redeem now").click();
    await expect(summary(app)).toBeVisible();
  }
  const created = async (app: Page) =>
    (await backendCalls(app)).filter(({ path }) => path === create);

  test("is placed once, though its reply is lost, and once more on purpose", async ({ app }) => {
    // An order is possible even when the balance did not load.
    const balance = "/api/report-service/campaignReport/participated/points/byUser";
    await scriptReply(app, { method: "POST", path: balance, status: 500, times: 9 });
    await review(app);
    let isListLost = true;
    await app.route(`**${create}`, async (route) => {
      await route.fetch();
      if (isListLost) await scriptReply(app, { method: "POST", path: list, status: 500 });
      await route.abort();
    });
    await button(app, "Confirm").dblclick();
    await expect(app.getByText("Network Error")).toBeVisible();
    await button(app, "Confirm").click();
    await expect(app.getByText("Redemption completed")).toBeVisible();
    expect(await created(app)).toHaveLength(1);

    // Orders the same again on purpose: this time the app finds the first order at once.
    isListLost = false;
    await review(app);
    await button(app, "Confirm").click();
    await expect(app.getByText("Redemption completed")).toBeVisible();
    await button(app, "Redeem history").click();
    await expect(app.getByText(/^Order number/)).toHaveCount(2);
    expect(await created(app)).toHaveLength(2);
  });

  test("of a gift that a message leads to begins with one, not with the count of the last gift", async ({
    app,
  }) => {
    await app.goto("/app/?link=consumer://GiftList");
    await button(app, /^Work gloves/).click();
    await button(app, "Redeem now").click();
    await button(app, "+").click();
    await expect(app.getByText("Points Required: 300 Point(s)")).toBeVisible();
    const item = {
      productName: "Tape measure",
      points: 100,
      item: { id: 1, name: "Tape measure" },
    };
    await openPage(app, "submitOrder", { item });
    await expect(app.getByText("Tape measure")).toBeVisible();
    await expect(app.getByText("Points Required: 100 Point(s)")).toBeVisible();
  });

  test.describe("with time in hand", () => {
    test.use({ ownClock: true });

    test("is not placed before it could be read", async ({ app }) => {
      await prepare(app);
      await app.clock.pauseAt(Date.now() + 60_000);
      await button(app, "Redeem now").click();
      await letShow(summary(app));
      // The second tap of a slow double tap.
      await app.clock.runFor(250);
      await expect(button(app, "Confirm")).toBeDisabled();
      await app.clock.runFor(600);
      await expect(button(app, "Confirm")).toBeEnabled();
    });
  });
});
