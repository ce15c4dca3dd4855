import { expect, type Locator, type Page, type Request, type Route } from "@playwright/test";

import type { RecordedCall } from "#/stand-in/backend/ledger";

/** Waits until the app has opened its first page, which would replace any that is opened earlier. */
export const started = (app: Page) => app.locator("#start").waitFor({ state: "detached" });

/**
 * Starts the app with a seeded member logged in, in the edition of the member's country, and waits for the first page.
 * For tests that change the servers' records first; others set their member with `test.use({ member })`.
 */
export async function logInAs(app: Page, member: string) {
  const reply = await app.goto(`/desk/log-in/${member}`);
  if (!reply?.ok()) throw new Error(await reply?.text());
  await app.waitForURL("**/app/");
  await started(app);
}

/** Sets the back end's reply to the next call to a path. */
export async function scriptReply(app: Page, reply: object) {
  await app.request.post("/desk/replies", { data: reply });
}

const addressOf = (path: string) => new RegExp(`${path.replaceAll("*", "[^/]+")}(\\?|$)`);

/**
 * Makes all calls to a path fail until the returned function is called. For calls that the app makes again by itself or
 * after a press: how many those are depends on how quickly they fail.
 */
export async function failCalls(app: Page, { path }: { path: string }) {
  const address = addressOf(path);
  const fail = (route: Route) => route.fulfill({ status: 500, json: {} });
  await app.route(address, fail);
  return () => app.unroute(address, fail);
}

/** Tells the app that the phone has lost its network, or has it back. */
export const tellNetwork = (app: Page, isThere: boolean) =>
  app.evaluate((onLine) => {
    Object.defineProperty(navigator, "onLine", { value: onLine, configurable: true });
    window.dispatchEvent(new Event(onLine ? "online" : "offline"));
  }, isThere);

/** Takes away everything but the app's own files, which a phone has in itself. The returned function brings it back. */
export async function loseNetwork(app: Page) {
  const calls = /^https?:\/\/[^/]+\/(?!app\/)/;
  const lose = (route: Route) => route.abort("internetdisconnected");
  await app.route(calls, lose);
  await tellNetwork(app, false);
  return async () => {
    await app.unroute(calls, lose);
    await tellNetwork(app, true);
  };
}

/** The next call to a path succeeds, but its reply is lost. */
export async function loseReply(app: Page, { path }: { path: string }) {
  await app.route(
    addressOf(path),
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
}

/**
 * Holds back the next reply to a path until `arrive` is called, and gives it the `status`, if there is one. `asked`
 * resolves when the server has replied, so that it knows of this call before any later one.
 */
export async function holdReply(app: Page, { path, status }: { path: string; status?: number }) {
  const address = addressOf(path);
  let letGo: () => void = () => undefined;
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // Not `waitForRequest`, which resolves before the route is called: another route could still take the request.
  let take: (request: Request) => void = () => undefined;
  const asked = new Promise<Request>((resolve) => {
    take = resolve;
  });
  let isTaken = false;
  // Not with `times`: when the last route expires, the browser releases everything that is held back.
  await app.route(address, async (route) => {
    if (isTaken) return route.fallback();
    isTaken = true;
    const response = await route.fetch();
    take(route.request());
    await held;
    await route.fulfill({ response, status });
  });
  return {
    asked,
    async arrive() {
      letGo();
      const response = await (await asked).response();
      await response?.finished();
      // Gives the page a chance to handle the reply before anything else happens, even while its clock is stopped.
      await app.evaluate(
        () =>
          new Promise<void>((done) => {
            const { port1, port2 } = new MessageChannel();
            port1.onmessage = () => done();
            port2.postMessage("");
          }),
      );
    },
  };
}

/** Waits for something on a page with a stopped clock. The first visit to a page needs a little of its time. */
export async function letShow(awaited: Locator) {
  await expect(async () => {
    await awaited.page().clock.runFor(300);
    expect(await awaited.isVisible()).toBe(true);
  }).toPass();
}

/** All calls of the app to the back end, oldest first. */
export async function backendCalls(app: Page): Promise<RecordedCall[]> {
  const reply = await app.request.get("/desk/requests");
  return (await reply.json()) as RecordedCall[];
}

export const pressBack = (app: Page) => app.keyboard.press("Escape");

/** Taps a notification, which opens the inbox above the current page, but below a submission that waits. */
export async function tapNotification(app: Page) {
  await app.evaluate(() => window.desk.push({ opened: true }));
  const inbox = { name: "Message", exact: true, includeHidden: true };
  await app.getByRole("heading", inbox).waitFor();
}

/** Moves the app to the background, or back to the front. */
export async function setVisible(app: Page, visible: boolean) {
  await app.evaluate(
    (state) => {
      Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    },
    visible ? "visible" : "hidden",
  );
}
