import { type Page, test as base } from "@playwright/test";

import { type Backend, startBackend } from "../../stand-in/backend/server";
import type { desk } from "../../stand-in/desk/phone";

declare global {
  interface Window {
    /** What a person would hold in their hands, in every page of the app. */
    desk: typeof desk;
  }
}

interface Workers {
  backend: Backend;
  phone: Page;
}

/**
 * `app` is the app as after its first installation, on a phone-sized page with servers of its own.
 * Pages are reused within a worker, because a fresh one costs more than most tests.
 */
export const test = base.extend<{ app: Page }, Workers>({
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
      const context = await browser.newContext({
        baseURL: backend.url,
        viewport: { width: 375, height: 812 },
        hasTouch: true,
      });
      await use(await context.newPage());
      await context.close();
    },
    { scope: "worker" },
  ],
  app: async ({ backend, phone }, use) => {
    await phone.goto("about:blank");
    const devtools = await phone.context().newCDPSession(phone);
    for (const origin of [backend.url, backend.url.replace("127.0.0.1", "localhost")]) {
      await devtools.send("Storage.clearDataForOrigin", { origin, storageTypes: "all" });
    }
    backend.reset();
    await use(phone);
    await phone.unrouteAll();
  },
});

export { expect } from "@playwright/test";
