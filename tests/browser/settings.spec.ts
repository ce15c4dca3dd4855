import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { holdReply, logInAs, pressBack, scriptReply } from "./steps/desk";
import { memberPicture, openPage, openTab } from "./steps/home";
import { chooseCountry, signInAs } from "./steps/login";

const row = (app: Page, name: string) =>
  app.getByRole("button", { name, exact: true }).filter({ visible: true });
const dialog = (app: Page, text: string) => app.getByRole("dialog").filter({ hasText: text });
const textPage = (app: Page) => app.locator("iframe").last().contentFrame();
const language = (app: Page, name: string) => app.getByRole("radio", { name });

const versionCall = { method: "GET", path: "/api/masterdata-service/version/latest/*/*/os" };
const clauseCall = { method: "GET", path: "/api/masterdata-service/tc/onlineOne/*/*/*" };
const announcementCall = {
  method: "GET",
  path: "/api/masterdata-service/announcement/findOne/*/*/*",
};

test.describe("in the settings", () => {
  test.use({ member: "amir" });

  test("the maker's texts are read in the member's country, and a missing one is told", async ({
    app,
  }) => {
    await openTab(app, "Settings");
    await row(app, "Imprint & Legal Note").click();
    // So that the next key is pressed inside the framed page.
    await textPage(app).getByText("For members in Malaysia.").click();
    await pressBack(app);
    await row(app, "About Us").click();
    await textPage(app).getByText("since 1932").click();
    await pressBack(app);

    await scriptReply(app, { ...clauseCall, body: { data: null } });
    await row(app, "Terms of Use").click();
    await expect(row(app, "Try again")).toBeVisible();
    await pressBack(app);
    await scriptReply(app, { ...announcementCall, status: 500, body: {} });
    await row(app, "Contact Us").click();
    await app.getByRole("button", { name: "Try again" }).click();
    await expect(textPage(app).getByRole("heading", { name: "Contact us" })).toBeVisible();
  });

  test("the list of licences can be read to its end", async ({ app }) => {
    await openTab(app, "Settings");
    await row(app, "OSS Licenses").click();
    const shown = app.getByRole("heading", { name: "##" });
    const titles = new Set<string>();
    await expect(async () => {
      for (const title of await shown.allTextContents()) titles.add(title);
      await shown.last().scrollIntoViewIfNeeded();
      expect(titles.size).toBe(60);
    }).toPass();
  });

  test("a newer version is offered where the member asks for it, and nowhere else", async ({
    app,
    backend: { world },
  }) => {
    await openTab(app, "Settings");
    await row(app, "Check Update").click();
    await dialog(app, "already the latest version").getByRole("button", { name: "Ok" }).click();
    await scriptReply(app, { ...versionCall, status: 500, body: {} });
    await row(app, "Check Update").click();
    await expect(app.getByRole("status")).toHaveText("An unforeseen error has occurred");

    world.appVersion.version = "99.0";
    await row(app, "Check Update").click();
    const offer = dialog(app, "There is a new version");
    await offer.getByRole("button", { name: "Update Later" }).click();
    await expect(app.getByRole("dialog")).toHaveCount(0);

    const late = await holdReply(app, versionCall);
    await row(app, "Check Update").click();
    await late.asked;
    await openTab(app, "Home");
    await late.arrive();
    await openTab(app, "Settings");
    await expect(row(app, "Check Update")).toBeVisible();
    await expect(app.getByRole("dialog")).toHaveCount(0);
  });
});

test("a language leads home, and is still there after a restart", async ({ app, backend }) => {
  const { consumer } = backend.world.members.find(({ key }) => key === "thabo")!;
  consumer.country = "MA";
  await logInAs(app, "thabo");
  await openTab(app, "Settings");
  await row(app, "Language").click();
  await expect(app.getByRole("radio")).toHaveText([/^English/, "Français", "بالعربية"]);
  await language(app, "بالعربية").click();
  await language(app, "Français").click();
  await expect(app.getByRole("radio", { checked: true })).toHaveText([/^Français/]);
  await row(app, "Save").click();
  await expect(memberPicture(app)).toBeVisible();

  await app.reload();
  await expect(memberPicture(app)).toBeVisible();
  await openPage(app, "languageSelect");
  await expect(app.getByRole("radio", { checked: true })).toHaveText([/^Français/]);
});

test("who has asked for the account's deletion is told so, as often as they ask", async ({
  app,
  backend,
}) => {
  const { consumer } = backend.world.members.find(({ key }) => key === "amir")!;
  consumer["deleteReasonType"] = true;
  await logInAs(app, "amir");
  await openTab(app, "Settings");
  for (const close of ["Ok", "Close"]) {
    await row(app, "Account deletion").click();
    await dialog(app, "already requested").getByRole("button", { name: close }).click();
    await expect(app.getByRole("dialog")).toHaveCount(0);
  }
});

test("somebody who is not a member yet reads the terms of the chosen country", async ({
  app,
  backend,
}) => {
  await chooseCountry(app, backend, "MY");
  await app.getByRole("checkbox").click();
  await app.getByRole("button", { name: "Google" }).click();
  await signInAs(app, "Hana Yusof");
  await app.getByRole("link", { name: "Terms" }).click();
  await expect(textPage(app).getByText("For members in Malaysia.")).toBeVisible();
});
