import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { pressBack } from "./steps/desk";
import { openTab } from "./steps/home";
import { identityPage, openLoginPage } from "./steps/login";
import { connectTool, send, settleIn, storedTool, toolsPage, visitTools } from "./steps/tools";
import { hastyFinger } from "./steps/touch";

test.use({ member: "amir" });

const dialog = (app: Page) => app.getByRole("dialog");
const button = (app: Page, name: string) => dialog(app).getByRole("button", { name, exact: true });

const messageOf = (title: string) => ({
  type: "DISPLAY_MESSAGE_MODAL" as const,
  message: { title },
  isPriorityDisplay: false,
});

const askForAccess = (app: Page, id: string) =>
  send(app, {
    type: "device/TRIGGER_AUTHORIZE_APP",
    id,
    needFeedback: true,
    firstAdd: false,
    forOperation: undefined,
  });

async function navigate(app: Page, name: "helpCenterPage" | "landingPage") {
  await app.evaluate(async (route) => {
    const { navigation } = await window.desk.toolsEnvironment();
    navigation.navigate(route);
  }, name);
  await expect(toolsPage(app, name)).toBeVisible();
}

test("messages come one at a time, over the page that is in front", async ({ app }) => {
  await visitTools(app);
  await send(app, ...["One", "Two", "Three"].map(messageOf));
  await expect(dialog(app)).toContainText("Three");
  await pressBack(app);
  await expect(dialog(app)).toContainText("Three");
  await button(app, "OK").click();
  await expect(dialog(app)).toContainText("Two");

  await navigate(app, "helpCenterPage");
  await expect(dialog(app)).toHaveCount(1);
  await button(app, "OK").click();
  await expect(dialog(app)).toContainText("One");
  await button(app, "OK").click();
  await expect(dialog(app)).toHaveCount(0);
});

test("a message waits while the member is in another tab", async ({ app }) => {
  await visitTools(app);
  await openTab(app, "Home");
  await send(app, { type: "DISPLAY_LOADING_MODAL", message: "modal.loading.reading" });
  await expect(toolsPage(app, "landingPage")).toBeHidden();
  await expect(dialog(app)).toHaveCount(0);
  await openTab(app, "Connectivity");
  await expect(dialog(app)).toContainText("Reading data");
  await pressBack(app);
  await send(app, { type: "CLEAR_LOADING_MODAL" });
  await expect(dialog(app)).toHaveCount(0);
  await expect(toolsPage(app, "landingPage")).toBeVisible();
});

test.describe("for visitors", () => {
  test.use({ member: "" });

  test("a message leads to the login and stays away then", async ({ app, backend }) => {
    await openLoginPage(app, backend, "MY");
    await app.getByRole("button", { name: "Connected Tools" }).click();
    await settleIn(app);
    await send(app, {
      type: "PRE_CHECK_FOR_ACTION",
      successAction: { type: "landingPage/ADD_TOOLS_BUTTON_TAPPED" },
    });
    await expect(dialog(app)).toContainText("Please Sign-in first");
    await button(app, "OK").click();
    await expect(identityPage(app).getByText("Who are you today?")).toBeVisible();
    await expect(dialog(app)).toHaveCount(0);
  });
});

test("the dialog of a tool goes and comes with its page", async ({ app }) => {
  await visitTools(app);
  const id = await connectTool(app, "fennic");
  await askForAccess(app, id);
  await expect(dialog(app)).toContainText("Authorize App");
  await navigate(app, "helpCenterPage");
  await expect(dialog(app)).toHaveCount(0);
  await pressBack(app);
  await expect(dialog(app)).toContainText("Authorize App");
  await navigate(app, "landingPage");
  await expect(dialog(app)).toHaveCount(0);
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  const show = (app: Page, message: string, timeout?: number) =>
    send(app, {
      type: "DISPLAY_MESSAGE_BANNER",
      messageBanner: { type: "success", message, timeout },
    });

  test("a banner shows for its time, unless another one or the member ends it", async ({ app }) => {
    await visitTools(app);
    await app.clock.pauseAt(Date.now() + 10_000);
    await show(app, "First", 3000);
    await app.clock.runFor(1000);
    await show(app, "Second", 3000);
    await expect(app.getByText("First")).toBeHidden();
    await app.clock.runFor(2900);
    await expect(app.getByText("Second")).toBeVisible();
    await app.clock.runFor(200);
    await expect(app.getByText("Second")).toBeHidden();

    await show(app, "Third");
    await app.getByRole("button", { name: "Close" }).click();
    await app.clock.runFor(100);
    await expect(app.getByText("Third")).toBeHidden();
  });

  test("a double tap answers one message, also where nothing moves", async ({ app }) => {
    await visitTools(app);
    await app.clock.pauseAt(Date.now() + 10_000);
    await send(app, ...["One", "Two", "Three"].map(messageOf));
    await app.clock.runFor(300);
    const tap = await hastyFinger(button(app, "OK"));
    for (const next of ["Two", "One"]) {
      await tap();
      await app.clock.runFor(200);
      await expect(dialog(app)).toContainText(next);
      await tap();
      await app.clock.runFor(200);
      await expect(dialog(app)).toContainText(next);
    }
  });

  test("a tool lets the phone in when its button is pressed in time", async ({ app }) => {
    await visitTools(app);
    const id = await connectTool(app, "fennic");

    await askForAccess(app, id);
    await expect(dialog(app)).toContainText("Authorize App");
    await button(app, "Cancel").click();
    await expect(dialog(app)).toHaveCount(0);

    await app.clock.pauseAt(Date.now() + 60_000);
    await askForAccess(app, id);
    await button(app, "OK").click();
    for (let seconds = 10; seconds > 0; seconds--) {
      await expect(dialog(app).getByText(String(seconds), { exact: true })).toBeVisible();
      if (seconds > 1) await app.clock.runFor(1000);
    }
    await app.evaluate(() => window.desk.press("fennic"));
    await app.clock.runFor(500);
    await expect(app.getByText("App authorization success!")).toBeVisible();
    await expect(dialog(app)).toHaveCount(0);
  });

  test("waiting for the button ends when the reason for it does", async ({ app }) => {
    await visitTools(app);
    const id = await connectTool(app, "fennic");
    await app.clock.pauseAt(Date.now() + 60_000);
    await askForAccess(app, id);
    await button(app, "OK").click();
    await app.clock.runFor(11_000);
    await expect(dialog(app)).toHaveCount(1);
    await expect(dialog(app)).toContainText("Authorization Timeout");
    await button(app, "OK").click();
    await app.clock.runFor(1000);

    await askForAccess(app, id);
    await button(app, "OK").click();
    await expect(dialog(app)).toContainText("seconds for authorizing");
    await app.evaluate(() => window.desk.drop("fennic"));
    await app.clock.runFor(3000);
    await expect(dialog(app)).toHaveCount(1);
    await expect(dialog(app)).toContainText("Phone lost connection to tool");
  });

  test("NFC that is off, a tool that is awaited and a tool at work: each has its dialog", async ({
    app,
  }) => {
    await visitTools(app);
    const read = () => send(app, { type: "nfc/TOOL_READ", caps: [] });
    await app.evaluate(() => window.desk.radio("nfc", false));
    await read();
    await expect(dialog(app)).toContainText("Enable NFC Functionality!");
    await button(app, "Cancel").click();
    await expect(dialog(app)).toHaveCount(0);

    await app.evaluate(() => window.desk.radio("nfc", true));
    await read();
    await expect(dialog(app)).toContainText("Ready to Scan");
    await button(app, "Cancel").click();
    await expect(dialog(app)).toHaveCount(0);

    await read();
    await expect(dialog(app)).toContainText("Ready to Scan");
    await app.evaluate(() => window.desk.hold("lurit"));
    await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
    await expect(dialog(app)).toHaveCount(0);

    await app.evaluate(() => window.desk.takeAway());
    const lurit = await storedTool(app, "lurit");
    const guard = (enabled: boolean) =>
      send(app, { type: "tool/SWITCH_POWER_GUARD", ...lurit, enabled });
    await guard(true);
    await expect(dialog(app)).toContainText("Standby Mode Activation");
    await dialog(app).getByRole("checkbox").click();
    await button(app, "OK").click();
    await expect(dialog(app)).toContainText("Ready to Scan");
    await button(app, "Cancel").click();
    await expect(dialog(app)).toHaveCount(0);
    await guard(true);
    await expect(dialog(app)).toContainText("Ready to Scan");

    // The tool answers after the member has cancelled.
    await app.evaluate(() => window.desk.fail("lurit", "timeout"));
    await app.clock.pauseAt(Date.now() + 60_000);
    await app.evaluate(() => window.desk.hold("lurit"));
    while (!(await dialog(app).getByText("Processing").isVisible())) await app.clock.runFor(50);
    await button(app, "Cancel").click();
    await app.clock.resume();
    const store = await app.evaluateHandle(() => window.desk.toolsStore());
    await expect
      .poll(() => store.evaluate((current) => current.getState().connectivity.nfc.tapping))
      .toBe(false);
    await expect(dialog(app)).toHaveCount(0);
  });
});
