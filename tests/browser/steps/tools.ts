import type { Locator, Page } from "@playwright/test";

import type { ModuleAction } from "#/connectivity-module/state/rootState";
import {
  dataTermsAndConditions,
  termsActions,
} from "#/connectivity-module/state/termsAndConditions";

import { expect } from "../app";
import { openPage, openTab } from "./home";
import { drag, scroll } from "./touch";

/** Dispatches actions to the tools' store, like its pages and flows. */
export const send = (app: Page, ...actions: ModuleAction[]) =>
  app.evaluate(async (sent) => {
    const { dispatch } = await window.desk.toolsStore();
    for (const action of sent) dispatch(action);
  }, actions);

/** A text or element that identifies each page of the tools' part, by route name. */
const signs = {
  landingPage: "BLE Tools",
  addToolsPage: "Add Tools",
  helpCenterPage: "Function Instructions",
  toolDetailsPage: "Tool Info",
  toolInfoPage: "Total Maintenance Done",
};

export const toolsPage = (app: Page, name: keyof typeof signs) =>
  app.getByText(signs[name], { exact: true });

/** Swipes a row of a list to the left, which reveals its action. No finger moves quite straight. */
export const pushAside = (row: Locator) => drag(row, { x: -100, y: 4 });

/** Waits for a banner. It shows for only three seconds, so call this before the step that causes it. */
export const comingBanner = (app: Page, text: string) =>
  app.waitForFunction((awaited) => document.body.textContent.includes(awaited), text);

export const question = (app: Page, text: string | RegExp) =>
  app.getByRole("dialog").filter({ hasText: text });

/** Answers the dialog with this text, and waits until it has closed. */
export async function answer(app: Page, text: string | RegExp, button: string) {
  const asked = question(app, text);
  await asked.getByRole("button", { name: button, exact: true }).click();
  await expect(asked).toHaveCount(0);
}

export const lastOfTerms = /we are not liable for damage/;

/** Answers everything that the list of tools asks at the first visit. */
export async function settleIn(app: Page) {
  await scroll(app.getByText(lastOfTerms));
  await answer(app, lastOfTerms, "Agree");
  await answer(app, "would like to use Bluetooth", "OK");
  await answer(app, "access your tool location", "OK");
}

/** Opens the list of tools for the first time, which starts the scan. */
export async function visitTools(app: Page) {
  await openTab(app, "Connectivity");
  await settleIn(app);
}

/** Works in any language, since everything that the app would ask is settled in advance. */
export async function visitToolsUnasked(app: Page) {
  await app.evaluate(() => {
    // In the phone's settings a permission that was denied before is granted without a dialog.
    for (const permission of ["bluetooth", "location"] as const)
      for (const answer of ["denied", "granted"] as const)
        window.desk.permission(permission, answer);
  });
  await openPage(app, "IoT");
  await send(app, termsActions.agreeToTermsAndConditions(dataTermsAndConditions.version));
}

/** Nearly every test of the tools waits for them several times, and shouldn't for longer than they take. */
const often = { intervals: [50] };

/** Waits until the store knows a tool of the desk, and returns its ids. An NFC tool also has the `uid` of its tag. */
export async function storedTool(app: Page, tool: string): Promise<{ id: string; uid: string }> {
  const store = await app.evaluateHandle(() => window.desk.toolsStore());
  const find = () =>
    store.evaluate((current, name) => {
      const onDesk = window.desk.tools().find(({ id }) => id === name);
      const { devices } = current.getState().connectivity;
      const found = devices.find(({ serialNumber }) => serialNumber === onDesk?.serialNumber);
      return found && { id: found.id, uid: found.uid ?? "" };
    }, tool);
  await expect.poll(find, often).toBeDefined();
  return (await find())!;
}

/**
 * Waits until no tool is being read or set, and no dialog covers the page. A click waits until it reaches its target; a
 * key press or a drag does not, and would be lost.
 */
export async function settled(app: Page) {
  const store = await app.evaluateHandle(() => window.desk.toolsStore());
  const isBusy = () =>
    store.evaluate((current) =>
      current
        .getState()
        .connectivity.devices.some(
          ({ _status = {} }) =>
            _status.readingCapabilities || _status.writingCapabilities || _status.resetting,
        ),
    );
  await expect.poll(isBusy, often).toBe(false);
  await expect(app.getByRole("dialog")).toHaveCount(0);
}

/** Connects a tool in range, which opens its page, and waits until it has been read. */
export async function connectTool(app: Page, tool: string) {
  await app.evaluate((name) => window.desk.wake(name), tool);
  const { id } = await storedTool(app, tool);
  await send(app, {
    type: "device/CONNECT_DEVICE_AND_NAVIGATE",
    id,
    routeName: "toolDetailsPage",
  });
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  await settled(app);
  return id;
}
