import { type Browser, type Page, test as base } from "@playwright/test";

import { type Backend, startBackend } from "#/stand-in/backend/server";
import type { desk } from "#/stand-in/desk/phone";

import { logInAs } from "./steps/desk";

declare global {
  interface Window {
    /** What a person would hold in their hands: the desk, available in every page of the app. */
    desk: typeof desk;
  }
}

interface Tests {
  /**
   * Gives the test a page of its own, which has its `locale` and a clock that `app.clock` controls. Other pages are
   * shared, and would keep them.
   */
  ownClock: boolean;
  /** The key of a seeded member (`stand-in/backend/seed/members.ts`), who is logged in when the test begins. */
  member: string;
  /**
   * The app on a phone-sized page with servers of its own. It starts on the member's home page or, without a member,
   * unopened as after its first installation.
   */
  app: Page;
}

interface Workers {
  backend: Backend;
  phone: Page;
}

async function takePhone(browser: Browser, { url }: Backend, locale: string): Promise<Page> {
  const context = await browser.newContext({
    baseURL: url,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale,
  });
  return context.newPage();
}

/** Makes it a phone without the app, as at the start of a test, and resets its servers. */
export async function takeNewPhone(phone: Page, backend: Backend) {
  await phone.goto("about:blank");
  const devtools = await phone.context().newCDPSession(phone);
  const { url } = backend;
  for (const origin of [url, url.replace("127.0.0.1", "localhost")]) {
    await devtools.send("Storage.clearDataForOrigin", { origin, storageTypes: "all" });
  }
  // Those of framed pages aren't among the data of an origin.
  await phone.context().clearCookies();
  backend.reset();
}

/** Pages are reused within a worker, because a new one takes longer than most tests. */
export const test = base.extend<Tests, Workers>({
  backend: [
    async ({}, use) => {
      const backend = await startBackend({ webRoot: "dist/web" });
      await use(backend);
      await backend.close();
    },
    { scope: "worker" },
  ],
  phone: [
    async ({ browser, backend }, use) => {
      // Otherwise it would speak the language that the first test of the worker has chosen, in all others, too.
      const phone = await takePhone(browser, backend, "en-US");
      await use(phone);
      await phone.context().close();
    },
    { scope: "worker" },
  ],
  ownClock: [false, { option: true }],
  member: ["", { option: true }],
  app: async ({ browser, backend, phone, ownClock, locale, member }, use) => {
    const app = ownClock ? await takePhone(browser, backend, locale!) : phone;
    if (ownClock) {
      // The last test's page would go on calling the servers, and get replies that this test has set for its own.
      await phone.goto("about:blank");
      await app.clock.install();
    }
    await takeNewPhone(app, backend);
    await app.emulateMedia({ reducedMotion: "reduce" });
    if (member) await logInAs(app, member);
    await use(app);
    if (ownClock) await app.context().close();
    // Some replies may still be on their way.
    else await app.unrouteAll({ behavior: "ignoreErrors" });
  },
});

export { expect } from "@playwright/test";
