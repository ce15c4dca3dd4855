import { expect, type Locator, type Page, type Request } from "@playwright/test";

import type { RecordedCall } from "#/stand-in/backend/ledger";

/** Until a start has led to its first page, which would take the place of any that is opened earlier. */
export const started = (app: Page) => app.locator("#start").waitFor({ state: "detached" });

/**
 * Opens the app with a seeded member logged in, in the edition of the member's country, up to the end of the start. For
 * tests that change the servers' records first; the others name their member by `test.use({ member })`.
 */
export async function logInAs(app: Page, member: string) {
  const reply = await app.goto(`/desk/log-in/${member}`);
  if (!reply?.ok()) throw new Error(await reply?.text());
  await app.waitForURL("**/app/");
  await started(app);
}

/** What the back end does with its next call to a path. */
export async function scriptReply(app: Page, reply: object) {
  await app.request.post("/desk/replies", { data: reply });
}

/** Keeps the next reply to a path back until `arrive`. `asked` settles when the app waits for it. */
export async function holdReply(app: Page, { path }: { path: string }) {
  const address = new RegExp(`${path.replaceAll("*", "[^/]+")}(\\?|$)`);
  let letGo: () => void = () => undefined;
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // Not `waitForRequest`: that comes before the route, and another one could still take the request.
  let take: (request: Request) => void = () => undefined;
  const asked = new Promise<Request>((resolve) => {
    take = resolve;
  });
  let isTaken = false;
  // Not with `times`: the browser lets all that is held go when the last route has expired.
  await app.route(address, async (route) => {
    if (isTaken) return route.fallback();
    isTaken = true;
    take(route.request());
    const response = await route.fetch();
    await held;
    await route.fulfill({ response });
  });
  return {
    asked,
    async arrive() {
      letGo();
      const response = await (await asked).response();
      await response?.finished();
      // The page has it, and gets a turn to deal with it before anything else happens, also while its clock stands still.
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

/** Until something shows on a page whose clock stands still: the first visit to a page takes a little of its time. */
export async function letShow(awaited: Locator) {
  await expect(async () => {
    await awaited.page().clock.runFor(300);
    expect(await awaited.isVisible()).toBe(true);
  }).toPass();
}

/** What the app has asked of the back end, oldest first. */
export async function backendCalls(app: Page): Promise<RecordedCall[]> {
  const reply = await app.request.get("/desk/requests");
  return (await reply.json()) as RecordedCall[];
}

export const pressBack = (app: Page) => app.keyboard.press("Escape");

/** The member taps a notification, and the inbox opens above the page in front. */
export async function tapNotification(app: Page) {
  await app.evaluate(() => window.desk.push({ opened: true }));
  await app.getByRole("tab", { name: /^All/ }).filter({ visible: true }).waitFor();
}

/** Puts the app into the background, or back in front. */
export async function setVisible(app: Page, visible: boolean) {
  await app.evaluate(
    (state) => {
      Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    },
    visible ? "visible" : "hidden",
  );
}
