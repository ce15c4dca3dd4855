import type { Page } from "@playwright/test";

import { isRecord } from "#/common/store/savedRecord";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { logInAs, pressBack, scriptReply } from "./steps/desk";
import { openPage, openTab, registerTools } from "./steps/home";
import { loginButton } from "./steps/login";

const failure = (app: Page) => app.getByText("An unforeseen error has occurred");

/** Adds a null, an empty row and an incomplete one to every list, including lists inside of rows. */
function spoilt(value: unknown): unknown {
  if (isRecord(value))
    return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, spoilt(part)]));
  if (!Array.isArray(value)) return value;
  const rows: unknown[] = value;
  const [first] = rows.filter(isRecord);
  const bare = Object.entries(first ?? {}).filter(([, part]) => typeof part !== "object");
  const odd = first ? [{}, { ...Object.fromEntries(bare), id: -1 }] : [];
  return [null, ...odd, ...rows.map(spoilt)];
}

const spoilReplies = (app: Page) =>
  app.route("**/api/**", async (route) => {
    const response = await route.fetch();
    const isJson = response.headers()["content-type"]?.includes("json");
    await route.fulfill({ response, ...(isJson && { json: spoilt(await response.json()) }) });
  });

/** By member, the pages of each area and what they must still show. */
const areas = {
  amir: {
    message: "Double points on every",
    pointDetail: "Register Tools",
    GiftList: "Work gloves",
    myTools: "Demolition Hammer DMH 16",
    productCatalogue: "Combi Drill",
    register: "Upload Invoice",
    profile: "Amir Hassan",
  },
  zara: { coupon: "Bit set, 25 pieces" },
  ravi: { transactions: "User Register Product" },
};

test("malformed rows break only themselves, and every page leads back home", async ({ app }) => {
  await spoilReplies(app);
  for (const [member, pages] of Object.entries(areas)) {
    await logInAs(app, member);
    await expect(registerTools(app)).toBeVisible();
    for (const [page, sound] of Object.entries(pages)) {
      await openPage(app, page);
      await expect(app.getByText(sound).filter({ visible: true }).first()).toBeVisible();
      await pressBack(app);
      await expect(registerTools(app)).toBeVisible();
    }
  }
});

test("a choice without a name is left out of its list", async ({ app }) => {
  await spoilReplies(app);
  await logInAs(app, "amir");
  for (const { page, row, choice, role = "option" } of [
    { page: "addNonTavikTools", row: /^\*?Brand/, choice: "Drelmo" },
    { page: "newAddress", row: /^\*?State/, choice: "Selangor" },
    { page: "profile", row: /^Industry/, choice: "Wood", role: "radio" },
  ] as const) {
    await openPage(app, page);
    await button(app, row).click();
    await expect(app.getByRole(role, { name: choice }).last()).toBeVisible();
    await pressBack(app);
    await pressBack(app);
  }
});

test("a pop-up that fails to render counts as closed, and the next one opens", async ({ app }) => {
  const service = "/api/survey-service";
  const question = { id: 1, type: "RATING", title: "How was it?" };
  const odd = { questionnaireId: 1, title: { text: "Rate us" }, questions: [question] };
  const survey = { surveyId: 5, rewardType: "POINTS_REWARD", rewardNum: 10 };
  const replies = [
    { path: `${service}/nps/user/*`, body: { data: [odd] } },
    { path: `${service}/survey/reward`, body: { data: [{}, survey] }, delayMs: 300 },
  ];
  for (const reply of replies) await scriptReply(app, { method: "GET", ...reply });
  await logInAs(app, "amir");
  await expect(app.getByRole("dialog")).toContainText("10 point(s)");
  await pressBack(app);
  await expect(app.getByRole("dialog")).toHaveCount(0);
});

test.describe("for a member on the home page", () => {
  test.use({ member: "amir" });

  test("a page that fails to render keeps the back button, the tabs and the dialogs", async ({
    app,
  }) => {
    await openPage(app, "giftDetail");
    await expect(failure(app)).toBeVisible();
    await button(app, "Try again").click();
    await expect(failure(app)).toBeVisible();
    await button(app, "Back").click();
    await expect(registerTools(app)).toBeVisible();
    await openTab(app, "More");
    await expect(registerTools(app)).toBeHidden();
  });

  test("the app opens a page whatever was stored", async ({ app }) => {
    const stored = await app.evaluate(() => localStorage["root"] as string);
    const { login, common, ...rest } = JSON.parse(stored) as Record<string, object>;
    const { consumerInfo } = login as { consumerInfo: object };
    const homeOrLogin = registerTools(app).or(loginButton(app));
    const starts = [
      { login: { ...login, consumerInfo: "odd" }, common },
      { login: { ...login, consumerInfo: { ...consumerInfo, country: {} } }, common },
      { login: { ...login, membershipInfo: { gradeName: {} } }, common },
      { login, common: { ...common, permissionReasonPopup: { current: 5, neverAskAgain: 5 } } },
      { login, common: { ...common, disabledFeatures: 5, maintenanceIds: [null] } },
    ];
    for (const slices of starts) {
      // Leave the app first, since it would overwrite the stored state.
      await app.goto("/desk/data/location");
      const record = JSON.stringify({ ...rest, ...slices });
      await app.evaluate((root) => Object.assign(localStorage, { root }), record);
      await app.goto("/app/");
      await expect(homeOrLogin).toBeVisible();
    }
  });
});
