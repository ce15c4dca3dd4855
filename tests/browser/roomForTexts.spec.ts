import type { Locator, Page } from "@playwright/test";

import { commonActions } from "#/connectivity-module/state/common/common";

import { expect, test } from "./app";
import { cutTexts } from "./steps/cutTexts";
import { logInAs } from "./steps/desk";
import { openPage } from "./steps/home";
import { openLoginPage } from "./steps/login";
import { codes, holdBeforeCamera, registerInAnyLanguage } from "./steps/registration";
import { send, storedTool, visitToolsUnasked } from "./steps/tools";

/** By language tag: those with the longest words, and those with the tallest letters. */
const languages = ["es", "fr", "pt", "hi", "te"];

const screens = [
  { width: 375, height: 812 },
  { width: 320, height: 568 },
];

// Names and numbers are the same in every language.
const text = (app: Page, shown: string | RegExp) =>
  app.getByText(shown).filter({ visible: true }).first();
const button = (app: Page, at: number) => app.getByRole("button").filter({ visible: true }).nth(at);

/** Expects that all texts of a page are fully readable once `sign` shows. */
async function expectRoom(app: Page, page: string, sign: Locator) {
  await expect(sign, page).toBeVisible();
  await expect
    .configure({ soft: true })
    .poll(() => cutTexts(app), page)
    .toEqual([]);
}

for (const language of languages) {
  for (const screen of screens) {
    test.describe(`${language}, ${screen.width} x ${screen.height}`, () => {
      test.use({ ownClock: true, locale: language });
      test.beforeEach(async ({ app }) => {
        await app.setViewportSize(screen);
      });

      test("members can read every text of the busiest pages", async ({ app, backend }) => {
        await openLoginPage(app, backend, "IN");
        await expectRoom(app, "login", button(app, 1));

        await logInAs(app, "amir");
        await expectRoom(app, "home", app.getByTestId("profile"));
        for (const tab of ["myBuddy", "moreFunction", "Setting"]) {
          await openPage(app, tab);
          await expectRoom(app, tab, button(app, 5));
        }
        await openPage(app, "pointDetail");
        await expectRoom(app, "points history", text(app, /1,050/));
        await openPage(app, "profile");
        await expectRoom(app, "profile", text(app, "Amir Hassan"));

        await openPage(app, "scan");
        await holdBeforeCamera(app, codes.combiDrill);
        await app.getByRole("dialog").getByRole("button").last().click();
        await expectRoom(app, "scanned tool", text(app, /Combi Drill/));
        await button(app, 0).click();
        await expectRoom(app, "registration form", text(app, /Combi Drill/));
        await registerInAnyLanguage(app);
        await openPage(app, "success");
        await expectRoom(app, "registration result", text(app, /Combi Drill/));

        await logInAs(app, "arjun");
        await openPage(app, "wallet");
        await expectRoom(app, "wallet in India", text(app, /450/));
        await logInAs(app, "yating");
        await expectRoom(app, "home in China", text(app, "Bronze"));
        await openPage(app, "chinaWallet");
        await expectRoom(app, "wallet in China", text(app, /76\.5/));
      });

      test("owners can read every text on their tools' pages", async ({ app }) => {
        await logInAs(app, "amir");
        await visitToolsUnasked(app);

        await app.evaluate(() => window.desk.wake("fennic"));
        const { id } = await storedTool(app, "fennic");
        await send(app, {
          type: "device/CONNECT_DEVICE_AND_NAVIGATE",
          id,
          routeName: "toolDetailsPage",
        });
        await expectRoom(app, "tool", text(app, /526001830/));
        await send(app, commonActions.navigateToPage("favorModeAdjustDrillingDetail", { id }));
        await expectRoom(app, "favourite mode", app.getByRole("slider").first());

        await app.evaluate(
          (alerts) => window.desk.send("fennic", { alerts }),
          ["BATTERY_EVENT_TEMP_WARNING", "POWERTRAIN_EVENT_MOTOR_TEMP_WARNING"],
        );
        await send(app, commonActions.navigateToPage("toolAlertsPage", { id }));
        // The one beside the way back.
        await button(app, 1).click();
        await app.getByRole("menuitem").click();
        await expectRoom(app, "alerts to delete", app.getByRole("checkbox").nth(2));

        await send(app, { type: "nfc/TOOL_READ", caps: [] });
        await expect(app.getByRole("dialog")).toBeVisible();
        await app.evaluate(() => window.desk.hold("zandorPlus"));
        const worked = await storedTool(app, "zandorPlus");
        await expect(app.getByRole("dialog")).toHaveCount(0);
        await send(app, commonActions.navigateToPage("toolJournalPage", { id: worked.id }));
        await expectRoom(app, "journal", text(app, /Pune/));
        await send(app, commonActions.navigateToPage("landingPage", undefined));
        await expectRoom(app, "list of tools", text(app, "RTH 18V-34 CF Pro"));
      });
    });
  }
}
