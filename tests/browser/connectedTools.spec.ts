import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { backendCalls, logInAs, loseNetwork, pressBack } from "./steps/desk";
import { openTab } from "./steps/home";
import { chooseCountry, loginButton, renewalCall } from "./steps/login";
import { answer, lastOfTerms, toolsPage, visitTools } from "./steps/tools";

/** A call that only members can make, and only to the cloud of their country. */
async function lockedTools(app: Page) {
  const answer = await app.evaluate(async () => {
    const { api } = await window.desk.toolsEnvironment();
    return new Promise((resolve) => api.getLockDisabledTools().subscribe(resolve));
  });
  const { path, status } = (await backendCalls(app)).findLast((call) =>
    call.path.endsWith("/power-tool/assignment/anti"),
  )!;
  return { answer, cloud: path.split("/")[2], status };
}

for (const { edition, member, cloud } of [
  { edition: "china", member: "mei", cloud: "production-cn" },
  { edition: "global", member: "amir", cloud: "production-rap" },
])
  test.describe(`in the ${edition} edition`, () => {
    test.use({ member });

    test("members find their tools in a tab, leave it for where they were, and stay logged in", async ({
      app,
    }) => {
      await openTab(app, "Settings");
      await visitTools(app);
      await app.evaluate(async () => {
        const { navigation } = await window.desk.toolsEnvironment();
        navigation.navigate("helpCenterPage");
      });
      await expect(toolsPage(app, "helpCenterPage")).toBeVisible();
      await pressBack(app);
      await expect(toolsPage(app, "landingPage")).toBeVisible();
      await pressBack(app);
      await expect(app.getByRole("tab", { name: "Settings" })).toHaveAttribute(
        "aria-selected",
        "true",
      );

      await app.reload();
      await openTab(app, "Connectivity");
      expect(await lockedTools(app)).toEqual({ answer: [], cloud, status: 200 });
    });
  });

test("a login that is renewed while the app starts is renewed for the tools, too", async ({
  app,
  backend,
}) => {
  const { tokens } = backend.world;
  tokens.accessSeconds = 1;
  const renewal = `**${renewalCall.path}*`;
  const renewed = app.waitForResponse(renewal);
  await app.route(renewal, async (route) => {
    tokens.accessSeconds = 3600;
    await route.continue();
  });
  await app.route("**/HomePage-*.js", async (route) => {
    await renewed;
    await route.continue();
  });
  await logInAs(app, "amir");
  await openTab(app, "Connectivity");
  expect(await lockedTools(app)).toMatchObject({ answer: [], status: 200 });
});

test.describe("after an hour among the tools", () => {
  test.use({ member: "amir", ownClock: true });

  test("their cloud gets a new login, though the app itself has called nobody", async ({ app }) => {
    await openTab(app, "Connectivity");
    await expect(toolsPage(app, "landingPage")).toBeVisible();
    const isRenewed = async () =>
      (await backendCalls(app)).some(({ path }) => path === renewalCall.path);
    expect(await isRenewed()).toBe(false);
    await app.clock.setSystemTime(Date.now() + 59 * 60_000);
    expect(await lockedTools(app)).toMatchObject({ answer: [], status: 200 });
    expect(await isRenewed()).toBe(true);
  });
});

test.describe("without a network", () => {
  test.use({ member: "amir" });

  test("the tools open all the same, and their cloud counts as out of reach", async ({ app }) => {
    await loseNetwork(app);
    await openTab(app, "Connectivity");
    await expect(toolsPage(app, "landingPage")).toBeVisible();
    const isReady = await app.evaluate(async () => {
      const { api } = await window.desk.toolsEnvironment();
      return new Promise((resolve) => api.getServiceStatus().subscribe(resolve));
    });
    expect(isReady).toBe(false);
  });
});

test("simulated tools take the place of real ones on request, but not in production", async ({
  app,
  backend,
}) => {
  const { settings } = backend.world;
  settings.simulatedTools = true;
  const toolsIn = async (env: typeof settings.env) => {
    settings.env = env;
    await logInAs(app, "amir");
    return app.evaluate(async () => {
      const { config, sdkRx } = await window.desk.toolsEnvironment();
      sdkRx.switchBLEAdapterState(false);
      const state = await new Promise((resolve) => sdkRx.stateChange$.subscribe(resolve));
      return [config().usingMockSDK, state];
    });
  };
  expect(await toolsIn("dev")).toEqual([true, "PoweredOff"]);
  expect(await toolsIn("prod")).toEqual([false, "PoweredOn"]);
});

test("visitors open their tools from the login page, and take their country along", async ({
  app,
  backend,
}) => {
  await chooseCountry(app, backend, "MY");
  const open = app.getByRole("button", { name: "Connected Tools" });
  await open.click();
  await expect(toolsPage(app, "landingPage")).toBeVisible();
  expect(await lockedTools(app)).toMatchObject({ cloud: "production-rap", status: 401 });
  await answer(app, lastOfTerms, "Disagree");
  await expect(loginButton(app)).toBeVisible();
});

test("visitors in China open their tools from the login page", async ({ app }) => {
  await app.goto("/app/");
  await app.getByRole("dialog").getByRole("button", { name: "Confirm" }).click();
  await app.getByRole("button", { name: "Connected Tools" }).click();
  await expect(toolsPage(app, "landingPage")).toBeVisible();
  expect(await lockedTools(app)).toMatchObject({ cloud: "production-cn", status: 401 });
  await answer(app, lastOfTerms, "Disagree");
  await expect(loginButton(app)).toBeVisible();
});
