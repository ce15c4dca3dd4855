import type { Page } from "@playwright/test";

import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { expect, test } from "./app";
import { pressBack } from "./steps/desk";
import { openPage, openTab } from "./steps/home";
import { chooseCountry, identityPage, loginButton } from "./steps/login";
import {
  answer,
  comingBanner,
  connectTool,
  lastOfTerms,
  pushAside,
  question,
  send,
  toolsPage,
  visitTools,
} from "./steps/tools";
import { scroll, tapBeside } from "./steps/touch";

const tab = (app: Page, name: string) => app.getByRole("tab", { name, exact: true });
const button = (app: Page, name: string) => app.getByRole("button", { name, exact: true });

/** A tool in the list, with a text that its row shows. */
const tool = (app: Page, name: string, about: string) =>
  app
    .getByRole("button")
    .filter({ hasText: name })
    .filter({ has: app.getByLabel(about).or(app.getByText(about)) });

/** The number of running scans. */
const scans = (app: Page) =>
  app.evaluate(
    async () => (await window.desk.toolsStore()).getState().connectivity.scan.scanCounter,
  );

test.describe("members", () => {
  test.use({ member: "amir" });

  test("read the terms to their end and allow what finds tools, or are led home", async ({
    app,
  }) => {
    await openTab(app, "Connectivity");
    await expect(button(app, "Agree")).toBeDisabled();
    await answer(app, lastOfTerms, "Disagree");
    await expect(tab(app, "Home")).toHaveAttribute("aria-selected", "true");

    await openTab(app, "Connectivity");
    // As a screen reader does: no further than to the paragraph that it reads.
    await app.getByText(lastOfTerms).scrollIntoViewIfNeeded();
    await answer(app, lastOfTerms, "Agree");
    await answer(app, "would like to use Bluetooth", "Don't Allow");
    await expect(tab(app, "Home")).toHaveAttribute("aria-selected", "true");

    // After a refusal the permission can only be granted in the phone's settings.
    await app.evaluate(() => window.desk.permission("bluetooth", "denied"));
    await openTab(app, "Connectivity");
    const asked = question(app, "would like to use Bluetooth");
    await answer(app, "would like to use Bluetooth", "OK");
    await asked.getByRole("button", { name: "OK" }).click();
    await app.evaluate(() => window.desk.permission("bluetooth", "granted"));
    await answer(app, "access your tool location", "OK");
    await expect.poll(() => scans(app)).toBe(1);

    await button(app, "Get Tools").dblclick();
    await expect(toolsPage(app, "addToolsPage")).toBeVisible();
    await expect(tab(app, "Home")).toBeHidden();
    await expect.poll(() => scans(app)).toBe(1);
    await answer(app, "ID Tool", "OK");
    await pressBack(app);
    await expect(toolsPage(app, "landingPage")).toBeVisible();
    await expect(tab(app, "Home")).toBeVisible();
  });

  test.describe("with time in hand", () => {
    test.use({ ownClock: true });

    test("have tools looked for only while they stay among them", async ({ app }) => {
      await visitTools(app);
      await expect.poll(() => scans(app)).toBe(1);
      await app.clock.pauseAt(Date.now() + 60_000);
      await openTab(app, "Settings");
      await expect.poll(() => scans(app)).toBe(0);
      await openTab(app, "Connectivity");
      await openTab(app, "Home");
      await app.clock.runFor(1000);
      await expect.poll(() => scans(app)).toBe(0);
      await openTab(app, "Connectivity");
      await app.clock.runFor(1000);
      await expect.poll(() => scans(app)).toBe(1);
    });
  });

  test.describe("with movement", () => {
    test.use({ ownClock: true });

    test("see the list close the gap at once when a tool is removed", async ({ app }) => {
      await visitTools(app);
      const ids: string[] = [];
      for (const name of ["kolbit", "fennic", "talura"]) {
        ids.push(await connectTool(app, name));
        await app.getByRole("switch", { name: "Connection" }).click();
        await answer(app, "other users may connect it now", "OK");
        await pressBack(app);
      }
      await app.evaluate(() => window.desk.radio("bluetooth", false));
      const rows = app.getByRole("button").filter({ hasText: "Last seen" });
      await expect(rows.filter({ has: app.getByLabel("Not available") })).toHaveCount(3);
      await app.emulateMedia({ reducedMotion: "no-preference" });
      await app.clock.pauseAt(Date.now() + 60_000);
      const places = () =>
        rows.evaluateAll((shown) => shown.map((row) => row.getBoundingClientRect().top));
      const [first, second] = await places();
      await send(app, { type: "REMOVE_DEVICE", device: { id: ids[1] } as DeviceRecord });
      await expect(rows).toHaveCount(2);
      expect(await places()).toEqual([first, second]);
    });
  });

  test("see which tools are connected, near or away, and remove them", async ({ app }) => {
    await visitTools(app);
    const ids: string[] = [];
    for (const name of ["kolbit", "fennic", "talura"]) {
      ids.push(await connectTool(app, name));
      await pressBack(app);
    }
    const [drill, hammer, breaker] = ["RTH 18V-45 C Pro", "RTH 18V-34 CF Pro", "RTH 6-42 C Pro"];
    await expect(tool(app, drill, "Connected")).toBeVisible();

    // Even at the lower end of the list a menu is fully visible, and a tap beside it only closes it.
    await button(app, "Options").last().click();
    await expect(app.getByRole("menuitem", { name: "Remove" })).toBeInViewport({ ratio: 1 });
    await tapBeside(app.getByRole("dialog"), app.getByText(breaker));
    await expect(app.getByRole("menuitem")).toHaveCount(0);

    // From the newest to the oldest.
    const disconnected = comingBanner(app, "Tool Disconnected!");
    for (const name of [breaker, hammer]) {
      await button(app, "Options").first().click();
      await app.getByRole("menuitem", { name: "Disconnect" }).dblclick();
      await expect(tool(app, name, "In range")).toBeVisible();
    }
    await disconnected;

    await pushAside(tool(app, hammer, "Last seen"));
    await expect(button(app, `Remove ${hammer}`)).toBeInViewport({ ratio: 1 });
    await pushAside(tool(app, breaker, "Last seen"));
    await button(app, `Remove ${breaker}`).dblclick();
    await answer(app, breaker, "Cancel");
    await pushAside(tool(app, breaker, "Last seen"));
    await button(app, `Remove ${breaker}`).click();
    const removed = comingBanner(app, "Tool Removed.");
    await question(app, breaker).getByRole("button", { name: "Remove" }).dblclick();
    await removed;
    await expect(app.getByText(breaker)).toHaveCount(0);

    await button(app, "Options").click();
    await openPage(app, "pointDetail");
    await expect(app.getByText(/1,050/).first()).toBeVisible();
    await pressBack(app);
    await expect(toolsPage(app, "landingPage")).toBeVisible();
    await button(app, "Options").click();
    await pressBack(app);
    await expect(app.getByRole("menuitem")).toHaveCount(0);

    // A returning tool must not cover the open menu of another one.
    await button(app, "Options").click();
    const place = () => app.getByText(drill, { exact: true }).boundingBox();
    const before = await place();
    await send(app, { type: "device/CONNECT_DEVICE", id: ids[1]!, autoConnect: false });
    const store = await app.evaluateHandle(() => window.desk.toolsStore());
    const connected = () =>
      store.evaluate(
        (current) =>
          current.getState().connectivity.devices.filter((device) => device.connected).length,
      );
    await expect.poll(connected).toBe(2);
    expect(await place()).toEqual(before);
    await pressBack(app);
    await expect(button(app, "Options")).toHaveCount(2);
    await button(app, "Options").first().click();
    await app.getByRole("menuitem", { name: "Disconnect" }).click();
    await expect(tool(app, hammer, "In range")).toBeVisible();

    // A connected tool is disconnected first.
    await button(app, "Options").click();
    await app.getByRole("menuitem", { name: "Remove" }).click();
    await answer(app, drill, "Remove");
    await expect(app.getByText(drill)).toHaveCount(0);
    await expect
      .poll(() => app.evaluate(() => window.desk.tools().map(({ state }) => state)))
      .not.toContain("connected");

    await app.evaluate(() => window.desk.radio("bluetooth", false));
    await expect(tool(app, hammer, "Not available")).toBeVisible();
    await button(app, "Tools not available").click();
    await expect(tool(app, hammer, "Not available")).toBeHidden();
    await expect(
      button(app, "Please enable Bluetooth® function to detect your tools."),
    ).toBeVisible();
  });

  test("read NFC tools, and find them in a tab of their own", async ({ app }) => {
    await visitTools(app);
    await tab(app, "NFC Tools").click();
    await answer(app, "NFC Area on your phone", "OK");
    await button(app, "Scan to add/read tools").dblclick();
    await app.evaluate(() => window.desk.hold("lurit"));
    await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
    await pressBack(app);
    await tool(app, "QTA 18V-650 T Pro", "Last seen").click();
    await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
    await pressBack(app);

    // A repaired tool does not know its model.
    await app.evaluate(() => window.desk.takeAway());
    await button(app, "Add Tools").click();
    await app.evaluate(() => window.desk.hold("wistelRepaired"));
    await question(app, "Please select your tool").getByRole("button").first().click();
    await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
    await pressBack(app);
    await expect(app.getByText(/Last seen/)).toHaveCount(2);

    await app.evaluate(() => window.desk.radio("nfc", false));
    await expect(app.getByText("Enable NFC Functionality!")).toBeVisible();
  });
});

test("visitors go back to the login page by every way", async ({ app, backend }) => {
  await chooseCountry(app, backend, "MY");
  const open = () => button(app, "Connected Tools").click();
  await open();
  await scroll(app.getByText(lastOfTerms));
  await answer(app, lastOfTerms, "Agree");
  await answer(app, "would like to use Bluetooth", "Don't Allow");
  await expect(loginButton(app)).toBeVisible();

  await open();
  await answer(app, "would like to use Bluetooth", "OK");
  await answer(app, "access your tool location", "OK");
  await button(app, "Back").click();
  await expect(loginButton(app)).toBeVisible();

  await open();
  await expect(button(app, "Get Tools")).toBeVisible();
  await pressBack(app);
  await expect(loginButton(app)).toBeVisible();

  await open();
  await button(app, "Log in").click();
  await expect(identityPage(app).getByText("Who are you today?")).toBeVisible();
  await pressBack(app);
  await expect(loginButton(app)).toBeVisible();
});
