import type { Page } from "@playwright/test";

import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { expect, test } from "./app";
import { pressBack, tapNotification } from "./steps/desk";
import { openTab } from "./steps/home";
import {
  answer,
  connectTool,
  question,
  send,
  storedTool,
  toolsPage,
  visitTools,
} from "./steps/tools";
import { pressButton } from "./steps/toolSettings";
import { drag } from "./steps/touch";

test.use({ member: "amir" });

const dialog = (app: Page) => app.getByRole("dialog");
const button = (app: Page, name: string) => app.getByRole("button", { name, exact: true });
const connection = (app: Page) => app.getByRole("switch", { name: "Connection" });
const picture = (app: Page, file: string) =>
  app.locator(`img[src*="${file}"]`).filter({ visible: true });

/** Starts on the list of tools. */
async function openPage(app: Page, name: string) {
  await expect(toolsPage(app, "landingPage")).toBeVisible();
  await app.getByText(name, { exact: true }).click();
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
}

async function choose(app: Page, source: string, file: string) {
  const chooser = app.waitForEvent("filechooser");
  await button(app, "Change picture").click();
  await button(app, source).click();
  await (await chooser).setFiles(file);
}

/** Adds a tool whose coin cell is nearly empty, up to the question whether it may be asked to let the phone in. */
async function addTool(app: Page) {
  await visitTools(app);
  await app.evaluate(() => window.desk.wake("dalmet"));
  const { id } = await storedTool(app, "dalmet");
  await send(app, {
    type: "device/CONNECT_DEVICE_AND_NAVIGATE",
    id,
    routeName: "toolDetailsPage",
    firstAdd: true,
  });
  await answer(app, "Tool Flight Mode", "OK");
}

test("a new tool lets the phone in, one thing being said after the other", async ({ app }) => {
  await addTool(app);
  await answer(app, "Tool was added successfully", "OK");
  await pressButton(app, "dalmet");
  await answer(app, "Coin Cell Battery Low", "OK");
  await expect(dialog(app)).toHaveCount(0);
  await expect(button(app, "Tap to authorize app")).toHaveCount(0);

  await pressBack(app);
  await openPage(app, "RTH 187-LI Pro");
  await expect(connection(app)).toBeChecked();
  await expect(dialog(app)).toHaveCount(0);
});

test("the news of a tool's page waits until the message about a failure was read", async ({
  app,
}) => {
  await addTool(app);
  await app.evaluate(() => window.desk.fail("dalmet", "refused", "TOOL_ACCESS_TOKEN"));
  await answer(app, "Tool was added successfully", "OK");
  await expect(question(app, "Authorization Timeout")).toBeVisible();
  await expect(dialog(app)).toHaveCount(1);
  await answer(app, "Authorization Timeout", "OK");
  await expect(question(app, "Coin Cell Battery Low")).toBeVisible();
});

test("a tool keeps the name and the photo that its owner gives it", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "fennic");
  const model = "RTH 18V-34 CF Pro";
  /** The name shows in the title bar and below the picture. */
  const isCalled = (name: string) =>
    expect(app.getByText(name, { exact: true }).filter({ visible: true })).toHaveCount(2);
  await isCalled(model);

  // "Cancel" appears where the pencil was.
  await app.emulateMedia({ reducedMotion: "no-preference" });
  await button(app, "Change name").dblclick();
  await expect(app.getByPlaceholder(model)).toBeVisible();
  await app.emulateMedia({ reducedMotion: "reduce" });
  const name = "Ana's hammer 🔨 of the upper shelf, not to be lent";
  await app.getByPlaceholder(model).fill(`${name}!`);
  await button(app, "Save").click();
  await isCalled(name);
  await button(app, "Change name").click();
  await app.getByPlaceholder(model).fill("");
  await button(app, "Cancel").click();
  await isCalled(name);
  await button(app, "Change name").click();
  await app.getByPlaceholder(model).fill("Ana's");
  await app.getByPlaceholder(model).press("Enter");
  await isCalled("Ana's");
  await button(app, "Change name").click();
  await app.getByPlaceholder(model).fill("");
  await app.getByPlaceholder(model).press("Enter");
  await isCalled(model);
  await button(app, "Change name").click();
  await app.getByPlaceholder(model).fill(name);
  await button(app, "Save").click();
  await isCalled(name);
  await pressBack(app);
  await openPage(app, name);
  await isCalled(name);

  await choose(app, "Choose From Album", "package.json");
  await expect(app.getByText("The picture could not be added!")).toBeVisible();
  await expect(picture(app, "rth18v34cf")).toBeVisible();
  await choose(app, "Take Photo", "assets/images/logo.png");
  await expect(picture(app, "blob:")).toBeVisible();

  await app.reload();
  await openTab(app, "Connectivity");
  await openPage(app, name);
  await isCalled(name);
  await expect(picture(app, "blob:")).toBeVisible();

  // Another app has deleted the photo.
  await app.evaluate(
    () =>
      new Promise((resolve) => {
        const opening = indexedDB.open("files");
        opening.addEventListener("success", () => {
          const deletion = opening.result.transaction("files", "readwrite");
          deletion.objectStore("files").clear();
          deletion.addEventListener("complete", resolve);
        });
      }),
  );
  await app.reload();
  await openTab(app, "Connectivity");
  await openPage(app, name);
  await expect(picture(app, "rth18v34cf")).toBeVisible();
  await button(app, "Change picture").click();
  await tapNotification(app);
  await expect(dialog(app)).toHaveCount(0);
  await pressBack(app);
  await button(app, "Change picture").click();
  await button(app, "Use Default Tool Image").click();
  await expect(picture(app, "rth18v34cf")).toBeVisible();
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("on a narrow phone the tool is seen whole, and so are the words below the tiles", async ({
    app,
  }) => {
    await app.setViewportSize({ width: 320, height: 568 });
    await app.reload();
    await visitTools(app);
    await connectTool(app, "talura");
    const lines = app.getByText("Maintenance", { exact: true }).evaluate((label) => {
      const text = document.createRange();
      text.selectNodeContents(label);
      return text.getClientRects().length;
    });
    expect(await lines).toBe(1);
    const status = (await button(app, "Tap to authorize app").boundingBox())!;
    const { y } = (await picture(app, "rth642c").boundingBox())!;
    expect(y).toBeGreaterThanOrEqual(status.y + status.height);
  });

  test("a tool is disconnected, connected to another phone, reconnected, lost and removed while its page is open", async ({
    app,
  }) => {
    await visitTools(app);
    const id = await connectTool(app, "fennic");
    await connection(app).dblclick();
    await answer(app, "other users may connect it now", "OK");
    await expect(connection(app)).not.toBeChecked();

    // The second of two quick presses is ignored.
    const toggle = async () => {
      await app.clock.fastForward(500);
      await connection(app).click();
    };
    const take = async (heldByOther: boolean) => {
      await app.evaluate(
        (isTaken) => window.desk.send("fennic", { heldByOther: isTaken }),
        heldByOther,
      );
      const store = await app.evaluateHandle(() => window.desk.toolsStore());
      const isTaken = () =>
        store.evaluate(
          (current, tool) =>
            current.getState().connectivity.devices.find((device) => device.id === tool)
              ?.isConnectedToMobileClient,
          id,
        );
      await expect.poll(isTaken).toBe(heldByOther);
    };
    await take(true);
    await toggle();
    await expect(app.getByText("has been connected by someone")).toBeVisible();
    await expect(connection(app)).not.toBeChecked();
    await take(false);
    await toggle();
    await expect(connection(app)).toBeChecked();
    await expect(button(app, "Tap to authorize app")).toBeVisible();
    await expect(dialog(app)).toHaveCount(0);

    await app.evaluate(() => window.desk.fail("fennic", "off"));
    await answer(app, "Phone lost connection to tool", "OK");
    await expect(connection(app)).not.toBeChecked();
    await app.evaluate(() => window.desk.radio("bluetooth", false));
    await expect(app.getByRole("button", { name: "Please enable Bluetooth" })).toBeVisible();
    await expect(connection(app)).toBeDisabled();
    await expect(connection(app).locator("..")).toHaveCSS("opacity", "0.5");

    await button(app, "Help Center").click();
    await expect(toolsPage(app, "helpCenterPage")).toBeVisible();
    await send(app, { type: "REMOVE_DEVICE", device: { id } as DeviceRecord });
    await pressBack(app);
    await expect(toolsPage(app, "landingPage")).toBeVisible();
  });
});

test("an NFC tool is read anew from its page, and no other one in its place", async ({ app }) => {
  await visitTools(app);
  const hold = (tool: string) => app.evaluate((held) => window.desk.hold(held), tool);
  await send(app, { type: "nfc/TOOL_READ", caps: [] });
  await hold("lurit");
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  await expect(connection(app)).toHaveCount(0);
  await app.evaluate(() => window.desk.takeAway());

  await button(app, "Refresh").dblclick();
  await expect(dialog(app)).toContainText("Ready to Scan");
  await hold("noctarin");
  await answer(app, "incorrect tool scanned", "OK");
  await app.evaluate(() => window.desk.takeAway());

  await app.evaluate(() => window.desk.send("lurit", { error: ["BATTERY_EVENT_TEMP"] }));
  await drag(picture(app, "qta18v650t"), { y: 200 });
  await expect(dialog(app)).toContainText("Ready to Scan");
  await hold("lurit");
  await button(app, "Alerts, 1").getByText("Alerts").click();
  await expect(button(app, "Delete Battery Overheated!")).toHaveCount(1);
});
