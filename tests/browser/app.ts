import { type Page, test as base } from "@playwright/test";

import { type Backend, startBackend } from "../../stand-in/backend/server";
import type { desk } from "../../stand-in/desk/phone";
import { logInAs } from "./steps/desk";

declare global {
  interface Window {
    /** What a person would hold in their hands, in every page of the app. */
    desk: typeof desk;
  }
}

interface Tests {
  /** Key of a seeded member (`stand-in/backend/seed/members.ts`) who is logged in when the test begins. */
  member: string;
  /**
   * The app on a phone-sized page with servers of its own: on the member's home page or, without a member, not
   * opened yet and as after its first installation.
   */
  app: Page;
}

interface Workers {
  backend: Backend;
  phone: Page;
}

/** Pages are reused within a worker, because a fresh one costs more than most tests. */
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
  member: ["", { option: true }],
  app: async ({ backend, phone, member }, use) => {
    await phone.goto("about:blank");
    await phone.emulateMedia({ reducedMotion: "reduce" });
    const devtools = await phone.context().newCDPSession(phone);
    for (const origin of [backend.url, backend.url.replace("127.0.0.1", "localhost")]) {
      await devtools.send("Storage.clearDataForOrigin", { origin, storageTypes: "all" });
    }
    backend.reset();
    if (member) await logInAs(phone, member);
    await use(phone);
    await phone.unrouteAll();
  },
});

export { expect } from "@playwright/test";
