import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { backendCalls, holdReply, logInAs, pressBack, scriptReply } from "./steps/desk";
import { tile } from "./steps/home";

const button = (app: Page, name: string) =>
  app.getByRole("button", { name }).filter({ visible: true });
const shown = (app: Page, text: string) => app.getByText(text).filter({ visible: true });
const searchLink = (app: Page) => button(app, "Search Segment/Product Name");

const service = "/api/campaign-service";
const dealsCall = { method: "POST", path: `${service}/campaign/hot/pageable` };
const couponsCall = { method: "POST", path: `${service}/campaign/hot/coupon` };

async function openHotDeals(app: Page, member: string) {
  await logInAs(app, member);
  await tile(app, "HOT DEALS").click();
  await expect(searchLink(app)).toBeVisible();
}

test("a country has no hot deal, one at once, or several to choose from", async ({ app }) => {
  await openHotDeals(app, "linh");
  await expect(app.getByRole("progressbar")).toBeHidden();
  await expect(shown(app, "Valid")).toHaveCount(0);

  // An answer without a list of coupons leaves the deal as it is.
  await scriptReply(app, { ...couponsCall, body: { data: {} } });
  await openHotDeals(app, "chidi");
  await expect(shown(app, "+ 1,500 Points")).toHaveCount(2);

  await openHotDeals(app, "somchai");
  await expect(shown(app, "For dealers only")).toHaveCount(0);
  await button(app, "Something new").dblclick();
  await expect(shown(app, "40 Points")).toBeVisible();
  await expect(shown(app, "missing text")).toHaveCount(0);
  await pressBack(app);
  await button(app, "Cash and coupons").click();
  await button(app, "COUPON x 3").click();
  await expect(shown(app, "Work gloves")).toHaveCount(0);
  await pressBack(app);

  // Of a thousand rows only those near the visible ones are rendered.
  await button(app, "A thousand accessories").click();
  await expect(shown(app, "Drill bit 1 mm")).toBeVisible();
  expect(await app.getByText(/^SKU: 2608/).count()).toBeLessThan(200);
});

test("tools are searched in all deals, and the search stays closed behind one", async ({ app }) => {
  await openHotDeals(app, "somchai");
  await button(app, "Drill week").waitFor();
  await searchLink(app).dblclick();
  const field = app.getByRole("search").getByRole("textbox").filter({ visible: true });
  await expect(field).toBeFocused();
  await field.fill("dRiLl");
  await button(app, "Show more").first().click();
  await expect(shown(app, "+ 250 Points")).toBeVisible();
  await field.fill("combi");
  await expect(shown(app, "+ 200 Points")).toBeVisible();
  await expect(button(app, "Show")).toHaveCount(0);
  await field.fill("");
  await expect(shown(app, "SKU")).toHaveCount(0);
  await pressBack(app);
  await expect(button(app, "Drill week")).toBeVisible();
  await expect(field).toHaveCount(0);
  const calls = await backendCalls(app);
  expect(calls.filter(({ path }) => path.endsWith("/campaign/hot/pageable"))).toHaveLength(1);
});

test("a banner's page is kept out of the app and leads to its campaign", async ({ app }) => {
  const look = `<p id="found">nothing</p><script>
    try { document.getElementById("found").textContent = "storage of " + localStorage.length; }
    catch { document.getElementById("found").textContent = "kept out"; }
  </script>`;
  const ad = { adName: "Coupons", imgBlobId: "/pictures/banners/points.jpg", detailContent: look };
  await scriptReply(app, {
    method: "GET",
    path: `${service}/banner/findEffectiveAds`,
    body: { data: [{ ...ad, linkedCampaign: "635" }] },
  });
  await logInAs(app, "somchai");
  await button(app, "Coupons").first().click();
  await expect(app.frameLocator("iframe").getByText("kept out")).toBeVisible();
  await button(app, "Check more in Hot Deals").click();
  await expect(shown(app, "1,250 THB")).toBeVisible();
});

test("a campaign leads to the page of its banner, and back, also from that page", async ({
  app,
}) => {
  await openHotDeals(app, "zara");
  await pressBack(app);
  await button(app, "Points for every tool").first().click();
  const onward = button(app, "Check more in Hot Deals");
  await onward.click();
  await button(app, "More Details").click();
  const page = app.frameLocator("iframe").last();
  await expect(page.getByText("earn 100 points")).toBeVisible();
  await expect(onward).toHaveCount(0);
  await pressBack(app);
  await expect(button(app, "More Details")).toBeVisible();
  await pressBack(app);
  await expect(onward).toBeVisible();
});

test("the catalogue leads to the campaigns that give points, as long as there are any", async ({
  app,
  backend,
}) => {
  await logInAs(app, "somchai");
  await tile(app, "PRODUCT CATALOG").click();
  const strip = button(app, "Click here >>");
  await strip.click();
  await expect(shown(app, "Points for your invoice, for members")).toBeVisible();
  await expect(shown(app, "Drill week")).toHaveCount(0);
  backend.world.campaigns = [];
  await pressBack(app);
  await expect(strip).toHaveCount(0);
  await expect(shown(app, "Details").first()).toBeVisible();
});

test("deals that fail can be asked for again, by a search too, and coupons reach a deal that is open", async ({
  app,
}) => {
  await logInAs(app, "somchai");
  await scriptReply(app, { ...dealsCall, status: 500, body: {}, times: 2 });
  const coupons = await holdReply(app, couponsCall);
  await tile(app, "HOT DEALS").click();
  const failure = shown(app, "An unforeseen error has occurred");
  await expect(failure).toBeVisible();
  await expect(app.getByRole("status")).toBeEmpty();
  // There is nothing to search while the deals have failed to load.
  await searchLink(app).click();
  await expect(app.getByRole("status")).toHaveText("An unforeseen error has occurred");
  await button(app, "Try again").click();
  await expect(failure).toHaveCount(0);
  await searchLink(app).click();
  await app.getByRole("search").getByRole("textbox").fill("no such tool");
  await expect(shown(app, "No results").last()).toBeVisible();
  await pressBack(app);

  await coupons.asked;
  const own = await holdReply(app, couponsCall);
  await button(app, "Cash and coupons").click();
  await own.asked;
  await expect(button(app, "COUPON x 3")).toHaveCount(0);
  await own.arrive();
  await expect(button(app, "COUPON x 3")).toBeVisible();
  await coupons.arrive();
});
