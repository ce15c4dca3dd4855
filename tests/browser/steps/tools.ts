import type { Page } from "@playwright/test";

import type { ModuleAction } from "../../../connectivity-module/state/rootState";
import { expect } from "../app";
import { openTab } from "./home";

/** Does in the tools' store what pages do that are still to come. */
export const send = (app: Page, ...actions: ModuleAction[]) =>
  app.evaluate(async (sent) => {
    const { dispatch } = await window.desk.toolsStore();
    for (const action of sent) dispatch(action);
  }, actions);

/** A page of the tools' part, by the name of its route. */
export const toolsPage = (app: Page, name: string) => app.getByText(name, { exact: true });

/** Comes to the list of tools, where those in range are found. */
export async function visitTools(app: Page) {
  await openTab(app, "Connectivity");
  await expect(toolsPage(app, "landingPage")).toBeVisible();
  await send(
    app,
    { type: "AGREE_TO_TERMS_AND_CONDITIONS", currentVersion: "v1.0.2" },
    { type: "landingPage/MOUNT" },
    { type: "landing/BLE/Page/MOUNT" },
    { type: "ENTER_CONNECTIVITY", allowLogin: false },
    { type: "REQUEST_ANDROID_BLE_PERMISSION" },
  );
}

/** By what the store knows a tool of the desk, as soon as it does. An NFC tool also has the `uid` of its tag. */
export async function storedTool(app: Page, tool: string): Promise<{ id: string; uid: string }> {
  const store = await app.evaluateHandle(() => window.desk.toolsStore());
  const find = () =>
    store.evaluate((current, name) => {
      const onDesk = window.desk.tools().find(({ id }) => id === name);
      const { devices } = current.getState().connectivity;
      const found = devices.find(({ toolName }) => toolName === onDesk?.name);
      return found && { id: found.id, uid: found.uid ?? "" };
    }, tool);
  await expect.poll(find).toBeDefined();
  return (await find())!;
}

/** Connects a tool in range, which opens its page, and waits until it has told all. */
export async function connectTool(app: Page, tool: string) {
  await app.evaluate((name) => window.desk.wake(name), tool);
  const { id } = await storedTool(app, tool);
  await send(app, {
    type: "device/CONNECT_DEVICE_AND_NAVIGATE",
    id,
    routeName: "toolDetailsPage",
  });
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  await expect(app.getByRole("dialog")).toHaveCount(0);
  return id;
}
