import type { Locator, Page } from "@playwright/test";

import { languageTags } from "#/common/text/languages";
import { commonActions } from "#/connectivity-module/state/common/common";
import { currentAppLanguageList, languageNames } from "#/foundation/settings/constants";

import { expect, test } from "./app";
import { memberPicture, openPage } from "./steps/home";
import { codes, holdBeforeCamera, registerInAnyLanguage } from "./steps/registration";
import { wrongTexts } from "./steps/speech";
import { comingBanner, connectTool, send, visitToolsUnasked } from "./steps/tools";

test.use({ member: "amir" });

const languages = currentAppLanguageList.filter((code) => code !== "en");

// Names and numbers are the same in every language.
const shown = (app: Page, text: string | RegExp) =>
  app.getByText(text).filter({ visible: true }).first();

/** Starts on the English language page. */
async function choose(app: Page, name: string) {
  await app.getByRole("radio", { name }).click();
  await app.getByRole("button", { name: "Save" }).click();
}

for (const code of languages) {
  const name = languageNames[code];
  test(`${name} is spoken on every page, also after a restart`, async ({ app }) => {
    const expectSpoken = async (page: string, sign: Locator) => {
      await expect(sign, page).toBeVisible();
      expect.soft(await wrongTexts(app), page).toEqual([]);
    };
    const preview = app.getByTestId("preview").filter({ visible: true });
    await expect(memberPicture(app)).toBeVisible();
    await visitToolsUnasked(app);
    const id = await connectTool(app, "fennic");
    await app.evaluate(() =>
      window.desk.send("fennic", { alerts: ["BATTERY_EVENT_TEMP_WARNING"] }),
    );
    await send(app, commonActions.navigateToPage("toolAlertsPage", { id }));
    await expect(preview).toContainText("Otherwise, your tool");

    await openPage(app, "languageSelect");
    await choose(app, name);
    await expectSpoken("home", memberPicture(app));
    await expect(app.locator("html")).toHaveAttribute("lang", languageTags[code]);
    await openPage(app, "IoT");
    await expectSpoken("tools", shown(app, "RTH 18V-34 CF Pro"));
    await send(app, commonActions.navigateToPage("toolDetailsPage", { id }));
    await expectSpoken("tool", shown(app, /526001830/));
    await send(app, commonActions.navigateToPage("toolAlertsPage", { id }));
    await expectSpoken("alerts", preview);
    await preview.click();
    await expect(preview).toHaveCount(0);
    await expectSpoken("alert", app.getByRole("button").filter({ visible: true }).last());

    await app.reload();
    await expectSpoken("home after a restart", memberPicture(app));
    await openPage(app, "pointDetail");
    await expectSpoken("points history", shown(app, /1,050/));
    await openPage(app, "profile");
    await expectSpoken("profile", shown(app, "Amir Hassan"));
    await openPage(app, "scan");
    await holdBeforeCamera(app, codes.combiDrill);
    await app.getByRole("dialog").getByRole("button").last().click();
    await expectSpoken("scanned tool", shown(app, /Combi Drill/));
    await app.getByRole("button").filter({ visible: true }).first().click();
    await registerInAnyLanguage(app);
    await openPage(app, "success");
    await expectSpoken("registration result", shown(app, /Combi Drill/));
  });
}

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("texts that stay away leave the language as it was, and at a start the choice", async ({
    app,
  }) => {
    const lang = (tag: string) => expect(app.locator("html")).toHaveAttribute("lang", tag);
    /** Keeps the app waiting for a table that it requests during `step`. */
    const withoutTable = async (code: string, step: () => Promise<unknown>) => {
      const table = new RegExp(`/${code}-\\w+\\.js`);
      await app.route(table, (route) => route.abort());
      const asked = app.waitForRequest(table);
      await step();
      await asked;
      await app.clock.fastForward(5000);
    };
    await expect(memberPicture(app)).toBeVisible();
    await openPage(app, "languageSelect");
    const told = comingBanner(app, "Network Error");
    await withoutTable("th", () => choose(app, "ภาษาไทย"));
    await told;
    await lang("en");
    await choose(app, "Bahasa Indonesia");
    await expect(memberPicture(app)).toBeVisible();
    await lang("id");

    await withoutTable("id", () => app.reload());
    await expect(memberPicture(app)).toBeVisible();
    await lang("en");
    await app.unrouteAll();
    await app.reload();
    await expect(memberPicture(app)).toBeVisible();
    await lang("id");
  });
});
