/*
 * Drives the coupon pages as a signed-in member: the list with its tabs, the code of a coupon, the
 * sellers who take it and the result page. The tests act through the page, then read the calls
 * that reached the backend, so they check both what is shown and what was asked for. Replies are
 * held, scripted or cut off before the step that triggers the request, since a hold that is placed
 * later would miss it. The last group stops the clock, and repeated checks and delayed searches
 * then move on by stated amounts of time.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { redeemAtCounter } from "./steps/coupons";
import {
  backendCalls,
  holdReply,
  letShow,
  loseNetwork,
  pressBack,
  scriptReply,
  setVisible,
} from "./steps/desk";
import { openPage, tile } from "./steps/home";

test.use({ member: "zara" });

const service = "/api/coupon-service/user/coupon/app";
const check = { method: "POST", path: `${service}/checkUserCoupon` };

const tab = (app: Page, name: string) => app.getByRole("tab", { name, exact: true });
const thanks = (app: Page) => app.getByText("Thank you for redeeming the coupon!");

/**
 * The slash in front of the name makes it match a whole last segment: "checkUserCoupon" finds
 * ".../app/checkUserCoupon", while "UserCoupon" would find nothing.
 */
async function callsTo(app: Page, name: string) {
  return (await backendCalls(app)).filter(({ path }) => path.endsWith(`/${name}`));
}

/** Shows the code of the first coupon in the list. */
async function showCode(app: Page) {
  // The second click of the pair stands for an impatient member, so each test that starts here
  // also relies on a double tap opening the code just as a single one does.
  await button(app, "Redeem").first().dblclick();
  await letShow(app.getByText(/^Coupon ID: TC/));
}

test("a coupon that a seller redeems moves from the valid to the used ones", async ({ app }) => {
  await tile(app, "coupon").click();
  await expect(tab(app, "Valid(45)")).toBeVisible();
  await tab(app, "Used(2)").click();
  await expect(app.getByText("Redeemed on:").first()).toBeVisible();
  await tab(app, "Valid(45)").click();

  await button(app, "Details").nth(1).click();
  await expect(app.frameLocator("iframe").getByText("How it goes")).toBeAttached();
  await pressBack(app);
  await button(app, "Redeem").nth(3).click();
  await expect(app.getByText("Not in validity period yet")).toBeVisible();

  await button(app, "Redeem").first().click();
  await expect(app.getByText(/^Coupon ID: TC/)).toBeVisible();
  await button(app, "Find eligible sellers").click();
  await expect(app.getByText("Workshop 1", { exact: true })).toBeVisible();
  await redeemAtCounter(app, "Bit set, 25 pieces");
  await expect(thanks(app)).toBeVisible();

  // The list was already requested while the tabs were opened above. Remembering that count lets
  // the slice below keep just the requests that the redemption causes.
  const before = (await callsTo(app, "findUserCouponPageable")).length;
  await button(app, "Redeem more").click();
  // One coupon changes sides: 45 valid and 2 used become 44 and 3.
  await expect(tab(app, "Valid(44)")).toBeVisible();
  await expect(app.getByText("Bit set, 25 pieces")).toBeHidden();
  await tab(app, "Used(3)").click();
  await expect(app.getByText("Bit set, 25 pieces").filter({ visible: true })).toBeVisible();
  const lists = (await callsTo(app, "findUserCouponPageable")).slice(before);
  // An array in toMatchObject must also agree in length, so this allows exactly two requests, one
  // for each tab and both from page 0. A list that was loaded twice, or taken from old data, would
  // fail here.
  expect(lists.map(({ body }) => body)).toMatchObject([
    { status: ["0"], page: 0 },
    { status: ["1", "2"], page: 0 },
  ]);
});

test("a message that leads to another coupon takes away the code and the sellers of the open one", async ({
  app,
  backend,
}) => {
  const id = app.getByText(/^Coupon ID: TC/);
  await tile(app, "coupon").click();
  await button(app, "Redeem").first().click();
  await expect(id).toBeVisible();

  const name = "Ten per cent off your next saw";
  // Two ids belong to a coupon here: the sellers page is opened with the one inside couponDto, the
  // redeem page with the one on the record around it.
  const other = backend.world.coupons.find(({ couponDto }) => couponDto.couponName === name)!;
  await button(app, "Find eligible sellers").click();
  await expect(app.getByText("Workshop 1", { exact: true })).toBeVisible();
  await openPage(app, "availableSellers", { id: other.couponDto.id });
  // A count of zero asks for more than being hidden: the old sellers must be gone from the
  // document, not just covered by another page.
  await expect(app.getByText("Workshop 1", { exact: true })).toHaveCount(0);

  const code = await holdReply(app, { path: "/api/coupon-service/v2/user/coupon/app/getQrCode" });
  await openPage(app, "redeemCoupon", { id: other.id, item: other.couponDto });
  await code.asked;
  // The pattern fits the code of either coupon, so the old one can be told from the new one just
  // by time. While the new reply is held, a code on the page could only be the old one.
  await expect(id).toHaveCount(0);
  await code.arrive();
  await expect(id).toBeVisible();
});

test("a list that failed without a network loads by itself when the network returns", async ({
  app,
}) => {
  const regain = await loseNetwork(app);
  await tile(app, "coupon").click();
  await expect(app.getByText("Network Error")).toBeVisible();
  // Still offline, so trying by hand has to end in the same error. After the network returns
  // nothing is clicked, which shows that the list loads without help.
  await button(app, "Try again").click();
  await expect(app.getByText("Network Error")).toBeVisible();
  await regain();
  await expect(button(app, "Redeem").first()).toBeVisible();
  await expect(app.getByText("Network Error")).toHaveCount(0);
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });
  test.beforeEach(async ({ app }) => {
    await tile(app, "coupon").click();
    await expect(tab(app, "Valid(45)")).toBeVisible();
    // The list is loaded before time stops. The target lies ten seconds ahead because pauseAt
    // can't go back to a moment that the page's clock has passed; from here on the page's timers
    // wait for runFor.
    await app.clock.pauseAt(Date.now() + 10_000);
  });

  test("several slow checks that report the redemption open one result page", async ({ app }) => {
    // The three scripted replies claim a redemption that the backend knows nothing of, which is
    // why the list still counts 45 valid coupons afterwards.
    await scriptReply(app, { ...check, body: { data: true }, times: 3 });
    const slow = [
      await holdReply(app, check),
      await holdReply(app, check),
      await holdReply(app, check),
    ];
    await showCode(app);
    // Six seconds leave room for three checks to be under way at once, none of them answered.
    await app.clock.runFor(6000);
    const [first, ...others] = slow;
    await first!.arrive();
    await letShow(thanks(app));
    await button(app, "Redeem more").click();
    await expect(tab(app, "Valid(45)")).toBeVisible();
    // These replies also report the redemption, but the member has already left the result page,
    // and they must not bring it back.
    for (const reply of others) await reply.arrive();
    await expect(thanks(app)).toBeHidden();

    // A coupon that was redeemed after the last check is not offered again.
    await showCode(app);
    await redeemAtCounter(app, "Bit set, 25 pieces");
    await pressBack(app);
    await expect(tab(app, "Valid(44)")).toBeVisible();
    await expect(app.getByText("Bit set, 25 pieces")).toBeHidden();
    // The count is taken after the code page was left. If it is the same 2500 ms later, the
    // repeated checks have ended together with that page.
    const asked = (await callsTo(app, "checkUserCoupon")).length;
    await app.clock.runFor(2500);
    expect(await callsTo(app, "checkUserCoupon")).toHaveLength(asked);
  });

  test("a redemption is told after a look at another app, and servers in trouble do not hide the code", async ({
    app,
  }) => {
    // The refusal is both scripted and held, so it arrives while the code is on show. No dialog
    // may cover the code then, as the seller still has to read it.
    await scriptReply(app, { ...check, status: 403, body: { code: "COM00056" } });
    const refusal = await holdReply(app, check);
    await showCode(app);
    await app.clock.runFor(2000);
    await refusal.arrive();
    await expect(app.getByRole("dialog")).toHaveCount(0);

    await setVisible(app, false);
    // The coupon is redeemed while the app is out of sight. The equal count shows that no check
    // runs in that time, so the news has to come from a check after the return.
    const asked = (await callsTo(app, "checkUserCoupon")).length;
    await redeemAtCounter(app, "Bit set, 25 pieces");
    await app.clock.runFor(2500);
    expect(await callsTo(app, "checkUserCoupon")).toHaveLength(asked);
    await setVisible(app, true);
    await app.clock.runFor(3000);
    await letShow(thanks(app));
  });

  test("the sellers are those of the text in the field, in whatever order replies come", async ({
    app,
  }) => {
    const sellers = { path: `${service}/getCouponSellerList` };
    const field = app.getByRole("search").getByRole("textbox");
    const seller = (name: string) => app.getByText(name, { exact: true });
    /** Waits until the app searches for the typed text. */
    const pause = () => app.clock.runFor(1500);
    await showCode(app);
    // Held until near the end of the test, this reply to the empty search becomes the last of the
    // three to arrive.
    const all = await holdReply(app, sellers);
    await button(app, "Find eligible sellers").click();
    await letShow(field);
    await all.asked;

    const first = await holdReply(app, sellers);
    await field.fill("workshop 1");
    await pause();
    await first.asked;
    // The text changes while the reply for "workshop 1" is still on its way, so that reply is out
    // of date on arrival. The emoji is dropped from the search: the request below carries
    // "workshop 10".
    await field.fill("workshop 10😀");
    await first.arrive();
    await pause();
    await expect(seller("Workshop 10")).toBeVisible();
    await all.arrive();
    await expect(seller("Workshop 1")).toBeHidden();
    // No time passes between these two lines, so "klang" is not searched for. Emptying the field
    // shows the full list with no second request for the empty text, as the three calls below
    // prove.
    await field.fill("klang");
    await field.fill("");
    await expect(seller("Workshop 1")).toBeVisible();
    await pause();
    expect((await callsTo(app, "getCouponSellerList")).map(({ body }) => body)).toMatchObject([
      { searchKey: "", page: 0 },
      { searchKey: "workshop 1", page: 0 },
      { searchKey: "workshop 10", page: 0 },
    ]);

    await scriptReply(app, {
      method: "POST",
      ...sellers,
      status: 500,
      body: { messageList: [{ content: "COUPON002" }] },
    });
    await field.fill("none");
    await pause();
    // Both in the toast and in the list.
    await expect(app.getByText("No seller configured for the coupon")).toHaveCount(2);
  });
});
