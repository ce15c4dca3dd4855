import AxeBuilder from "@axe-core/playwright";
import type { Locator, Page } from "@playwright/test";

import { commonActions } from "#/connectivity-module/state/common/common";

import { expect, test } from "./app";
import { openPage } from "./steps/home";
import { loginButton, openLoginPage } from "./steps/login";
import { codes, openForm, registerInAnyLanguage, scanFromHome } from "./steps/registration";
import { connectTool, send, visitToolsUnasked } from "./steps/tools";

/** Text colours that the design prescribes although their contrast is too low for some people. */
const givenColours = [
  // Black at half opacity.
  "#808080 on #ffffff",
  // Completed steps.
  "#008ecf on #ffffff",
  // Fields that are still empty.
  "#cccccc on #ffffff",
  // Approved points.
  "#94c150 on #ffffff",
  // The end of a list.
  "#999999 on #ebebeb",
  // On the tools' pages: the battery, the offer to authorise the app, the names of charts, and the hint that there are
  // no alerts.
  "#5ebd82 on #ffffff",
  "#0088d4 on #ffffff",
  "#7d8790 on #ffffff",
  "#929292 on #ebebeb",
];

/** Everything that keeps somebody from reading or using the current page. */
async function faults(app: Page): Promise<string[]> {
  // The region for toasts covers all texts, so the checker could not determine their colours.
  await app.addStyleTag({ content: "[aria-live]:empty { display: none }" });
  // The mode for frames, which none of these pages has, takes twice as long.
  const { violations } = await new AxeBuilder({ page: app }).setLegacyMode().analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .map(({ html, any: [reason] }) => {
        const { fgColor, bgColor } = (reason?.data ?? {}) as Record<string, string>;
        return { html, colours: fgColor && `${fgColor} on ${bgColor}` };
      })
      .filter(({ colours }) => !colours || !givenColours.includes(colours))
      .map(({ html, colours = "" }) => `${id}: ${colours} ${html}`),
  );
}

/** Checks a page once `sign` shows. */
async function expectFit(app: Page, page: string, sign: Locator) {
  await expect(sign, page).toBeVisible();
  expect.soft(await faults(app), page).toEqual([]);
}

const shown = (app: Page, text: string | RegExp) =>
  app.getByText(text).filter({ visible: true }).first();

test("the login page is accessible", async ({ app, backend }) => {
  await openLoginPage(app, backend, "IN");
  await expectFit(app, "login", loginButton(app));
});

test.describe("a member's busiest pages are accessible:", () => {
  test.use({ member: "amir" });

  const pages = {
    home: {
      Home: "My Tools",
      myBuddy: /hotline/,
      moreFunction: "Review Center",
      Setting: "Publisher",
      profile: "Amir Hassan",
      message: /invoice/,
      myReferral: "Refer & Earn",
    },
    lists: {
      myTools: "Add Tools",
      productCatalogue: /Combi Drill/,
      GiftList: "Work gloves",
      pointDetail: /1,050/,
      coupon: /Valid/,
      hotDeal: /^Valid/,
      deliveryAddress: "Add new address",
    },
  };
  for (const [area, signs] of Object.entries(pages)) {
    test(area, async ({ app }) => {
      for (const [name, text] of Object.entries(signs)) {
        await openPage(app, name);
        await expectFit(app, name, shown(app, text));
      }
    });
  }

  test("registration", async ({ app }) => {
    await scanFromHome(app, codes.combiDrill);
    const tool = shown(app, /Combi Drill/);
    await expectFit(app, "scanned tool", tool);
    await openForm(app);
    await expectFit(app, "form", tool);
    await registerInAnyLanguage(app);
    await openPage(app, "uploadInvoice");
    await expectFit(app, "invoice", shown(app, "Add PDF"));
    // All steps bear the same title.
    await expect(app).toHaveTitle("Register Warranty, Upload Invoice – Tradeloom");
    await expect(app.locator("[aria-current=step]").last()).toHaveText("2Upload Invoice");
    await openPage(app, "success");
    await expectFit(app, "result", tool);
  });

  test("smart tools", async ({ app }) => {
    await visitToolsUnasked(app);
    await expectFit(app, "no tools", shown(app, "Get Tools"));
    const id = await connectTool(app, "fennic");
    const tool = shown(app, /526001830/);
    await expectFit(app, "tool", tool);
    const details = {
      toolInfoPage: tool,
      workLightDetail: shown(app, "Work Light"),
      favorModeAdjustDrillingDetail: shown(app, /Soft Start/),
      toolAlertsPage: shown(app, /No alert/),
      helpCenterPage: shown(app, "Function Instructions"),
    };
    for (const name of Object.keys(details) as (keyof typeof details)[]) {
      await send(app, commonActions.navigateToPage(name, { id }));
      await expectFit(app, name, details[name]);
    }
    await send(app, commonActions.navigateToPage("landingPage", undefined));
    await expectFit(app, "list", tool);
  });
});
