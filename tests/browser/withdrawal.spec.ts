import type { Page } from "@playwright/test";

import type { Backend } from "#/stand-in/backend/server";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { backendCalls, holdReply, letShow, logInAs, pressBack, scriptReply } from "./steps/desk";
import { tile } from "./steps/home";

const shown = (app: Page, text: string | RegExp) => app.getByText(text).filter({ visible: true });
const amountField = (app: Page) => app.getByLabel("Please input withdrawal amount");
const codeField = (app: Page) => app.getByLabel("Enter OTP");

const orderCall = { method: "POST", path: "/api/campaign-service/cashback/order/create" };
const codeCall = { method: "POST", path: "/api/campaign-service/pay/paytm/sendOTP/UPI" };
const ordersOf = async (app: Page) =>
  (await backendCalls(app)).filter(({ path }) => orderCall.path.endsWith(path));

async function linkAddresses(app: Page) {
  await tile(app, "wallet").click();
  await app.getByRole("checkbox").click();
  await button(app, "Link").click();
  await app.getByRole("dialog").getByRole("button", { name: "Link" }).click();
  await expect(shown(app, "Payment link successfully.")).toBeVisible();
}

async function enterWithdrawal(app: Page, amount: string) {
  await button(app, "Withdraw").click();
  await amountField(app).fill(amount);
  await app.getByRole("radio", { name: "Google Pay" }).click();
  await button(app, "Withdraw").click();
  await expect(shown(app, "OTP will be sent to 984501****")).toBeVisible();
}

/** Waits first: a second withdrawal within 600 ms counts as a double press, and a fast machine is quicker than that. */
async function enterWithdrawalAgain(app: Page, amount: string) {
  await app.clock.runFor(600);
  await enterWithdrawal(app, amount);
}

/** When the next code can be requested, in seconds of the page's clock, which also runs while the test is working. */
const endOfCountdown = (app: Page) =>
  button(app, /^\d+ S$/).evaluate(
    (countdown) => parseInt(countdown.textContent, 10) + Date.now() / 1000,
  );

async function receiveCode(app: Page, { world }: Backend): Promise<string> {
  await button(app, "Request OTP").click();
  await expect(shown(app, "OTP sent to 984501****")).toBeVisible();
  return /\d{6}/.exec(world.sms.at(-1)?.text ?? "")?.[0] ?? "";
}

test.describe("a member with cash", () => {
  test.use({ member: "priya" });

  test("links the addresses of the phone number, withdraws once and unlinks them", async ({
    app,
    backend,
  }) => {
    await tile(app, "wallet").click();
    await button(app, "Withdraw").click();
    await expect(shown(app, "Please link payment first.")).toBeVisible();
    await button(app, "Link").click();
    await expect(shown(app, /^Please accept the Cashback Policy/)).toBeVisible();
    await app.getByRole("link", { name: "Cashback Policy" }).last().press("Enter");
    await expect(app.locator("canvas").first()).toBeVisible();
    await pressBack(app);
    await pressBack(app);
    await linkAddresses(app);
    await expect(shown(app, "p***a@okaxis")).toBeVisible();

    await enterWithdrawal(app, "1a00");
    const code = await receiveCode(app, backend);
    await codeField(app).fill(code === "000000" ? "000001" : "000000");
    await button(app, "Confirm").click();
    await expect(shown(app, "Incorrect OTP")).toBeVisible();

    await codeField(app).fill(code);
    const order = await holdReply(app, orderCall);
    await button(app, "Confirm").dblclick();
    await order.asked;
    await pressBack(app);
    await order.arrive();
    await expect(shown(app, "Redemption completed")).toBeVisible();
    const placed = (await ordersOf(app)).slice(1);
    expect(placed.map(({ body }) => body)).toEqual([
      expect.objectContaining({ amount: 100, virtualAddress: "priya@okaxis", otp: code }),
    ]);

    // The wallet counts the withdrawal as paid only after this call, for which the list doesn't wait.
    const settled = app.waitForResponse("**/pay/payment/status");
    await button(app, "Check cash transactions").click();
    await settled;
    await expect(shown(app, /₨ 100$/)).toBeVisible();
    await pressBack(app);
    await pressBack(app);
    await expect(shown(app, "₨ 1,578.25")).toBeVisible();
    await expect(amountField(app)).toHaveValue("100");
    await amountField(app).fill("");
    await amountField(app).pressSequentially("1000");
    await expect(amountField(app)).toHaveValue("1,000");
    await amountField(app).fill("901");
    await button(app, "Withdraw").click();
    await expect(shown(app, "Maximum ₹1,000 each day")).toBeVisible();
    await expect(button(app, "Request OTP")).toHaveCount(0);
    await pressBack(app);
    await expect(shown(app, "₨ 1,578.25")).toBeVisible();
    await expect(shown(app, "₨ 2,400")).toBeVisible();
    await button(app, "Delete").click();
    await button(app, "Confirm").click();
    await expect(button(app, "Link")).toBeVisible();
    await expect(app.getByRole("checkbox")).toBeChecked();
  });
});

test("a member without cash or addresses can link nothing", async ({ app }) => {
  await logInAs(app, "anil");
  await tile(app, "wallet").click();
  await expect(shown(app, "₨ 0")).toHaveCount(4);
  await app.getByRole("checkbox").click();
  await button(app, "Link").click();
  await app.getByRole("dialog").getByRole("button", { name: "Link" }).click();
  await expect(shown(app, /^Unable to find any UPI account/)).toBeVisible();
  await expect(button(app, "Link")).toBeVisible();
});

test("a wallet that fails to load says so, and a withdrawal reloads what it needs", async ({
  app,
}) => {
  const linksCall = { method: "GET", path: "/api/campaign-service/pay/paytm/getLinkInfo/" };
  const cashCall = {
    method: "POST",
    path: "/api/report-service/campaignReport/participated/cashes/byUser",
  };
  await logInAs(app, "arjun");
  for (const call of [linksCall, cashCall]) await scriptReply(app, { ...call, status: 500 });
  await app.goto("/app/?link=consumer://wallet");
  await expect(button(app, /^An unforeseen error has occurred/)).toBeVisible();
  await expect(shown(app, "₨ –")).toHaveCount(4);
  await expect(button(app, "Link")).toHaveCount(0);

  const cash = await holdReply(app, cashCall);
  await button(app, "Withdraw").click();
  await cash.asked;
  await expect(shown(app, "a***n@okaxis")).toBeVisible();
  await expect(shown(app, "₨ –")).toHaveCount(4);
  await cash.arrive();
  await amountField(app).fill("100");
  await app.getByRole("radio").click();
  await button(app, "Withdraw").click();
  await expect(shown(app, /^OTP will be sent to/)).toBeVisible();
});

test.describe("with time to wait", () => {
  test.use({ member: "priya", ownClock: true });

  test("chooses an address, and is sent to the hotline after three failed orders in a row", async ({
    app,
  }) => {
    await linkAddresses(app);
    await button(app, "Withdraw").click();
    await amountField(app).fill("100");
    await button(app, "Withdraw").click();
    await expect(shown(app, "Please Select")).toBeVisible();
    await expect(app.getByRole("radio").first()).toBeFocused();
    await pressBack(app);
    for (const advice of [
      "Please try again later.",
      "Please try again later.",
      "Please call hotline.",
    ]) {
      await enterWithdrawalAgain(app, "100");
      await codeField(app).fill("123456");
      await scriptReply(app, { ...orderCall, status: 500 });
      await button(app, "Confirm").click();
      await expect(shown(app, advice)).toBeVisible();
      await pressBack(app);
      await expect(shown(app, "Available balance")).toBeVisible();
    }
  });

  test("an order without a reply leads to the transactions, and nobody calls it failed", async ({
    app,
    backend,
  }) => {
    await linkAddresses(app);
    await enterWithdrawal(app, "100");
    await codeField(app).fill(await receiveCode(app, backend));
    const order = await holdReply(app, orderCall);
    await button(app, "Confirm").click();
    await order.asked;
    await app.clock.runFor(15_000);
    await expect(shown(app, "An unforeseen error has occurred")).toBeVisible();
    await button(app, "Check cash transactions").click();
    await expect(shown(app, "- ₨ 100")).toBeVisible();
    await pressBack(app);
    await pressBack(app);
    await expect(shown(app, "₨ 1,578.25")).toBeVisible();
  });

  test("a code that is still in the field orders nothing by a double tap", async ({ app }) => {
    await linkAddresses(app);
    await enterWithdrawal(app, "100");
    await codeField(app).fill("123456");
    await pressBack(app);
    await app.clock.pauseAt(Date.now() + 60_000);
    await button(app, "Withdraw").click();
    await letShow(codeField(app));
    await expect(button(app, "Confirm")).toBeDisabled();
    await app.clock.runFor(600);
    await expect(button(app, "Confirm")).toBeEnabled();
  });

  test("the countdown to the next code goes on while the page is left, and never twice as fast", async ({
    app,
  }) => {
    await linkAddresses(app);
    await enterWithdrawal(app, "100");
    const late = await holdReply(app, codeCall);
    await button(app, "Request OTP").click();
    await late.asked;
    await pressBack(app);
    await pressBack(app);
    await enterWithdrawalAgain(app, "100");
    await button(app, "Request OTP").click();
    const end = await endOfCountdown(app);
    await late.arrive();
    await app.clock.runFor(10_000);
    expect(await endOfCountdown(app)).toBeCloseTo(end, -1);
    await pressBack(app);
    await pressBack(app);
    await app.clock.runFor(10_000);
    await enterWithdrawalAgain(app, "100");
    expect(await endOfCountdown(app)).toBeCloseTo(end, -1);
  });
});
